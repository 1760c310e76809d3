/** The ship that sails tonight, and the galley that smells of home. */
import { darker, Letters, lighter, type Picture, Prop, picture, Shadow, Sky, scene, sceneSize, spare } from '#art';
import { FlowerCloth } from './cloth.tsx';
import { mother } from './people.ts';

const red = '#c8483f';

const Ship = () => (
  <g transform="translate(0 40)">
    <rect x="452" y="96" width="210" height="150" rx="10" fill="#f4efe2" />
    <rect x="452" y="96" width="210" height="22" rx="8" fill="#ffffff" />
    <rect x="470" y="138" width="174" height="54" rx="10" fill="#35507a" />
    <path d="M480 184l34-42h26l-34 42z" fill="#ffffff" opacity=".3" />
    <path d="M528 138v54M586 138v54" stroke="#f4efe2" stroke-width="8" />
    <path d="M346 240v-34h106M392 240v-34M662 206h104M712 240v-34" fill="none" stroke="#d9d2c4" stroke-width="6" />
    <rect x="516" y="-10" width="74" height="110" rx="8" fill={red} />
    <rect x="516" y="14" width="74" height="20" fill="#ffffff" />
    <rect x="346" y="240" width="420" height="110" fill="#fffaf0" />
    <path d="M262 340h520v250H420Q300 520 262 340z" fill={darker(red, 0.15)} />
    <path d="M262 340h520v60H286Q268 372 262 340z" fill={red} />
    <path d="M262 340h520v14H264z" fill={lighter(red, 0.4)} />
    <Letters at={[470, 384]} size={46} fill="#ffffff">
      南风号
    </Letters>
    {[402, 660].map(x => (
      <g>
        <circle cx={x} cy="296" r="34" fill="#b98a4e" />
        <circle cx={x} cy="296" r="25" fill="#ffe08a" />
      </g>
    ))}
  </g>
);

export const harbour: Picture = scene(
  <g>
    <g transform={`translate(0 ${-spare})`}>
      <Sky {...sceneSize} weather="evening" />
    </g>
    <rect y="470" width="750" height="160" fill="#5f7fb4" />
    <path
      d="M0 500q60-14 120 0t120 0 120 0M20 550q60-14 120 0t120 0"
      fill="none"
      stroke="#f3b49a"
      stroke-width="7"
      opacity=".7"
    />
    <Ship />
    <rect y="606" width="750" height="470" fill="#b9a49c" />
    <rect y="606" width="750" height="24" fill="#d9c6ba" />
    <path
      d="M0 716h750M0 860h750M150 630l-30 86M380 630l-6 86M610 630l20 86M260 716l-40 144M520 716l16 144M120 860l-60 210M400 860l-10 210M650 860l44 210"
      stroke="#a08a84"
      stroke-width="5"
      fill="none"
    />
  </g>,
);

/** Out of the galley's porthole. */
export const steam: Picture = picture(
  150,
  160,
  <g>
    <g fill="none" stroke="#ffffff" stroke-width="13" stroke-linecap="round" opacity=".8">
      <path d="M44 96q-20-24 0-44t0-44M76 90q20-24 0-42t6-42M106 98q-16-24 2-42t-4-40" />
    </g>
    <Prop art="dumpling" at={[74, 124]} size={66} />
  </g>,
);

export const apron: Picture = picture(
  110,
  140,
  <g transform="translate(55 10)">
    <path d="M-26 6q26-16 52 0" fill="none" stroke="#d9a32e" stroke-width="7" />
    <g transform="translate(0 34)">
      <FlowerCloth width={54} height={60} />
    </g>
    <g transform="translate(0 86)">
      <FlowerCloth width={94} height={70} />
    </g>
  </g>,
);

const Curler = ({ x, y, colour }: { x: number; y: number; colour: string }) => (
  <g transform={`translate(${x} ${y})`}>
    <rect x="-19" y="-13" width="38" height="26" rx="12" fill={darker(colour, 0.2)} />
    <rect x="-19" y="-15" width="38" height="24" rx="12" fill={colour} />
    <path d="M-8-14v22M2-14v22M12-12v18" stroke={darker(colour, 0.2)} stroke-width="4" />
  </g>
);

/** There is somebody at home in it. */
export const barrel: Picture = picture(
  170,
  230,
  <g>
    <Shadow at={[85, 216]} radius={70} />
    <path d="M34 74Q36 34 85 34t51 40z" fill={mother.hairColour} />
    <Curler x={52} y={52} colour="#f79ac0" />
    <Curler x={86} y={42} colour="#8ad0ee" />
    <Curler x={120} y={52} colour="#f79ac0" />
    <path d="M28 76h114q22 66 0 138H28Q6 142 28 76z" fill="#b9794a" />
    <path d="M56 78q-14 66 0 134M85 78v134M114 78q14 66 0 134" fill="none" stroke="#8a5430" stroke-width="5" />
    <path d="M22 104h126v14H22zM22 172h126v14H22z" fill="#7d8799" />
    <ellipse cx="85" cy="76" rx="58" ry="11" fill="#6b4226" />
    <Letters at={[85, 145]} size={34} fill="#fff3d6">
      面粉
    </Letters>
  </g>,
);

export const crewList: Picture = picture(
  160,
  210,
  <g>
    <Shadow at={[80, 198]} radius={54} />
    <path d="M44 130l-14 66M116 130l14 66" stroke="#8a5c3a" stroke-width="11" stroke-linecap="round" />
    <rect x="8" y="6" width="144" height="140" rx="8" fill="#8a5c3a" />
    <rect x="18" y="16" width="124" height="120" fill="#fffdf0" />
    <Letters at={[80, 34]} size={26} fill="#d8434f">
      船员
    </Letters>
    <Letters at={[50, 68]} size={22}>
      队长
    </Letters>
    <Letters at={[106, 68]} size={22}>
      老顾
    </Letters>
    <Letters at={[50, 106]} size={22}>
      大厨
    </Letters>
    <Prop art="dumpling" at={[108, 106]} size={42} />
  </g>,
);
