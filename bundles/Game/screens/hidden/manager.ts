/** Which scene and which level are played, and how the next one comes. */
import { Event_key, G, G_Playinfo, G_Res, property } from '#core';
import { Prefab, random, turn } from '#engine';
import { fetchLevel, fetchRest, loadLevelFiles, restOtherLevels } from '#game';
import { ShareUtil } from '#libs';
import { Config_Vomtra, texts } from './config.ts';
import { Singleton } from './singleton.ts';
import type { HiddenLevelRow, SceneRow } from './tables.ts';

export type ToolId = 'tool_dp_A' | 'tool_znz_A' | 'tool_ct_A';

/** How far the player is in a scene. */
export interface SceneRecord {
  finish: boolean;
  /** Seconds of the present run. */
  time: number;
  /** Levels passed, over all runs. */
  index: number;
  isUnlock: boolean;
  /** Seconds of the best run; 0 for none. */
  lastTime: number;
}

/** Whole seconds; 0 for no best one yet. */
export type FinishedRun = {
  seconds: number;
  best: number;
};

interface LevelRecord {
  levelInfo: string[];
  index: number;
}

export type OpenLevelData = {
  prefab: Prefab;
  lastGuideLevel: boolean;
};

const saveKeys = {
  tool_dp_A: property.tool_dp_A_vomtra,
  tool_znz_A: property.tool_znz_A_vomtra,
  tool_ct_A: property.tool_ct_A_vomtra,
} as const;

/** Scenes whose visits and best times stand in the record on their own. */
const recordedScenes = [1001, 1002, 1003, 1004, 1005, 1006] as const;
const recordedScene = (id: string | number) => recordedScenes.find(scene => scene === Number(id));

export class GameMgr_Vomtra extends Singleton {
  readonly tool_info: Record<ToolId, string> = {
    tool_dp_A: '功能：可以帮你找到1个物品',
    tool_znz_A: '功能：帮你随机指向2个物品',
    tool_ct_A: '功能：帮你吸附3个物品',
  };
  /** So many tools lying about are free. */
  readonly freeToolCount = 2;

  /** Ids of the present scene and level. */
  levelType = '';
  levelId = '';
  currSceneCfg!: SceneRow;
  currLevelCfg!: HiddenLevelRow;
  isGuideLevel = false;
  /** The guide is on the screen: boxes wait. */
  isGuide = false;

  private lastBundleName = '';

  private get config(): Config_Vomtra {
    return Config_Vomtra.getInstance();
  }

  // ---- entering

  /** False when the level does not load: then nothing has changed. */
  async enterLevel(sceneId: string | number, lastGuideLevel = false): Promise<boolean> {
    const scene = this.config.getSceneCfgById(sceneId)!;
    const levels = texts(scene.level);
    const place = this.getScenePassNum(sceneId) % levels.length;
    const level = this.config.getLevelCfgById(levels[place])!;
    const isGuideLevel = Number(level.guide) === 1;
    const bundle = isGuideLevel ? scene.guide_bundle : scene.bundle;
    const prefab = (await loadLevelFiles(bundle)) && (await G_Res.load(`prefab/${level.res}`, Prefab, bundle));
    if (!prefab) return false;

    this.playMusic(isGuideLevel ? scene.guide_sound : scene.sound, bundle);
    this.isGuideLevel = isGuideLevel;
    this.levelType = String(sceneId);
    this.levelId = String(level.id);
    this.currSceneCfg = scene;
    this.currLevelCfg = level;
    this.sceneRecord(sceneId);
    for (const id of ['tip_view_vomtra', 'guide_view_vomtra']) await this.open(id);
    const data: OpenLevelData = { prefab, lastGuideLevel };
    if (G.viewMsg.getViewIsShowById('level_game_vomtra')) G.event.emit(Event_key.open_level_vomtra, data);
    else if (!(await G.viewMsg.showView('level_game_vomtra', data))) return false;

    G.Fun.Efun.justTrack(`进入关卡Hollowcache_${scene.series}`);
    this.noteVisit(Number(sceneId), place);
    this.releaseLast(bundle);
    restOtherLevels(prefab);
    void this.fetchWhatFollows(sceneId, bundle);
    return true;
  }

  private async fetchWhatFollows(sceneId: string | number, bundle: string): Promise<void> {
    const isOpen = () => this.lastBundleName === bundle;
    await fetchRest([bundle], isOpen);
    if (!isOpen()) return;
    if (this.isGuideLevel) void this.preLoadScene(sceneId, true);
    else this.preLoadNextScene(sceneId);
  }

  private async open(id: string): Promise<void> {
    if (!G.viewMsg.getViewIsShowById(id)) await G.viewMsg.showView(id);
  }

  private playMusic(clip: string, bundle: string): void {
    if (clip) G.audio.playMusic(`audios/${clip}`, bundle);
    else G.audio.stopMusic();
  }

