/** Draws a scene: its room, the furniture on which things stand, what stands there for ever, and each thing alone. */
import { darker, far, lighter, type Picture, Prop, type PropName, picture, Shadow } from '#art';
import type { Child, Element } from '#engine/jsx-runtime';
import { arrange, clutterOf, type LevelName, type Standing, wantedIn } from './arrange.ts';
import { type Surface, sceneSize, type Theme } from './theme.ts';

const { width, height } = sceneSize;
const WOOD = '#b9814f';
/**
 * Thickness of a board, measured down from the `y` on which things stand.
 */
const PLANK = 20;

/**
 * The brackets are centred 50 from each end and hang 42 below the plank, so a board needs clearly
 * more than 100 in width.
 */
const Board = ({ left, right, y, colour = WOOD }: Surface) => (
  <g>
    {[left + 50, right - 50].map(x => (
      <path d={`M${x - 8} ${y + PLANK}h16v34q0 8-8 8t-8-8z`} fill={darker(colour, 0.3)} />
    ))}
    <rect x={left + 6} y={y + PLANK} width={right - left - 12} height="16" fill="#2a1020" opacity=".16" />
    <rect x={left} y={y} width={right - left} height={PLANK} rx="5" fill={colour} />
    <rect x={left} y={y} width={right - left} height="6" rx="3" fill={lighter(colour, 0.32)} />
  </g>
);

/**
 * Legs and apron start at y + 20, under a top 28 thick, and the top is drawn after them to hide
 * the joint.
 */
const Table = ({ left, right, y, foot = y + 260, colour = WOOD }: Surface) => (
  <g>
    <Shadow at={[(left + right) / 2, foot]} radius={(right - left) / 2} height={60} />
    {[left + 34, right - 34].map(x => (
      <rect x={x - 16} y={y + 20} width="32" height={foot - y - 20} rx="6" fill={darker(colour, 0.22)} />
    ))}
    <rect x={left + 14} y={y + 20} width={right - left - 28} height="44" fill={darker(colour, 0.3)} />
    <rect x={left} y={y} width={right - left} height="28" rx="8" fill={colour} />
    <rect x={left} y={y} width={right - left} height="8" rx="4" fill={lighter(colour, 0.32)} />
  </g>
);

/**
 * Width a door should have, roughly; the real one is fitted to the cupboard.
 */
const DOOR = 190;

const Cupboard = ({ left, right, y, foot = y + 300, colour = WOOD }: Surface) => {
  // A cupboard 600 wide gets round(3.16) = 3 doors of (600 - 20) / 3, about 193 each. The maximum
  // keeps one door where the cupboard is narrower than half a DOOR, and avoids dividing by zero.
  const doors = Math.max(1, Math.round((right - left) / DOOR));
  const door = (right - left - 20) / doors;
  return (
    <g>
      <rect x={left} y={y} width={right - left} height={foot - y} rx="8" fill={darker(colour, 0.16)} />
      {Array.from({ length: doors }, (_, index) => {
        // Knobs sit on the right of even doors and on the left of odd ones, so that doors 0 and 1
        // open from the middle like a pair.
        const x = left + 10 + index * door;
        return (
          <g>
            <rect x={x + 6} y={y + 38} width={door - 12} height={foot - y - 58} rx="8" fill={colour} />
            <rect
              x={x + 24}
              y={y + 58}
              width={door - 48}
              height={foot - y - 98}
              rx="6"
              fill="none"
              stroke={darker(colour, 0.18)}
              stroke-width="6"
            />
            <circle cx={index % 2 ? x + 20 : x + door - 20} cy={y + 76} r="8" fill="#f3d27a" />
          </g>
        );
      })}
      <rect x={left - 10} y={y} width={right - left + 20} height="28" rx="8" fill={lighter(colour, 0.14)} />
      <rect x={left - 10} y={y} width={right - left + 20} height="8" rx="4" fill={lighter(colour, 0.42)} />
    </g>
  );
};

/**
 * The rod covers y - 10 to y + 2, so the upper edge of a hanging thing, at `y`, lies on it.
 */
const Rail = ({ left, right, y, colour = '#8a8f9c' }: Surface) => (
  <g>
    <rect x={left} y={y - 10} width={right - left} height="12" rx="6" fill={colour} />
    <rect x={left} y={y - 10} width={right - left} height="4" rx="2" fill={lighter(colour, 0.5)} />
    <circle cx={left} cy={y - 4} r="12" fill={darker(colour, 0.25)} />
    <circle cx={right} cy={y - 4} r="12" fill={darker(colour, 0.25)} />
  </g>
);

/**
 * Needs an entry for every `kind` of Surface, since WholeScene looks the component up by it.
 * Ground draws nothing but still gives room to things.
 */
const furniture = { board: Board, table: Table, cupboard: Cupboard, rail: Rail, ground: () => null };

