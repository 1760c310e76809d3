import { afterEach, expect, test } from 'vitest';
import { Label, Node, type Point, register, ScrollView } from '#engine';
import { drag, errors, get, run, tap } from '#engine/play';
import { levelProgress } from '#game';
import { openLevelAt, secondsLost, startGame } from '#game/testing';
import { type Beat, ClueList, type Clues, findAll, ScenePicture, Spot, Spots, TalkBubble, ToldLevel } from '#kit';

const ids = Array.from({ length: 12 }, (_, index) => index + 1);
const all: Clues = {
  ...Object.fromEntries(ids.map(id => [id, { name: `怪事${id}` }])),
  11: { name: '猫', remark: '喵' },
  12: { name: '狗', remark: '汪', speaker: 'boy' },
};
let things: Clues;

class Attic extends ToldLevel {
  protected override async tell(story: Beat): Promise<void> {
    await story.turn(findAll(things));
  }
}
register({ Attic });

const attic = (
  <Node name="attic" size={[750, 1334]}>
    <Attic />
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
    <ClueList clues={[all]} />
  </Node>
);

async function open(found = all, subTime: number | undefined = 5): Promise<void> {
  things = found;
  await startGame({ level_attic: { prefab: attic, time: 100, addTime: 30, subTime, sounds: { 11: 1, 12: 1 } } });
  await openLevelAt(1);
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
  await open({ 5: all[5]!, 6: all[6]! });
  await tap(spot(5));
  expect(levelProgress(1).finish).not.toBe(1);
  await tap(spot(6));
  expect(levelProgress(1).finish).toBe(1);
});

// The same thing tapped twice by a quick thumb, the same thing later, and the bare picture.
test.each([
  [5, [0, 5, 5]],
  [0, [0, 0, 0]],
])('where a miss costs %s seconds, taps in vain cost %j', async (subTime, costs) => {
  await open(all, subTime);
  await tap(spot(1));
  const lost = [await secondsLost(() => tap(spot(1)))];
  await run(1);
  for (const place of [spot(1), bare]) lost.push(await secondsLost(() => tap(place)));
  expect([lost, spot(1).opacity]).toEqual([costs, 255]);
});

test('a thumb that slips finds what it came down on, and misses nothing', async () => {
  await open();
  const slip = ({ x, y }: Point) => drag({ x, y }, { x: x + 24, y }, 0.1);
  expect(await secondsLost(() => slip(bare))).toBe(0);
  await slip(spot(1).worldPosition());
  await run(0.5);
  expect(names()[0]).toBe('怪事1');
});

test('a remark stands in the bubble of whoever makes it, a moment after the find; a later one takes its place', async () => {
  await open();
  const said = () => get('talkNode').children.map(bubble => bubble.child('msg')!.getComponent(Label)!.text);
  await tap(spot(11));
  await run(0.45);
  expect(said()).toEqual(['喵', '']);
  await tap(spot(12));
  await run(0.45);
  expect([said()[1], get('girl').active]).toEqual(['汪', false]);
});
