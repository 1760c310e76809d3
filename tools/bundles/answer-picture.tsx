/**
 * The picture that answers a level: its scene, as the prefab has it, with a ring around each place that the pen circles
 * in play. Nobody draws it.
 */
import { colours, field, Letters, type Picture, Posed, picture } from '#art';
import type { Child, Element } from '#engine/jsx-runtime';
import type { Node } from '#engine/node';
import { Skeleton } from '#engine/skeleton/skeleton';
import { Animation } from '#engine/widgets/animation';
import { Label } from '#engine/widgets/label';
import { Mask } from '#engine/widgets/mask';
import { Sprite } from '#engine/widgets/sprite';
import { cssColor } from '#engine/widgets/text/style';
import { SceneLight } from '#game/light/scene-light';
import { AnswerMark } from '#game/parts/answer-mark';

/** Brings the scene into the state that an answer shows, where that is not the prefab's own. */
export type AnswerView = (scene: Node) => void;

/**
 * What a level exports beside its prefab, as `answers`: a list for as many pictures, or one picture for each step of the
 * level that has one, and "1_2" for a second one of the first step. Each goes on from the one before.
 */
export type AnswerViews = AnswerView[] | Record<string, AnswerView>;

/** The names under which the hint looks for them. */
export function answerNames(views: AnswerViews): [name: string, view: AnswerView][] {
  if (!Array.isArray(views)) {
    const inOrder = Object.entries(views).sort(([one], [other]) => one.localeCompare(other, 'en', { numeric: true }));
    return inOrder.map(([step, view]) => [`image/answer${step}`, view]);
  }
  if (views.length === 1) return [['image/answer', views[0]!]];
  const numbers = views.map((_, index) => index + 1);
  return views.map((view, index) => [`image/answer${numbers.slice(0, index + 1).join('_')}`, view]);
}

/** The drawing of a picture's name, for a size. */
type DrawingOf = (name: string, size: { width: number; height: number }) => Picture | null;

/** Share of the scene's size. */
const SCALE = 0.75;
/** Words are spoken, not shown. */
const TALK = 'talkNode';

export function answerPicture(scene: Node, prepare: AnswerView, drawingOf: DrawingOf): Picture {
  scene.walk(startOf);
  prepare(scene);
  const { width, height } = field;
  return picture(
    width * SCALE,
    height * SCALE,
    <g transform={`scale(${SCALE}) translate(${width / 2} ${height / 2})`}>
      {contentOf(scene, drawingOf)}
      {marksIn(scene)}
    </g>,
  );
}

function startOf(node: Node): void {
  if (node.name === TALK) node.active = false;
  const animation = node.getComponent(Animation);
  if (animation?.plays) animation.sample(animation.plays, 0);
}

function drawn(node: Node, drawingOf: DrawingOf): Element | null {
  if (!node.active || !node.opacity) return null;
  // An answer is seen by day.
  if (node.getComponent(SceneLight)) return null;
  const { x, y, angle, scaleX, scaleY, opacity } = node;
  return (
    <g
      transform={`translate(${x} ${-y}) rotate(${-angle}) scale(${scaleX} ${scaleY})`}
      opacity={opacity < 255 ? opacity / 255 : undefined}
    >
      {contentOf(node, drawingOf)}
    </g>
  );
}

function contentOf(node: Node, drawingOf: DrawingOf): Element {
  const all = (
    <g>
      {node.components.map(component => {
        if (component instanceof Sprite) return spriteOf(component, drawingOf);
        if (component instanceof Skeleton) return figureOf(component, drawingOf);
        return component instanceof Label ? wordsOf(component) : null;
      })}
      {node.children.map(child => drawn(child, drawingOf))}
    </g>
  );
  const mask = node.getComponent(Mask);
  if (!mask || mask.type === 'drawn') return all;
  const { left, top, width, height } = boxOf(node);
  return (
    <g>
      <defs>
        <clipPath id="mask">
          <rect x={left} y={top} width={width} height={height} rx={mask.type === 'ellipse' ? width / 2 : 0} />
        </clipPath>
      </defs>
      <g clip-path="url(#mask)">{all}</g>
    </g>
  );
}

/** With y down. */
const boxOf = ({ width, height, anchorX, anchorY }: Node) => ({
  left: -anchorX * width,
  top: (anchorY - 1) * height,
  width,
  height,
});

function spriteOf({ frame, node, flipX, type }: Sprite, drawingOf: DrawingOf): Element | null {
  const drawing = frame && !isPen(frame.name) && drawingOf(frame.name, type === 'tiled' ? frame : node);
  if (!drawing) return null;
  const { left, top, width, height } = boxOf(node);
  const flip = flipX ? `translate(${width} 0) scale(-1 1) ` : '';
  const content = node.color === WHITE ? drawing.drawing : tinted(drawing.drawing, node.color);
  if (type === 'sliced' && drawing.slice) {
    return <g transform={`translate(${left} ${top}) ${flip}`}>{cutInNine(content, drawing, drawing.slice, node)}</g>;
  }
  if (type === 'tiled') {
    return <g transform={`translate(${left} ${top}) ${flip}`}>{repeated(content, drawing, node)}</g>;
  }
  return (
    <g transform={`translate(${left} ${top}) ${flip}scale(${width / drawing.width} ${height / drawing.height})`}>
      {content}
    </g>
  );
}