/** The scene's own drawings come before the library's. */
export type OwnDrawings = Record<string, (size: number) => Element>;

/**
 * Draws into a square from 0 to `size`. The cast hides misspelt names from the compiler: whatever
 * is not in `own` has to be a name in the library.
 */
const Drawn = ({ art, size, own }: { art: string; size: number; own: OwnDrawings }) =>
  own[art]?.(size) ?? <Prop art={art as PropName} at={[size / 2, size / 2]} size={size} />;

/**
 * Moves the square so that (x, y) is the middle of its lower edge, or of its upper edge if it
 * hangs. The turn goes round the middle of the lower edge, so a leaning thing keeps its foot in
 * place: with size 100 at (500, 900) the square starts at (450, 800) and turns about (500, 900).
 * `arrange` gives hanging things a turn of 0, as this pivot is not their hook.
 */
const Thing = ({ art, x, y, size, turn, hangs, own }: Standing & { own: OwnDrawings }) => (
  <g>
    {!hangs && <Shadow at={[x, y - 2]} radius={size * 0.44} />}
    <g transform={`translate(${x - size / 2} ${hangs ? y : y - size}) rotate(${turn} ${size / 2} ${size})`}>
      <Drawn art={art} size={size} own={own} />
    </g>
  </g>
);

export interface SceneArt {
  theme: Theme;
  /** Wall, sky, ground. */
  ground: Child;
  /** Stands before the ground and behind the furniture. */
  behind?: Child;
  /**
   * Keyed by `art`; each is called with the side of the square it has to fill.
   */
  own?: OwnDrawings;
}

/**
 * Painted from back to front, so clutter always covers the furniture it stands on.
 */
const WholeScene = ({ theme, ground, behind, own = {} }: SceneArt) => (
  <g>
    {ground}
    {behind}
    {theme.surfaces.map(surface => {
      // The capital letter matters: JSX would take a lower-case name for a plain tag.
      const Furniture = furniture[surface.kind];
      return <Furniture {...surface} />;
    })}
    {clutterOf(theme).map(thing => (
      <Thing {...thing} own={own} />
    ))}
  </g>
);

/** With everything that can be found in a level, to be looked at. */
export const WholeLevel = (scene: SceneArt, level: LevelName) => (
  <g>
    {WholeScene(scene)}
    {arrange(scene.theme, level).map(
      ({ kind, ...thing }) => kind !== 'tool' && <Thing {...thing} own={scene.own ?? {}} />,
    )}
  </g>
);

/** All pictures that the prefabs of these levels show. */
export function sceneArt(scene: SceneArt, levels: LevelName[]): Record<string, Picture> {
  const { theme, own = {} } = scene;
  const whole = WholeScene(scene);
  // Four quarters of 1200 by 900, named row first: `bgs/1_0` is the lower left one, with the scene
  // shifted up by 900.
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
  const alone = ({ art, size }: { art: string; size: number }) =>
    picture(size, size, <Drawn {...{ art, size, own }} />);
  // The Set compares the theme's own objects, so a thing wanted in several levels is drawn once:
  // `first` takes indexes 0 to 12 and `second` 11 to 23, which makes 24 kinds and not 26.
  const kinds = new Set(levels.flatMap(level => wantedIn(theme, level).map(([thing]) => thing)));
  // `arrange` puts no covers into the guide level, so a call for that level alone makes no
  // pictures of them.
  const covers = levels.includes('first') ? theme.covers : [];
  return {
    ...Object.fromEntries(pieces),
    ...Object.fromEntries([...kinds].map(thing => [`images/ob/${thing.art}`, alone(thing)])),
    ...Object.fromEntries(covers.map(cover => [`images/${cover.art}`, alone(cover)])),
  };
}

/** The three pictures by which the Game bundle knows a scene. */
export function sceneViews(scene: SceneArt): { hub: Picture; point: Picture; win: Picture } {
  const whole = WholeScene(scene);
  // `x` and `y` are the scene point shown in the upper left corner, since the shift is applied
  // before the zoom. The clip lies outside that group, so its rounded corners are measured in the
  // finished picture.
  const view = (wide: number, high: number, zoom: number, x: number, y: number) =>
    picture(
      wide,
      high,
      <g>
        <defs>
          <clipPath id="view">
            <rect width={wide} height={high} rx={Math.min(wide, high) * 0.09} />
          </clipPath>
        </defs>
        <g clip-path="url(#view)">
          <g transform={`scale(${zoom}) translate(${-x} ${-y})`}>{whole}</g>
        </g>
      </g>,
    );
  // A view shows its size divided by its zoom: the hub 570 / 0.34, about 1676, by 1265, starting
  // at (360, 300). Each must end within the 2400 by 1800 of the scene, or an empty strip could
  // show.
  return {
    hub: view(570, 430, 0.34, 360, 300),
    point: view(76, 76, 0.1, 800, 500),
    win: view(450, 300, 0.3, 450, 400),
  };
}
