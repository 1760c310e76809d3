import type { LightName } from '#art/rooms/lights';
import { type AnimationClip, Mask, Node, Skeleton, Sprite } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import {
  BlackLayer,
  Choice,
  Fill,
  inScene,
  keys,
  Lit,
  Moving,
  type PartProps,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  ShakeCompoent,
  swing,
  TalkBubble,
  Text,
  Title,
  VoiceOver,
  WindowCover,
} from '#kit';
import { doorway, porthole } from '../art/openings.ts';
import { Plorq_Level85 as Level } from './level_fault_qtqs.ts';

const at = inScene();

const FLOOR = 785;
/** People in a story are looked at, and so is what they hide. */
const NEAR = 1.18;

type Figure = 'wo' | 'nv' | 'nan';
type Stands = readonly [who: Figure, does: string, x: number, size?: number];

const tall = { wo: 330, nv: 345, nan: 370 };

const Who = ({ of: [who, does, x, size = NEAR], y = FLOOR }: { of: Stands; y?: number }) => (
  <Node name={`sk_${who}`} at={at(x, y)} size={[130, tall[who]]} anchor={[0.5, 0]} scale={size}>
    <Skeleton data={who} animation={does} />
  </Node>
);

const Bubbles = ({ crew }: { crew: readonly Stands[] }) => (
  <Node name="talkNode">
    {crew.map(([who, , x, size = NEAR]) => (
      <TalkBubble name={who} at={at(x, FLOOR - tall[who] * size - 20)} tail={x > 375 ? 'right' : 'left'} />
    ))}
  </Node>
);

/** The camera begins near one place, but not beyond the edge of the picture, and then sees everything. */
function away(x: number, y: number, near: number): AnimationClip {
  const shift = (way: number, half: number) => Math.max(-half, Math.min(half, way * near));
  const goes = (from: number, to: number) => keys([0, from], [0.6, from], [4, to, 'sineInOut']);
  const [toRight, up] = [shift(375 - x, 375 * (near - 1)), shift(y - 460, 605 * (near - 1))];
  return { seconds: 4, tracks: { '': { scale: goes(near, 1), x: goes(toRight, 0), y: goes(up, 0) } } };
}

const passesBy: AnimationClip = {
  seconds: 9,
  loop: true,
  tracks: { '': { x: keys([0, 130], [1, 130], [4, 10, 'sineOut'], [6, -10], [9, -150, 'sineIn']) } },
};

/** What they look for is never far away. */
const FishOutside = () => (
  <Node name="porthole" at={at(porthole.x, porthole.y)} size={[porthole.width, porthole.width]}>
    <Mask type="ellipse" />
    <Moving name="fish" clips={{ passesBy }} plays="passesBy">
      <Prop name="key" art="key" size={40} angle={50} at={[-48, -14]} />
      <Prop name="body" art="tropical-fish" size={84} />
    </Moving>
  </Node>
);

const signPlaces = { mess: at(664, 224), store: at(375, 104) };

interface AboardProps extends PartProps {
  name: string;
  picture?: keyof typeof signPlaces;
  light: LightName;
  later?: readonly LightName[];
  crew?: readonly Stands[];
  /** Where the camera begins, and how near. */
  from?: readonly [x: number, y: number, near: number];
  /** It was on the hook. */
  isFishCaught?: boolean;
  /** In front of the people. */
  children?: Child;
}

/** A scene in the submarine. */
const Aboard = ({ name, picture = 'mess', light, crew = [], from = [375, 460, 1], ...more }: AboardProps) => (
  <Scene name={name} frame="plain:black">
    <Moving name="bg" clips={{ away: away(...from) }} plays="away">
      <Picture name="room" art={picture} />
      <Shade light={light} later={more.later} />
      <Lit clues>
        <Picture name="sign" art={`${picture}-sign`} at={signPlaces[picture]} />
      </Lit>
      {picture === 'mess' && !more.isFishCaught && <FishOutside />}
      <Lit>
        {crew.map(who => (
          <Who of={who} />
        ))}
      </Lit>
      {more.children}
    </Moving>
    <Bubbles crew={crew} />
  </Scene>
);

