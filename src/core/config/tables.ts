/** The JSON tables of the Res bundle, as the game reads them. */
import type { State } from '#art/differences/state';

/** 1 or 0. */
type Flag = number;
/** [least, most] */
type Span = number[];

/** A mode of play. Modes are looked up by position: mode n is row n - 1. */
export interface ModeRow {
  id: number;
  name: string;
  isOpen: Flag;
  isShow: Flag;
  /** Players shown on the card. */
  roleNum: number;
  /** Passed levels, over all modes, that open this one. */
  unlockNum: number;
  sort: number;
}

/** Level ids of a mode in play order. */
export interface LevelList {
  level: number[];
}

/** What every open level has, whichever table it is from. */
export interface LevelSetting {
  /** The level's bundle. */
  levelId: string;
  /** Layout of the level screen; "node_fault_level" when left out. */
  viewType?: string;
  /** Text of the banner at the start. */
  title: string;
  /** Seconds; without any, there is no countdown. */
  time?: number;
  /** Seconds that a video or a share adds. */
  addTime?: number;
  /** Seconds that a wrong tap costs. */
  subTime?: number;
}

/** A level's row in ConfigFightLevel.json. */
export interface LevelRow extends LevelSetting {
  id: number;
  name: string;
  /** One hint for each step of the level, joined by "||"; empty for a level without a hint button. */
  videoTip?: string;
  videoAnswer?: string;
  /** Shown by the info button, which is there only with a text. */
  info?: string;
  /** Warns before the level starts. */
  terror?: Flag;
  /** Icons of found faults fly to their slots. */
  flyImg?: Flag;
  /** By fault id, from 1. */
  pngName?: string[];
  /** By fault id, from 1. */
  pngMoney?: number[];
  /** Music of the bundle levelCom, for a level that brings none. */
  bgm?: string;
  /** Of the level's map; 920 when left out. */
  maxHeight?: number;
  /** 1 new, 2 popular. */
  flag?: number;
}

/** A pair of pictures to compare. */
export interface DifferenceRow extends LevelSetting {
  levelID: number;
  /** Differences to find. */
  levelWinPoint: number;
  /** The bundle "difference_" and this name holds the parts of both pictures. Without it, each is drawn as a whole. */
  place?: string;
  /** The upper picture and the lower one: the names that the map calls them by, or their own files. */
  texture1: string;
  texture2: string;
  /** "map/" and this name is the path of the map. */
  levelJson: string;
}

/** In the form of the map editor Tiled: one tile as large as a picture. */
export interface DifferenceMap {
  width: number;
  height: number;
  tilewidth: number;
  tileheight: number;
  layers: [PictureLayer, RegionLayer];
}

interface PictureLayer {
  name: string;
  /** By the picture's name, how each piece of the place is shown there. Only places have it. */
  pictures?: Record<string, State>;
}

interface RegionLayer {
  name: string;
  /** Where the pictures differ, from their upper left corner. One without a width is a point. */
  objects: { name: string; x: number; y: number; width: number; height: number }[];
}

export interface WaterRow extends LevelSetting {
  Level: number;
  Configuration: string;
}

export interface WaterTable {
  /** Undos and extra tubes at the start, undos for each video. */
  info: { initBack: number; initPipe: number; videoBack: number };
  colors: { Colors: number[] }[];
  level: WaterRow[];
}

export interface GuideTable {
  /** 1 switches the guide for new players on. */
  offGuideNew: Flag;
  videoNewTipNum: number;
  newTipScale: number;
  /** Bundles of the levels whose hint marks a fault. */
  newTipLevel: string[];
}

export interface CardFlow {
  /** "1": the player picks the next level from four cards. */
  isOpen: string;
  oldNum: number;
}

type CardMode = 'one' | 'two' | 'three' | 'four';

export interface CardFlowTable {
  chooseCardSwitches: Record<`${CardMode}IsOpen`, string> & Record<`${CardMode}OldNum`, number>;
}

export interface ConstRow {
  key: string;
  /** A text always: its readers compare it with texts. */
  value: string;
}

export interface GradeRow {
  id: number;
  /** 1 role, 2 building, else a recruit. */
  type: number;
  lv: number;
  name: string;
  /** Levels passed for the first time that reach this grade. */
  count: number;
}

export interface VoiceRow {
  levelId: string;
  typeId: string;
  txt: string;
}

/** What the result screens do. Row 0 is for all modes but spot the difference (1) and water sort (2). */
export interface ResultRow {
  id: number;
  isOpen: Flag;
  isFirst: number;
  weight: number;
  offSelect: number;
  isOpenRank: Flag;
}

export interface HintRow {
  /** The fault's id as text. */
  id: string;
  msg: string;
  quanMsg?: string;
}

export interface UnlockTipRow {
  id: number;
  msg: string;
}

/** A band of the made-up ranking, for players with at most `rangeLevel[1]` levels left. */
export interface RankBand {
  rangeLevel: Span;
  rangeRank: Span;
  rangeWin: Span;
  rangeAi3: Span;
}

/** Another game that this one leads to. */
export interface PartnerRow {
  name: string;
  position: string;
  app_id: string;
  appid?: string;
  link_path?: string;
  imgs?: { icon: string; link?: string }[];
  img_index?: number;
  extraData?: Record<string, unknown>;
}

/** Texts joined by "|". */
export interface ShareTexts {
  title: string;
  shareImg: string;
}

type ListMode = 1 | 2 | 3 | 4 | 11 | 12 | 13;

export interface Tables extends Record<`levelCfg_${ListMode}`, LevelList> {
  ConfigLevelType: ModeRow[];
  ConfigFightLevel: LevelRow[];
  level: DifferenceRow[];
  waterLevel: WaterTable;
  newGuideAndTip: GuideTable;
  chooseCardSwitches: CardFlowTable;
  ConfigConstConfig: ConstRow[];
  ConfigGradeUp: GradeRow[];
  ConfigFightLevelAudio: VoiceRow[];
  ConfigLevelSwitch: ResultRow[];
  levelTipCfg: Record<string, HintRow[]>;
  ConfigLevelUnlockTip: UnlockTipRow[];
  ConfigLevelRange: RankBand[];
  ConfigRandomName: { name: string }[];
  wx_exporter: PartnerRow[];
  shareCfg: ShareTexts;
  /** The hidden-object mode's own affair. */
  vomtraCfg: Record<string, unknown>;
}
export type TableName = keyof Tables;

/** What puzzles get when the tables are loaded. */
type Added = 'levelId' | 'viewType' | 'title';

/** The tables as they lie in the bundle. */
export type StoredTables = Omit<Tables, 'level' | 'waterLevel'> & {
  level: Omit<DifferenceRow, Added>[];
  waterLevel: Omit<WaterTable, 'level'> & { level: Omit<WaterRow, Added>[] };
};