interface Size {
  width: number;
  height: number;
}

/** Corners keep their size, edges stretch one way, the middle both. */
function cutInNine(content: Child, own: Size, slice: NonNullable<Picture['slice']>, box: Size): Element {
  const [left, top, right, bottom] = slice;
  const across = thirds(own.width, box.width, left, right);
  const down = thirds(own.height, box.height, top, bottom);
  return (
    <g>
      {down.flatMap(row =>
        across.map(column => (
          <svg
            aria-hidden="true"
            x={column.to}
            y={row.to}
            width={column.length}
            height={row.length}
            viewBox={`${column.from} ${row.from} ${column.own} ${row.own}`}
            preserveAspectRatio="none"
          >
            {content}
          </svg>
        )),
      )}
    </g>
  );
}

function thirds(own: number, box: number, first: number, last: number) {
  // In a box smaller than its borders they shrink together.
  const shrink = Math.min(1, box / (first + last || 1));
  return [
    { from: 0, own: first, to: 0, length: first * shrink },
    { from: first, own: own - first - last, to: first * shrink, length: box - (first + last) * shrink },
    { from: own - last, own: last, to: box - last * shrink, length: last * shrink },
  ].filter(({ own, length }) => own > 0 && length > 0);
}

/** From the lower left corner. */
const repeated = (content: Child, { width, height }: Size, box: Size): Element => (
  <g>
    <defs>
      <pattern id="tile" y={box.height % height} width={width} height={height} patternUnits="userSpaceOnUse">
        {content}
      </pattern>
    </defs>
    <rect width={box.width} height={box.height} fill="url(#tile)" />
  </g>
);

const WHITE = 0xffffff;

/** As the game does it: what is white takes the colour, what is black stays so. */
function tinted(drawing: Child, colour: number): Element {
  const [red, green, blue] = [16, 8, 0].map(shift => ((colour >> shift) & 255) / 255);
  return (
    <g>
      <defs>
        <filter id="tint" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">
          <feColorMatrix values={`${red} 0 0 0 0 0 ${green} 0 0 0 0 0 ${blue} 0 0 0 0 0 1 0`} />
        </filter>
      </defs>
      <g filter="url(#tint)">{drawing}</g>
    </g>
  );
}

const figureOf = ({ data, animation, skin }: Skeleton, drawingOf: DrawingOf): Element | null =>
  data && (
    <Posed
      data={data}
      animation={animation || undefined}
      skin={skin}
      drawingOf={frame => drawingOf(frame, { width: 0, height: 0 })?.drawing}
    />
  );

const wordsOf = ({ text, size, color, edgeWidth, edgeColor }: Label): Element | null =>
  text ? (
    <Letters
      at={[0, 0]}
      size={size}
      fill={cssColor(color)}
      edge={edgeWidth ? cssColor(edgeColor) : undefined}
      edgeWidth={edgeWidth * 2}
    >
      {text}
    </Letters>
  ) : null;

const isPen = (frame: string) => frame.startsWith('pen:');

const isMarked = (node: Node) => !!node.getComponent(AnswerMark) || isPen(node.getComponent(Sprite)?.frame?.name ?? '');

/** All that an answer can mark, or what it marks as the scene is now: spots are not seen before they are found. */
export function marked(node: Node, now = true): Node[] {
  if (now && !node.active) return [];
  return [...(isMarked(node) ? [node] : []), ...node.children.flatMap(child => marked(child, now))];
}

function marksIn(scene: Node): Element[] {
  const arrows: Element[] = [];
  const rings: Element[] = [];
  for (const node of marked(scene)) {
    const to = node.getComponent(AnswerMark)?.to;
    const { x, y } = scene.toLocal(node.worldPosition());
    if (to) arrows.push(<Arrow from={[x, -y]} to={[to[0], -to[1]]} />);
    rings.push(<Ring at={[x, -y]} of={node} />);
  }
  return [...arrows, ...rings];
}

type Place = readonly [x: number, y: number];

/** Red with a white edge is seen on everything. */
const strokes = [
  { stroke: '#ffffff', 'stroke-width': 17 },
  { stroke: colours.red, 'stroke-width': 9 },
];

const Ring = ({ at: [cx, cy], of: { width, height } }: { at: Place; of: Node }) => (
  <g fill="none">
    {strokes.map(stroke => (
      <ellipse cx={cx} cy={cy} rx={width / 2} ry={height / 2} {...stroke} />
    ))}
  </g>
);

/** In a bow, as a hand moves. */
function Arrow({ from: [x, y], to: [toX, toY] }: { from: Place; to: Place }) {
  const [middleX, middleY] = [(x + toX) / 2 + (toY - y) * 0.2, (y + toY) / 2 - (toX - x) * 0.2];
  const turn = (Math.atan2(toY - middleY, toX - middleX) * 180) / Math.PI;
  return (
    <g fill="none" stroke-linecap="round" stroke-linejoin="round">
      {strokes.map(stroke => (
        <g {...stroke}>
          <path d={`M${x} ${y}Q${middleX} ${middleY} ${toX} ${toY}`} />
          <path d="M-34-26L0 0l-34 26" transform={`translate(${toX} ${toY}) rotate(${turn})`} />
        </g>
      ))}
    </g>
  );
}
