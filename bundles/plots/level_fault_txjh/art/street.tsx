/** Noon. The only cool place in town is his cart. */
import { darker, Letters, lighter, type Picture, Prop, Shadow, Street, scene } from '#art';

const pink = '#f58aa8';

export const Cart = () => (
  <g>
    <Shadow at={[0, 214]} radius={200} height={44} />
    <rect x="-8" y="-210" width="16" height="230" fill="#b9824a" />
    <path d="M-196-170Q-170-290 0-290t196 120q-32-26-65 0-33-26-65 0-33-26-66 0-32-26-65 0-33-26-131 0z" fill={pink} />
    <path d="M-98-170Q-84-284 0-290 84-284 98-170q-16-18-32 0-33-26-66 0-33-26-66 0-16-18-32 0z" fill="#fffaf4" />
    <rect x="-150" y="-148" width="300" height="82" rx="12" fill={darker('#fffaf0', 0.25)} />
    <rect x="-150" y="-152" width="300" height="80" rx="12" fill="#fffaf0" stroke="#e0584f" stroke-width="6" />
    <Letters at={[0, -112]} size={50} fill="#d8434f">
      十年老店
    </Letters>
    <rect x="-164" y="4" width="328" height="170" rx="16" fill={darker(pink, 0.16)} />
    <rect x="-164" y="0" width="328" height="164" rx="16" fill="#fffaf4" />
    <rect x="-172" y="-8" width="344" height="26" rx="10" fill={pink} />
    <path d="M-164 120h328v28q0 16-16 16h-296q-16 0-16-16z" fill={pink} />
    <Prop art="ice-lolly" at={[-108, 70]} size={[50, 84]} turn={-14} />
    <Prop art="ice-lolly" at={[-62, 70]} size={[50, 84]} turn={10} colour="#ffc23c" />
    <Prop art="1st-place-medal" at={[76, 76]} size={140} />
    <circle cx="-96" cy="180" r="38" fill="#4a4f63" />
    <circle cx="-96" cy="180" r="17" fill="#c6d0da" />
    <circle cx="96" cy="180" r="38" fill="#4a4f63" />
    <circle cx="96" cy="180" r="17" fill="#c6d0da" />
  </g>
);

const Parcel = () => (
  <g>
    <Shadow at={[0, 78]} radius={140} height={30} />
    <path d="M-120-40l24-36H96l24 36z" fill={lighter('#d7a066', 0.25)} />
    <rect x="-120" y="-42" width="240" height="122" rx="6" fill="#d7a066" />
    <rect x="-20" y="-76" width="40" height="50" fill={lighter('#d7a066', 0.5)} />
    <rect x="-98" y="-20" width="196" height="88" rx="6" fill="#fffdf4" />
    <Letters at={[0, 4]} size={33}>
      冰棍，天天送
    </Letters>
    <Letters at={[0, 44]} size={37} fill="#d8434f">
      收件：小茶
    </Letters>
  </g>
);

export const street: Picture = scene(
  <Street horizon={0.58}>
    <g transform="translate(548 560)">
      <Cart />
    </g>
    <g transform="translate(220 826)">
      <Parcel />
    </g>
  </Street>,
);
