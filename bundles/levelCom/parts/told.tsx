/** What many stories have beside their scenes. */
import type { PropName } from '#art';
import type { ControlStyle } from '#art/controls/index';
import { Fill, IconButton, Panel, Prop, Ribbon, Text, TextButton, Title } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { field } from '#art/rooms/scene';
import { BlockInput, LightMap, Node, Skeleton, Sprite, Widget } from '#engine';
import { BESIDE_SCENE, keys, Light, Moving, UnderBanner, WindowCover } from '#game/parts';
import { ChoicePanel, LivesLeft, NotesFound, StagesReached } from '../script/index.ts';

interface CaughtProps {
  /** Names of the bundle's skeletons whose faces can come near. */
  by: readonly string[];
  /** Their animation. */
  does?: string;
}

/** For `caught`. Belongs into the `glass` of the `ScenePicture`. */
export const Caught = ({ by, does = 'daiji' }: CaughtProps) => (
  <Node name="caught" size={[field.width, 1210]} active={false}>
    <Sprite frame="plain:black" type="sliced" />
    {by.map(who => (
      <Node name={who} size={[130, 400]} anchor={[0.5, 0]} active={false}>
        <Skeleton data={who} animation={does} />
      </Node>
    ))}
    <LitFromBelow />
    <Title name="words" text="" letters={40} size={[660, 110]} at={[0, -330]} />
  </Node>
);

/** As by a torch under the chin. */
const LitFromBelow = () => (
  <Node name="torch" size={[field.width, 1210]}>
    <LightMap />
    <Node name="dark" size={[field.width, 1210]} color="#221c44">
      <Sprite frame="plain:white" type="sliced" />
    </Node>
    <Light shape="pool" at={[0, -190]} size={[860, 800]} colour="#ffd7a8" />
  </Node>
);

/** For `closeEyes` and `openEyes`. Belongs into the `glass` of the `ScenePicture`, before the `<VoiceOver>`. */
export const Eyelids = () => (
  <Node name="eyelids" active={false}>
    <Node name="upper" anchor={[0.5, 0.17]} size={[760, 820]}>
      <Sprite frame="eyelid:black" />
    </Node>
    <Node name="lower" anchor={[0.5, 0.17]} size={[760, 820]} angle={180}>
      <Sprite frame="eyelid:black" />
    </Node>
  </Node>
);

const HEART = 64;

/** Beside whoever can be hurt. */
export const Lives = ({ count = 3, ...node }: PartProps & { count?: number }) => (
  <Node {...node}>
    <LivesLeft />
    {Array.from({ length: count }, (_, index) => (
      <Node name={`heart_${index + 1}`} at={[(index - (count - 1) / 2) * HEART, 0]}>
        <Prop name="whole" art="red-heart" size={HEART - 8} />
        <Prop name="broken" art="broken-heart" size={HEART - 8} active={false} />
      </Node>
    ))}
  </Node>
);

const pulse = {
  seconds: 0.8,
  loop: true,
  tracks: { '': { scale: keys([0, 0.9], [0.12, 1.18, 'quadOut'], [0.4, 1], [0.52, 1.14, 'quadOut'], [0.8, 0.9]) } },
};

/** What is heard, as comics write it: 「咚！咚！」 For `hearNoise`. */
export const Noise = ({ text, children, ...node }: PartProps & { name: string; text: string }) => (
  <Moving {...node} clips={{ pulse }} plays="pulse" active={false}>
    <Title name="word" text={text} letters={62} edge="#8c2f35" />
    {children}
  </Moving>
);

interface NotesProps extends PartProps {
  name: string;
  title: string;
  /** In the order in which they are found. */
  lines: readonly string[];
  art?: PropName;
  /** The button stands below the scene, however high the phone is; of `at` only the first number counts then. */
  isUnderScene?: boolean;
}

const LINE = 96;

