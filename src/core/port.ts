/** Constants that screens, levels and services share. Odd spellings are names that others rely on. */

/** The screen layers, from the bottom up. */
export const viewType = {
  below: 1,
  mbelow: 2,
  middle: 3,
  mabove: 4,
  vit: 5,
  above: 6,
  desc: 7,
  tip: 8,
  guide: 9,
  loading: 10,
} as const;
export type ViewLayer = (typeof viewType)[keyof typeof viewType];

const screens = [
  'levelTip2',
  'setting',
  'levelMgr',
  'levelGame',
  'levelTime',
  'levelWin',
  'levelWin2',
  'levelWin3',
  'levelLost',
  'levelLost2',
  'vitGet',
  'vitGetEndless',
  'gain',
  'vitOnline',
  'lvInfo',
  'vit',
  'levelTypeSelect',
  'home',
  'sign',
  'cdkey',
  'inviteFriends',
  'moreGame',
  'tipGet',
  'levelLock',
  'unlockTip',
  'home_new_v1',
  'home_new_v2',
  'sidebarCard',
] as const;

/** Screen ids by themselves; screens that are not listed are opened by their id text. */
export const viewName = Object.fromEntries(screens.map(id => [id, id])) as {
  readonly [Id in (typeof screens)[number]]: Id;
};

/** The screen manager's notices on the event bus, with the screen's id. */
export const View_key = { show: 101, hide: 102, hide_pf: 103 } as const;

/** Tags of tweens. */
export const Ani_tag = { UIView: 1001, login: 1002, nodeVary: 1003 } as const;

export const Event_Fight_key = { shoot_skill: 10001 } as const;

/** What the reward popup shows. */
export const gainType = { vit: 1, role: 2, build: 3, tip: 4 } as const;

/** Game events. "ms" is the game clock's time. */
export const Event_key = {
  /** every tick of the clock: ms */
  time_updata: 1000001,
  time_err: 1000002,
  /** the clock passed midnight: ms */
  time_zero: 1000003,
  /** every minute of the clock: ms */
  time_beat: 1000004,
  /** the game left the foreground: ms */
  time_hide: 1000005,
  /** the game is back in the foreground: ms */
  time_show: 1000006,
  /** arguments of the screen manager's showView */
  open_view: 1000007,
  /** arguments of the screen manager's hideView */
  hide_view: 1000008,
  tipView: 1000009,
  /** the stamina changed */
  update_vit: 1000010,
  /** an online gift was taken */
  update_online: 1000011,
  check_gain_open: 1000012,
  update_build_grade: 1000013,
  /** the hint charges changed */
  update_tip: 1000014,
  /** any touch on the Main scene */
  user_operation: 1000015,
  core_init_complete: 1000016,
  close_login: 1000017,
  /** the lock popup's data */
  unlcok_all_level: 1000018,
  /** the lock popup's data */
  unlock_level: 1000019,
  /** {config, num} */
  openLevel: 1000020,
  /** the new level's component */
  levelGuide: 1000021,
  /** the host app went to the background */
  event_on_hide: 1000022,
  /** the host app is back in the foreground */
  event_on_show: 1000023,
  /** the new count */
  player_tool_dp_A_vomtra: 1000024,
  /** the new count */
  player_tool_ct_A_vomtra: 1000025,
  /** the new count */
  player_tool_znz_A_vomtra: 1000026,
  get_box_reword_vomtra: 1000027,
  /** {prefab, lastGuideLevel} */
  open_level_vomtra: 1000028,
  /** {toolType} */
  addTool_qy: 1000029,
} as const;

export const Port = {
  viewType,
  viewName,
  View_key,
  Ani_tag,
  Event_Fight_key,
  gainType,
  Event_key,
} as const;
