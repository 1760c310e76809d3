import { expect, test } from 'vitest';
import { Rect } from '#engine/geometry';
import { allThemes } from '#tools/scenes/themes';
import table from '../../../../Res/Config/json/vomtraCfg.json';
import { arrange, type Placed } from './arrange.ts';
import { tableOf } from './rows.ts';
import { levelNames } from './theme.ts';

const box = ({ x, y, size, hangs }: Placed) => new Rect(x - size / 2, hangs ? y : y - size, size, size);

function shareHidden(thing: Placed, cover: Placed): number {
  const [one, other] = [box(thing), box(cover)];
  const width = Math.min(one.right, other.right) - Math.max(one.x, other.x);
  const height = Math.min(one.top, other.top) - Math.max(one.y, other.y);
  return (Math.max(0, width) * Math.max(0, height)) / (thing.size * thing.size);
}

const themes = await allThemes();

test('the table fits the themes; else run `npm run scenes`', () => {
  expect(table).toEqual(JSON.parse(JSON.stringify(tableOf(themes))));
});

test.each(
  themes.flatMap(theme => levelNames.map(level => [theme.title, level, arrange(theme, level), theme] as const)),
)('%s, %s: a thumb can tell things apart, and what lies behind a cover has one', (_, level, things, theme) => {
  const apart = things.filter(({ behind }) => !behind);
  for (const [index, one] of apart.entries()) {
    for (const other of apart.slice(index + 1))
      expect(Math.hypot(one.x - other.x, one.y - other.y), `${one.art} and ${other.art}`).toBeGreaterThan(90);
  }
  for (const { x, y, size, way = 0 } of things.filter(({ kind }) => kind === 'cover')) {
    const stands = theme.surfaces.filter(surface => surface.y === y && surface.left < x && x < surface.right);
    expect(
      stands.some(({ left, right }) => left < x + way - size / 4 && x + way + size / 4 < right),
      'a cover that was pushed aside hangs in the air',
    ).toBe(true);
  }
  for (const cover of things.filter(({ kind }) => kind === 'cover')) {
    for (const thing of things.filter(({ kind, behind }) => kind !== 'cover' && behind !== cover.cuid)) {
      for (const way of [0, cover.way!])
        expect(shareHidden(thing, { ...cover, x: cover.x + way }), `${cover.art} before ${thing.art}`).toBeLessThan(
          0.5,
        );
    }
  }
  const ids = things.map(({ cuid }) => cuid);
  expect(new Set(ids).size).toBe(ids.length);
  const covers = things.filter(({ kind }) => kind === 'cover').map(({ cuid }) => cuid);
  expect(things.flatMap(({ behind }) => behind ?? [])).toEqual(covers);
  expect(covers).toHaveLength(level === 'guide' ? 0 : 3);
});
