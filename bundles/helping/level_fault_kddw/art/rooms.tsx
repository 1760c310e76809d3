/** Breakfast, a sick day, and the first day of kindergarten. */
import { darker, Garden, Letters, lighter, Prop, Room, Shadow, scene } from '#art';

export const livingRoom = scene(
  <Room place="kids-room">
    <Prop art="window-day" at={[150, 230]} size={[190, 220]} />
    <Prop art="wall-clock" at={[400, 170]} size={100} />
    <Prop art="framed-picture" at={[610, 220]} size={120} turn={4} />
    <Prop art="sofa" stands={[440, 690]} size={[420, 210]} />
    <Prop art="rug" stands={[400, 930]} size={[640, 170]} />
    <Prop art="teddy-bear" stands={[670, 830]} size={110} />
  </Room>,
);

const quilt = '#8fc4ee';

export const bedroom = scene(
  <Room place="bedroom">
    <Prop art="wall-shelf" at={[396, 300]} size={170} />
    <Prop art="window-rain" at={[610, 230]} size={[180, 210]} />
    <Prop art="framed-picture" at={[180, 210]} size={110} turn={-3} />
    <Prop art="bedside-table" stands={[676, 720]} size={[130, 150]} />
    <Prop art="thermometer" at={[676, 540]} size={84} turn={20} />
    <Shadow at={[440, 880]} radius={280} height={46} opacity={0.28} />
    <path d="M212 560q0-64 60-70 168-40 336 0 60 6 60 70v150H212z" fill="#a9683f" />
    <path d="M230 566q0-50 50-56 160-36 320 0 50 6 50 56v140H230z" fill="#c98a58" />
    <rect x="196" y="700" width="488" height="160" rx="26" fill="#a9683f" />
    <rect x="206" y="656" width="468" height="120" rx="34" fill="#fffaf2" />
    <path d="M200 760q240-46 480 0v76q-240 40-480 0z" fill={darker(quilt, 0.18)} />
    <path d="M200 752q240-46 480 0v74q-240 40-480 0z" fill={quilt} />
    <path d="M202 764q238-44 476 0" fill="none" stroke={lighter(quilt, 0.6)} stroke-width="16" />
  </Room>,
);

export const gate = scene(
  <Garden horizon={0.6}>
    <rect x="96" y="150" width="558" height="410" rx="14" fill="#ffcf8f" />
    <path d="M60 170L375 10l315 160z" fill="#e8654f" />
    <path d="M60 170L375 26l315 144z" fill="#f58a6b" />
    <circle cx="375" cy="108" r="34" fill="#fff6e4" />
    <path d="M375 88v20l14 10" fill="none" stroke="#8a4a3a" stroke-width="6" stroke-linecap="round" />
    {[170, 580].map(x => (
      <Prop art="window-day" at={[x, 400]} size={[116, 140]} />
    ))}
    <path d="M290 560V400q0-84 85-84t85 84v160z" fill="#8a5a3a" />
    <path d="M304 560V404q0-70 71-70t71 70v156z" fill="#4f9fd0" />
    <path d="M375 336v224" stroke="#3a7aa6" stroke-width="6" />
    <rect x="186" y="196" width="378" height="100" rx="18" fill="#2f7f5f" />
    <rect x="194" y="202" width="362" height="84" rx="14" fill="#3fa57a" />
    <rect x="212" y="208" width="92" height="72" rx="10" fill="#2f7f5f" opacity=".5" />
    <Letters at={[375, 244]} size={62} fill="#fff6e0">
      儿
    </Letters>
    <Letters at={[488, 244]} size={62} fill="#fff6e0">
      园
    </Letters>
    <Prop art="flower-bed" at={[120, 580]} size={[210, 70]} />
    <Prop art="flower-bed" at={[630, 580]} size={[210, 70]} />
  </Garden>,
);
