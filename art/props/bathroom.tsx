import { darker, lighter } from '../palette.ts';
import { Block, Front, Handle } from './shapes.tsx';

export const bathroomThings = {
  washbasin: {
    width: 210,
    height: 200,
    colour: '#9fc7b4',
    draw: (colour: string) => (
      <g>
        <path d="M98 38V18q0-12 14-12t14 12" fill="none" stroke="#97a7b2" stroke-width="10" stroke-linecap="round" />
        <path d="M97 38V18q0-12 14-12" fill="none" stroke="#dbe5ea" stroke-width="4" stroke-linecap="round" />
        <Block x={16} y={70} width={178} height={126} colour={colour} radius={6} />
        <Front x={26} y={92} width={76} height={92} colour={colour} />
        <Front x={108} y={92} width={76} height={92} colour={colour} />
        <Handle x={92} y={120} />
        <Handle x={118} y={120} />
        <path d="M0 36h210v16q0 34-40 34H40Q0 86 0 52z" fill="#d5dfe4" />
        <path d="M0 36h210v12q0 30-40 30H40Q0 78 0 48z" fill="#fff" />
        <ellipse cx="105" cy="42" rx="84" ry="9" fill="#c5d6de" />
      </g>
    ),
  },
  'bathroom-mirror': {
    width: 170,
    height: 200,
    colour: '#ffffff',
    draw: (colour: string) => (
      <g>
        <rect y="5" width="170" height="195" rx="30" fill={darker(colour, 0.25)} />
        <rect width="170" height="194" rx="30" fill={colour} />
        <rect x="10" y="10" width="150" height="174" rx="22" fill="#bfe0ea" />
        <path d="M10 130L110 10h30L10 166zM40 184L160 40v22L58 184z" fill="#fff" opacity=".45" />
      </g>
    ),
  },
  'shower-cabin': {
    width: 220,
    height: 400,
    colour: '#b9dde8',
    draw: (colour: string) => (
      <g>
        <rect x="8" y="14" width="204" height="366" fill={colour} opacity=".35" />
        <path d="M172 60v230M172 60q0-22-30-22t-30 18" fill="none" stroke="#9fb0ba" stroke-width="8" />
        <path d="M84 60q28-16 56 0l6 12H78z" fill="#c9d5dc" />
        <path
          d="M92 82l-8 50M112 82v60M132 82l8 50"
          stroke="#fff"
          stroke-width="5"
          stroke-dasharray="12 10"
          stroke-linecap="round"
        />
        <path d="M8 220L150 14h40L8 280z" fill="#fff" opacity=".3" />
        <rect x="104" y="14" width="8" height="366" fill="#dfe8ec" />
        <rect x="118" y="180" width="9" height="60" rx="4" fill="#8b9aa4" />
        <Block x={0} y={0} width={220} height={16} colour="#dfe8ec" radius={4} />
        <Block x={0} y={0} width={12} height={390} colour="#dfe8ec" radius={4} />
        <Block x={208} y={0} width={12} height={390} colour="#dfe8ec" radius={4} />
        <Block x={0} y={374} width={220} height={26} colour="#f5f9fb" radius={6} />
      </g>
    ),
  },
  'washing-machine': {
    width: 170,
    height: 200,
    colour: '#f4f7f9',
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={170} height={198} colour={colour} radius={10} />
        <rect x="8" y="10" width="154" height="32" rx="5" fill={darker(colour, 0.08)} />
        <rect x="16" y="17" width="46" height="18" rx="4" fill={lighter(colour, 0.5)} />
        <circle cx="112" cy="26" r="11" fill="#6f8ba0" />
        <circle cx="144" cy="26" r="6" fill="#5cc46a" />
        <circle cx="85" cy="118" r="60" fill="#b7c5ce" />
        <circle cx="85" cy="116" r="56" fill="#dfe7ec" />
        <circle cx="85" cy="117" r="43" fill="#3f5d78" />
        <path d="M44 128q20-14 42 0t41-2a43 43 0 0 1-83 2z" fill="#7fc3e8" />
        <path
          d="M54 104a34 34 0 0 1 30-22"
          fill="none"
          stroke="#fff"
          stroke-width="7"
          stroke-linecap="round"
          opacity=".6"
        />
      </g>
    ),
  },
  'towel-rail': {
    width: 170,
    height: 130,
    colour: '#f59aa8',
    draw: (colour: string) => (
      <g>
        <rect y="8" width="170" height="8" rx="4" fill="#9fb0ba" />
        <rect width="12" height="24" rx="4" fill="#c9d5dc" />
        <rect x="158" width="12" height="24" rx="4" fill="#c9d5dc" />
        <path d="M36 8h98v112q-49 12-98 0z" fill={colour} />
        <path d="M36 8h98v14H36z" fill={lighter(colour, 0.4)} />
        <path d="M36 92q49 12 98 0v10q-49 12-98 0z" fill="#fff" opacity=".7" />
        <path d="M60 30v48M108 30v48" stroke={darker(colour, 0.12)} stroke-width="4" stroke-linecap="round" />
      </g>
    ),
  },
};
