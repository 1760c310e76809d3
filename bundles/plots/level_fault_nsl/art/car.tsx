/** Their car from within: the front seats, and the back seat with what lies on it. */
import { CarSeats, darker, Letters, lighter, type Picture, picture, scene } from '#art';

const mud = '#8a5f38';
const steel = '#a9b3c4';

export const front: Picture = scene(<CarSeats colour="#7f9cba" />);

/** What is seen through the rear window now. */
export const behind: Picture = picture(
  640,
  296,
  <g>
    <path d="M52 30Q60 6 94 6H546Q580 6 588 30L638 250Q640 292 606 292H34Q0 292 2 250z" fill="#8fa0b0" />
    <path d="M16 190q80-40 160-10t160-10 150 10 142 6l8 60q2 46-32 46H34Q0 292 2 250z" fill={mud} />
    <path d="M40 230q60-20 120 0t120 0 120 0 120 0" fill="none" stroke={lighter(mud, 0.25)} stroke-width="9" />
    <path d="M100 196l14-80h60l4 50M520 190l-10-70h-50l-8 40" fill="none" stroke="#d9d5ca" stroke-width="18" />
    <path d="M96 118h84M456 122h66" stroke="#c4333a" stroke-width="14" />
  </g>,
);

export const hole: Picture = picture(
  130,
  120,
  <g>
    <path
      d="M64 4l10 30 34-16-18 32 36 14-38 12 20 34-36-18-12 24-10-28-38 16 20-32L4 60l30-12L18 16l34 16z"
      fill="#e9f4fa"
    />
    <path d="M64 30l24 16 4 26-24 18-28-12-4-28z" fill="#4a3220" />
  </g>,
);

export const jet: Picture = picture(
  120,
  260,
  <g>
    <path d="M34 0h48q18 80 30 250-52 20-104 0Q18 80 34 0z" fill={mud} />
    <path d="M48 10q-6 100-16 220M70 10q8 100 16 220" stroke={lighter(mud, 0.3)} stroke-width="9" fill="none" />
  </g>,
);

export const water: Picture = picture(
  750,
  600,
  <g opacity=".86">
    <path d="M0 30q62-34 125 0t125 0 125 0 125 0 125 0 125 0V600H0z" fill={mud} />
    <path
      d="M0 30q62-34 125 0t125 0 125 0 125 0 125 0 125 0"
      fill="none"
      stroke={lighter(mud, 0.34)}
      stroke-width="12"
    />
    <path
      d="M80 110h90M330 150h110M560 96h100M180 240h120M470 270h130"
      stroke={lighter(mud, 0.16)}
      stroke-width="12"
      stroke-linecap="round"
    />
  </g>,
);

/** The box before the passenger, shut and open. */
export const lid: Picture = picture(
  240,
  110,
  <g>
    <rect width="240" height="110" rx="16" fill="#2b3144" />
    <rect x="6" y="4" width="228" height="96" rx="13" fill="#66708c" />
    <rect x="80" y="20" width="80" height="20" rx="10" fill="#dfe6ec" />
    <path
      d="M120 54v24M106 66l14 16 14-16"
      fill="none"
      stroke="#ffc23c"
      stroke-width="9"
      stroke-linecap="round"
      stroke-linejoin="round"
    />
  </g>,
);

export const drawer: Picture = picture(
  250,
  130,
  <g>
    <rect x="4" width="242" height="100" rx="14" fill="#171b2a" />
    <path d="M0 86h250l-14 40H14z" fill="#66708c" />
    <rect x="86" y="98" width="78" height="15" rx="7" fill="#dfe6ec" />
  </g>,
);

/** Of the whole family the one that was never washed. */
export const sock: Picture = picture(
  120,
  130,
  <g>
    <path d="M44 20h44v52q0 14-14 20l-36 18q-22 6-28-12-2-14 14-20l20-12z" fill="#d8dfc0" />
    <path d="M44 20h44v18H44z" fill="#5f9c58" />
    <path d="M20 78q16 4 18 26M60 62l18 14" stroke="#a9a878" stroke-width="9" fill="none" />
    <path
      d="M26 52q-12-12 0-24t0-22M100 62q12-12 0-24t0-22"
      stroke="#8fc45a"
      stroke-width="6"
      fill="none"
      stroke-linecap="round"
    />
  </g>,
);

