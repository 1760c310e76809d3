/** An office that would like to be a home, so that nobody has to leave it. */
import { Darkness, darker, Letters, type Picture, Prop, Room, Shadow, scene } from '#art';

export const place = {
  wall: {
    colour: '#f6cd6e',
    motif: 'stripes',
    motifColour: '#f1c158',
    dado: { kind: 'boards', colour: '#d9863f', height: 0.24 },
  },
  floor: { kind: 'checker', colour: '#cfe6d8', other: '#8fc3ae' },
  skirting: '#fff3d6',
} as const;

const Banner = () => (
  <g transform="translate(135 6)">
    <path d="M6 10h468v66H6z" fill="#3a2010" opacity=".18" />
    <path d="M0 4q240 10 480 0v60q-240 10-480 0z" fill="#d8382f" />
    <path d="M0 56q240 10 480 0v8q-240 10-480 0z" fill={darker('#d8382f', 0.25)} />
    <Letters at={[240, 36]} size={42} fill="#ffe37a">
      公司就是家，回家干什么？
    </Letters>
  </g>
);

const Board = () => (
  <g transform="translate(360 104)">
    <rect x="4" y="7" width="206" height="166" rx="8" fill="#3a2010" opacity=".18" />
    <rect width="206" height="166" rx="8" fill="#a8643a" />
    <rect x="9" y="9" width="188" height="147" rx="4" fill="#e6b878" />
  </g>
);

export const room = scene(
  <Room place={place} horizon={0.52}>
    <Banner />
    <Board />
    <Shadow at={[322, 548]} radius={56} />
    <g transform="translate(274 430)">
      <rect width="96" height="118" rx="9" fill="#b9c6de" />
      <rect width="96" height="112" rx="9" fill="#f6f9ff" />
      <rect x="14" y="22" width="68" height="42" rx="5" fill="#43507c" />
      <path d="M28 22h11v14H28z" fill="#4fa3e3" />
      <path d="M56 22h11v14H56z" fill="#ee5f5b" />
    </g>
    <Prop art="potted-plant" stands={[500, 545]} size={90} />
  </Room>,
);

/** A power cut; only the screen of a telephone still shines. */
export const dark: Picture = {
  ...scene(<Darkness colour="#171340" strength={0.72} spots={[{ at: [56, 540], radius: 130 }]} />),
  soft: true,
};
