/** Her living room after sunset: lamp, television, and a cup on the shelf that he does not look at. */
import { Card, Cropped, darker, Glow, Letters, lighter, looks, Person, Prop, Room, Shadow, scene } from '#art';

const room = {
  wall: {
    colour: '#b98bb0',
    motif: 'flowers',
    motifColour: '#a97aa2',
    dado: { kind: 'boards', colour: '#e9cfc4', height: 0.26 },
  },
  floor: { kind: 'planks', colour: '#8d5a4c' },
  skirting: '#fbe9dc',
} as const;

const star = { ...looks.man, beard: undefined, clothes: 'shirt', colour: '#ffffff', trim: '#dfe9f5' } as const;
const diva = { ...looks.richLady, rearHair: 'long', hair: 'fringe' } as const;

/** He carries her out of the sea, as in every film. */
const Film = () => (
  <g>
    <rect x="-134" y="-94" width="268" height="188" rx="12" fill="#20263f" />
    <Cropped at={[-122, -82]} size={[244, 164]} radius={6}>
      <rect x="-122" y="-82" width="244" height="164" fill="#ffb56b" />
      <circle cx="62" cy="-12" r="34" fill="#fff0b8" />
      <path d="M-122 8h244v80h-244z" fill="#3f93c8" />
      <path d="M-110 26h60M20 22h70M-60 44h40M52 46h60" stroke="#a9dcf2" stroke-width="5" stroke-linecap="round" />
      <Person
        look={star}
        does={{ pose: { arms: ['belly', 'fist'], face: 'proud' } }}
        height={190}
        shadow={false}
        at={[-6, 124]}
      />
      <Person
        look={diva}
        does={{ pose: { roll: -84, arms: [20, 10], legs: [8, -20], face: 'loving' } }}
        height={150}
        shadow={false}
        at={[4, 44]}
      />
      <path d="M-122 62q30-14 61 0t61 0 61 0 61 0v26h-244z" fill="#2f7fb4" />
    </Cropped>
    <path d="M-30 94h60l10 14h-80z" fill="#171c30" />
  </g>
);

/** First prize, with her name. */
const Cup = () => (
  <g>
    <rect x="-100" y="42" width="200" height="16" rx="6" fill="#a5663f" />
    <rect x="-100" y="42" width="200" height="7" rx="3" fill="#cf8d5c" />
    <Prop art="trophy" at={[0, -16]} size={116} />
    <rect x="-78" y="62" width="156" height="66" rx="8" fill="#fff8e8" stroke="#e0a94a" stroke-width="4" />
    <Letters at={[0, 80]} size={27}>
      游泳冠军
    </Letters>
    <Letters at={[0, 110]} size={27} fill="#d8434f">
      小满
    </Letters>
  </g>
);

/** Fell out of his pocket. */
const Plan = () => (
  <g transform="rotate(-7)">
    <Card at={[-102, -72]} size={[200, 140]} radius={5} fill="#fffdf0" />
    <path d="M-84-30h164M-84 6h164M-84 42h164" stroke="#b9d3ea" stroke-width="3" />
    <Letters at={[-2, -48]} size={34} fill="#d8434f">
      救美计划
    </Letters>
    <Letters at={[-86, -11]} size={29} anchor="start">
      1.荡秋千
    </Letters>
    <Letters at={[-86, 26]} size={29} anchor="start">
      2.坐小船
    </Letters>
    <path d="M54-24l24 24M78-24L54 0" stroke="#e8324a" stroke-width="8" stroke-linecap="round" />
    <path d="M52 26l10 12 18-24" fill="none" stroke="#b9c0c9" stroke-width="7" stroke-linecap="round" />
  </g>
);

export const evening = scene(
  <Room place={room} horizon={0.63}>
    <Prop art="window-evening" at={[330, 250]} size={[170, 200]} />
    <g transform="translate(586 250)">
      <Cup />
    </g>
    <Prop art="rug" at={[400, 790]} size={[640, 150]} colour="#6a5aa0" />
    <Glow at={[136, 470]} radius={230} colour="#ffd9a0" strength={0.5} />
    <Shadow at={[136, 664]} radius={140} height={34} />
    <rect x="16" y="572" width="240" height="88" rx="8" fill={darker('#c98a58', 0.2)} />
    <rect x="16" y="572" width="240" height="80" rx="8" fill="#c98a58" />
    <rect x="28" y="590" width="104" height="50" rx="5" fill={lighter('#c98a58', 0.25)} />
    <rect x="140" y="590" width="104" height="50" rx="5" fill={lighter('#c98a58', 0.25)} />
    <g transform="translate(136 466)">
      <Film />
    </g>
    <Prop art="sofa" stands={[510, 716]} size={[430, 250]} colour="#e57f62" />
    <Prop art="crutch" at={[298, 636]} size={[150, 230]} turn={-20} />
    <g transform="translate(190 816)">
      <Plan />
    </g>
    <Prop art="popcorn" stands={[560, 856]} size={92} />
  </Room>,
);
