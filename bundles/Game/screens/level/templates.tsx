/** What is copied or shown for a moment over the scene. */
import { Text, Title } from '#art/parts';
import { Animation, type AnimationClip, Node, Particles, Sprite, Widget } from '#engine';
import { Sway } from '#game';
import { FoundMark } from '#game/parts';

/** A wrong tap: a cross, and the time that it costs. */
export const PenaltyMark = () => (
  <Node name="node_err_time" size={[90, 90]}>
    <Node name="erro" color="#ee4b46" size={[90, 90]}>
      <Sprite frame="sign:close:90" />
    </Node>
    <Title name="time" text="-5秒" letters={40} colour="#ff6b5e" edge="#ffffff" />
  </Node>
);

/** Drawn round a found fault as its filling grows. */
export const PenMark = () => (
  <Node name="node_pen" size={[130, 130]}>
    <Node name="circle" size={[130, 130]}>
      <Sprite frame="pen:red:160" type="filledAround" fillRange={0} />
    </Node>
    <FoundMark />
  </Node>
);

/** Something right: gold springs out of it. */
export const HitMark = () => (
  <Node name="node_hit" size={[40, 40]}>
    <Node name="glow" size={[200, 200]}>
      <Sprite frame="glow:gold" />
    </Node>
    <Particles
      frame="star:on"
      amount={9}
      size={[20, 38]}
      speed={[180, 420]}
      gravity={-600}
      life={[0.45, 0.8]}
      colors={['#ffffff']}
    />
  </Node>
);

/** Nothing there: a little dust. */
export const MissMark = () => (
  <Node name="node_miss" size={[20, 20]}>
    <Particles
      amount={8}
      size={[26, 46]}
      endScale={1.5}
      speed={[40, 120]}
      gravity={60}
      life={[0.3, 0.5]}
      colors={['#a39b94', '#c9c2bb']}
    />
  </Node>
);

export const HintMark = () => (
  <Node name="node_tip_effect" size={[130, 130]}>
    <Sprite frame="pen:gold:160" />
    <Sway scale={0.08} seconds={1.2} />
    <Text name="msg" text="" letters={32} />
  </Node>
);

/** Points at the hint button. */
export const HintHand = () => (
  <Node name="node_shou" size={[0, 0]}>
    <Node name="hand" at={[34, -86]} size={[92, 100]}>
      <Sprite frame="pointer:hand" />
      <Sway x={-10} y={12} seconds={0.9} />
    </Node>
  </Node>
);

const clips: Record<string, AnimationClip> = {
  twice_in: {
    seconds: 0.4,
    tracks: {
      '': {
        scale: [
          [0, 0.2],
          [0.3, 1, 'backOut'],
        ],
        angle: [
          [0, -14],
          [0.3, 4, 'backOut'],
        ],
      },
    },
  },
  twice_lab: {
    seconds: 0.25,
    tracks: {
      lab_twice: {
        scale: [
          [0, 1.7],
          [0.25, 1, 'backOut'],
        ],
      },
    },
  },
};

/** Just below the words that lie along the upper edge of a picture. */
export const ComboDisplay = () => (
  <Node name="ani_twice" at={[230, 0]} size={[260, 110]} active={false}>
    <Widget top={350} safeArea />
    <Animation clips={clips} />
    <Title name="words" text="连击" letters={56} colour="#ffe083" at={[-46, 0]} />
    <Title name="lab_twice" text="2" letters={84} colour="#ffffff" edge="#d8382f" at={[62, 4]} />
  </Node>
);