export const phone: Picture = picture(
  90,
  140,
  <g>
    <rect x="4" y="2" width="82" height="134" rx="14" fill="#23263a" />
    <rect x="11" y="12" width="68" height="110" rx="6" fill="#e9f1f8" />
    <path d="M24 62V50M38 62V42M52 62V34M66 62V26" stroke="#b9c4d0" stroke-width="9" />
    <Letters at={[45, 92]} size={20} fill="#d8434f">
      无信号
    </Letters>
  </g>,
);

export const gauge: Picture = picture(
  130,
  80,
  <g>
    <rect width="130" height="80" rx="14" fill="#171b2a" />
    <path
      d="M36 26h34v-8h16v8h10v34H36zM24 34v18M96 36h12v16H96"
      fill="none"
      stroke="#ff5f4f"
      stroke-width="7"
      stroke-linejoin="round"
    />
  </g>,
);

export const handle: Picture = picture(
  70,
  150,
  <g>
    <rect x="4" y="2" width="60" height="146" rx="18" fill="#6e655a" />
    <rect x="18" y="18" width="32" height="76" rx="14" fill={steel} />
    <circle cx="34" cy="122" r="13" fill="#d8434f" />
  </g>,
);

const seat = '#7f9cba';

export const back: Picture = scene(
  <g>
    <rect y="-145" width="750" height="1210" fill="#b3a999" />
    <rect y="-145" width="750" height="190" fill="#d9d0c0" />
    <rect x="236" y="96" width="478" height="330" rx="52" fill="#5f594f" />
    <rect x="254" y="114" width="442" height="294" rx="38" fill="#8fa3b4" />
    <path d="M254 330q60-24 110 0t110 0 110 0 112 0v40q0 38-38 38H292q-38 0-38-38z" fill={mud} />
    <path d="M0 520q0-50 60-50h630q60 0 60 50v290H0z" fill={darker(seat, 0.16)} />
    <path d="M20 530q0-40 50-40h270v300H20zM366 490h314q50 0 50 40v260H366z" fill={seat} />
    <rect y="770" width="750" height="130" rx="34" fill={lighter(seat, 0.5)} />
    <rect y="880" width="750" height="190" fill="#5f4a36" />
  </g>,
);

/** Mud sticks to the pane. */
export const dirt: Picture = picture(
  200,
  170,
  <g fill={mud}>
    <path d="M8 160Q0 90 50 84q8-50 60-34 30-46 70-24 24 40 12 134z" />
    <circle cx="26" cy="44" r="13" />
    <circle cx="90" cy="16" r="10" />
  </g>,
);

const Tube = () => (
  <g>
    <rect y="2" width="330" height="28" rx="14" fill={darker(steel, 0.3)} />
    <rect y="2" width="330" height="20" rx="10" fill={steel} />
    <rect x="14" y="5" width="290" height="6" rx="3" fill="#ffffff" opacity=".7" />
  </g>
);

export const pipe: Picture = picture(330, 34, <Tube />);

export const flag: Picture = picture(
  350,
  150,
  <g>
    <g transform="translate(0 108)">
      <Tube />
    </g>
    <path d="M210 116Q200 40 236 10q30 20 60 4t50-4q-14 50 0 104-30 8-60 0t-76 2z" fill="#e8434f" />
    <path d="M232 26q30 20 60 4t44-2" fill="none" stroke="#ff8a8a" stroke-width="8" />
    <path d="M204 104h140v30H204z" fill="#c4333a" />
  </g>,
);

/** It shows outside. */
export const flagOut: Picture = picture(
  200,
  220,
  <g>
    <path d="M30 216L60 10" stroke={steel} stroke-width="14" stroke-linecap="round" />
    <path d="M58 16q40-20 70 4t66 0l-12 86q-36 20-66-2t-70 6z" fill="#e8434f" />
  </g>,
);
