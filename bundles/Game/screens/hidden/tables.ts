/** The rows of `vomtraCfg`, which `npm run scenes` writes. Lists are texts joined by ";". */

type Id = string | number;

/** A scene of the hub. */
export interface SceneRow {
  id: Id;
  /** 7 for hidden objects, 9 and 10 for the two games beside them. */
  levelType: number;
  /** Its levels in play order. */
  level: string;
  bundle: string;
  guide_bundle: string;
  sound: string;
  guide_sound: string;
  /** The title. */
  series: string;
  /** Place on the hub; 1 is the scene with the guide. */
  sort: number;
  /** The scene that opens it, or 0. */
  unlock: Id;
  level_ico: number;
  pass_num: string;
}

export interface HiddenLevelRow {
  id: Id;
  /** "1": it lies in the scene's guide bundle. */
  guide: string;
  /** Name of its prefab. */
  res: string;
  /** The kinds to find, and how many of each. */
  item: string;
  item_num: string;
  /** Things shown at the start. */
  refresh_num: number;
  /** Few things left to find bring others: the threshold, and a number that nothing reads. */
  refresh_logic1: string;
  /** After so many finds without a tool only so many come. */
  refresh_logic2: string;
}

export interface TreasureRow {
  id: Id;
  /** "1": a box that opens after a time; "2": the rule of a tool. */
  need_type: string;
  need_val: number;
  /** 0 a video, 1 a share. */
  need_rule: number;
  ad_award: string;
  ad_num: string;
  free_award: string;
  free_num: string;
}

export interface HiddenGameRow {
  /** Bulbs, magnets and compasses of a newcomer. */
  tool_inti: string;
  ctAdsorbNum: number;
  ad_rule: number;
  canvas_min: number;
  canvas_max: number;
  canvas_inti: number;
  show_bubble: number;
  error_click: number;
}

export interface GuideRow {
  /** Of the level. */
  id: Id;
  /** `cuid` of the thing that is shown first. */
  guide_node: string;
  guide_text: string;
}

/** A kind of thing. */
export interface ItemRow {
  id: Id;
  /** "images/ob/PICTURE" of the bundle. */
  picture: string;
  text_name: string;
}

export interface VomtraTable {
  sceneCfg: SceneRow[];
  levelCfg: HiddenLevelRow[];
  treasureCfg: TreasureRow[];
  gameCfg: HiddenGameRow;
  guideCfg: GuideRow[];
  /** By the name of the bundle. */
  itemCfg: Record<string, ItemRow[]>;
  shareCfg: { id: Id; title: string; img: string }[];
}