const comes = (seconds: number, from = 0): AnimationClip => ({
  seconds: from + seconds,
  tracks: { '': { opacity: keys([0, 0], [from, 0], [from + seconds, 255]) } },
});

const rises = (from: number, to: number): AnimationClip => ({
  seconds: 3,
  tracks: { '': { y: keys([0, from], [3, to, 'sineInOut']) } },
});

/** They grow, and the boy shrinks. */
const looming: AnimationClip = {
  seconds: 3,
  tracks: {
    nv: { scale: keys([0, 1], [3, 1.3, 'sineInOut']) },
    nan: { scale: keys([0, 1], [3, 1.3, 'sineInOut']) },
    wo: { scale: keys([0, 1], [3, 0.7, 'sineInOut']) },
  },
};

const Loom = ({ name, does, children }: PartProps & { name: string; does: string }) => {
  const crew: Stands[] = [
    ['wo', does, 375],
    ['nv', 'bijin', 130],
    ['nan', 'bijin', 620],
  ];
  return (
    <Scene name={name} frame="image/mess">
      <Shade light="questioning" />
      <Lit>
        <Moving name="role" clips={{ looming }} plays="looming">
          {crew.map(([who, pose, x]) => (
            <Node name={who} at={at(x, who === 'wo' ? 740 : 800)}>
              <Node name={`sk_${who}`} size={[130, tall[who]]} anchor={[0.5, 0]}>
                <Skeleton data={who} animation={pose} />
              </Node>
            </Node>
          ))}
        </Moving>
      </Lit>
      {children}
      <Bubbles crew={crew.map(([who, pose, x]) => [who, pose, x, who === 'wo' ? 0.8 : 1.25])} />
    </Scene>
  );
};

/** It is not there for long. */
const swallows: AnimationClip = {
  seconds: 3.5,
  tracks: {
    key: {
      y: keys([0, 420], [1.7, 10]),
      angle: keys([0, 0], [1.7, -70]),
      active: [
        [0, true],
        [1.75, false],
      ],
    },
    鱼: {
      x: keys([0, 480], [1.7, 60, 'quadOut'], [2.1, 60], [3.5, -822, 'quadIn']),
      scale: keys([0, 1], [1.6, 1], [1.8, 1.3, 'backOut'], [2.1, 1]),
    },
  },
};

const Outside = () => (
  <>
    <Scene name="k1" frame="image/sea" opens>
      <Moving name="gulp" clips={{ swallows }} plays="swallows">
        <Prop name="key" art="key" size={90} />
        <Prop name="鱼" art="tropical-fish" size={230} />
      </Moving>
    </Scene>
    <Scene name="k2" frame="image/sea">
      <Node name="ani">
        <Node name="qt_pos" at={at(250, 470)} />
        <Node name="gw_pos" at={at(560, 420)} />
        <Node name="qt" at={at(170, 500)}>
          <Moving name="sways" clips={{ sways: swing('angle', -3, 3, 3) }} plays="sways">
            <Picture name="boat" art="boat" size={[344, 189]} />
          </Moving>
        </Node>
        <Node name="gw" at={at(640, 330)}>
          <Moving name="sways" clips={{ sways: swing('angle', 4, -4, 4) }} plays="sways">
            <Prop name="whale" art="whale" size={360} />
            <Picture name="asleep" art="snore" at={[-90, 190]} />
          </Moving>
        </Node>
      </Node>
    </Scene>
  </>
);

/** What sticks out of the captain's coat, and has fallen out of it. */
const Spoils = () => (
  <Node name="spoils">
    <Prop name="bone" art="bone" size={60} angle={40} at={at(500, 652)} />
    <Prop name="can" art="canned-food" size={64} at={at(628, 770)} />
  </Node>
);

