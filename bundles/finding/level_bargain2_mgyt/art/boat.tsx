/** The yacht without what can be wrong with it. */
import { darker, lighter } from '#art';

const navy = '#27407c';
export const gold = '#f3c255';

const Deck = () => (
  <g>
    <path d="M30 470q320 26 620-6v34H52z" fill="#c98f55" />
    <path d="M40 478q310 24 608-4M48 488h598" fill="none" stroke="#b07a44" stroke-width="4" />
  </g>
);

const Hull = () => (
  <g>
    <path d="M18 470q16 20 44 22h588l-16 172H150Q56 620 18 470z" fill={darker('#ffffff', 0.16)} />
    <path d="M18 470q16 20 44 22h588l-7 76H66Q34 530 18 470z" fill="#fff" />
    <path d="M62 600h578l-6 64H150q-54-24-88-64z" fill={navy} />
    <path d="M52 590h590l-2 14H64z" fill={gold} />
    <path d="M14 462q18 26 50 26h590v12H60q-34-4-46-38z" fill={gold} />
  </g>
);

const Mast = () => (
  <g>
    <path d="M430 492V34" stroke={darker('#d99a5b', 0.2)} stroke-width="16" stroke-linecap="round" />
    <path d="M427 492V34" stroke="#e6b06e" stroke-width="8" stroke-linecap="round" />
    <path d="M430 408H236" stroke="#b07a44" stroke-width="12" stroke-linecap="round" />
    <circle cx="430" cy="28" r="12" fill={gold} />
  </g>
);

const Cabin = () => (
  <g>
    <path d="M460 494V362h172l22 132z" fill={darker('#ffffff', 0.12)} />
    <path d="M460 494V362h166l20 132z" fill="#fdfdf8" />
    <path d="M446 366l8-28h190l12 28z" fill={navy} />
    <path d="M446 366l8-28h190l3 8H462l-4 20z" fill={lighter(navy, 0.24)} />
    <path d="M700 492V206" stroke="#b07a44" stroke-width="0" />
    <path d="M640 340V198" stroke="#8a98ac" stroke-width="9" stroke-linecap="round" />
    <circle cx="640" cy="194" r="8" fill={gold} />
  </g>
);

export const Boat = () => (
  <g>
    <Cabin />
    <Deck />
    <Mast />
    <Hull />
  </g>
);
