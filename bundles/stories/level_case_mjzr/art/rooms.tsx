/** An office at night, what its computer shows, and its front door. */
import { Cropped, darker, Glow, Letters, lighter, Person, Prop, Room, Shadow, scene } from '#art';
import { partnerBefore } from './looks.ts';

const wood = '#a9754a';
const steel = '#8794a8';

const Window = () => (
  <g transform="translate(56 56)">
    <rect x="-16" y="-16" width="252" height="280" rx="8" fill={darker('#f4f1ea', 0.14)} />
    <rect x="-12" y="-14" width="244" height="270" rx="6" fill="#f4f1ea" />
    <rect width="220" height="244" fill="#31456b" />
    <path d="M0 244v-70l40-26 34 22 40-40 46 34 60-26v106z" fill="#22304f" />
    <rect x="-24" y="254" width="268" height="18" rx="6" fill="#fffdf7" />
  </g>
);

/** Over what is seen through it. */
export const windowBars = (
  <g>
    <path d="M110 0v244M0 122h220" stroke="#f4f1ea" stroke-width="12" />
  </g>
);

/** What keeps people in it. */
export const grating = (
  <g>
    {[14, 52, 90, 128, 166, 204].map(x => (
      <g>
        <rect x={x - 6} width="13" height="428" rx="5" fill={darker(steel, 0.3)} />
        <rect x={x - 6} width="6" height="428" rx="3" fill={lighter(steel, 0.25)} />
      </g>
    ))}
    {[8, 210, 410].map(y => (
      <rect y={y} width="222" height="14" rx="5" fill={darker(steel, 0.16)} />
    ))}
    <rect x="92" y="190" width="38" height="52" rx="7" fill="#d9a93f" />
    <path d="M111 206a7 7 0 014 13l3 13h-14l3-13a7 7 0 014-13z" fill="#5b431a" />
  </g>
);

/** On the screen of the computer, small. */
export const bulletin = (
  <g>
    <rect width="150" height="92" rx="4" fill="#3a4f72" />
    <path d="M0 62h150v30H0z" fill="#4b5c78" />
    <rect width="150" height="22" rx="4" fill="#d83a42" />
    <rect x="44" y="7" width="62" height="8" rx="4" fill="#fff" />
    <circle cx="56" cy="42" r="9" fill="#f0c9a4" />
    <path d="M40 84q0-32 16-32t16 32z" fill="#f0b93a" />
    <rect x="86" y="50" width="46" height="26" rx="5" fill="#f4f1ea" />
  </g>
);

/** Where somebody can be kept. In the dark it might be anything. */
const Cell = () => (
  <g transform="translate(528 190)">
    <rect x="-14" y="-14" width="246" height="456" rx="6" fill={darker(steel, 0.34)} />
    <rect width="222" height="428" fill="#3d4656" />
    <path d="M0 428l40-60h142l40 60z" fill="#525d70" />
    <rect x="54" y="330" width="116" height="16" rx="4" fill="#6f7c90" />
    {grating}
  </g>
);

const Desk = () => (
  <g>
    <Shadow at={[420, 846]} radius={190} height={44} />
    <path d="M286 680h250v156H286z" fill={darker(wood, 0.16)} />
    <path d="M286 680h250v26H286z" fill={darker(wood, 0.34)} opacity=".5" />
    <rect x="404" y="720" width="112" height="42" rx="6" fill={lighter(wood, 0.1)} />
    <rect x="404" y="772" width="112" height="50" rx="6" fill={lighter(wood, 0.1)} />
    <rect x="444" y="736" width="32" height="8" rx="4" fill="#ffe08a" />
    <rect x="444" y="792" width="32" height="8" rx="4" fill="#ffe08a" />
    <rect x="262" y="656" width="298" height="28" rx="10" fill={lighter(wood, 0.26)} />
  </g>
);

export const office = scene(
  <Room place="police" horizon={0.72}>
    <Window />
    <Prop art="wall-clock" at={[404, 116]} size={104} />
    <Prop art="key-board" at={[404, 272]} size={120} />
    <g transform="translate(540 74)">
      <rect y="4" width="200" height="78" rx="10" fill={darker('#2f5fae', 0.4)} />
      <rect width="200" height="76" rx="10" fill="#2f5fae" />
      <rect x="6" y="6" width="188" height="64" rx="7" fill="none" stroke="#ffe08a" stroke-width="4" />
      <Letters at={[100, 38]} size={44} fill="#ffffff">
        派出所
      </Letters>
    </g>
    <Cell />
    <Desk />
    <Prop art="office-chair" stands={[170, 852]} size={250} />
    <Prop art="hot-beverage" stands={[306, 662]} size={62} />
    <Prop art="paper-stack" stands={[524, 660]} size={64} />
    <Prop art="potted-plant" stands={[52, 880]} size={130} />
  </Room>,
);