const Quarrel = () => (
  <>
    <Aboard
      name="k3"
      light="siren"
      from={[664, 330, 2]}
      crew={[
        ['wo', 'xia', 130],
        ['nv', 'shengqi', 340],
        ['nan', 'zhao', 560],
      ]}
    />
    <Aboard
      name="s1"
      light="ceiling"
      crew={[
        ['nv', 'chaojia', 220],
        ['nan', 'xinxu', 540],
      ]}
    >
      <Spoils />
    </Aboard>
    <Aboard
      name="s2"
      light="ceiling"
      crew={[
        ['nv', 'shengqi', 130],
        ['wo', 'daiji', 340],
        ['nan', '04_hy_02', 560],
      ]}
    />
    <Aboard
      name="s18"
      light="ceiling"
      crew={[
        ['nv', 'juqi', 180],
        ['nan', 'xinxu', 600],
      ]}
    >
      <Node name="ham" active={false}>
        <Prop name="spear" art="fish-spear" size={230} angle={-90} at={at(351, 590)} />
        <Prop name="meat" art="meat-on-bone" size={150} at={at(440, 590)} />
        <Picture name="cans" art="cans" at={at(600, 800)} />
      </Node>
    </Aboard>
  </>
);

const Meat = () => (
  <>
    <Aboard name="s3" light="phone" crew={[['wo', 'jingxi', 230]]}>
      <Moving name="rou" clips={{ comes: comes(2.5) }} plays="comes" at={at(560, 640)}>
        <Node name="shine" size={[380, 380]}>
          <Sprite frame="glow:gold" />
        </Node>
        <Prop name="meat" art="meat-on-bone" size={190} />
      </Moving>
    </Aboard>
    <Aboard
      name="s4"
      light="ceiling"
      crew={[
        ['nv', '06_nv_02', 150],
        ['wo', 'xinxu', 375],
        ['nan', '06_nan_03', 600],
      ]}
    />
    <Aboard
      name="s13"
      light="ceiling"
      from={[260, 620, 1.8]}
      crew={[
        ['nv', 'chaojia', 180],
        ['wo', 'xinxu', 390],
        ['nan', '06_nan_03', 610],
      ]}
    >
      <Prop name="bone" art="bone" size={90} at={at(280, 640)} />
    </Aboard>
    <Scene name="s21" frame="image/alone" />
  </>
);

const storeDoor = { at: at(doorway.x, doorway.y), size: [doorway.width, doorway.height] as [number, number] };

const Store = () => (
  <>
    <Aboard name="s5" picture="store" light="phone" from={[375, 390, 1.8]} crew={[['wo', 'xia', 110]]}>
      <Lit clues>
        <Picture name="door" art="door" {...storeDoor} />
      </Lit>
      <Moving name="snores" clips={{ snores: swing('scale', 0.8, 1.1, 2) }} plays="snores" at={at(430, 250)}>
        <Picture name="zzz" art="snore" />
      </Moving>
    </Aboard>
    <Aboard name="s6" picture="store" light="phone">
      <Node name="mask" {...storeDoor}>
        <Mask />
        <Node name="shiti">
          <Node name="sk_nan" at={[0, -180]} size={[130, 370]} anchor={[0.5, 0]}>
            <Skeleton data="nan" animation="shuijiao" />
          </Node>
          <Picture name="cans" art="cans" at={[0, -170]} />
        </Node>
        <Moving
          name="men"
          clips={{ open: { seconds: 1.5, tracks: { '': { x: keys([0, 0], [1.5, -doorway.width, 'sineInOut']) } } } }}
        >
          <Picture name="door" art="door" />
        </Moving>
      </Node>
    </Aboard>
    <Aboard
      name="s7"
      light="phone"
      from={[375, 660, 1.6]}
      crew={[
        ['nv', 'nanguo', 130],
        ['wo', 'nanguo', 375],
        ['nan', 'nanguo', 620],
      ]}
    />
  </>
);

