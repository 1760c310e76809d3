import { Animation, type AnimationClip, type ClipKey, Label, Node } from '#engine';
import { FillTray, filled, inScene, keys, Moving, Outline, Picture, Prop, ScenePicture, Title } from '#kit';
import { guests, menu, order } from '../menu.ts';
import { HomeDishes as Level } from './level_fault_shcp.ts';

const at = inScene();

/** Where the guests reach for the food, and from which side: degrees, 0 is from the upper right. */
const hands: [x: number, y: number, angle: number][] = [
  [640, 120, 0],
  [120, 130, 80],
  [110, 430, 110],
  [655, 440, -35],
  [150, 770, 175],
  [600, 760, -90],
];

const reach = ([x, y, angle]: (typeof hands)[number], index: number) => {
  const from = ((45 + angle) * Math.PI) / 180;
  const [right, up] = at(x, y);
  const away = (distance: number) => [right + distance * Math.cos(from), up + distance * Math.sin(from)] as const;
  const start = index * 0.1;
  const times = [0, start, start + 0.35, start + 0.6, start + 0.85, start + 1.1, start + 1.35];
  const path = [460, 460, 0, 34, 0, 34, 0].map(away);
  return {
    active: [[0, true]] as [number, boolean][],
    x: path.map(([x], key): ClipKey => [times[key]!, x, 'sineInOut']),
    y: path.map(([, y], key): ClipKey => [times[key]!, y, 'sineInOut']),
  };
};

/** All the dishes are there, and everybody digs in. */
const finale: AnimationClip = {
  seconds: 1.9,
  tracks: {
    ...Object.fromEntries(hands.map((hand, index) => [`hand${index}`, reach(hand, index)])),
    call: { active: [[0, true]], scale: keys([0, 0], [0.4, 1.15, 'backOut'], [0.6, 1]) },
  },
};

const delighted: AnimationClip = {
  seconds: 0.7,
  tracks: {
    guest: {
      scaleY: keys([0, 1], [0.12, 0.9], [0.28, 1.1, 'quadOut'], [0.42, 0.96], [0.55, 1.05], [0.7, 1]),
      angle: keys([0, 0], [0.28, 5], [0.5, -5], [0.7, 0]),
    },
  },
};

const here: AnimationClip = {
  seconds: 1.4,
  tracks: { '': { scale: keys([0, 1], [0.2, 1.7, 'backOut'], [0.5, 1.2], [0.8, 1.7], [1.4, 1]) } },
};

/** Each dish stands beside the sign of its home town. */
export default (
  <Node name="level_fault_shcp" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/table">
      <Node name="guests">
        {guests.map((_, index) => (
          <Moving name={`guest${index}`} clips={{ delighted }} at={at(75 + index * 120, -16)}>
            <Picture name="guest" art={`guest/${index}`} anchor={[0.5, 0]} />
          </Moving>
        ))}
      </Node>
      <Node name="plates">
        {menu.map(({ place }) => (
          <Picture name="plate" art="plate" at={at(...place)} size={[128, 128]} />
        ))}
      </Node>
      <Node name="bgNode">
        {menu.map(({ name, frame, place }) => (
          <Outline name={name} frame={frame} at={at(...place)} size={128} opacity={0} />
        ))}
      </Node>
      <Node name="signs">
        {menu.map(({ name, home, place: [x, y] }) => (
          <Title name={`home_${name}`} text={home} letters={29} edge="#7c1f24" at={at(x, y + 62)}>
            <Animation clips={{ here }} />
          </Title>
        ))}
      </Node>
      <Moving name="finale" clips={{ finale }}>
        {hands.map(([, , angle], index) => (
          <Prop name={`hand${index}`} art="chopsticks" size={210} angle={angle} active={false} />
        ))}
        <Title name="call" text="开动啦！" letters={120} at={at(375, 430)} edge="#7c1f24" active={false} />
      </Moving>
    </ScenePicture>
    <FillTray pieces={order} size={116} />
  </Node>
);

/** With the names of the dishes where they belong. */
export const answers = [
  (scene: Node) => {
    filled(scene);
    scene.find('guests')!.active = false;
    for (const { name, title } of menu) scene.find(`home_${name}`)!.getComponent(Label)!.text = title;
  },
];
