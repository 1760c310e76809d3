/** Fire, smoke, water, snow, rain and breath. */
import { Prop } from '#art/parts';
import type { PartProps, Size } from '#art/parts/part';
import { sceneSize } from '#art/rooms/scene';
import { type AnimationClip, Blend, Mask, Node, Particles, Sprite } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { keys, Moving, swing } from '#game/parts';
import { Burning } from '../script/index.ts';

const flicker = (seconds: number, high: number, turn: number): Record<string, AnimationClip> => ({
  burn: {
    seconds,
    loop: true,
    tracks: {
      '': {
        scaleY: keys([0, 1], [seconds * 0.3, high], [seconds * 0.55, 0.94], [seconds * 0.8, high * 0.97], [seconds, 1]),
        angle: keys([0, -turn], [seconds * 0.45, turn], [seconds, -turn]),
      },
    },
  },
});

interface FireProps extends PartProps {
  /** How wide it is. Its foot is where it burns. */
  width?: number;
}

/** Burns from the start; its `Burning` makes it spread and puts it out. */
export const Fire = ({ width = 150, children, ...node }: FireProps) => (
  <Node {...node} size={[width, width * 1.2]} anchor={[0.5, 0]}>
    <Burning />
    <Node name="smoke" at={[0, width * 0.3]} active={false}>
      <Smoke name="puffs" width={width * 0.7} amount={30} />
    </Node>
    <Node name="flames">
      <Node name="glow" at={[0, width * 0.4]} size={[width * 2.4, width * 2.1]} opacity={150}>
        <Blend mode="screen" />
        <Sprite frame="glow:gold" />
      </Node>
      {(
        [
          [-0.26, 0.66, 0.42, 1.12, 4],
          [0.28, 0.74, 0.53, 1.1, 5],
          [0, 1.05, 0.61, 1.14, 3],
        ] as const
      ).map(([x, size, seconds, high, turn], i) => (
        <Moving name={`flame_${i}`} clips={flicker(seconds, high, turn)} plays="burn" at={[x * width, 0]}>
          <Prop name="art" art="fire" size={size * width} anchor={[0.5, 0.04]} />
        </Moving>
      ))}
      <Node name="sparks" at={[0, width * 0.5]} size={[width * 0.7, 10]}>
        <Particles
          colors={['#ffd86b', '#ff9a3d']}
          size={[4, 9]}
          amount={8}
          seconds={1}
          endless
          life={[0.6, 1.3]}
          speed={[60, 160]}
          direction={[70, 110]}
          gravity={40}
        />
      </Node>
    </Node>
    {children}
  </Node>
);

interface CloudProps extends PartProps {
  width?: number;
  amount?: number;
  colors?: string[];
}

/** Rises from where it is. */
export const Smoke = ({ width = 90, amount = 12, colors = ['#8d8a92', '#b9b5bb', '#d9d5d6'], ...node }: CloudProps) => (
  <Node {...node} size={[width, 10]} opacity={node.opacity ?? 150}>
    <Particles
      colors={colors}
      size={[width * 0.4, width * 0.9]}
      amount={amount}
      seconds={2.4}
      endless
      life={[1.8, 2.8]}
      speed={[50, 110]}
      direction={[75, 105]}
      gravity={14}
      endScale={1.9}
    />
  </Node>
);

const gushing: Record<string, AnimationClip> = { gush: swing('scaleY', 1, 0.86, 0.4) };

interface GushProps extends PartProps {
  name: string;
  /** Of the drops. */
  colors?: string[];
  /** The jet, standing on its foot: water when left out. */
  children?: Child;
}