const Biscuits = () => (
  <>
    <Aboard
      name="s8"
      light="lamp"
      crew={[
        ['nv', '06_nv_03', 150],
        ['wo', 'xinxu', 375],
        ['nan', '06_nan_02', 600],
      ]}
    />
    <Aboard
      name="s9"
      light="candle"
      crew={[
        ['nv', 'daiji', 150],
        ['wo', 'kaixin', 375],
        ['nan', 'daiji', 600],
      ]}
    >
      {[150, 375, 600].map((x, index) => (
        <Moving name={`biscuit_${index + 1}`} clips={{ comes: comes(0.7, index * 0.6) }} plays="comes" at={at(x, 575)}>
          <Prop name="biscuit" art="cookie" size={52} />
        </Moving>
      ))}
    </Aboard>
    <Loom name="s10" does="xia">
      <Node name="thought" at={at(375, 250)}>
        <Prop name="cloud" art="thought-balloon" size={230} />
        <Prop name="chicken" art="poultry-leg" size={110} at={[0, 20]} />
      </Node>
    </Loom>
    <Aboard
      name="s11"
      light="ceiling"
      crew={[
        ['nan', '09_nan7', 200],
        ['wo', 'xinxu', 530],
      ]}
    />
    <Aboard name="s12" light="candle" crew={[['wo', 'xia', 180]]}>
      <Prop name="can" art="canned-food" size={90} at={at(470, 770)} />
      <Moving name="ft" clips={{ rises: rises(-160, 170) }} plays="rises" at={at(500, 460)} opacity={190}>
        <Prop name="axe" art="axe" size={380} color="#000000" />
      </Moving>
    </Aboard>
    <Loom name="s20" does="xia">
      <Prop name="biscuit" art="cookie" size={50} at={at(375, 790)} />
    </Loom>
    <Aboard
      name="s14"
      light="lamp"
      from={[375, 800, 2]}
      crew={[
        ['nv', 'nanguo', 130],
        ['wo', 'nanguo', 375],
        ['nan', 'nanguo', 620],
      ]}
    >
      {[300, 350, 388, 446].map((x, index) => (
        <Prop name="crumb" art="cookie" size={[34, 20, 26, 18][index]} at={at(x, index % 2 ? 850 : 828)} />
      ))}
    </Aboard>
  </>
);

const Fish = () => (
  <>
    <Aboard name="s15" light="ceiling" crew={[['nv', 'gei', 250, 1.7]]} isFishCaught>
      <Moving name="shou" clips={{ rises: rises(-500, -70) }} plays="rises" at={[110, 0]}>
        <Picture name="fish" art="burnt-fish" />
      </Moving>
    </Aboard>
    <Loom name="s19" does="yao">
      <Prop name="key" art="key" size={90} at={at(375, 400)} />
    </Loom>
    <Scene name="s16" frame="image/morning">
      <Moving name="bg" clips={{ away: away(400, 600, 1.7) }} plays="away">
        <Picture name="sky" art="morning" />
        <Who of={['nv', 'kaixin', 200, 0.8]} y={690} />
        <Who of={['wo', 'kaixin', 400, 0.8]} y={640} />
        <Who of={['nan', 'kaixin', 590, 0.8]} y={690} />
        <Picture name="waves" art="waves" at={at(375, 980)} />
      </Moving>
      <Bubbles crew={[['nv', '', 200]]} />
    </Scene>
    <Aboard
      name="s17"
      light="questioning"
      later={['party']}
      isFishCaught
      crew={[
        ['nv', 'xiao', 230],
        ['nan', 'xiao', 530],
      ]}
    >
      <Prop name="knife" art="kitchen-knife" size={90} angle={180} at={at(146, 634)} />
      <Prop name="cake" art="birthday-cake" size={190} at={at(380, 730)} active={false} />
    </Aboard>
  </>
);

const Ending = () => (
  <Node name="end" size={[750, 1334]} opacity={0} active={false}>
    <WindowCover />
    <Sprite frame="plain:black" type="sliced" />
    <Fill />
    <Title name="end_str2" text="" letters={36} colour="#ffe08a" at={[0, 170]} />
    <Title name="end_str1" text="" letters={96} at={[0, 60]} />
    <Text name="reason" text="" letters={34} colour="#ffffff" size={[640, 120]} at={[0, -80]} />
  </Node>
);

export default (
  <Node name="level_fault_qtqs" size={[750, 1334]}>
    <Level />
    <ShakeCompoent />
    <ScenePicture glass={<VoiceOver face="boy" />}>
      <Scenes>
        <Outside />
        <Quarrel />
        <Meat />
        <Store />
        <Biscuits />
        <Fish />
      </Scenes>
    </ScenePicture>
    <Choice name="btn" question="" answers={{ btn1: '', btn2: '' }} />
    <BlackLayer />
    <Ending />
  </Node>
);
