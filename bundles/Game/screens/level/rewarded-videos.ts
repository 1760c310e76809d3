/** The videos that the level screen and its hints offer, and what the analytics hear of them. */
import { GameData } from '#core';
import { levelController, mode, type OpenRow, reported } from '#game';

interface OfferedVideo {
  /** Name of the placement. */
  placement: string;
  name: string;
  reportName: string;
}

const HINT = '888-看视频获得提示';

export const videos = {
  undo: { placement: HINT, name: '后退', reportName: 'rvBack' },
  tube: { placement: HINT, name: '增加管子', reportName: 'rvPipe' },
  hint: { placement: HINT, name: '关卡提示', reportName: 'rvUnlockTip' },
  answer: { placement: '888-看视频获得答案', name: '关卡答案', reportName: 'rvUnlockAnswer' },
  skip: { placement: '888-看视频跳过关卡', name: '跳过关卡', reportName: 'rvJumpLevel' },
} as const satisfies Record<string, OfferedVideo>;

export type VideoName = keyof typeof videos;

/** What is tracked once a video was watched, and the report to the attribution service. */
const watched: Partial<Record<VideoName, { event: string; report?: readonly [number, string] }>> = {
  hint: { event: '视频获得提示', report: reported.hint },
  answer: { event: '视频获得答案', report: reported.answer },
  skip: { event: '视频跳过关卡' },
};

const puzzleNames: Record<number, string> = { [mode.difference]: '找不同', [mode.waterSort]: '水排序' };

/** What stands for the open level in events: its mode for a puzzle, else its own name. */
export const trackedName = (row: OpenRow): string => puzzleNames[GameData.curLevelType] ?? row.name!;

type Track = (name: string, data?: Record<string, unknown>) => void;

export function trackWatched(video: VideoName, row: OpenRow, track: Track): void {
  const entry = watched[video];
  if (!entry) return;
  track(`${entry.event}_${trackedName(row)}`);
  if (puzzleNames[GameData.curLevelType]) return;
  track(entry.event, { id: row.id });
  if (entry.report) levelController().gameReport(...entry.report, String(row.id));
}
