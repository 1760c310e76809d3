/** The valley, before and after. */
import { Country, Cropped, Letters, Person, type Picture, Prop, picture, Shadow, scene } from '#art';
import { husband, wife } from './people.ts';

const mud = '#9a6a3c';

const Mountain = () => (
  <g>
    <path d="M-40 470L190 60q40-50 90 0l90 130 60-50q30-20 60 10L800 470z" fill="#5d7a66" />
    <path d="M190 60q40-50 90 0l40 58-50 26-40-30-60 34z" fill="#7c9a80" />
  </g>
);

const Mud = () => (
  <g>
    <path d="M110 0q50-14 76 14 4 70 40 130 50 70 74 186H0Q30 220 74 140 108 70 110 0z" fill={mud} />
    <path
      d="M130 20q6 90-40 170-30 60-40 130M170 30q10 90 50 160 30 60 36 130M150 60q4 120-4 260"
      fill="none"
      stroke="#7d5230"
      stroke-width="12"
      stroke-linecap="round"
    />
    <path
      d="M120 30q0 70-30 130M190 90q16 40 34 80"
      fill="none"
      stroke="#c08f58"
      stroke-width="9"
      stroke-linecap="round"
    />
    {[
      [96, 210, 15],
      [196, 230, 18],
      [144, 130, 12],
      [60, 292, 17],
      [240, 300, 14],
    ].map(([x, y, r]) => (
      <circle cx={x} cy={y} r={r} fill="#6e6a68" />
    ))}
  </g>
);

/** Grows while they talk. */
export const mudflow: Picture = picture(300, 330, <Mud />);

const Road = () => (
  <g>
    <path d="M0 690h750v210H0z" fill="#6d7280" />
    <path d="M0 690h750v14H0zM0 886h750v14H0z" fill="#e9e4d6" />
    <path d="M30 800h110M230 800h110M430 800h110M630 800h110" stroke="#ffe9a0" stroke-width="12" />
  </g>
);

export const road: Picture = scene(
  <Country weather="rain" horizon={0.5}>
    <Mountain />
    <path d="M0 470q200-30 380 0t370 0v230H0z" fill="#6f9c62" />
    <Road />
  </Country>,
);

const Bent = () => (
  <g>
    {[0, 1, 2].map(i => (
      <g transform={`translate(${48 + i * 84} 200) rotate(${34 + i * 4})`}>
        <rect x="-8" y="-80" width="16" height="84" fill="#7a5534" />
        <path d="M0-180L46-60H-46z" fill="#3f7a50" />
        <path d="M0-180L14-60H-46z" fill="#4f9060" />
      </g>
    ))}
  </g>
);

export const trees: Picture = picture(280, 210, <Bent />);

export const sign: Picture = picture(
  170,
  240,
  <g>
    <Shadow at={[85, 230]} radius={40} />
    <rect x="77" y="100" width="16" height="134" fill="#8d95a3" />
    <rect x="4" y="6" width="162" height="116" rx="12" fill="#ffffff" />
    <rect x="11" y="13" width="148" height="102" rx="8" fill="#ffc23c" />
    <Letters at={[85, 42]} size={36}>
      雨天危险
    </Letters>
    <Letters at={[85, 86]} size={36} fill="#c4333a">
      请绕行
    </Letters>
  </g>,
);

export const crack: Picture = picture(
  170,
  130,
  <g>
    <path d="M4 128l26-34-8-12 40-26-6-14 46-12 6-20 58-10-28 26 6 12-38 16 4 16-40 14 2 18-34 10z" fill="#4d515e" />
    <path d="M18 122l22-24-6-12 38-26-4-14 44-12 10-18 30-6-20 18 2 12-36 16 2 18-40 14 2 16z" fill="#1d1f29" />
  </g>,
);

/** Where the helicopter has set them down. */
export const hill: Picture = scene(
  <Country weather="day" horizon={0.5}>
    <g fill="none" stroke-width="16" opacity=".6">
      {['#ee6f6a', '#ffc86a', '#9be07a', '#7fc2f0'].map((colour, i) => (
        <path d={`M${30 + i * 16} 470a${345 - i * 16} ${345 - i * 16} 0 0 1 ${690 - i * 32} 0`} stroke={colour} />
      ))}
    </g>
    <Prop art="tent" at={[130, 560]} size={190} />
  </Country>,
);

/** Both in their car, without its wheels. */
const Escaping = () => (
  <g>
    <Cropped at={[260, 306]} size={[340, 64]}>
      <Person look={wife} does="startled" height={150} at={[386, 444]} shadow={false} />
      <Person look={husband} does="startled" height={150} at={[466, 446]} shadow={false} />
    </Cropped>
    <Prop art="car-body" at={[430, 350]} size={350} />
  </g>
);

/** The day before, at the foot of the mountain. */
export const card: Picture = picture(
  620,
  420,
  <Cropped size={[620, 420]} radius={26}>
    <Country weather="rain" width={620} height={420} horizon={0.62}>
      <g transform="translate(-40 -6) scale(.72)">
        <Mountain />
      </g>
      <g transform="translate(26 56) scale(.74)">
        <Mud />
      </g>
      <path d="M0 306q160-34 320 0t300-6v120H0z" fill="#6f9c62" />
      <g transform="translate(330 190) scale(.62)">
        <Bent />
      </g>
      <g transform="translate(0 -92) scale(.84 .56)">
        <Road />
      </g>
      <g transform="translate(0 -22)">
        <Escaping />
        <Prop art="car-wheel" at={[332, 402]} size={60} />
        <Prop art="car-wheel" at={[530, 402]} size={60} />
      </g>
    </Country>
  </Cropped>,
);

/** An hour later: from the air it looks like one more rock. */
export const stuck: Picture = picture(
  620,
  420,
  <Cropped size={[620, 420]} radius={26}>
    <Country weather="rain" width={620} height={420} horizon={0.5}>
      <g transform="translate(-40 -60) scale(.72)">
        <Mountain />
      </g>
      <path d="M0 236q150-34 310-10t310-6v200H0z" fill={mud} />
      <Prop art="helicopter" at={[480, 84]} size={110} />
      <g transform="rotate(-7 400 300) translate(-90 -50)">
        <Escaping />
      </g>
      <path d="M0 322q78-30 155 0t155 0 155 0 155 0v100H0z" fill="#7d5230" />
      <path d="M0 322q78-30 155 0t155 0 155 0 155 0" fill="none" stroke="#c08f58" stroke-width="9" />
      {[
        [70, 300, 26],
        [150, 276, 17],
        [540, 290, 30],
      ].map(([x, y, r]) => (
        <circle cx={x} cy={y} r={r} fill="#6e6a68" />
      ))}
    </Country>
  </Cropped>,
);
