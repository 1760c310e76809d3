/** Where the caretaker sits, when he is there. */
import { Letters, type Picture, Prop, picture, Room, scene } from '#art';
import { phoneWith } from './phone.tsx';

export const lobby: Picture = scene(
  <Room place="entrance" horizon={0.62}>
    <rect x="330" y="110" width="330" height="76" rx="10" fill="#3f5f8c" />
    <Letters at={[495, 148]} size={48} fill="#ffffff">
      物业服务处
    </Letters>
    <Prop art="lift-doors" stands={[150, 570]} size={[230, 350]} />
    <Prop art="rug" at={[200, 830]} size={[340, 90]} />
  </Room>,
);

/** Only one hook is empty. */
export const keys: Picture = picture(
  210,
  130,
  <g>
    <rect width="210" height="130" rx="10" fill="#a8703f" />
    {['301', '302', '303'].map((room, i) => (
      <g transform={`translate(${40 + i * 65} 0)`}>
        <rect x="-26" y="10" width="52" height="30" rx="5" fill="#fff6e0" />
        <Letters at={[0, 25]} size={23} fill={room === '302' ? '#d8434f' : undefined}>
          {room}
        </Letters>
        <circle cy="54" r="6" fill="#ffc23c" />
        {room !== '302' && <Prop art="old-key" at={[0, 88]} size={58} />}
      </g>
    ))}
  </g>,
);

export const wateringCan: Picture = picture(
  150,
  130,
  <g>
    <ellipse cx="76" cy="118" rx="60" ry="10" fill="#2a1f3a" opacity=".25" />
    <path d="M104 52q44-8 34 26-6 20-34 24" fill="none" stroke="#3d9452" stroke-width="10" />
    <path d="M50 92L10 36" stroke="#3d9452" stroke-width="14" />
    <path d="M0 44l22-18" stroke="#4fae62" stroke-width="12" stroke-linecap="round" />
    <path d="M44 44h66l6 74H40z" fill="#4fae62" />
    <Letters at={[77, 84]} size={34} fill="#ffffff">
      302
    </Letters>
  </g>,
);

/** It shows the photo, small. */
export const hisPhone = phoneWith(
  <g>
    <rect x="12" y="14" width="56" height="90" rx="5" fill="#171330" />
    <path d="M12 34h56v44H12z" fill="#f3cfa8" />
    <path d="M12 22h56v16l-7 6-7-6-7 6-7-6-7 6-7-6-7 6-7-6z" fill="#7fb2e8" />
    <Prop art="slippers" at={[40, 64]} size={40} />
  </g>,
);

/** Taken from below a bed. */
export const photo: Picture = picture(
  520,
  760,
  <g>
    <rect width="520" height="760" rx="54" fill="#23263a" />
    <rect x="20" y="20" width="480" height="720" rx="38" fill="#171330" />
    <Letters at={[260, 74]} size={40} fill="#ffffff">
      昨晚 23:40
    </Letters>
    <path d="M20 260h480v300H20z" fill="#f3cfa8" />
    <path d="M20 440h480v120H20z" fill="#b9805a" />
    <path
      d="M20 130h480v130l-40 34-40-34-40 34-40-34-40 34-40-34-40 34-40-34-40 34-40-34-40 34-40-34z"
      fill="#7fb2e8"
    />
    <Prop art="slippers" at={[260, 470]} size={190} />
    <Letters at={[260, 650]} size={44} fill="#ffe08a">
      她回来了……
    </Letters>
  </g>,
);
