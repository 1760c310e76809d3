import { afterEach, expect, test, vi } from 'vitest';
import { spoken } from '#art/sound/lines';
import { Node, ref, register } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import { isLost, isShown, openLevelAt, secondsLost, startGame, textOf } from '#game/testing';
import {
  type Beat,
  Caption,
  Caught,
  ChoicePanel,
  caught,
  choose,
  closeEyes,
  Eyelids,
  faults,
  Lives,
  LivesLeft,
  levelScreen,
  News,
  Notes,
  openEyes,
  Paper,
  Phone,
  NotesFound as Rules,
  readOut,
  ScenePicture,
  Stages,
  StagesReached,
  ToldLevel,
  tapOn,
  typeOut,
  VoiceOver,
  within,
} from '#kit';
import { GameLogic } from '#services';

const lines = spoken('girl', { gas: '煤气没关', rules: '为什么不遵守守则？', news: '警方正在调查' });

let tell: (level: Ward, story: Beat) => Promise<void>;

class Ward extends ToldLevel {
  orders = ref(Rules);
  stages = ref(StagesReached);
  lives = ref(LivesLeft);
  call = ref(ChoicePanel);
  letter = ref(Node);
  news = ref(Node);

  protected override tell(story: Beat): Promise<void> {
    return tell(this, story);
  }
}
register({ Ward });

const fault = (id: number | string, x: number) => <Node name={`fault_${id}`} at={[x, 0]} size={[90, 90]} />;

const prefab = (
  <Node name="level_ward" size={[750, 1334]}>
    <Ward />
    <ScenePicture
      frame="image/x"
      glass={
        <>
          <Eyelids />
          <Caught by={[]} />
          <VoiceOver />
        </>
      }
    >
      <Node name="wrong" active={false}>
        {fault(1, -200)}
        {fault(2, 200)}
        {fault('2_also', 0)}
      </Node>
      <Stages name="stages" count={3} at={[0, 300]} />
      <Lives name="lives" count={2} at={[0, 200]} />
    </ScenePicture>
    <Notes name="orders" title="守则" lines={['关灯', '锁门']} at={[-300, 300]} />
    <Phone name="call" title="妈妈" answers={{ take: '接听', refuse: '挂断' }} />
    <Paper name="letter" />
    <News name="news" photo="image/x" lines={['第一行']} />
  </Node>
);

async function play(story: typeof tell): Promise<void> {
  tell = story;
  const sounds = { gas: 1, rules: 1, news: 3 };
  await startGame({ level_ward: { prefab, viewType: 'node_fault_level', time: 60, subTime: 5, sounds } });
  await openLevelAt(1);
}

afterEach(() => expect(errors).toEqual([]));

test('faults fill the strip and the story goes on; the clock runs in the next turn', async () => {
  let answer: unknown = '';
  await play(async (level, story) => {
    await story.turn(faults('wrong', { 1: lines.gas }));
    answer = await story.turn(within(8, choose(level.call)));
  });
  await tap('fault_1');
  await run(1);
  expect(textOf('voiceOver/msg')).toBe('煤气没关');
  expect(await secondsLost(() => tap('fault_1')), 'it is found already').toBe(0);
  await tap('fault_2_also');
  await until(() => get('call').active);
  const before = levelScreen().getTimeRange();
  await run(2);
  expect(levelScreen().getTimeRange()).toBeLessThan(before);
  await tap('call/refuse');
  await run(0.1);
  expect([answer, isShown('levelWin2')]).toEqual(['refuse', false]);
});

test('a thought on paper waits for the end of an interstitial', async () => {
  await play(async level => level.letter.getComponent(Caption)!.say('他为什么一直看表？', 2));
  const isInterrupted = vi.spyOn(GameLogic, 'isInterrupted', 'get').mockReturnValue(true);
  await run(5);
  expect(get('letter').active).toBe(true);
  isInterrupted.mockRestore();
  await run(0.5);
  expect(get('letter').active).toBe(false);
});

test('rules are read while time stands still; what is written can be hurried; whoever is caught has lost', async () => {
  const hearts: number[] = [];
  await play(async (level, story) => {
    await closeEyes(level, story);
    await openEyes(level, story);
    level.stages.reach(1);
    level.orders.add();
    for (let blow = 0; blow < 3; blow++) hearts.push(level.lives.lose());
    await story.turn(within(3, tapOn('lives')));
    await typeOut(story, level.letter, '十二点以后不要开门');
    await readOut(story, level.news, [lines.news]);
    caught(level, { line: lines.rules });
  });
  await until(() => get('orders/button').isActive);
  await run(0.1);
  expect([hearts, get('eyelids').active]).toEqual([[1, 0, 0], false]);

  await tap('orders/button');
  await run(5);
  expect([get('line_1').isActive, get('line_2').isActive, get('letter').active]).toEqual([true, false, false]);
  await tap('orders/sheet');
  expect(get('orders').siblingIndex).toBeLessThan(get('news').siblingIndex);
  await until(() => get('letter').active);
  await run(0.6);
  expect(textOf('letter/words').length).toBeLessThan(9);
  await tap('letter');
  expect(textOf('letter/words')).toBe('十二点以后不要开门');
  await until(isLost);
});
