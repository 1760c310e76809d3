import { afterEach, expect, test, vi } from 'vitest';
import { spoken } from '#art/sound/lines';
import { Label, Node, ref, register, touches } from '#engine';
import type { Element } from '#engine/jsx-runtime';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, openLevelAt, startGame, textOf } from '#game/testing';
import {
  assemble,
  type Beat,
  BlackLayer,
  Choice,
  ChoicePanel,
  CloseUp,
  ClueList,
  type Clues,
  choose,
  Doubts,
  Draggable,
  type Drop,
  doubt,
  either,
  FillTray,
  findAll,
  levelScreen,
  News,
  Outline,
  Paper,
  type Piece,
  place,
  readOut,
  roam,
  Scene,
  ScenePicture,
  Scenes,
  Spot,
  Spots,
  search,
  ToldLevel,
  tapOn,
  thumbRests,
  VoiceOver,
  within,
} from '#kit';

const lines = spoken('girl', { sunny: '天气真好', early: '还不行', ouch: '哎哟' });

const inWood: Clues = {
  1: { name: '脚印', remark: '谁来过？' },
  2: { name: '信', closeUp: 'letter' },
  3: { name: '帽子', remark: '是湿的', after: [1], early: lines.early },
  4: { name: '钥匙' },
};
const later: Clues = { 5: { name: '影子' } };

/** Each test tells its own story on this stage. */
let tell: (level: Told, story: Beat) => Promise<void>;
let deeds: unknown[];

class Told extends ToldLevel {
  whereTo = ref(ChoicePanel);
  news = ref(Node);
  override drops: Drop[] = [
    { prop: 'steel', on: 'bear', says: lines.ouch },
    { prop: 'bone', on: 'gate', does: () => deeds.push('thrown') },
    { prop: 'bone', on: 'bear', usesUp: true },
  ];

  protected override tell(story: Beat): Promise<void> {
    return tell(this, story);
  }
  override changeScene = (...args: Parameters<ToldLevel['changeScene']>) => super.changeScene(...args);
  override enter = (name: string) => super.enter(name);
}
register({ Told });

const box = (name: string, x: number, y = 200) => <Node name={name} at={[x, y]} size={[90, 90]} />;
const spot = (id: number, x: number) => <Spot id={id} at={[x, 0]} size={[90, 90]} />;
const tools = ['steel', 'welder', 'cement'];

const prefab: Element = (
  <Node name="level_told" size={[750, 1334]}>
    <Told />
    <ScenePicture glass={<VoiceOver />}>
      <Scenes>
        <Scene name="meadow" frame="image/x" opens>
          {box('gate', -200)}
          {box('bear', 200)}
          <Node name="bone" at={[0, -200]} size={[60, 60]}>
            <Draggable />
          </Node>
        </Scene>
        <Scene name="wood" frame="image/x">
          {box('door', -200)}
          <Spots>{[1, 2, 3, 4, 5, 6].map(id => spot(id, id * 100 - 350))}</Spots>
        </Scene>
        <Scene name="site" frame="image/x">
          <Outline name="steel" frame="image/x" size={90} at={[-200, 0]} />
          <Outline name="bridge" frame="image/x" size={90} at={[200, 0]} />
          <Doubts>
            {spot(0, -200)}
            {spot(1, 200)}
          </Doubts>
        </Scene>
      </Scenes>
    </ScenePicture>
    <ClueList clues={[inWood, later]} />
    <Choice name="whereTo" question="去哪里？" answers={{ wood: '树林', home: '回家' }} />
    <FillTray pieces={tools.map(name => ({ name, frame: 'image/x' }))} />
    <Node name="doubtfulPointLabel" active={false}>
      <Label text="" />
    </Node>
    <Paper name="toastLabel" />
    <CloseUp name="letter" hint="" />
    <BlackLayer />
    <News name="news" photo="image/x" lines={['第一行', '第二行']} />
  </Node>
);

async function play(story: typeof tell): Promise<void> {
  tell = story;
  deeds = [];
  const row = { prefab, viewType: 'node_full_level', time: 60, subTime: 5 };
  await startGame({ level_told: { ...row, sounds: { sunny: 2, early: 1, ouch: 1, 1: 1, 3: 8 } } });
  await openLevelAt(1);
}
const left = () => Math.round(levelScreen().getTimeRange() * 60);
const wood = (id: number) => `wood/clickParentRoot/${id}`;

afterEach(() => expect(errors).toEqual([]));

