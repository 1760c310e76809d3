/** The car, whole and in the parts that a wrench makes of it. All places are those of the whole car, 440 × 210. */
import { darker, lighter, picture } from '#art';

const paint = '#2f9fa6';
const Wheel = ({ at: [x, y] }: { at: [number, number] }) => (
  <g transform={`translate(${x} ${y})`}>
    <circle r="41" fill="#272b3a" />
    <circle r="34" fill="#3b4156" />
    <circle r="23" fill="#d5dce8" />
    {[0, 72, 144, 216, 288].map(turn => (
      <path d="M-4-20h8l-2 16h-4z" fill="#8b95aa" transform={`rotate(${turn})`} />
    ))}
    <circle r="7" fill="#5d667c" />
  </g>
);

const Seat = () => (
  <g>
    <path d="M14 8q4-10 18-8 12 2 12 14l4 62H24z" fill={darker('#c9743f', 0.25)} />
    <path d="M14 8q4-10 16-8 10 2 10 14l4 56H22z" fill="#d98a4f" />
    <path d="M20 66h62q14 0 14 14t-14 14H30q-12 0-12-14z" fill={darker('#c9743f', 0.25)} />
    <path d="M20 62h62q12 0 12 13t-12 13H30q-10 0-12-13z" fill="#e7a269" />
    <path d="M24 18l6 40M48 68v16M66 68v16" stroke="#fff1dc" stroke-width="4" stroke-dasharray="6 5" />
  </g>
);

const Door = () => (
  <g>
    <path d="M6 0h92q8 0 10 10l6 62q0 12-12 12H8q-8 0-8-10V8q0-8 6-8z" fill={darker(paint, 0.25)} />
    <path d="M8 3h90q5 0 7 8l5 56q0 10-10 10H10q-7 0-7-9V10q0-7 5-7z" fill={lighter(paint, 0.12)} />
    <path d="M12 14h84" stroke={lighter(paint, 0.55)} stroke-width="5" stroke-linecap="round" />
    <rect x="70" y="28" width="26" height="9" rx="4" fill="#e9eef5" />
  </g>
);

const Roof = () => (
  <g>
    <path d="M0 66L44 12Q54 0 70 0h86q16 0 28 12l40 54z" fill={darker(paint, 0.2)} />
    <path d="M4 62L47 13Q56 3 70 3h86q14 0 25 11l38 48z" fill={paint} />
    <path d="M24 60L56 20q4-5 12-5h36v45zM116 15h38q9 0 15 7l28 38h-81z" fill="#ffd9b0" />
    <path d="M40 58l34-42h14L54 58zM132 58l14-42h12l-12 42z" fill="#fff" opacity=".5" />
  </g>
);

const lower = 'M4 160Q0 118 30 110L112 98H316L404 112q30 6 30 48v14q0 8-8 8H12q-8 0-8-8z';
const Shell = () => (
  <g>
    <path d={lower} fill={darker(paint, 0.25)} />
    <path d="M6 156Q4 120 32 113L114 101H316L402 115q26 6 28 41v10H6z" fill={paint} />
    <path
      d="M20 122L112 108H316L410 124"
      fill="none"
      stroke={lighter(paint, 0.5)}
      stroke-width="5"
      stroke-linecap="round"
    />
    <rect x="2" y="164" width="434" height="17" rx="8" fill="#c9d2de" />
    <path d="M412 122q16 4 18 22h-22z" fill="#fff3b0" />
    <path d="M10 124l16-4v18l-20 4z" fill="#ee5f5b" />
    <circle cx="90" cy="166" r="47" fill="#20242f" />
    <circle cx="346" cy="166" r="47" fill="#20242f" />
  </g>
);

/** What the wrench leaves: a tub. */
const Tub = () => (
  <g>
    <Shell />
    <path d="M126 101h186l-10 62H134z" fill="#20242f" />
    <path d="M126 101h186l-3 12H129z" fill="#3b4156" />
    <path d="M288 101l-16-30" stroke="#3b4156" stroke-width="7" />
    <ellipse
      cx="268"
      cy="68"
      rx="9"
      ry="21"
      fill="none"
      stroke="#3b4156"
      stroke-width="8"
      transform="rotate(20 268 68)"
    />
  </g>
);

const whole = picture(
  440,
  210,
  <g>
    <Shell />
    <g transform="translate(104 36)">
      <Roof />
    </g>
    <g transform="translate(166 100)">
      <Door />
    </g>
    <Wheel at={[90, 167]} />
    <Wheel at={[346, 167]} />
  </g>,
);

export const car = {
  'image/car': whole,
  'image/tub': picture(440, 210, <Tub />),
  'image/roof': picture(224, 68, <Roof />),
  'image/door': picture(116, 86, <Door />),
  'image/seat': picture(98, 96, <Seat />),
  'image/wheel': picture(84, 84, <Wheel at={[42, 42]} />),
};
