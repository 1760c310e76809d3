import { Glow, Prop, Room } from '#art';
import type { SceneArt } from '../../../Game/screens/hidden/scene/scene-art.tsx';
import { theme } from '../theme.ts';
import { Dinosaur, Drawers, Hearth, Notices, ReturnDesk } from './corners.tsx';
import { Borrower, Ghost, Librarian, Reader, Spider, sloth } from './readers.tsx';
import { things } from './things.tsx';
import { tired } from './tired.tsx';

const lamps: [number, number][] = [
  [820, 870],
  [750, 1400],
  [1510, 1400],
  [2236, 1420],
];

export const scene: SceneArt = {
  theme,
  own: things,
  happenings: { ...sloth, ...tired },
  ground: (
    <Room
      place={{
        wall: {
          colour: '#a9b08a',
          motif: 'damask',
          motifColour: '#98a07a',
          dado: { kind: 'panels', colour: '#7d4d33', height: 0.3 },
        },
        floor: { kind: 'planks', colour: '#a9704a' },
        skirting: '#6d432b',
      }}
      width={2400}
      height={1800}
      horizon={0.7}
    />
  ),
  behind: (
    <g>
      <Dinosaur />
      <Hearth />
      <Spider at={[1722, 320]} />
      <Prop art="grandfather-clock" stands={[1752, 1282]} size={[120, 420]} />
      <Prop art="rug" at={[1130, 1740]} size={[1300, 300]} colour="#8c4a55" />
      <Ghost at={[1130, 1740]} />
      <Librarian at={[2104, 1766]} />
    </g>
  ),
  before: (
    <g>
      <Drawers />
      <Prop art="ladder" stands={[706, 1290]} size={[170, 780]} />
      <ReturnDesk />
      <Borrower at={[1716, 1776]} />
      <Reader at={[400, 1420]} />
      <Notices />
      {lamps.map(at => (
        <Glow at={at} radius={170} colour="#ffe58a" strength={0.5} />
      ))}
      <Glow at={[1500, 1150]} radius={300} colour="#ff9a3d" strength={0.4} />
    </g>
  ),
};