test('a story goes through a choice, a scene and its searches to its end', async () => {
  await play(async (level, story) => {
    await story.say(lines.sunny);
    if ((await story.turn(choose(level.whereTo))) === 'home') return level.ending(async () => level.gameLose());
    await level.changeScene(story, 'wood', { caption: '第二天' });
    await story.turn(search(inWood));
    const last = search(later);
    level.wins = turn => turn === last;
    await story.turn(last);
    level.ending(async end => {
      await readOut(end, level.news);
      level.gameWin(0);
    });
  });
  expect([textOf('voiceOver/msg'), get('clueList').isActive]).toEqual(['天气真好', false]);
  // Taps that hurry what is said decide nothing, however many there are.
  for (let haste = 0; haste < 12; haste++) {
    await run(0.4);
    await tap(get(haste % 2 ? 'whereTo/home' : 'whereTo/wood').worldPosition());
  }
  await run(0.6);
  await tap('whereTo/wood');
  await until(() => get('wood').isActive);
  expect(textOf('blackAnimNode/caption')).toBe('第二天');
  await canTouch();

  await tap(wood(3));
  expect([textOf('voiceOver/msg'), textOf('foundCount')]).toEqual(['还不行', '已找到 0/4']);
  await tap(wood(2));
  expect(textOf('foundCount')).toBe('已找到 0/4');
  await run(0.6);
  await tap('letter');
  await tap(wood(4));
  expect(textOf('foundCount')).toBe('已找到 2/4');
  await tap(wood(1));
  const before = left();
  await tap(wood(3));
  // Whoever taps on has not read the last remark yet. Later a tap cuts its 8 seconds short, and does nothing else.
  await run(0.6);
  await tap(wood(5));
  await run(0.6);
  expect(textOf('voiceOver/msg')).toBe(inWood[3]!.remark);
  await run(0.4);
  await tap(wood(5));
  await run(0.1);
  expect([left(), textOf('foundCount')]).toEqual([before, '已找到 0/1']);
  await run(0.5);
  await tap(wood(5));
  await until(() => get('news').active);
  await run(6);
  expect(isWon()).toBe(true);
});

test('where spots overlap a quick thumb finds both; its second tap on a find costs nothing', async () => {
  await play(async (level, story) => {
    level.enter('wood');
    get(wood(2)).x = get(wood(1)).x + 60;
    await story.turn(findAll({ 1: inWood[1]!, 2: { name: '鞋带' }, 5: { name: '影子' } }));
  });
  const [one, other] = [get(wood(1)).worldPosition(), get(wood(2)).worldPosition()];
  await tap(one);
  await tap({ x: one.x + 40, y: one.y });
  expect(textOf('foundCount')).toBe('已找到 2/3');
  const before = left();
  await run(0.7);
  await tap(other);
  expect(before - left()).toBeLessThan(2);
  await run(0.5);
  await tap(other);
  expect(before - left()).toBeGreaterThan(5);
});

test('whoever hurries through the lines does not pay for a tap too many', async () => {
  await play(async (level, story) => {
    level.enter('wood');
    await story.say(lines.sunny);
    await story.turn(search(inWood));
  });
  const { x, y } = get('wood').worldPosition();
  const bare = { x, y: y + 300 };
  const before = left();
  for (let haste = 0; haste < 6; haste++) {
    await run(0.5);
    await tap(bare);
  }
  expect(before - left()).toBeLessThan(5);
  await run(1);
  await tap(bare);
  expect(before - left()).toBeGreaterThan(5);
});

test('nobody waits for the thumb of a player who has left', async () => {
  await play(async () => {});
  const [watch, unwatch] = [vi.spyOn(touches, 'watch'), vi.spyOn(touches, 'unwatch')];
  const { node } = levelScreen().level!;
  void thumbRests(node);
  node.destroy();
  expect(unwatch.mock.lastCall?.[0]).toBe(watch.mock.lastCall![0]);
});

test('a double tap on a door goes through it, and touches nothing in the next scene', async () => {
  await play(async (level, story) => {
    await story.turn(roam({ meadow: { taps: [{ on: 'gate', does: () => level.enter('wood') }] } }));
  });
  const gate = get('gate').worldPosition();
  const before = left();
  await tap(gate);
  await tap(gate);
  expect([get('wood').isActive, before - left()]).toEqual([true, 0]);
  await run(0.6);
  await tap(gate);
  expect(before - left()).toBeGreaterThan(4);
});

