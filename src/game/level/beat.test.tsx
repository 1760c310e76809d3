import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { spoken } from '#art/sound/lines';
import { Animation, clock, Label, Node, register, Skeleton, SkeletonData, touches } from '#engine';
import { errors, get, run, tap } from '#engine/play';
import { levelBase, levelScreen } from '#game';
import { TalkBubble } from '#game/parts';
import { isLost, isWon, openLevelAt, startGame } from '#game/testing';
import { type AdListener, GameLogic } from '#services';
import { browserAds, showBrowserAds } from '#services/browser-ads';
import type { Beat } from './beat.ts';

class Stage extends levelBase {
  taps = 0;
  override init(): void {
    this.initClick(this.node.child('door')!);
  }
  override normalClick(): void {
    this.taps++;
  }
}
register({ Stage });

const lines = spoken('girl', { hello: { text: '你好', seconds: 2 }, go: { text: '走吧', seconds: 1 } });

const stage = (
  <Node name="level_stage" size={[750, 1334]}>
    <Stage />
    <Node name="door" size={[200, 200]}>
      <Animation clips={{ open: { seconds: 1, tracks: { '': { angle: [[1, 90]] } } } }} />
    </Node>
    <Node name="talkNode">
      <TalkBubble name="girl" />
    </Node>
  </Node>
);

let level: Stage;
let told: string[];

beforeEach(async () => {
  await startGame({ level_stage: { prefab: stage } });
  await openLevelAt(1);
  level = levelScreen().level as Stage;
  told = [];
});
afterEach(() => errors.splice(0));

const canTouch = async () => {
  const before = level.taps;
  await tap('door');
  return level.taps > before;
};
const bubble = () => get('talkNode').active && get('msg').getComponent(Label)!.text;

test('whoever has read a line taps, and what follows comes at once', async () => {
  level.beat(async beat => {
    await beat.say(lines.hello);
    told.push('said');
  });
  // This one was still for what was before.
  expect([await canTouch(), bubble()]).toEqual([false, '你好']);
  await run(0.6);
  await tap('door');
  expect([told, bubble(), await canTouch()]).toEqual([['said'], false, true]);
});

/** An interstitial lies over the game until the answer is given. */
function cover(): (wasShown: boolean) => void {
  let answer: AdListener | undefined;
  const openAd = (_position: string, listener?: AdListener) => {
    answer = listener;
  };
  showBrowserAds({ ...browserAds(), openAd });
  GameLogic.showInsert(3);
  return wasShown => answer!(wasShown, {});
}

test('what an interstitial lies over is still there to be read when it has gone, and holds nobody up', async () => {
  const uncover = cover();
  level.beat(async beat => {
    await beat.say(lines.hello);
    await beat.say(lines.go);
    told.push('said');
  });
  await run(20);
  expect(bubble()).toBe('你好');
  uncover(true);
  await run(1.5);
  expect(bubble()).toBe('你好');
  await run(1);
  expect(bubble()).toBe('走吧');
  const uncoverAgain = cover();
  await run(10);
  expect(told).toEqual([]);
  await tap('door');
  expect(told).toEqual(['said']);
  uncoverAgain(true);
});

test.each([
  { ad: 'went just before its end', after: 1.8, wasShown: true, shows: '你好' },
  { ad: 'never came', after: 2.5, wasShown: false, shows: false },
])('a line stays for whoever could not read it, with an interstitial that $ad', async ({ after, wasShown, shows }) => {
  level.speak(lines.hello);
  const uncover = cover();
  await run(after);
  uncover(wasShown);
  await run(1);
  expect(bubble()).toBe(shows);
  await run(1.3);
  expect(bubble()).toBe(false);
});

test('whom the ad has led to another app can still read what it had covered, back in the game', async () => {
  level.speak(lines.hello);
  const uncover = cover();
  await run(3);
  uncover(true);
  await run(0.3);
  clock.advance(30_000);
  await run(1);
  expect(bubble()).toBe('你好');
  await run(1);
  expect(bubble()).toBe(false);
});

test('whoever begins to drag cuts one line short, however long the finger stays', async () => {
  level.beat(async beat => {
    await beat.say(lines.hello);
    await beat.say(lines.go);
  });
  await run(0.6);
  const { x, y } = get('door').worldPosition();
  touches.down(1, x, y);
  touches.move(1, x + 60, y);
  await run(0.6);
  touches.up(1, x + 60, y);
  await run(0.1);
  expect(bubble()).toBe('走吧');
});

test('a talk beside the play lets whoever was touched meanwhile finish', async () => {
  level.aside(async beat => {
    await beat.say(lines.go);
    await beat.say(lines.hello);
  });
  await run(0.5);
  level.speak({ ...lines.go, clip: 'answer', text: '干嘛？' });
  await run(0.8);
  expect(bubble()).toBe('干嘛？');
  await run(0.5);
  expect(bubble()).toBe('你好');
});

test('steps follow each other with their lengths, and the player waits', async () => {
  const door = get('door');
  level.beat(async beat => {
    await beat.play(door.getComponent(Animation)!, 'open');
    told.push('open');
    await Promise.all([beat.say(lines.hello), beat.move(door, 0.5, { x: 40 })]);
    told.push('said');
  });
  expect(await canTouch()).toBe(false);
  expect(told).toEqual([]);
  await run(1);
  expect([told, bubble()]).toEqual([['open'], '你好']);
  await run(1.8);
  expect([told, door.x, level.isInputClosed]).toEqual([['open'], 40, true]);
  await run(0.3);
  expect([told, bubble(), await canTouch()]).toEqual([['open', 'said'], false, true]);
});

