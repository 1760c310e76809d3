/** Pieces for levels that tell a story: see `ToldLevel`. */
import { Fill, Panel, TextButton } from '#art/parts';
import type { PartProps, Size } from '#art/parts/part';
import { field } from '#art/rooms/scene';
import { BlockInput, Label, Node, Sprite } from '#engine';
import { Answer, SceneCover, UnderBanner, UnderScene, WindowCover } from '#game/parts';
import { Caption, ChoicePanel, type Clues, VerletRender } from '../script/index.ts';

/** In a `ScenePicture` without a frame of its own; holds a `Scene` for each place. */
export const Scenes = ({ children }: PartProps) => <Node name="bgRoot">{children}</Node>;

interface SceneProps extends PartProps {
  name: string;
  frame: string;
  /** The first scene of the story. */
  opens?: boolean;
}

/** A place of the story with its people, spots and bubbles. */
export const Scene = ({ opens = false, ...scene }: SceneProps) => <SceneCover {...scene} active={opens} />;

/** In the `glass` of the `ScenePicture`: the page that `turnLeaf` turns. */
export const Leaf = ({ back, ...node }: PartProps & { name: string; back: string }) => (
  <Node {...node} size={[field.width, field.height]} active={false}>
    <VerletRender textureList={[back]} damping={0.5} />
    <Fill />
  </Node>
);

/** One of the things that the turn `faults` looks for; it takes the tap, a little larger than the thing. */
export const Fault = ({ id, size, children, ...node }: PartProps & { id: number; size: Size }) => (
  <Node {...node} name={`fault_${id}`} size={size}>
    <Answer size={size} />
    {children}
  </Node>
);

interface PaperProps extends PartProps {
  name: string;
  size?: Size;
}

/** For a `Caption`: what is thought or told, in one or two lines. */
export const Paper = ({ size = [640, 110], children, ...node }: PaperProps) => (
  <Panel {...node} size={size} active={false}>
    <Caption words={`${node.name}/words`} />
    <Node name="words" size={[size[0] - 50, size[1] - 26]} at={[0, 3]}>
      <Label text="" size={32} color="#5b3a29" overflow="shrink" />
    </Node>
    {children}
  </Panel>
);

/** Over everything of the level but its ends; see `behindBlack`. */
export const BlackLayer = () => (
  <Node name="blackAnimNode" size={[750, 1334]} active={false}>
    <WindowCover />
    <Sprite frame="plain:black" type="sliced" />
    <Fill />
    <Node name="caption" size={[620, 120]}>
      <Label text="" size={52} color="#ffffff" overflow="shrink" />
    </Node>
  </Node>
);

interface ChoiceProps extends PartProps {
  name: string;
  question: string;
  /** Words on the buttons, by their names: two or three. */
  answers: Record<string, string>;
}

const ROW = 676;
const GAP = 18;

/** Under the scene, so that everything can be looked at before the player decides; see `ChoicePanel`. */
export const Choice = ({ question, answers, ...node }: ChoiceProps) => {
  const names = Object.keys(answers);
  const width = (ROW - GAP * (names.length - 1)) / names.length;
  return (
    <UnderScene>
      <Panel {...node} size={[744, 196]} at={[0, -100]} active={false}>
        <ChoicePanel answers={names} />
        <BlockInput />
        <Node name="question" at={[0, 56]} size={[660, 50]}>
          <Label text={question} size={34} color="#5b3a29" overflow="shrink" />
        </Node>
        {names.map((name, index) => (
          <TextButton
            name={name}
            text={answers[name]!}
            size={[width, 96]}
            at={[(index - (names.length - 1) / 2) * (width + GAP), -26]}
          />
        ))}
      </Panel>
    </UnderScene>
  );
};

interface NewsProps extends PartProps {
  name: string;
  /** A picture of the bundle. */
  photo: string;
  lines: string[];
}

const LINE = 74;

/** What the papers write in the end, for `readOut`. */
export const News = ({ photo, lines, children, ...node }: NewsProps) => (
  <Node {...node} size={[750, 1334]} active={false}>
    <WindowCover />
    <Sprite frame="plain:black" type="sliced" />
    <Fill />
    <UnderBanner>
      <Node name="photo" at={[0, 210]} size={[560, 460]}>
        <Sprite frame={photo} />
      </Node>
      <Node name="lines">
        {lines.map((line, index) => (
          <Node name={`line_${index + 1}`} at={[0, -100 - index * LINE]} size={[690, LINE]} opacity={0}>
            <Label text={line} size={36} color="#ffffff" overflow="shrink" />
          </Node>
        ))}
      </Node>
      {children}
    </UnderBanner>
  </Node>
);

interface Changes {
  shows?: readonly string[];
  hides?: readonly string[];
}

/** For the `answers` of a level: these things have come or gone. */
export const changed =
  ({ shows = [], hides = [] }: Changes) =>
  (picture: Node) => {
    for (const thing of shows) picture.find(thing)!.active = true;
    for (const thing of hides) picture.find(thing)!.active = false;
  };

/** For those of a story: that scene, where `<Answer>`s mark what is to be done. */
export const sceneAs =
  (name: string, changes: Changes = {}) =>
  (picture: Node) => {
    for (const scene of picture.find('bgRoot')!.children) scene.active = scene.name === name;
    changed(changes)(picture.find(name)!);
  };

/** The same with these clues, given as their table or by their numbers. */
export const sceneWith = (name: string, clues: Clues | readonly number[], changes?: Changes) => (picture: Node) => {
  const ids = Array.isArray(clues) ? clues : Object.keys(clues).map(Number);
  sceneAs(name, changes)(picture);
  for (const spot of picture.find(`${name}/clickParentRoot`)!.children) spot.active = ids.includes(Number(spot.name));
};
