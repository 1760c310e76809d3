/** What the prefabs of most levels have in common: the picture, its spots and bubbles, and what hangs under it. */
import { Fill, Text, Title } from '#art/parts';
import type { PartProps, Size } from '#art/parts/part';
import { field, sceneSize } from '#art/rooms/scene';
import { Label, Mask, Node, Skeleton, Sprite, Widget } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { MiddlePart } from '../input/middle-part.ts';
import { AnswerMark } from './answer-mark.ts';
import { FindSlot, FindStrip } from './find-strip.tsx';
import { GlassPane } from './glass-pane.ts';
import { SceneFrame } from './scene-frame.tsx';

/** So much of the screen stays free above the picture, and below it. */
export const BESIDE_SCENE = 207;

/** A place as it is written in the drawing of a `scene`: to the right and down from the corner of its field. */
export const inScene =
  ([width, height]: Size = [field.width, field.height]) =>
  (x: number, y: number): [x: number, y: number] => [x - width / 2, height / 2 - y];

interface ScenePictureProps extends PartProps {
  /** A `scene`; left out where the children are whole scenes themselves. */
  frame?: string;
  /** Lies over the picture, is cut off at its frame and does not move with it: a magnifying glass. */
  glass?: Child;
}

/** The picture that the player moves and zooms, in a frame as high as the window lets it; `children` lie on it, and above them what is dragged. */
export const ScenePicture = ({ frame, glass, children }: ScenePictureProps) => (
  <Node name="sceneStage" size={[field.width, field.height]}>
    <Widget left={0} right={0} top={BESIDE_SCENE} bottom={BESIDE_SCENE} safeArea />
    <Node name="scene" size={[field.width, field.height]}>
      <Mask />
      <Node name="node_fault_bg" size={[sceneSize.width, sceneSize.height]}>
        <MiddlePart height={field.height} />
        {frame && <Sprite frame={frame} />}
        {children}
        <Node name="drag_layer" />
      </Node>
      {glass && (
        <Node name="glassPane">
          <GlassPane />
          {glass}
        </Node>
      )}
      <SceneFrame>
        <Fill />
      </SceneFrame>
    </Node>
  </Node>
);

interface AnswerProps extends PartProps {
  /** Left out where something is circled already, and has to be pulled. */
  size?: Size;
  /** Where it has to be moved. */
  to?: [x: number, y: number];
}

/** What the answer picture circles beside the spots. */
export const Answer = ({ to, children, ...node }: AnswerProps) => (
  <Node {...node} name="answer">
    <AnswerMark to={to} />
    {children}
  </Node>
);

/** Covers the whole picture, spare ceiling and floor included. */
export const SceneCover = ({ frame, children, ...node }: PartProps & { frame: string }) => (
  <Node {...node} size={[sceneSize.width, sceneSize.height]}>
    <Sprite frame={frame} type={frame.startsWith('plain:') ? 'sliced' : undefined} />
    {children}
  </Node>
);

/** Hangs under the scene: places are counted from the middle of its lower edge. */
export const UnderScene = ({ children }: PartProps) => (
  <Node name="below" at={[0, -field.height / 2]} anchor={[0.5, 1]} size={[field.width, BESIDE_SCENE]}>
    {children}
  </Node>
);

/** Holds the spots. */
export const Spots = ({ children }: PartProps) => <Node name="clickParentRoot">{children}</Node>;

/** Is left of the circle in the end. */
export const FoundMark = ({ at }: Pick<PartProps, 'at'>) => (
  <Node name="mark" at={at} size={[48, 48]} active={false}>
    <Sprite frame="found-mark:red:48" />
  </Node>
);

interface SpotProps extends PartProps {
  /** Of the thing that lies under it. */
  id: number;
  size: Size;
  /** Where the whole spot is too large for one. */
  circle?: Size;
  /** Of the tick, from the middle of the spot, where it would cover a face or a word. */
  mark?: [x: number, y: number];
}

/** Of the three shapes the one that has to be stretched least. */
const penFor = ([width, height]: Size) =>
  `pen:red:${width > height * 1.3 ? '220x150' : height > width * 1.3 ? '150x220' : '160'}`;