/** A button, placed by `at`, and the sheet that it opens. */
export const Notes = ({ title, lines, art = 'clipboard', isUnderScene, at, children, ...node }: NotesProps) => (
  <Node {...node} size={[750, 1334]}>
    <Fill />
    <NotesFound />
    <IconButton name="button" art={art} at={at} active={false}>
      {isUnderScene && <Widget bottom={BESIDE_SCENE - 122} safeArea />}
    </IconButton>
    <Node name="sheet" size={[750, 1334]} active={false}>
      <WindowCover />
      <BlockInput />
      <Fill />
      <Node name="darkness" size={[750, 1334]} opacity={170}>
        <Fill />
        <Sprite frame="plain:shade" type="sliced" />
      </Node>
      <UnderBanner>
        <Panel name="paper" size={[660, 190 + lines.length * LINE]}>
          <Ribbon name="title" text={title} at={[0, 75 + (lines.length * LINE) / 2]} />
        </Panel>
        <Node name="lines">
          {lines.map((line, index) => (
            <Text
              name={`line_${index + 1}`}
              text={`${index + 1}. ${line}`}
              letters={34}
              size={[580, LINE - 12]}
              at={[0, ((lines.length - 1) / 2 - index) * LINE - 10]}
            />
          ))}
        </Node>
        <Text
          name="hint"
          text="点一下，收起来"
          letters={28}
          colour="#ffffff"
          at={[0, -130 - (lines.length * LINE) / 2]}
        />
      </UnderBanner>
    </Node>
    {children}
  </Node>
);

const STAGE = 60;

/** In the upper part of the scene. */
export const Stages = ({ count, ...node }: PartProps & { count: number }) => (
  <Node {...node}>
    <StagesReached />
    {Array.from({ length: count }, (_, index) => (
      <Node name={`stage_${index + 1}`} at={[(index - (count - 1) / 2) * STAGE, 0]} size={[40, 40]}>
        <Sprite frame="badge:grey:40" />
        <Node name="done" size={[40, 40]} active={false}>
          <Sprite frame="badge:green:40" />
        </Node>
      </Node>
    ))}
  </Node>
);

interface PhoneProps extends PartProps {
  name: string;
  /** Who calls, or the name of the chat. */
  title: string;
  /** Words on the buttons, by their names, where it asks something: for the turn `choose`. */
  answers?: Record<string, string>;
  light?: ControlStyle<'phone'>;
}

/** A telephone from near; `children` lie on its screen, 440 wide and 480 high between title and buttons. Hidden until wanted. */
export const Phone = ({ title, answers = {}, light = 'night', children, ...node }: PhoneProps) => {
  const names = Object.keys(answers);
  const width = (420 - 16 * (names.length - 1)) / Math.max(1, names.length);
  return (
    <Node {...node} size={[500, 860]} active={false}>
      <Sprite frame={`phone:${light}`} />
      {names.length > 0 && <ChoicePanel answers={names} />}
      <Title name="question" text={title} letters={44} at={[0, 310]} size={[400, 60]} />
      {children ?? <Prop name="caller" art="bust-in-silhouette" size={230} at={[0, 60]} />}
      {names.map((name, index) => (
        <TextButton
          name={name}
          text={answers[name]!}
          colour={index ? 'red' : 'green'}
          size={[width, 92]}
          at={[(index - (names.length - 1) / 2) * (width + 16), -310]}
        />
      ))}
    </Node>
  );
};

export interface PlanStep {
  /** The deed's name in the turn `assemble`. */
  deed: string;
  frame: string;
  text: string;
}

interface PlanProps extends PartProps {
  steps: readonly PlanStep[];
  /** Of a long plan, only these are on this sheet: from which to before which. */
  sheet?: readonly [from: number, to: number];
  /** In a row. */
  columns?: number;
}

const CELL = 136;
const CELL_HEIGHT = 96;
/** A sheet with many columns is no wider. */
const MOST_WIDTH = 710;

/** A blueprint with numbered steps, for what is put together in an order: see `BuildingLevel`. */
export const Blueprint = ({ steps, sheet, columns = 5, children, ...node }: PlanProps) => {
  const [from, to] = sheet ?? [0, steps.length];
  const rows = Math.ceil((to - from) / columns);
  const cell = Math.min(CELL, MOST_WIDTH / columns);
  return (
    <Node {...node} size={[columns * cell + 24, rows * CELL_HEIGHT + 20]}>
      <Sprite frame="panel:blueprint:120" type="sliced" />
      <Node name="plan">
        {steps.slice(from, to).map(({ frame, text }, index) => (
          <Node
            name={`step_${from + index + 1}`}
            at={[
              ((index % columns) - (columns - 1) / 2) * cell,
              ((rows - 1) / 2 - Math.floor(index / columns)) * CELL_HEIGHT,
            ]}
          >
            <Title name="number" text={`${from + index + 1}`} letters={34} edge="#234a86" at={[18 - cell / 2, 22]} />
            <Node name="picture" size={[62, 62]} at={[8, 17]}>
              <Sprite frame={frame} />
            </Node>
            <Title name="text" text={text} letters={25} edge="#234a86" at={[0, -27]} />
          </Node>
        ))}
      </Node>
      {children}
    </Node>
  );
};
