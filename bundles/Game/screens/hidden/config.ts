/** The tuning of the hidden-object mode, as the table `vomtraCfg` has it. */
import { G_ConfigData, G_Playinfo, property } from '#core';
import { LoginModel } from '#libs';
import { Singleton } from './singleton.ts';
import type { GuideRow, HiddenGameRow, HiddenLevelRow, ItemRow, SceneRow, TreasureRow, VomtraTable } from './tables.ts';

const ONLINE_BOX = '1';
const MAGNET_ITEMS = 3;

const sameId = (one: unknown) => (row: { id: unknown }) => String(row.id) === String(one);

export const texts = (list: string): string[] => String(list).split(';').filter(Boolean);
export const numbers = (list: string): number[] => texts(list).map(Number);

/** A server may send a table without any. */
const noScenes: Omit<VomtraTable, 'gameCfg'> = {
  sceneCfg: [],
  levelCfg: [],
  treasureCfg: [],
  guideCfg: [],
  itemCfg: {},
  shareCfg: [],
};

export class Config_Vomtra extends Singleton {
  /** Seconds of play between two wobbles of a tool button. */
  readonly playPropBtnTime = 10;
  /** What the compass points at in one use. */
  readonly znzToPintNum = 2;
  /** One after another. */
  onlineBoxRewordCfg: TreasureRow[] = [];

  private _config!: VomtraTable;

  /** With every load of the tables. */
  loadLoaclCfg(): void {
    this._config = { ...noScenes, ...(G_ConfigData.get('vomtraCfg') as unknown as VomtraTable) };
    const { treasureCfg, sceneCfg, gameCfg } = this._config;
    this.onlineBoxRewordCfg = treasureCfg.filter(row => String(row.need_type) === ONLINE_BOX);
    sceneCfg.sort((one, other) => Number(one.sort) - Number(other.sort));
    if (gameCfg && (LoginModel.instance.isNew || this.lacksFirstTools)) this.welcome(gameCfg);
  }

  /** A newcomer closed the game before it had come so far. Tools are spent nowhere but in scenes. */
  private get lacksFirstTools(): boolean {
    const [scenes, bulbs] = G_Playinfo.getData(property.obj_scene_info_vomtra, property.tool_dp_A_vomtra);
    return !bulbs && !Object.keys(scenes).length;
  }

  /** Kept at once, since a newcomer may leave again soon. */
  private welcome({ tool_inti }: HiddenGameRow): void {
    const [bulbs = 0, magnets = 0, compasses = 0] = numbers(tool_inti);
    G_Playinfo.changeData(property.tool_dp_A_vomtra, bulbs);
    G_Playinfo.changeData(property.tool_ct_A_vomtra, magnets);
    G_Playinfo.changeData(property.tool_znz_A_vomtra, compasses);
    G_Playinfo.save(property.tool_dp_A_vomtra, property.tool_ct_A_vomtra, property.tool_znz_A_vomtra);
  }

  getConfig<Name extends keyof VomtraTable>(name: Name): VomtraTable[Name] {
    return this._config[name];
  }

  getGameCfg(): HiddenGameRow {
    return this._config.gameCfg;
  }

  getCtAdsorbNum(): number {
    return Number(this.getGameCfg().ctAdsorbNum) || MAGNET_ITEMS;
  }

  getSceneCfgById(id: unknown): SceneRow | undefined {
    return this._config.sceneCfg.find(sameId(id));
  }

  getLevelCfgById(id: unknown): HiddenLevelRow | undefined {
    return this._config.levelCfg.find(sameId(id));
  }

  getTreasureCfgById(id: unknown): TreasureRow | undefined {
    return this._config.treasureCfg.find(sameId(id));
  }

  getItemCfgById(bundle: string, id: unknown): ItemRow | undefined {
    return this._config.itemCfg[bundle]?.find(sameId(id));
  }

  getGuideCfgById(id: unknown): GuideRow | undefined {
    return this._config.guideCfg.find(sameId(id));
  }

  getShareCfg(id: unknown): VomtraTable['shareCfg'][number] | undefined {
    return this._config.shareCfg.find(sameId(id));
  }

  /** The first scene that this one opens. */
  getNextUnlockScene(id: unknown): SceneRow | undefined {
    return this._config.sceneCfg.find(({ unlock }) => String(unlock) === String(id));
  }

  /** Beyond the last row the last one stands. */
  getOnlineBoxRewordCfg(index: number): TreasureRow {
    const last = this.onlineBoxRewordCfg.length - 1;
    return this.onlineBoxRewordCfg[Math.min(Math.max(0, index), last)]!;
  }

  /** Whether boxes open with their larger, paid content. */
  getIsVideo(): boolean {
    return Number(this.getGameCfg().ad_rule) === 1 && !('tt' in globalThis);
  }
}
