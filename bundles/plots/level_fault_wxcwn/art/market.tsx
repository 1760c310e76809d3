/** At the far end of the night market. */
import { darker, Glow, Letters, type Picture, Prop, picture, Shadow, Street, scene } from '#art';

const purple = '#5a3f8f';

const Tent = () => (
  <g transform="translate(560 0)">
    <path d="M-170 250h340v370h-340z" fill={darker(purple, 0.45)} />
    <path d="M-170 250q-24 190-8 370h60q-30-200 20-370zM170 250q24 190 8 370h-60q30-200-20-370z" fill={purple} />
    <path d="M-190 262Q-60 220 0 118 60 220 190 262z" fill={purple} />
    <path d="M-64 240Q-24 200 0 118q24 82 64 122z" fill="#8a6ac8" />
    <path
      d="M-190 258h380q-20 40-47 0-24 40-48 0-24 40-47 0-24 40-48 0-24 40-47 0-24 40-48 0-24 40-48 0-20 40-47 0z"
      fill="#ffc23c"
    />
    <circle cy="112" r="13" fill="#8fe08a" />
  </g>
);

/** Both say the same. */
const Wishes = () => (
  <g>
    <path d="M170 226q120 60 230 26" fill="none" stroke="#c9a06a" stroke-width="6" />
    {[
      [212, 252, -6],
      [330, 270, 5],
    ].map(([x, y, turn]) => (
      <g transform={`translate(${x} ${y}) rotate(${turn})`}>
        <path d="M0-14v20" stroke="#d8434f" stroke-width="5" />
        <rect x="-44" y="6" width="88" height="124" rx="8" fill="#c98a55" />
        <rect x="-37" y="13" width="74" height="110" rx="5" fill="#f6d9a8" />
        <Letters at={[0, 38]} size={30} fill="#a8323f">
          我想
        </Letters>
        <Letters at={[0, 68]} size={30} fill="#a8323f">
          成为
        </Letters>
        <Letters at={[0, 98]} size={30} fill="#a8323f">
          你
        </Letters>
      </g>
    ))}
  </g>
);

export const market: Picture = scene(
  <Street weather="night" horizon={0.6}>
    <rect y="640" width="750" height="440" fill="#4a4468" />
    <path
      d="M0 730h750M0 850h750M130 640l-30 90M340 640l-8 90M560 640l14 90M230 730l-34 120M470 730l8 120M680 730l40 120M90 850l-60 220M350 850l-20 220M600 850l40 220"
      stroke="#3a3456"
      stroke-width="5"
      fill="none"
    />
    <Tent />
    <Wishes />
  </Street>,
);

/** Stands before the witch. */
export const table: Picture = picture(
  400,
  300,
  <g>
    <Shadow at={[200, 282]} radius={180} />
    <path d="M22 150h356l16 128q-40 14-80 0-40 14-78 0-40 14-78 0-40 14-78 0-30 10-74 0z" fill={darker(purple, 0.2)} />
    <rect x="12" y="134" width="376" height="30" rx="12" fill="#8a6ac8" />
    <path
      d="M110 190l10 22 24 3-17 17 4 24-21-11-21 11 4-24-17-17 24-3zM282 190l10 22 24 3-17 17 4 24-21-11-21 11 4-24-17-17 24-3z"
      fill="#ffc23c"
    />
    {[34, 214].map(x => (
      <g transform={`translate(${x} 92)`}>
        <Glow at={[0, -26]} radius={50} colour="#a8ff9a" />
        <rect x="-9" y="-6" width="18" height="50" rx="4" fill="#e9f7e0" />
        <path d="M0-36q14 16 8 27t-16 0T0-36z" fill="#7de86a" />
      </g>
    ))}
    <g transform="translate(122 78)">
      <path d="M-40 62h80l-12-26h-56z" fill="#c98a3c" />
      <circle r="56" fill="#8f7ad8" />
      <circle r="50" fill="#c5b8f4" />
      <g transform="translate(-19 10)">
        <circle cy="-20" r="12" fill="#6b3f26" />
        <path d="M-14-6h28l8 32h-44z" fill="#d8436f" />
      </g>
      <g transform="translate(20 10)">
        <circle cy="-20" r="12" fill="#4a2f21" />
        <path d="M6-32l12-6-2 12zM6-32l-8-8-2 10z" fill="#ffc23c" />
        <path d="M-12-6h24v34h-10v-16h-4v16h-10z" fill="#4f86c4" />
      </g>
      <path d="M-34-22q8-18 26-22" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" />
    </g>
    <Prop art="hourglass" at={[312, 84]} size={92} />
    <g transform="translate(312 128) rotate(-3)">
      <rect x="-68" y="-18" width="136" height="40" rx="5" fill="#fffdf0" />
      <Letters at={[0, 2]} size={28} fill="#d8434f">
        日落换回
      </Letters>
    </g>
  </g>,
);

