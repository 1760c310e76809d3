/** What the level list shows of each level: its scene in small, with the moment that makes one curious. */
import { Glow, Letters, Person, type Picture, Prop, picture, Room } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { chief } from '../level_fault_bgsdc/art/people.ts';
import { child, father } from '../level_fault_gdsdbb/art/looks.ts';
import { bestMan, redBride } from '../level_fault_gyhf/art/looks.ts';
import { granny } from '../level_fault_hnbc/art/people.ts';
import { girl } from '../level_fault_qgdgm/art/girl.ts';
import { plum } from '../level_fault_qgdgm/art/room.tsx';

const size = { width: 308, height: 210 };

const logo = (scene: Child): Picture => picture(size.width, size.height, <g>{scene}</g>);

/** Each is loaded when its page comes into sight. */
export const alone = ['levelLogo'];

export default {
  'levelLogo/level_fault_qgdgm': logo(
    <Room place={plum} night {...size} horizon={0.8}>
      <Prop art="closed-curtains" at={[96, 66]} size={[130, 120]} />
      <Prop art="floor-lamp" stands={[262, 190]} size={[80, 150]} />
      <Glow at={[262, 66]} radius={110} />
      <Prop art="doll" stands={[42, 192]} size={62} />
      <Person look={girl} does="startled" seconds={0.6} height={250} at={[166, 282]} />
    </Room>,
  ),
  'levelLogo/level_fault_qgdds': logo(
    <Room
      place={{ wall: { colour: '#8fc0a2', motif: 'damask' }, floor: { kind: 'tiles', colour: '#cf8a62' } }}
      {...size}
      horizon={0.8}
    >
      <Prop art="security-door" at={[228, 88]} size={[124, 210]} colour="#c9403a" />
      <Prop art="red-paper-lantern" at={[46, 40]} size={72} />
      <Letters at={[228, 44]} size={44} fill="#fff6dc" edge="#7c1f24" edgeWidth={12}>
        咚咚！
      </Letters>
      <Person look="tenant" does="listen" height={250} at={[104, 290]} />
    </Room>,
  ),
  'levelLogo/level_fault_gdsdbb': logo(
    <Room
      place={{
        wall: { colour: '#b5dbe6', dado: { kind: 'boards', colour: '#6fa9c6', height: 0.5 } },
        floor: { kind: 'smooth', colour: '#dcb98c' },
        skirting: '#e9f4f6',
      }}
      {...size}
      horizon={0.8}
    >
      <Prop art="window-evening" at={[52, 58]} size={[84, 96]} />
      <Person
        look={father}
        does={{ pose: { right: ['ear', 'open'], left: ['hip'], face: 'shy', tilt: 5 } }}
        height={260}
        at={[100, 304]}
      />
      <Prop art="adhesive-bandage" at={[66, 164]} size={34} />
      <Letters at={[226, 36]} size={40} fill="#fff6dc" edge="#c9573a" edgeWidth={11}>
        爸没事！
      </Letters>
      <Person
        look={child}
        does={{ pose: { right: ['chin'], left: ['belly'], face: 'puzzled', tilt: -5 } }}
        height={190}
        at={[244, 262]}
      />
    </Room>,
  ),
  'levelLogo/level_fault_bgsdc': logo(
    <Room
      place={{
        wall: { colour: '#d3e2fb', motif: 'plain' },
        floor: { kind: 'carpet', colour: '#6a7fca', other: '#8ea1e2' },
        skirting: '#f4f7ff',
      }}
      {...size}
      horizon={0.8}
    >
      <rect x="14" y="16" width="124" height="84" rx="8" fill="#232a45" />
      <rect x="20" y="22" width="112" height="72" rx="4" fill="#ffb52e" />
      <circle cx="76" cy="60" r="31" fill="#b8722a" />
      <circle cx="76" cy="57" r="30" fill="#fbd27c" />
      <Letters at={[76, 57]} size={36} fill="#c9432e">
        饼
      </Letters>
      <Prop art="squid" stands={[58, 196]} size={78} />
      <Prop art="luggage" stands={[106, 198]} size={44} />
      <Person
        look={chief}
        does={{
          pose: { left: ['mouth', 'fist'], right: ['hip', 'fist'], face: 'furious' },
          holds: { art: 'loudspeaker', hand: 'left', size: 30, at: [-15, 0] },
        }}
        height={250}
        at={[226, 292]}
      />
    </Room>,
  ),
  'levelLogo/level_fault_gyhf': logo(
    <Room
      place={{
        wall: { colour: '#c9404b', motif: 'damask', motifColour: '#d75a5c' },
        floor: { kind: 'planks', colour: '#d08a55' },
        skirting: '#f0b45a',
      }}
      {...size}
      horizon={0.82}
    >
      <Glow at={[226, 90]} radius={120} colour="#ffd98a" />
      <Person look={redBride} does={{ pose: { face: 'calm', arms: ['belly'] } }} height={280} at={[84, 312]} />
      <defs>
        <clipPath id="glass">
          <circle cx="214" cy="94" r="76" />
        </clipPath>
      </defs>
      <g clip-path="url(#glass)">
        <rect x="130" y="10" width="170" height="170" fill="#fbe2b0" />
        <Person look={bestMan} does={{ pose: { face: 'wink', arms: ['belly'] } }} height={340} at={[214, 370]} />
      </g>
      <Prop art="lens" at={[223, 118]} size={[190, 234]} />
    </Room>,
  ),
  'levelLogo/level_fault_hnbc': logo(
    <Room
      place={{
        wall: { colour: '#ffe08f', motif: 'stripes', motifColour: '#ffd068' },
        floor: { kind: 'tiles', colour: '#f0a98f' },
        skirting: '#ee7d5e',
      }}
      {...size}
      horizon={0.8}
    >
      <Prop art="birthday-cake" stands={[52, 196]} size={78} />
      <Person look="cook" does="wink" height={190} at={[222, 238]} shadow={false} />
      <Person look="littleGirl" does="wink" height={170} at={[274, 252]} shadow={false} />
      <Prop art="sofa" at={[252, 176]} size={[150, 90]} colour="#5fb7a5" />
      <Letters at={[220, 38]} size={46} fill="#fff6dc" edge="#c93c56" edgeWidth={12}>
        520人？
      </Letters>
      <Person
        look={granny}
        does={{ pose: { left: ['hip'], right: ['chin'], face: 'puzzled', look: [0.7, 0.2], tilt: -5 } }}
        height={250}
        at={[122, 296]}
      />
    </Room>,
  ),
} satisfies Record<string, Picture>;