const Street = () => (
  <g>
    <rect width="640" height="640" fill="#2c3f5e" />
    <path d="M0 0h640v330H0z" fill="#33496b" />
    <path d="M0 60h150v270H0zM470 30h170v300H470z" fill="#273850" />
    {[24, 88].flatMap(x =>
      [90, 160, 230].map(y => (
        <rect x={x} y={y} width="40" height="40" fill={(x + y) % 3 ? '#1f2d44' : '#e6c46a'} opacity=".8" />
      )),
    )}
    <path d="M0 330h640v40H0z" fill="#4b5c78" />
    <path d="M0 370h640v270H0z" fill="#3a4458" />
    <path d="M30 470l90-24M520 600l90-24M250 620l80-20" stroke="#5b6a84" stroke-width="10" />
    <Glow at={[210, 90]} radius={240} colour="#ffe7a0" strength={0.4} />
    <path d="M206 370V84q0-26 28-26h26" fill="none" stroke="#182234" stroke-width="12" />
    <rect x="240" y="48" width="60" height="18" rx="8" fill="#fff1c0" />
  </g>
);

/** A police bulletin, with what a camera saw. */
export const screen = scene(
  <g>
    <rect y="-145" width="750" height="1210" fill="#20293a" />
    <rect x="14" y="30" width="722" height="856" rx="34" fill="#10151f" />
    <rect x="18" y="34" width="714" height="848" rx="30" fill="none" stroke="#44506a" stroke-width="5" />
    <rect x="40" y="56" width="670" height="804" rx="12" fill="#eef3f9" />
    <rect x="40" y="56" width="670" height="112" rx="12" fill="#c8343c" />
    <Letters at={[375, 96]} size={50} fill="#ffffff">
      协查通报
    </Letters>
    <Letters at={[375, 144]} size={27} fill="#ffe3a6">
      两人一伙，雨夜冒充警察敲门
    </Letters>
    <g transform="translate(55 196)">
      <Cropped size={[640, 640]} radius={10}>
        <Street />
        <Person look={partnerBefore} does={['lookAbout', 'sly']} height={300} at={[560, 440]} />
        <Prop art="minibus" stands={[430, 476]} size={300} />
      </Cropped>
      <rect width="640" height="640" rx="10" fill="none" stroke="#10151f" stroke-width="6" />
    </g>
  </g>,
);

/** The way out, and who stands there. */
export const hall = scene(
  <Room place="police" horizon={0.8}>
    <rect x="182" y="92" width="386" height="668" fill={darker(wood, 0.3)} />
    <rect x="188" y="98" width="374" height="662" fill={lighter(wood, 0.16)} />
    <g transform="translate(206 116)">
      <rect width="338" height="644" fill="#2b3b5c" />
      <path d="M0 430h338v214H0z" fill="#3b4964" />
      <path d="M0 210l60-40 50 30 70-60 60 50 98-44v290H0z" fill="#22304c" />
      <path d="M262 430V196q0-22-24-22h-18" fill="none" stroke="#141d2e" stroke-width="10" />
      <Glow at={[216, 186]} radius={170} colour="#ffe9ac" strength={0.55} />
      <path d="M40 560l80-16M190 610l100-20" stroke="#6c7d9c" stroke-width="9" stroke-linecap="round" />
    </g>
    <rect x="178" y="752" width="394" height="20" rx="6" fill={darker(wood, 0.1)} />
    <Prop art="light-switch" at={[630, 420]} size={60} />
    <Prop art="potted-plant" stands={[92, 830]} size={150} />
    <Prop art="doormat" at={[375, 850]} size={360} />
  </Room>,
);

/** Its hinges are on the left. */
export const door = {
  width: 338,
  height: 644,
  drawing: (
    <g>
      <rect width="338" height="644" fill={darker(wood, 0.12)} />
      <rect x="8" y="8" width="322" height="628" rx="6" fill={wood} />
      {[50, 350].map(y => (
        <g>
          <rect x="46" y={y} width="246" height="240" rx="8" fill={darker(wood, 0.16)} />
          <rect x="54" y={y + 8} width="230" height="224" rx="6" fill={lighter(wood, 0.08)} />
        </g>
      ))}
      <circle cx="169" cy="128" r="20" fill="#5b4a2c" />
      <circle cx="169" cy="128" r="13" fill="#9fc4de" />
      <rect x="288" y="300" width="28" height="70" rx="10" fill="#e8c35a" />
      <circle cx="302" cy="334" r="17" fill="#ffe08a" />
    </g>
  ),
};
