import { expect, test } from 'vitest';
import { type Component, clock, Label, Node, SpriteFrame, whiteFrame } from '#engine';
import { get, run } from '#engine/play';
import { FlyCoinCom, NumScrollEffect, QuickClickCom, ShakeCompoent, SpriteEx, TextLabel } from '#kit';
import { play, swipe, told } from '../testing.tsx';

const thing = (...components: unknown[]) => (
  <Node name="thing" at={[10, 20]} size={[100, 100]}>
    {components}
  </Node>
);
const on = <C extends Component>(Type: new () => C): C => get('thing').getComponent(Type)!;
const text = () => on(Label).text;

test('quick taps make a streak, a pause ends it', () => {
  play(thing(<QuickClickCom clickCount={3} clickInterval={1} clickCallBackEvents="tapped" callBackEvents="done" />));
  on(QuickClickCom).init();
  for (const pause of [0, 500, 700, 1800]) {
    clock.advance(pause);
    swipe('thing', [0, 0]);
  }
  expect(told).toEqual(['tapped thing', 'tapped thing', 'done thing', 'tapped thing']);
});

test('a number rolls in whole steps to exactly its goal', async () => {
  play(thing(<Label />, <NumScrollEffect />));
  const number = on(NumScrollEffect);
  number.init();
  number.reset();
  number.playAnim(22, 0);
  number.playAnim(1000, 1);
  await run(0.5);
  expect(Math.abs(Number(text()) - 511)).toBeLessThan(20);
  await run(0.6);
  expect(text()).toBe('1000');
  number.playAnim(0, 1);
  await run(0.98);
  expect(Number(text())).toBeGreaterThan(0);
  await run(0.1);
  expect(text()).toBe('0');
});

test('a text is written letter by letter, a second one after it', async () => {
  const level = play(thing(<Label />, <TextLabel text="thing" />));
  const label = on(TextLabel);
  let done = 0;
  const count = () => done++;
  label.setText('', 0.1, level, count);
  label.setTextByAllTime('早上好', 0.3, level, count);
  await run(0.22);
  expect([text(), done]).toEqual(['早上', 0]);
  await run(0.1);
  expect([text(), done]).toEqual(['早上好', 1]);
  label.setText('晚安', 0.1, level, count, true);
  label.showLine();
  expect([text(), done]).toEqual(['早上好\n\n晚安', 2]);
  label.reset();
  await run(1);
  expect([text(), done]).toEqual(['', 2]);
});

test('a prop shows one of its pictures, counted round', () => {
  const open = new SpriteFrame('open', whiteFrame.info, {
    source: whiteFrame.texture.source,
    isLoaded: true,
    load: async () => {},
  });
  play(thing(<SpriteEx index={1} spriteFrames={[whiteFrame, open] as never} />));
  const prop = on(SpriteEx);
  const shown = () => (get('thing').getComponent('Sprite') as unknown as { frame: SpriteFrame }).frame.name;
  expect(shown()).toBe('open');
  prop.index = 2;
  expect(shown()).toBe('white');
  prop.index = 3;
  prop.index = -1;
  expect([shown(), prop.index]).toEqual(['open', 1]);
});

test('coins burst out, fly to their goal and are gone', async () => {
  play(
    thing(<FlyCoinCom centerNode="thing" targetNode="purse" coinNode="coin" />),
    <Node name="purse" at={[300, 20]} />,
    <Node name="coin" active={false} />,
  );
  on(FlyCoinCom).playFlyCoinAnim(80, 10, 0.5);
  const coins = get('thing').children;
  await run(0.2);
  expect(coins.map(({ x, y }) => Math.round(Math.hypot(x, y)))).toEqual(Array(10).fill(80));
  await run(0.58);
  expect(coins.every(({ x }) => x > 250)).toBe(true);
  await run(0.1);
  expect(coins).toHaveLength(0);
});

test('what was shaken is back where it was, however early and whichever node', async () => {
  play(thing(<ShakeCompoent />), <Node name="vase" at={[-50, 5]} />);
  for (const name of ['thing', 'vase']) {
    const node = get(name);
    const rest = node.position;
    on(ShakeCompoent).shakeEffect(node, 0.3, 2);
    await run(0.1);
    expect(node.position).not.toEqual(rest);
    await run(0.3);
    expect(node.position).toEqual(rest);
  }
});