test('words do not cover what they are about', async () => {
  await play(async (level, story) => {
    level.enter('wood');
    get(wood(1)).y = -400;
    await story.turn(search({ 1: inWood[1]! }));
  });
  await tap(wood(1));
  await until(() => get('voiceOver').active);
  expect(
    get('voiceOver')
      .worldBox()
      .intersects(get(wood(1)).worldBox()),
  ).toBe(false);
});

test('words do not cover a thought that can still be read', async () => {
  await play(async level => {
    Object.assign(get('toastLabel'), { y: -404, active: true });
    level.speak(lines.sunny);
  });
  await run(0.1);
  expect(get('voiceOver').worldBox().intersects(get('toastLabel').worldBox())).toBe(false);
});

test('a thing of the scene goes back to its place when it is let go, unless it is used up', async () => {
  await play((_, story) => story.turn(new Promise<void>(() => {})));
  const place = get('bone').worldPosition();
  await drag('bone', 'gate');
  await run(1);
  expect([deeds, get('bone').isActive, get('bone').worldPosition()]).toEqual([['thrown'], true, place]);
  await drag('bone', 'bear');
  await run(1);
  expect(get('bone').isActive).toBe(false);
});

test('pieces are used in an order, and the story goes on when the last has done its work', async () => {
  const pieces: Piece[] = [
    { piece: 'steel' },
    { piece: 'welder', on: 'bridge', after: ['steel'], early: lines.early, uses: 2, makes: 'cement' },
    { piece: 'cement', on: 'bridge', as: 'deck', does: (_bridge, beat) => beat.wait(2), ends: true },
  ];
  await play(async (level, story) => {
    await level.changeScene(story, 'site');
    deeds = await story.turn(assemble(pieces));
    await story.turn(doubt(['谁？', '为什么？'], { innocent: { bridge: '没什么' } }));
    deeds.push('doubted');
  });
  await canTouch();
  const use = (piece: string, on: string) => drag(`dragHandEndRoot/${piece}/${piece}`, `site/${on}`);
  await use('welder', 'bridge');
  expect(textOf('voiceOver/msg')).toBe('还不行');
  expect(get('dragHandEndRoot/cement').isActive).toBe(false);
  await use('steel', 'steel');
  await use('welder', 'bridge');
  await use('welder', 'bridge');
  expect(get('dragHandEndRoot/welder').isActive).toBe(false);
  await use('cement', 'bridge');
  await run(1);
  expect(deeds).toEqual([]);
  await run(1.2);
  expect(deeds).toEqual(['steel', 'welder', 'welder', 'deck']);

  const before = left();
  await tap('bridge');
  await tap('clickRoot/0');
  expect(left()).toBe(before);
  await tap('clickRoot/1');
  await run(2);
  expect(deeds.at(-1)).toBe('doubted');
});

test('turns that run out of time or lose to another are taken back; only the rules of the open room hold', async () => {
  await play(async (level, story) => {
    deeds.push(await story.turn(within(2, choose(level.whereTo))));
    deeds.push(await story.turn(either(choose(level.whereTo), tapOn('gate'))));
    const rooms = {
      meadow: { taps: [{ on: 'gate', does: () => level.changeScene(story, 'wood') }] },
      wood: { taps: [{ on: 'door', says: lines.sunny, ends: 'out' }] },
    };
    deeds.push(await story.turn(roam(rooms)));
    await story.turn(place());
  });
  await canTouch();
  expect(get('whereTo').active).toBe(true);
  await until(() => deeds.length);
  await canTouch();
  await run(0.5);
  await tap('gate');
  await run(0.1);
  expect([deeds, get('whereTo').active]).toEqual([[null, 'gate'], false]);
  await tap('gate');
  await until(() => get('wood').isActive);
  await canTouch();
  await tap('door');
  await run(1);
  expect(deeds).toHaveLength(2);
  await run(1.2);
  expect(deeds.at(-1)).toBe('out');
  expect(isLost()).toBe(false);
});

test('who talks beside the play says no more once the scene has changed; what moves goes on', async () => {
  await play(async (level, story) => {
    level.aside(async talk => {
      await talk.say(lines.sunny);
      await talk.say(lines.ouch);
    });
    level.aside(async work => {
      await work.wait(1);
      deeds.push('worked');
    });
    await story.wait(0.5);
    level.enter('wood');
  });
  await run(4);
  expect([get('voiceOver').active, deeds]).toEqual([false, ['worked']]);
  expect(textOf('voiceOver/msg')).toBe(lines.sunny.text);
});
