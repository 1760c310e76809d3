/** Draws a scene: its room, the furniture on which things stand, what stands there for ever, and each thing alone. */
import { far, type Picture, Prop, type PropName, picture, prop, Shadow } from '#art';
import type { Child, Element } from '#engine/jsx-runtime';
import { arrange, wantedIn } from './arrange.ts';
import { fronts, furniture } from './furniture.tsx';
import { happeningsIn } from './happenings.ts';
import { clutterOn, type Standing } from './order.ts';
import { type LevelName, type Surface, sceneSize, type Theme, type Thing } from './theme.ts';

const { width, height } = sceneSize;

/** The scene's own drawings, each in a field 128 x 128; they come before the library's. */
export type OwnDrawings = Record<string, Element>;

interface DrawnThing {
  art: string;
  size: number;
  hangs?: boolean;
  own: OwnDrawings;
}

/** In a square: at its foot, or at its upper edge if it hangs. */
function Drawing({ art, size, hangs, own }: DrawnThing): Element {
  if (own[art]) return <g transform={`scale(${size / 128})`}>{own[art]}</g>;
  const { width, height } = prop(art as PropName);
  const half = (size * height) / Math.max(width, height) / 2;
  return <Prop art={art as PropName} at={[size / 2, hangs ? half : size - half]} size={size} />;
}

/** What stands has its shadow with it, so that nothing gives away what can be taken. */
const Drawn = ({ art, size, hangs, own }: DrawnThing) => (
  <g>
    {!hangs && <Shadow at={[size / 2, size * 0.965]} radius={size * 0.46} height={size * 0.14} opacity={0.34} />}
    <Drawing {...{ art, size, hangs, own }} />
  </g>
);

const Placed = ({ x, y, turn, ...thing }: Standing & { own: OwnDrawings }) => {
  const { size, hangs } = thing;
  return (
    <g transform={`translate(${x - size / 2} ${hangs ? y : y - size}) rotate(${turn} ${size / 2} ${size / 2})`}>
      <Drawn {...thing} />
    </g>
  );
};

export interface SceneArt {
  theme: Theme;
  /** Wall, sky, ground. */
  ground: Child;
  /** Stands before the ground and behind the furniture. */
  behind?: Child;
  /** Before the furniture and behind what can be found: light, steam, what stands in front. */
  before?: Child;
  own?: OwnDrawings;
  /** What only some levels show, each drawn at its place in the scene. */
  happenings: Record<string, Element>;
}

const Furnished = ({ surface, theme, own }: { surface: Surface; theme: Theme; own: OwnDrawings }) => (
  <g>
    {furniture[surface.kind](surface)}
    {clutterOn(theme, surface).map(thing => (
      <Placed {...thing} own={own} />
    ))}
    {fronts[surface.kind]?.(surface)}
  </g>
);

const WholeScene = ({ theme, ground, behind, before, own = {} }: SceneArt) => (
  <g>
    {ground}
    {behind}
    {theme.surfaces.map(surface => (
      <Furnished {...{ surface, theme, own }} />
    ))}
    {before}
  </g>
);

const SceneDuring = (scene: SceneArt, level: LevelName) => (
  <g>
    {WholeScene(scene)}
    {happeningsIn(scene.theme, [level]).map(({ art }) => scene.happenings[art]!)}
  </g>
);

/** With everything that can be found in a level, to be looked at. */
export const WholeLevel = (scene: SceneArt, level: LevelName) => (
  <g>
    {SceneDuring(scene, level)}
    {arrange(scene.theme, level).map(
      ({ kind, ...thing }) => kind !== 'tool' && <Placed {...thing} own={scene.own ?? {}} />,
    )}
  </g>
);

/** All pictures that the prefabs of these levels show. */
export function sceneArt(scene: SceneArt, levels: LevelName[]): Record<string, Picture> {
  const { theme, own = {} } = scene;
  const whole = WholeScene(scene);
  const pieces = [0, 1].flatMap(row =>
    [0, 1].map(column => {
      const piece = picture(
        width / 2,
        height / 2,
        <g transform={`translate(${(-column * width) / 2} ${(-row * height) / 2})`}>{whole}</g>,
      );
      return [`bgs/${row}_${column}`, far(piece)] as const;
    }),
  );
  const alone = (thing: Omit<Thing, 'name'>) => picture(thing.size, thing.size, <Drawn {...thing} own={own} />);
  const kinds = new Set(levels.flatMap(level => wantedIn(theme, level).map(([thing]) => thing)));
  const covers = levels.includes('first') ? theme.covers : [];
  return {
    ...Object.fromEntries(pieces),
    ...Object.fromEntries(
      happeningsIn(theme, levels).map(({ art, box: [left, top, wide, high] }) => [
        `images/${art}`,
        picture(wide, high, <g transform={`translate(${-left} ${-top})`}>{scene.happenings[art]!}</g>),
      ]),
    ),
    ...Object.fromEntries([...kinds].map(thing => [`images/ob/${thing.art}`, alone(thing)])),
    ...Object.fromEntries(covers.map(cover => [`images/${cover.art}`, alone(cover)])),
  };
}

/** The rim holds together what is as bright as the sheet behind it. */
export function card(wide: number, high: number, drawing: Child): Picture {
  const side = Math.min(wide, high);
  const rim = 2 + side * 0.014;
  const edge = { x: rim / 2, y: rim / 2, width: wide - rim, height: high - rim, rx: side * 0.09 };
  return picture(
    wide,
    high,
    <g>
      <defs>
        <clipPath id="card">
          <rect {...edge} />
        </clipPath>
      </defs>
      <g clip-path="url(#card)">{drawing}</g>
      <rect {...edge} fill="none" stroke="#e0a766" stroke-width={rim} />
    </g>,
  );
}

/** The three pictures by which the Game bundle knows a scene. */
export function sceneViews(scene: SceneArt): { hub: Picture; point: Picture; win: Picture } {
  const view = (level: LevelName, wide: number, high: number, zoom: number, x: number, y: number) =>
    card(wide, high, <g transform={`scale(${zoom}) translate(${-x} ${-y})`}>{SceneDuring(scene, level)}</g>);
  return {
    hub: view('guide', 570, 430, 0.34, 360, 300),
    point: view('guide', 76, 76, 0.1, 800, 500),
    // Where the last joke ends.
    win: view('second', 450, 300, 0.3, 500, 730),
  };
}
