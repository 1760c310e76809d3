/** What the hall shouts. */
import { darker, type Picture, picture } from '#art';

const shout = (words: string, colour: string): Picture =>
  picture(
    190,
    80,
    <text
      x="95"
      y="60"
      font-size="60"
      text-anchor="middle"
      fill={colour}
      stroke={darker(colour, 0.65)}
      stroke-width="10"
      paint-order="stroke"
    >
      {words}
    </text>,
  );

/** From missed to fair, as their skins are numbered. */
export const shouts = [
  shout('漏了', '#b9c3d8'),
  shout('优秀', '#7fe0ff'),
  shout('完美', '#ffe14d'),
  shout('不错', '#b9f09a'),
] as const;