test('whoever has seen enough of an ending taps through all of it', async () => {
  const door = get('door');
  level.ending(async beat => {
    await beat.move(door, 5, { x: 40 });
    await beat.say(lines.hello);
    told.push('said');
    await beat.wait(5);
    told.push('end');
  });
  for (let taps = 0; taps < 3; taps++) {
    await run(0.6);
    await tap('door');
  }
  expect([told, door.x < 40]).toEqual([['said', 'end'], true]);
  await run(4);
  expect(door.x).toBe(40);
});

test('nobody who began before an ending talks over its words', async () => {
  level.aside(async beat => {
    await beat.wait(0.5);
    level.speak(lines.go);
  });
  level.ending(async end => {
    await end.say(lines.hello);
    level.speak(lines.go);
  });
  await run(1);
  expect(bubble()).toBe('你好');
  await run(1.2);
  expect(bubble()).toBe('走吧');
});

const breaks: [string, (beat: Beat) => void][] = [
  ['is cancelled', beat => beat.cancel()],
  ['is one of those that the level cancels', () => level.cancelBeats()],
  ['has a line that another replaces', () => level.speak(lines.go)],
];
test.each(breaks)('input opens again when a beat %s', async (_case, interrupt) => {
  const beat = level.beat(async beat => {
    await beat.say(lines.hello);
    told.push('end');
  });
  await run(0.5);
  interrupt(beat);
  await run(2);
  expect([bubble(), await canTouch()]).toEqual([false, true]);
  expect(told).toEqual(beat.isOver && told.length ? ['end'] : []);
});

test('a beat that fails is reported, and one that still runs keeps input closed', async () => {
  level.beat(beat => beat.wait(1));
  level.beat(async () => {
    throw new Error('no such cat');
  });
  await run(0.1);
  expect(errors[0]).toContain('no such cat');
  expect(await canTouch()).toBe(false);
  await run(1);
  expect(await canTouch()).toBe(true);
});

test('the first ending stands, and nothing can be touched after it', async () => {
  for (const end of ['won', 'lost']) {
    level.ending(async beat => {
      await beat.wait(0.5);
      told.push(end);
    });
  }
  await run(1);
  expect([told, await canTouch()]).toEqual([['won'], false]);
});

const lose = async (end: Beat) => {
  await end.wait(1);
  level.gameLose();
};
const fail = async () => {
  throw new Error('no such end');
};

const breakOff = () => {
  level.ending(lose);
  level.cancelBeats();
};

test.each<[string, before: () => void, end: (end: Beat) => Promise<void>, wins: boolean]>([
  ['after another ending broke off', breakOff, lose, false],
  ['although its ending fails', () => {}, fail, false],
  ['although its ending fails after the last decision', () => level.keepWin(), fail, true],
  ['although it ends badly after the last decision', () => level.keepWin(), lose, true],
])('a decided level reaches its result, %s', async (_case, before, end, wins) => {
  before();
  level.ending(end);
  await run(3);
  expect([isWon(), isLost()]).toEqual([wins, !wins]);
});

test('nothing of a beat happens after the level is left', async () => {
  level.beat(async beat => {
    await beat.wait(1);
    told.push('late');
  });
  level.node.destroy();
  await run(2);
  expect(told).toEqual([]);
});

const motions = Object.fromEntries(['stand', 'sit', 'sitting', 'run', 'shuohua'].map(name => [name, { seconds: 1 }]));

test.each([
  { meanwhile: 'nothing', act: () => {}, does: 'sitting' },
  { meanwhile: 'another motion', act: (girl: Skeleton) => girl.play('run'), does: 'run' },
  { meanwhile: 'a line', act: () => level.speak({ ...lines.go, seconds: 0.3 }), does: 'sitting' },
])('what a figure does after a motion, with $meanwhile in between: $does', async ({ act, does }) => {
  const girl = level.node.addChild(new Node('sk_girl')).addComponent(Skeleton);
  girl.data = new SkeletonData([], [], motions);
  girl.animation = 'stand';
  level.beat(beat => beat.play(girl, 'sit', 'sitting'));
  await run(0.5);
  act(girl);
  await run(1.5);
  expect(girl.current).toBe(does);
});

test('on their turn players can touch the level, and the beat goes on with what has come of it', async () => {
  let answer = (_: string) => {};
  const answered = new Promise<string>(resolve => {
    answer = resolve;
  });
  level.beat(async beat => {
    await beat.wait(1);
    told.push(await beat.turn(answered));
    await beat.wait(1);
  });
  expect(await canTouch()).toBe(false);
  await run(1);
  expect([await canTouch(), told]).toEqual([true, []]);
  answer('yes');
  await run(0.1);
  expect([await canTouch(), told]).toEqual([false, ['yes']]);
  await run(1);
  expect(await canTouch()).toBe(true);
});

test('a tap on words beside the play puts them away once they can have been read, and costs nothing', async () => {
  level.speak(lines.hello);
  const costs = vi.spyOn(levelScreen(), 'subTime');
  await run(1);
  level.errClick(get('msg').worldPosition());
  expect(bubble()).toBe('你好');
  await run(0.6);
  level.errClick(get('msg').worldPosition());
  expect(bubble()).toBe(false);
  expect(costs).not.toHaveBeenCalled();
});
