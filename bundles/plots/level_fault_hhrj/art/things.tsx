/** Things of the diary that the library lacks. */
import { Letters, type Picture, Prop, picture } from '#art';
import type { Element } from '#engine/jsx-runtime';

/** Soft ice without its cone. Dipped into chocolate it looks like something else. */
const swirl = (colour: string, shade: string): Picture =>
  picture(
    100,
    100,
    <g fill={colour} stroke={shade} stroke-width="3">
      <ellipse cx="50" cy="78" rx="40" ry="17" />
      <ellipse cx="50" cy="58" rx="31" ry="15" />
      <ellipse cx="50" cy="40" rx="21" ry="13" />
      <path d="M34 32Q52 28 50 8Q70 18 66 34Q50 42 34 32Z" />
      <path d="M22 74q14 8 30 6M30 54q10 6 22 5" fill="none" stroke="#fff" stroke-width="4" opacity=".6" />
    </g>,
  );

const towel = (colour: string, drops: boolean): Picture =>
  picture(
    100,
    100,
    <g>
      <rect x="14" y="20" width="72" height="58" rx="8" fill={colour} />
      <path d="M14 34h72M14 64h72" stroke="#fff" stroke-width="7" opacity=".75" />
      {drops && (
        <path d="M28 84q-8 12 0 14 8-2 0-14M52 82q-8 12 0 14 8-2 0-14M74 84q-8 12 0 14 8-2 0-14" fill="#3f9fe0" />
      )}
    </g>,
  );

const dish = (food: Element): Picture =>
  picture(
    110,
    110,
    <g>
      <ellipse cx="55" cy="78" rx="50" ry="22" fill="#c9d3dd" />
      <ellipse cx="55" cy="73" rx="50" ry="21" fill="#fff" />
      <ellipse cx="55" cy="71" rx="36" ry="13" fill="#e3eaf0" />
      {food}
      <path
        d="M30 34q-8-10 0-18M56 28q-8-10 0-18M80 34q-8-10 0-18"
        fill="none"
        stroke="#6a6470"
        stroke-width="5"
        stroke-linecap="round"
        opacity=".6"
      />
    </g>,
  );

const burnt = '#2e2729';

export const things = {
  ice: swirl('#fff6e0', '#c39f78'),
  'ice-dipped': swirl('#7a4526', '#55301a'),
  smear: picture(58, 40, <path d="M4 20Q8 2 28 6Q50 2 54 20Q52 38 30 36Q6 38 4 20Z" fill="#6b3b20" opacity=".92" />),
  towel: towel('#ff9c8f', false),
  'towel-wet': towel('#e0705f', true),
  /** A bucket full of it, with a sign. */
  chocolate: picture(
    130,
    150,
    <g>
      <Prop art="bucket" at={[65, 92]} size={116} />
      <ellipse cx="65" cy="50" rx="42" ry="12" fill="#6b3b20" />
      <rect x="14" y="84" width="102" height="36" rx="8" fill="#fffaec" />
      <Letters at={[65, 102]} size={28} fill="#6b3b20">
        巧克力
      </Letters>
    </g>,
  ),
  table: picture(
    520,
    170,
    <g>
      <path d="M10 30H510L496 160Q260 182 24 160Z" fill="#d8433f" />
      <path d="M60 40l-12 122M180 40l-6 130M340 40l6 130M460 40l12 122" stroke="#b8322f" stroke-width="8" />
      <ellipse cx="260" cy="30" rx="256" ry="28" fill="#f0615b" />
      <ellipse cx="150" cy="28" rx="44" ry="11" fill="#fff" />
      <ellipse cx="370" cy="28" rx="44" ry="11" fill="#fff" />
    </g>,
  ),
  /** All that is left of four hundred yuan. */
  shells: picture(
    170,
    96,
    <g>
      <ellipse cx="85" cy="74" rx="82" ry="20" fill="#c9d3dd" />
      <ellipse cx="85" cy="70" rx="82" ry="19" fill="#fff" />
      <g fill="none" stroke-linecap="round">
        <path
          d="M30 62q16-30 34-4M62 66q18-34 40-6M104 64q18-30 36-2M46 44q20-30 40-2M84 42q20-26 36 4"
          stroke="#b3261e"
          stroke-width="15"
        />
        <path
          d="M30 62q16-30 34-4M62 66q18-34 40-6M104 64q18-30 36-2M46 44q20-30 40-2M84 42q20-26 36 4"
          stroke="#ee4a3c"
          stroke-width="9"
        />
        <path d="M58 26Q40 8 20 14M108 26q20-20 42-10" stroke="#d8362b" stroke-width="4" />
      </g>
      <path d="M72 30q-14-20 4-28 0 10 8 12 6-6 6-12 14 14-2 28z" fill="#ee4a3c" stroke="#b3261e" stroke-width="3" />
    </g>,
  ),
  /** Empty, its doors still swinging. */
  cupboard: picture(
    250,
    300,
    <g>
      <rect x="30" width="190" height="292" rx="8" fill="#a9683f" />
      <rect x="42" y="14" width="166" height="262" fill="#4c2c1c" />
      <path d="M42 120H208M42 200H208" stroke="#7a4a2e" stroke-width="9" />
      <path d="M42 14L0 34V296L42 276ZM208 14L250 34V296L208 276Z" fill="#c98a55" />
    </g>,
  ),
  /** With somebody under it. */
  blanket: picture(
    300,
    156,
    <g transform="scale(1.2)">
      <path d="M6 124Q-2 62 60 56Q120 -12 176 30Q246 52 244 124Z" fill="#5b8fe0" />
      <path
        d="M40 70Q90 46 120 66M150 50q40 10 60 44"
        fill="none"
        stroke="#8fb6f2"
        stroke-width="8"
        stroke-linecap="round"
      />
    </g>,
  ),
  cai1: dish(<path d="M26 70q0-26 14-24 6-14 20-6 18-6 20 10 12 4 8 20Z" fill={burnt} />),
  cai2: dish(
    <g fill="#4a4a44">
      <path d="M22 62q30-30 58 0-28 24-58 0Z" />
      <path d="M78 62l16-14v28Z" />
      <circle cx="36" cy="60" r="4" fill="#fff" />
    </g>,
  ),
  cai3: dish(
    <g fill={burnt}>
      <circle cx="36" cy="62" r="14" />
      <circle cx="70" cy="62" r="14" />
      <circle cx="54" cy="46" r="14" />
    </g>,
  ),
  cai4: dish(<Prop art="steaming-bowl" at={[55, 52]} size={84} />),
};