/** They have had a choice as well. */
export const cats: Picture = picture(
  260,
  190,
  <g>
    <Shadow at={[130, 176]} radius={116} />
    <path d="M128 90v84" stroke="#8a5c3a" stroke-width="11" />
    <g transform="translate(128 52) rotate(-3)">
      <rect x="-62" y="-44" width="124" height="82" rx="7" fill="#8a5c3a" />
      <rect x="-55" y="-37" width="110" height="68" rx="4" fill="#fff3d6" />
      <Letters at={[0, -19]} size={30} fill="#d8434f">
        不换的
      </Letters>
      <Letters at={[0, 14]} size={32} fill="#d8434f">
        变成猫
      </Letters>
    </g>
    <Prop art="black-cat" at={[44, 128]} size={98} />
    <Prop art="top-hat" at={[26, 78]} size={44} turn={-8} />
    <Prop art="cat" at={[214, 128]} size={98} flip />
    <Prop art="necktie" at={[236, 134]} size={36} />
    <Prop art="womans-hat" at={[236, 82]} size={50} />
  </g>,
);

/** Too large, and not hers. */
export const heels: Picture = picture(
  140,
  70,
  <g>
    <Prop art="high-heeled-shoe" at={[36, 36]} size={62} flip />
    <Prop art="high-heeled-shoe" at={[104, 36]} size={62} />
  </g>,
);

/** Stands on the ground beside her. */
const Bag = ({ open }: { open?: boolean }) => (
  <g>
    <Shadow at={[60, 120]} radius={58} />
    <path d="M26 52Q30 6 60 6t34 46" fill="none" stroke="#a8324f" stroke-width="9" />
    {open && (
      <g transform="rotate(8 60 40)">
        <rect x="38" y="12" width="42" height="70" rx="8" fill="#23263a" />
        <rect x="43" y="19" width="32" height="50" rx="3" fill="#9fd8f5" />
      </g>
    )}
    <path d="M12 50h96l8 62q0 10-10 10H14q-10 0-10-10z" fill="#d8436f" />
    {open ? <path d="M12 50h96l-4 14H16z" fill="#7d2440" /> : <path d="M10 48h100l-14 40H24z" fill="#f06f94" />}
    {!open && <circle cx="60" cy="86" r="9" fill="#ffc23c" />}
  </g>
);

export const bagShut: Picture = picture(120, 130, <Bag />);
export const bagOpen: Picture = picture(120, 130, <Bag open />);

/** Who would not wait has four legs now. */
export const changed: Picture = picture(
  440,
  260,
  <g>
    <Shadow at={[110, 236]} radius={84} />
    <Shadow at={[330, 236]} radius={84} />
    <Prop art="black-cat" at={[110, 146]} size={190} flip />
    <Prop art="glasses" at={[150, 104]} size={70} />
    <Prop art="cat" at={[330, 146]} size={190} />
    <Prop art="ribbon" at={[290, 48]} size={70} />
  </g>,
);