  private noteVisit(id: number, place: number): void {
    const scene = recordedScene(id);
    if (!scene) return;
    G_Playinfo.setData(property[`enter_level_${scene}`], 1);
    G_Playinfo.setData(property[`pass_index_${scene}`], place);
  }

  private releaseLast(bundle: string): void {
    if (this.lastBundleName && this.lastBundleName !== bundle) G_Res.removeBundle(this.lastBundleName);
    this.lastBundleName = bundle;
  }

  /** While the player looks at the list or plays, so that the next level needs no connection. */
  async preLoadScene(sceneId: string | number, skipGuide = false, when: number = turn.later): Promise<void> {
    const scene = this.config.getSceneCfgById(sceneId)!;
    const first = this.config.getLevelCfgById(texts(scene.level)[0])!;
    const isGuide = !skipGuide && !this.getScenePassNum(sceneId) && Number(first.guide) === 1;
    await fetchLevel([isGuide ? scene.guide_bundle : scene.bundle], { turn: when });
  }

  preLoadNextScene(sceneId: string | number): void {
    const next = this.config.getNextUnlockScene(sceneId);
    if (next?.bundle) void this.preLoadScene(next.id);
  }

  // ---- the player's record

  private get scenes(): Record<string, SceneRecord> {
    return G_Playinfo.getData(property.obj_scene_info_vomtra) as Record<string, SceneRecord>;
  }

  /** Made at the first visit. */
  sceneRecord(sceneId: string | number): SceneRecord {
    const { scenes } = this;
    scenes[sceneId] ??= { finish: false, time: 0, index: 0, isUnlock: true, lastTime: 0 };
    return scenes[sceneId];
  }

  /** Pass and time are kept together, since the screen with the result may never open. The next level begins a new run. */
  endRun(): FinishedRun {
    const record = this.sceneRecord(this.levelType);
    const run = { seconds: Math.floor(record.time), best: Math.floor(record.lastTime) };
    if (!run.best || run.seconds < run.best) {
      record.lastTime = run.seconds;
      const scene = recordedScene(this.levelType);
      if (scene) G_Playinfo.setData(property[`pass_time_${scene}`], run.seconds);
    }
    record.finish = true;
    record.time = 0;
    G_Playinfo.save();
    return run;
  }

  saveScenes(): void {
    G_Playinfo.save(property.obj_scene_info_vomtra);
  }

  /** Levels passed in the scene. */
  getScenePassNum(sceneId: string | number): number {
    return this.scenes[sceneId]?.index ?? 0;
  }

  isFinished(sceneId: string | number): boolean {
    return !!this.scenes[sceneId]?.finish;
  }

  getSceneIsUnLock(sceneId: string | number): boolean {
    const unlock = this.config.getSceneCfgById(sceneId)?.unlock;
    return !Number(unlock) || !!this.scenes[sceneId]?.isUnlock || this.isFinished(unlock!);
  }

  /** Levels passed in this run of the scene. */
  get levelsBehind(): number {
    return this.getScenePassNum(this.levelType) % texts(this.currSceneCfg.level).length;
  }

  getCurrLevelIsEnd(): boolean {
    const levels = texts(this.currSceneCfg.level);
    return levels.indexOf(this.levelId) >= levels.length - 1;
  }

  getCurrLevelResBundleName(): string {
    return this.isGuideLevel ? this.currSceneCfg.guide_bundle : this.currSceneCfg.bundle;
  }

  private get playedLevels(): Record<string, Record<string, LevelRecord>> {
    return G_Playinfo.getData(property.obj_playLevelData_vomtra) as Record<string, Record<string, LevelRecord>>;
  }

  /** What was found is kept at once. */
  savePlayLevelData(cuids: string[], sceneId: string, levelId: string, passNum: number): void {
    const { playedLevels } = this;
    playedLevels[sceneId] ??= {};
    playedLevels[sceneId][levelId] = { levelInfo: cuids, index: passNum };
    G_Playinfo.save(property.obj_playLevelData_vomtra);
  }

  /** `cuid`s found in the present level, if it is still the same visit. */
  foundBefore(): Set<string> {
    const played = this.playedLevels[this.levelType]?.[this.levelId];
    return new Set(played?.index === this.getScenePassNum(this.levelType) ? played.levelInfo : []);
  }

  // ---- tools

  getSaveKey(tool: string): (typeof saveKeys)[ToolId] {
    return saveKeys[tool as ToolId] ?? saveKeys.tool_dp_A;
  }

  /** Kept at once, since they may have cost a video. */
  changeTool(tool: string, count: number): void {
    const key = this.getSaveKey(tool);
    G_Playinfo.changeData(key, count);
    G_Playinfo.save(key);
  }

  async share(sceneId: string | number): Promise<void> {
    const row = this.config.getShareCfg(sceneId);
    const titles = texts(row?.title ?? '');
    const choice = Math.floor(random() * titles.length);
    ShareUtil.share(titles[choice], texts(row?.img ?? '')[choice]);
  }
}
