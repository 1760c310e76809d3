/** What the three stalls promise, and what becomes of it in the course of the night. */
import { Letters } from '#art';
import type { Element } from '#engine/jsx-runtime';
import { stalls } from '../stalls.ts';

export const slogans: Record<string, Element> = Object.fromEntries(
  stalls.flatMap(({ x, name, says }) =>
    says.map((slogan, level) => [
      `${name}-${level}`,
      <Letters at={[x, 1208]} size={58} fill="#fff3cf">
        {slogan}
      </Letters>,
    ]),
  ),
);
