import { afterEach, expect, test } from 'vitest';
import { Label, Node, register, ScrollView } from '#engine';
import { errors, get, run, tap } from '#engine/play';
import { type LevelScreen, levelProgress } from '#game';
import { FindList, icons, ScenePicture, Spot, Spots, TalkBubble, TopLayer } from '#game/parts';
import { openLevelAt, secondsLost, startGame } from '#game/testing';
import { FindListLevel, type FindListRules } from './find-list-level.ts';

const ids = Array.from({ length: 12 }, (_, index) => index + 1);
let rules: FindListRules;

class Attic extends FindListLevel {
  override findItemCfg = {
    ...Object.fromEntries(ids.map(id => [id, { name: `怪事${id}` }])),
    11: { name: '猫', remark: '喵' },
    12: { name: '狗', remark: '汪', speaker: 'boy' as const },
  };
  override findRules = rules;
}
register({ Attic });

const attic = (
  <Node name="attic" size={[750, 1334]}>
    <Attic icoTextures={icons(12)} />
    <ScenePicture frame="image/attic">
      <Spots>
        {ids.map(id => (
          <Spot id={id} at={[((id % 4) - 1.5) * 150, Math.floor(id / 4) * 150 - 300]} size={[90, 90]} />
        ))}
      </Spots>
      <Node name="talkNode">
        <TalkBubble name="girl" />
        <TalkBubble name="boy" />
      </Node>
    </ScenePicture>
    <FindList slots={12} />
    <TopLayer />
  </Node>
);

async function open(own: Partial<FindListRules> = {}): Promise<LevelScreen> {
  rules = { goal: 12, ...own };
  await startGame({ level_attic: { prefab: attic, time: 100, addTime: 30, subTime: 5, sounds: { 11: 1, 12: 1 } } });
  return openLevelAt(1);
}

afterEach(() => expect(errors).toEqual([]));

const spot = (id: number) => get(`clickParentRoot/${id}`);
const offset = () => Math.round(get('scrollView').getComponent(ScrollView)!.offset.x);
const names = () => get('findGridNode').children.map(slot => slot.child('name')!.getComponent(Label)!.text);
const bare = { x: 600, y: 300 };

test('the list fills in the order of the finds, also of quick ones, and scrolls from the fifth on', async () => {
  await open();
  for (const id of [9, 3, 5, 7]) await tap(spot(id));
  await run(0.5);
  expect([names().slice(0, 5), offset()]).toEqual([['怪事9', '怪事3', '怪事5', '怪事7', ''], 0]);
  await tap(spot(1));
  await run(0.2);
  expect(offset()).toBe(80);
  await tap(spot(2));
  await run(0.2);
  expect(offset()).toBe(184);
});

test('the last find locks the level and keeps the win', async () => {
  await open({ goal: 2 });
  await tap(spot(5));
  expect(levelProgress(1).finish).not.toBe(1);
  await tap(spot(6));
  await tap(spot(7));
  expect(spot(7).opacity).toBe(0);
  await run(0.2);
  expect(levelProgress(1).finish).toBe(1);
});

// The same thing tapped twice by a quick thumb, the same thing later, and the bare picture.
test.each([
  [true, [0, 5, 5]],
  [false, [0, 0, 0]],
])('where a miss costs (%s), taps in vain cost %j seconds', async (missCosts, costs) => {
  await open({ missCosts });
  await tap(spot(1));
  const lost = [await secondsLost(() => tap(spot(1)))];
  await run(1);
  for (const place of [spot(1), bare]) lost.push(await secondsLost(() => tap(place)));
  expect([lost, spot(1).opacity]).toEqual([costs, 255]);
});

test('a remark stands in the bubble of whoever makes it, a moment after the find', async () => {
  await open();
  const said = () => get('talkNode').children.map(bubble => bubble.child('msg')!.getComponent(Label)!.text);
  await tap(spot(11));
  await tap(spot(12));
  expect(said()).toEqual(['', '']);
  await run(0.45);
  expect(said()).toEqual(['喵', '汪']);
});