/** Shoots up from where it is. */
export const Gush = ({ colors = ['#a8def6', '#ffffff'], children, ...node }: GushProps) => (
  <Node {...node} size={[150, 250]} anchor={[0.5, 0]}>
    <Moving name="jet" clips={gushing} plays="gush" anchor={[0.5, 0]}>
      {children ?? <Prop name="water" art="gush" anchor={[0.5, 0]} />}
    </Moving>
    <Node name="drops" at={[0, 200]} size={[80, 10]}>
      <Particles
        colors={colors}
        size={[8, 18]}
        amount={26}
        seconds={1}
        endless
        life={[0.6, 1.1]}
        speed={[120, 280]}
        direction={[40, 140]}
        gravity={-700}
      />
    </Node>
  </Node>
);

interface FallingProps extends PartProps {
  /** Of the place where it falls: the whole scene when left out. */
  size?: Size;
}

const FLAKES_PER_SQUARE = 0.00011;
const FALL = 75;

interface SnowProps extends FallingProps {
  /** So many times as many flakes. */
  dense?: number;
}

/** It has been snowing for a while. */
export const Snow = ({ size = [sceneSize.width, sceneSize.height], dense = 1, ...node }: SnowProps) => {
  const [width, height] = size;
  const life = height / FALL;
  return (
    <Node {...node} size={size}>
      <Mask />
      <Node name="flakes" at={[0, height / 2]} size={[width * 1.2, 8]}>
        <Particles
          colors={['#ffffff', '#e6f2ff']}
          size={[6, 15]}
          amount={Math.ceil(width * height * FLAKES_PER_SQUARE * dense)}
          seconds={life}
          endless
          ago={life}
          life={[life * 0.9, life * 1.4]}
          speed={[FALL * 0.8, FALL * 1.3]}
          direction={[255, 285]}
          gravity={0}
          endScale={1}
        />
      </Node>
    </Node>
  );
};

const TILE = 180;
const pouring = (seconds: number): Record<string, AnimationClip> => ({
  pour: { seconds, loop: true, tracks: { '': { y: keys([0, TILE / 2], [seconds, -TILE / 2, 'linear']) } } },
});

const LIGHTNING_EVERY = 7;
const lightning: Record<string, AnimationClip> = {
  flash: {
    seconds: LIGHTNING_EVERY,
    loop: true,
    tracks: {
      '': {
        opacity: keys([0, 0], [4, 0], [4.04, 230], [4.14, 40], [4.2, 40], [4.24, 210], [4.9, 0, 'quadOut'], [7, 0]),
      },
    },
  },
};

/** Rain and lightning, as seen through a window: lay it on the panes. */
export const Storm = ({ size = [sceneSize.width, sceneSize.height], children, ...node }: FallingProps) => (
  <Node {...node} size={size}>
    <Mask />
    <Moving name="lightning" clips={lightning} plays="flash" size={size} opacity={0}>
      <Sprite frame="plain:white" type="sliced" />
    </Moving>
    {[0.5, 0.34].map((seconds, i) => (
      <Moving
        name={`rain_${i}`}
        clips={pouring(seconds)}
        plays="pour"
        size={[size[0], size[1] + TILE]}
        opacity={i ? 200 : 120}
      >
        <Sprite frame="rain" type="tiled" />
      </Moving>
    ))}
    {children}
  </Node>
);

const breathing: Record<string, AnimationClip> = {
  breathe: {
    seconds: 2.6,
    loop: true,
    tracks: {
      '': {
        opacity: keys([0, 0], [0.3, 190], [1.5, 0, 'sineIn'], [2.6, 0]),
        scale: keys([0, 0.3], [1.5, 1.3, 'sineOut'], [2.6, 0.3]),
      },
      puff: { x: keys([0, 0], [1.5, 34, 'sineOut'], [2.6, 0]), y: keys([0, 0], [1.5, 12, 'sineOut'], [2.6, 0]) },
    },
  },
};

/** Seen in the cold. Its place is a mouth; `skeleton.follow('head', node)` takes it along. */
export const Breath = (node: PartProps) => (
  <Moving {...node} clips={breathing} plays="breathe">
    <Node name="puff" size={[70, 46]}>
      <Sprite frame="glow:white" />
    </Node>
  </Moving>
);
