/**
 * What levels share: components for their nodes, and the functions of `GameUtil`.
 *
 *   drag/      props that follow the finger: back to their place (NodeDragComNew), out of a scrolling tray
 *              (NodeDragComNew1), tapped as well (NodeDragCom_33), or driven by callbacks (LevelDrag, JzlrPress)
 *   drops.ts   tables of what becomes of a thing that is dropped on another, and of taps
 *   swipe/     a way of the finger that counts as one event (ToucheDirection), and hands to be turned (ToucheRotate)
 *   story/     what stories are made of: black between two scenes, captions, questions, news; and picture stories
 *   told/      levels that are told, and the turns that a player can have in them
 *   duel/      quarrels and quizzes: right words strike
 *   page/      paper that is turned by a finger
 *   surface/   what is scratched off, rubbed, or looked around in
 *   help/      levels in which somebody is helped with the things of a tray
 *   glass/     a hidden picture under a glass, levels with a camera and a magnifying glass, and bargains
 *   rhythm/    songs that are played along with
 *   words/     answers spelled with the finger, words that are joined in pairs, signs made of strokes
 *   small/     streaks of taps, rolling numbers, letters one by one, props with several pictures, flying coins, shaking,
 *              a fire that spreads and goes out, doors and curtains that open, a keypad
 *
 * Classes that carry a number or a level's short name differ from the one they extend in a detail of that level.
 */
export * from './drag/drag-and-return.ts';
export * from './drag/framed-glass.ts';
export * from './drag/latched-drag.ts';
export * from './drag/level-drag.ts';
export * from './drag/level-move.ts';
export * from './drag/press.ts';
export * from './drag/returning-prop.ts';
export * from './drag/tap-or-drag.ts';
export * from './drag/tray-drag.ts';
export * from './drag/tray-row.ts';
export * from './drops.ts';
export * from './duel/duel-level.ts';
export * from './duel/quiz-duel.ts';
export * from './duel/talk.ts';
export * from './duel/toss.ts';
export * from './finale.ts';
export { GameUtil } from './game-util/index.ts';
export * from './glass/bargain-level.ts';
export * from './glass/glass-level.ts';
export * from './glass/hidden-picture.ts';
export * from './glass/spots.ts';
export * from './glass/tool-level.ts';
export * from './help/index.ts';
export * from './page/turn-leaf.ts';
export * from './page/verlet-render.ts';
export * from './polygon-collider.ts';
export * from './rhythm/index.ts';
export * from './small/burning.ts';
export * from './small/fly-coin.ts';
export * from './small/keypad.ts';
export * from './small/num-scroll-effect.ts';
export * from './small/opening.ts';
export * from './small/quick-click.ts';
export * from './small/shake.ts';
export * from './small/sprite-ex.ts';
export * from './small/text-label.ts';
export * from './small/through-input-events.ts';
export * from './story/index.ts';
export * from './surface/map-control.ts';
export * from './surface/scratch-tool.ts';
export * from './surface/touch-friction.ts';
export { DirectionType } from './swipe/directions.ts';
export * from './swipe/four-way-swipe.ts';
export * from './swipe/one-way-swipe.ts';
export * from './swipe/rotate.ts';
export * from './swipe/single-swipe.ts';
export * from './told/index.ts';
export type { Gate } from './touch-component.ts';
export * from './words/chains.ts';
export * from './words/falling.ts';
export * from './words/falling-cell.ts';
export * from './words/falling-level.ts';
export * from './words/grids.ts';
export * from './words/match-card.ts';
export * from './words/match-level.ts';
export * from './words/pairs.ts';
export * from './words/relatives-level.ts';
export * from './words/spoken-pairs.ts';
export * from './words/stroke-level.ts';
export * from './words/stroke-piece.ts';
export * from './words/stroke-sign.ts';
export * from './words/word-cell.ts';
export * from './words/word-search.ts';
