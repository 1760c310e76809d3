import { expect, test } from 'vitest';
import { picture } from './picture.ts';
import { toSvg } from './svg.ts';

const Ball = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    <defs>
      <linearGradient id="light" />
    </defs>
    <circle r="5" fill="url(#light)" />
    <markup>{'<radialGradient id="light"/><path fill="url(#light)"/>'}</markup>
  </g>
);

test('drawings that name their gradients alike keep their own, also when placed twice or repeated', () => {
  const svg = toSvg(
    picture(
      20,
      10,
      <g>
        <Ball x={5} />
        <Ball x={15} />
        <defs>
          <pattern id="light">
            <Ball x={5} />
            <Ball x={15} />
          </pattern>
        </defs>
        <rect fill="url(#light)" />
      </g>,
    ),
  );
  const given = [...svg.matchAll(/id="([^"]+)"/g)].map(match => match[1]);
  const used = [...svg.matchAll(/url\(#([^)]+)\)/g)].map(match => match[1]);
  expect(new Set(given).size).toBe(9);
  expect(new Set(used)).toEqual(new Set(given));
});

test('an id that no drawing around gives is an error', () => {
  expect(() => toSvg(picture(1, 1, <rect fill="url(#sky)" />))).toThrow('"sky"');
});

test('letters that mean something in SVG are escaped', () => {
  expect(toSvg(picture(1, 1, <text data-a={'"1"'}>{'a<b & c'}</text>))).toContain(
    '<text data-a="&quot;1&quot;">a&lt;b &amp; c</text>',
  );
});
