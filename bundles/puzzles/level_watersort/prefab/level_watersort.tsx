import { Fill } from '#art/parts';
import { Animation, type AnimationClip, Node, Particles, RichText, Sprite, Widget } from '#engine';
import { Sway } from '#game';
import { keys } from '#game/parts';
import { walls } from '../art/walls.ts';
import { level_watersort as Level } from './level_watersort.ts';

const Row = ({ name }: { name: string }) => (
  <Node name={name}>
    <Node name="shelf" at={[0, -12]} size={[200, 30]}>
      <Sprite frame="image/shelf" type="sliced" />
    </Node>
  </Node>
);

const wholePage = [750, 1334] as const;

const Wall = ({ colour, motif }: (typeof walls)[number]) => (
  <Node name={motif} size={[...wholePage]} active={false}>
    <Fill />
    <Node name="paint" color={colour} size={[...wholePage]}>
      <Sprite frame="plain:white" type="sliced" />
      <Fill />
    </Node>
    <Node name="paper" opacity={90} size={[...wholePage]}>
      <Sprite frame={`image/${motif}`} type="tiled" />
      <Fill />
    </Node>
  </Node>
);

/** A star springs out of a full tube and turns round, with light behind it. */
const burst: AnimationClip = {
  seconds: 0.9,
  tracks: {
    light: { scale: keys([0, 0], [0.25, 1, 'quadOut'], [0.9, 1.1]), opacity: keys([0, 255], [0.35, 255], [0.9, 0]) },
    star: {
      scale: keys([0, 0], [0.3, 1, 'backOut'], [0.65, 1], [0.9, 0.2]),
      opacity: keys([0, 255], [0.7, 255], [0.9, 0]),
      angle: keys([0, -140], [0.4, 0, 'quadOut']),
      y: keys([0, -40], [0.4, 40, 'quadOut'], [0.9, 60]),
    },
  },
};

export default (
  <Node name="level_watersort" size={[750, 1334]}>
    <Widget left={0} right={0} top={0} bottom={0} />
    <Level rows={['content1', 'content2', 'content3']} />
    <Node name="walls" size={[...wholePage]}>
      <Fill />
      {walls.map(wall => (
        <Wall {...wall} />
      ))}
    </Node>
    <Node name="guideMask" active={false}>
      <Node name="light" size={[380, 520]}>
        <Sprite frame="glow:white" />
        <Sway scale={0.08} seconds={1.2} />
      </Node>
    </Node>
    <Node name="room" size={[722, 900]}>
      <Widget left={14} right={14} top={200} bottom={206} safeArea />
      <Node name="contents">
        <Row name="content1" />
        <Row name="content2" />
        <Row name="content3" />
        <Node name="glasses" />
      </Node>
    </Node>
    <Node name="tipLabel" size={[700, 120]} active={false}>
      <Widget top={236} safeArea />
      <RichText text="" size={40} />
    </Node>
    <Node name="starSp" active={false}>
      <Animation clips={{ animation: burst }} />
      <Node name="light" size={[380, 380]}>
        <Sprite frame="glow:gold" />
      </Node>
      <Node name="star" size={[110, 110]}>
        <Sprite frame="star:on" />
      </Node>
      <Particles frame="star:on" amount={10} size={[18, 36]} speed={[200, 460]} gravity={-700} life={[0.5, 0.9]} />
    </Node>
    <Node name="guideFinger" active={false}>
      <Node name="hand" at={[20, 0]} size={[110, 120]}>
        <Sprite frame="pointer:hand" />
        <Sway y={16} seconds={0.8} />
      </Node>
    </Node>
  </Node>
);
