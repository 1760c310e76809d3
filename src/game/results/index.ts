export { LossScreen } from './loss-screen.ts';
export { nameOf, ownName } from './player-name.ts';
export { RankList } from './rank-list.ts';
export { RankRow } from './rank-row.ts';
export { ResultScreen } from './result-screen.ts';
export { reportPass, WinScreen } from './win-screen.ts';
export { withRanking } from './with-ranking.ts';
