/** The rules from near, and what lies below them. */
import { darker, Letters, lighter, type Picture, picture, scene, signpost } from '#art';

const wall = '#e3efe7';
const wood = '#c9935c';
const leather = '#5b6fa8';

const Sheet = () => (
  <g transform="translate(375 250)">
    <rect x="-262" y="-216" width="540" height="440" rx="14" fill="#1a0e16" opacity=".2" />
    <rect x="-270" y="-226" width="540" height="440" rx="14" fill="#fffaf0" />
    <path d="M-270-212q0-14 14-14h512q14 0 14 14v86h-540z" fill="#d8504a" />
    <Letters at={[0, -176]} size={70} fill="#ffffff">
      病人守则
    </Letters>
    <Letters at={[0, -70]} size={44}>
      1. 查房以前：
    </Letters>
    <Letters at={[0, -10]} size={44}>
      衣服挂进柜子
    </Letters>
    <Letters at={[0, 50]} size={44}>
      马桶盖放下
    </Letters>
    <Letters at={[0, 130]} size={34} fill="#a79c8d">
      2. 见锁着的手册
    </Letters>
    <path d="M-240 176h480" stroke="#d8504a" stroke-width="5" stroke-dasharray="14 10" />
  </g>
);

const desk = scene(
  <g>
    <rect y="-145" width="750" height="1210" fill={wall} />
    <path d="M0 470h750v110H0z" fill="#aedbc9" />
    <Sheet />
    <path d="M0 800h750v265H0z" fill={darker(wood, 0.24)} />
    <path d="M0 560h750v240H0z" fill={wood} />
    <path d="M0 560h750v12H0z" fill={lighter(wood, 0.3)} />
    <path d="M0 640h750M0 720h750" stroke={darker(wood, 0.12)} stroke-width="4" />
  </g>,
);

const cabinet = (isOpen: boolean) =>
  picture(
    270,
    230,
    <g>
      <rect x="4" y="212" width="262" height="18" rx="9" fill="#2a1020" opacity=".24" />
      <rect x="20" y="4" width="230" height="216" rx="12" fill="#7fa9a6" />
      <rect x="34" y="18" width="202" height="188" rx="6" fill={isOpen ? '#2f4f52' : '#9cc4bf'} />
      {isOpen ? (
        <path d="M20 10L0 24v190l20 6z" fill="#b4d6d1" />
      ) : (
        <g>
          <circle cx="212" cy="112" r="11" fill="#f2c14e" />
          <Letters at={[128, 112]} size={38} fill="#4b7470">
            餐具
          </Letters>
        </g>
      )}
    </g>,
  );

/** For butter. */
const knife = picture(
  180,
  50,
  <g>
    <path d="M70 12h88q22 4 18 20-6 10-24 10H70z" fill="#dbe5ea" />
    <path d="M70 32h104q-8 10-22 10H70z" fill="#aebcc5" />
    <rect x="2" y="10" width="74" height="32" rx="14" fill="#e0664e" />
    <circle cx="22" cy="26" r="4" fill="#ffffff" />
    <circle cx="54" cy="26" r="4" fill="#ffffff" />
  </g>,
);

const handbook = picture(
  260,
  230,
  <g>
    <rect x="10" y="208" width="246" height="20" rx="10" fill="#2a1020" opacity=".24" />
    <rect x="12" y="10" width="236" height="208" rx="10" fill="#f4ecd8" />
    <rect x="4" y="2" width="236" height="208" rx="12" fill={leather} />
    <rect x="4" y="2" width="34" height="208" rx="12" fill={darker(leather, 0.24)} />
    <Letters at={[136, 60]} size={42} fill="#ffe9b8">
      住院手册
    </Letters>
    <rect x="172" y="96" width="84" height="48" rx="10" fill="#d9a43a" />
    <circle cx="214" cy="114" r="8" fill="#5b431a" />
    <path d="M210 118h8l4 16h-16z" fill="#5b431a" />
  </g>,
);

const handbookOpen = picture(
  400,
  240,
  <g>
    <rect x="4" y="214" width="392" height="22" rx="11" fill="#2a1020" opacity=".24" />
    <rect width="400" height="222" rx="12" fill={leather} />
    <path d="M14 12q94-14 186 6 92-20 186-6v194q-94-12-186 6-92-18-186-6z" fill="#fffaf0" />
    <path d="M200 18v194" stroke="#d9cfae" stroke-width="5" />
    {['2. 药要', '当面吃下'].map((text, i) => (
      <Letters at={[106, 78 + i * 52]} size={38}>
        {text}
      </Letters>
    ))}
    {['不想睡过去', '就再去一趟', '厕所'].map((text, i) => (
      <Letters at={[294, 58 + i * 48]} size={33} fill="#c23a32">
        {text}
      </Letters>
    ))}
  </g>,
);

export const atDesk = {
  'image/desk': desk,
  'image/cabinet': cabinet(false),
  'image/cabinet-open': cabinet(true),
  'image/knife': knife,
  'image/handbook': handbook,
  'image/handbook-open': handbookOpen,
  'image/back': signpost('回病房', { to: 'left', colour: '#4f8f84' }),
} satisfies Record<string, Picture>;
