/** Pieces for the prefabs of levels that stand on a shared class. */
export { Area, Outlined } from './parts/area.tsx';
export { BargainDesk } from './parts/bargain-desk.tsx';
export { Boards } from './parts/boards.tsx';
export { Car } from './parts/car.tsx';
export { ClueList } from './parts/clue-list.tsx';
export { Doors } from './parts/doors.tsx';
export { Draggable } from './parts/draggable.tsx';
export { AtTop, LifeBar, Replies } from './parts/duel.tsx';
export { cards, Everybody } from './parts/ensemble.tsx';
export { FallingBoard } from './parts/falling-board.tsx';
export { FillTray, filled, Outline, showFilled } from './parts/fill.tsx';
export { Glass, HiddenRoom, ToolBar, Truth } from './parts/glass.tsx';
export { Goals, HelpTray, MoneyLeft, MoodGain, ShowingHand, TimeLeft } from './parts/help.tsx';
export { KeypadLock } from './parts/keypad-lock.tsx';
export { MatchColumns, PairsFound } from './parts/match-columns.tsx';
export { Curtains, Doorway, LidToilet } from './parts/openings.tsx';
export { Doubts, PeopleTray, Place, PlotScenes, PlotStage, plotScene } from './parts/plot.tsx';
export { PricedList } from './parts/priced-list.tsx';
export { BeatButtons, type BeatKind, NoteFace, NoteTrack, StageBanner } from './parts/rhythm.tsx';
export {
  BlackLayer,
  Choice,
  changed,
  Fault,
  Leaf,
  News,
  Paper,
  Scene,
  Scenes,
  sceneAs,
  sceneWith,
} from './parts/story.tsx';
export { StrokeAnswers, StrokePieces } from './parts/stroke-sign.tsx';
export { Blueprint, Caught, Eyelids, Lives, Noise, Notes, Phone, type PlanStep, Stages } from './parts/told.tsx';
export { Tool } from './parts/tool.tsx';
export { startled } from './parts/tool-clips.ts';
export {
  Disguised,
  DisguisedPicture,
  LyingCamera,
  LyingGlass,
  toolAnswers,
  unmaskAll,
} from './parts/tool-things.tsx';
export { Tray, type TrayPiece } from './parts/tray.tsx';
export { Breath, Fire, Gush, Smoke, Snow, Storm } from './parts/weather.tsx';
export { WordBoard, WordsFound } from './parts/word-grid.tsx';
