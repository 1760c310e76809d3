/**
 * Everything about the player that survives a restart.
 *
 * Stored records are found by a property's name, callers use its id: neither ever changes, and an id is never reused.
 */

/** What a property is before the player did anything. */
type Kind = 'number' | 'late list' | 'list' | 'record';

interface Property<Value> {
  readonly id: number;
  readonly kind: Kind;
  /** In place of the kind's empty value. */
  readonly start?: Value;
  /** Goes back to 0 at midnight. */
  readonly daily?: true;
  /** Kept on this device only: large, and of no use to the server. */
  readonly outsideSnapshot?: true;
  /** Saved alone, it sends no snapshot: it changes too often. */
  readonly savedQuietly?: true;
  /** Only there for the type. */
  readonly value?: Value;
}

type Traits = Omit<Property<unknown>, 'id' | 'kind' | 'start' | 'value'>;

const number = (id: number, traits?: Traits): Property<number> => ({ id, kind: 'number', ...traits });
/** 0 until there is something in it. */
const lateList = <Item>(id: number): Property<Item[] | number> => ({ id, kind: 'late list' });
const list = <Item>(id: number, traits?: Traits): Property<Item[]> => ({ id, kind: 'list', ...traits });
const record = <Value extends object>(id: number, traits?: Traits & { start?: Value }): Property<Value> => ({
  id,
  kind: 'record',
  ...traits,
});

/** A level that the player may open, and how far the hints of its steps are: 2 hint seen, 3 answer seen. */
export interface LevelProgress {
  id?: number;
  finish?: 1;
  /** Of an endless mode, see `puzzleEntry`: the next puzzle, from 1. */
  curLevelIndex?: number;
  [step: number]: number;
}

/** Where `obj_level` holds how far the player is in the endless modes. */
export const puzzleEntry = { difference: 10000, waterSort: 10001 } as const;

export interface GradeProgress {
  /** Levels passed for the first time. */
  through_count: number;
  role_lv: number;
  build_lv: number;
  recruit_count: number;
  last_role_lv: number;
  last_build_lv: number;
  task_lv: number;
  is_new: number;
}

/** By slot "0" to "11": the first twelve levels of a mode. */
export type FirstLevels = Record<number, number>;

export const properties = {
  time_zero: number(1001),
  time_hide: number(1002),
  synchro_time: number(1003),
  obj_level: record<Record<number, LevelProgress>>(1004),
  obj_page_video: record(1005),
  curr_level: number(1006),
  guideId: number(1007),
  shade_time_num: number(1008, { daily: true }),
  last_sidebar_card_time: number(1009),
  cur_prompot_num: number(1010),
  cur_vit: number(1011),
  cur_tip: number(1012),
  time_vit: number(1013),
  cur_endlessvit_video_count: number(1014, { daily: true }),
  is_endlessvit: number(1015, { daily: true }),
  cur_online_vit_gain_count: number(1016),
  time_online_vit_downT: number(1017, { savedQuietly: true }),
  is_can_get_online_vit: number(1018),
  obj_grade_up: record<GradeProgress>(1019, {
    start: {
      through_count: 0,
      role_lv: 1,
      build_lv: 1,
      recruit_count: 0,
      last_role_lv: 1,
      last_build_lv: 1,
      task_lv: 1,
      is_new: 1,
    },
  }),
  double_sign_day: number(1020),
  sign_num: number(1021, { daily: true }),
  sign_day: number(1022),
  cdkey: lateList<string>(1023),
  offLineTime: number(1024),
  shareAwardList: lateList<number>(1025),
  obj_unlock_level_video_counts: record<Record<number, number>>(1026, { outsideSnapshot: true, savedQuietly: true }),
  obj_unlock_level_video_times: record<Record<number, number>>(1027),
  obj_video_12Level_counts: record<Record<number, FirstLevels>>(1028, { outsideSnapshot: true, savedQuietly: true }),
  obj_12Level_state: record<Record<number, FirstLevels>>(1029, { outsideSnapshot: true, savedQuietly: true }),
  obj_level_type_state: record(1030),
  level_rank: number(1031),
  level_rank_icon: number(1032),
  arr_one_out_three_old_level1: list<number>(1033),
  arr_one_out_three_old_level2: list<number>(1034),
  arr_one_out_three_old_level3: list<number>(1035),
  arr_one_out_three_old_level4: list<number>(1036),
  arr_one_out_three_finally_level1: list<number>(1037),
  arr_one_out_three_finally_level2: list<number>(1038),
  arr_one_out_three_finally_level3: list<number>(1039),
  arr_one_out_three_finally_level4: list<number>(1040),
  obj_one_out_three_select_id: record<Record<number, number>>(1041),
  one_out_three_video: number(1042),
  one_out_three_frist_video: number(1043),
  cur_new_prompot_num: number(1044),
  curDiff_tip: number(1045),
  cur_back: number(1046),
  cur_pipe: number(1047),
  obj_home_btn_click: record<Record<string, boolean>>(1048),
  obj_scene_info_vomtra: record<Record<string, object>>(1049),
  tool_dp_A_vomtra: number(1050),
  tool_ct_A_vomtra: number(1051),
  tool_znz_A_vomtra: number(1052),
  online_box_reword_index_vomtra: number(1053),
  online_box_reword_time_vomtra: number(1054),
  freeToolNum_vomtra: number(1055),
  arr_guideInfo_vomtra: list<string>(1056),
  obj_playLevelData_vomtra: record<Record<string, object>>(1057),
  time_vomtra: number(1058),
  obj_rank_vomtra: record<Record<string, number>>(1059),
  pass_time_1001: number(1060),
  pass_time_1002: number(1061),
  pass_time_1003: number(1062),
  pass_time_1004: number(1063),
  pass_time_1005: number(1064),
  pass_time_1006: number(1065),
  pass_time_1007: number(1066),
  pass_time_1008: number(1067),
  pass_index_1001: number(1068),
  pass_index_1002: number(1069),
  pass_index_1003: number(1070),
  pass_index_1004: number(1071),
  pass_index_1005: number(1072),
  pass_index_1006: number(1073),
  enter_level_1001: number(1074),
  enter_level_1002: number(1075),
  enter_level_1003: number(1076),
  enter_level_1004: number(1077),
  enter_level_1005: number(1078),
  enter_level_1006: number(1079),
  enter_level_1007: number(1080),
  enter_level_1008: number(1081),
  get_box_video_vomtra: number(1082),
  get_tool_video_vomtra: number(1083),
} as const;

export type PropertyName = keyof typeof properties;

declare const owner: unique symbol;
/** An id that knows whose it is, so that reading it gives the property's own type. */
export type PropertyId<Name extends PropertyName = PropertyName> = number & { readonly [owner]?: Name };
export type PropertyValue<Name extends PropertyName> = NonNullable<(typeof properties)[Name]['value']>;

export const propertyNames = Object.keys(properties) as PropertyName[];

/** Name to id and id to name. */
export const property = Object.fromEntries(
  propertyNames.flatMap(name => [
    [name, properties[name].id],
    [properties[name].id, name],
  ]),
) as { readonly [Name in PropertyName]: PropertyId<Name> } & { readonly [id: number]: PropertyName | undefined };