/** Takes the tap on an odd thing, a little larger than the thing; once it is found, its circle shows. */
export const Spot = ({ id, size, circle = size, mark, children, ...node }: SpotProps) => (
  <Node {...node} name={`${id}`} size={size} opacity={0}>
    <Node name="circle" size={circle}>
      <Sprite frame={penFor(circle)} type="filledAround" />
    </Node>
    <FoundMark at={mark} />
    {children}
  </Node>
);

interface CountedStripProps {
  slots: number;
  /** The pictures of all things in order, where the list shows in grey what is still to be found. */
  known?: string[];
}

/** The slots, and how many of them are full. */
export const CountedStrip = ({ slots, known = [] }: CountedStripProps) => (
  <>
    <FindStrip name="scrollView" content="findGridNode" at={[0, -76]}>
      {Array.from({ length: slots }, (_, index) => (
        <FindSlot name={`slot_${index + 1}`} known={known[index]} />
      ))}
    </FindStrip>
    <Text name="foundCount" text="" letters={34} at={[0, -170]} />
  </>
);

/** Where icons are on their way. Belongs at the end. */
export const TopLayer = ({ children }: PartProps) => <Node name="topLayer">{children}</Node>;

/** In the `<TopLayer>`: shows a found thing large before it goes into the list. */
export const FoundPopUp = () => (
  <Node name="popUp" active={false}>
    <Node name="shine" size={[520, 520]}>
      <Sprite frame="glow:gold" />
    </Node>
    <Node name="picture" size={[260, 260]}>
      <Sprite />
    </Node>
    <Title name="name" text="" letters={58} at={[0, -176]} />
  </Node>
);

interface TalkBubbleProps extends PartProps {
  /** The speaker. */
  name: string;
  size?: Size;
  /** The side on which the tail is; its tip is the place of the bubble. */
  tail?: 'left' | 'right';
  letters?: number;
}

/** Belongs into the node "talkNode". It finds a place by itself that covers no face and nothing still to be found. */
export const TalkBubble = ({ size = [340, 130], tail = 'left', letters = 28, children, ...node }: TalkBubbleProps) => {
  const [width, height] = size;
  const tip = 36 / width;
  return (
    <Node {...node} size={size} anchor={[tail === 'left' ? tip : 1 - tip, 0]}>
      <Node name="shape" size={size} anchor={[tail === 'left' ? tip : 1 - tip, 0]}>
        <Sprite frame={`bubble:${tail}:300x130`} type="sliced" />
      </Node>
      <Node
        name="msg"
        at={[(tail === 'left' ? 1 : -1) * (width / 2 - 36), height / 2 + 12]}
        size={[width - 44, height - 50]}
      >
        <Label text="" size={letters} color="#5b3a29" overflow="shrink" />
      </Node>
      {children}
    </Node>
  );
};

interface VoiceOverProps extends PartProps {
  /** The skeleton of who speaks there most, as "girl". */
  face?: string;
  /** The height of that skeleton. */
  tall?: number;
}

/** For those who are not in the picture and have no bubble. Lies on the scene as its `glass`, beside the zoom button. */
export const VoiceOver = ({ face, tall = 330, children }: VoiceOverProps) => (
  <Node name="voiceOver" size={[620, 108]} active={false}>
    <Widget left={17} bottom={14} />
    <Sprite frame="panel:cream:120" type="sliced" />
    {face && <Portrait of={face} tall={tall} />}
    <Node name="msg" at={[face ? 66 : 0, 4]} size={[face ? 452 : 570, 80]}>
      <Label text="" size={32} color="#5b3a29" overflow="shrink" />
    </Node>
    {children}
  </Node>
);

const Portrait = ({ of, tall }: { of: string; tall: number }) => (
  <Node name="portrait" at={[-244, 8]} size={[146, 146]}>
    <Sprite frame="badge:blue:146" />
    <Node name="round" at={[0, 4]} size={[124, 124]}>
      <Mask type="ellipse" />
      <Node name={`sk_${of}`} at={[0, -256]} scale={330 / tall} size={[90, tall]} anchor={[0.5, 0]}>
        <Skeleton data={of} animation="daiji" />
      </Node>
    </Node>
  </Node>
);
