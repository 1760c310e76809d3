/** The game's tables by name, and what is worked out from them once they are loaded. */
import { DataAsset } from '#engine';
import { log } from '#engine/log';
import { isExpert } from '../expert.ts';
import { GameData } from '../game-data.ts';
import { G_Platform } from '../platform/index.ts';
import { G_Res } from '../res.ts';
import { constNumber, formatConstConfig } from './constants.ts';
import type { CardFlow, LevelList, LevelRow, LevelSetting, TableName, Tables } from './tables.ts';

const FOLDER = 'Config/json';
/** Modes whose levels stand in a list of their own. */
const listModes = [1, 2, 3, 4, 11, 12, 13] as const;
/** Modes whose new levels make up the list of mode 0. */
const newLevelModes = [1, 2, 3, 4] as const;

const ROLE = 1;
const BUILDING = 2;

export class ConfigData {
  private readonly tables = new Map<string, unknown>();
  private levels = new Map<number, LevelRow>();
  private voices = new Map<string, string>();
  private readonly preparations: (() => void)[] = [];
  private isLoaded = false;

  constructor(private readonly readsExpertTables = isExpert) {}

  /** Tables of the Res bundle replace those that the server sent. */
  async init(): Promise<void> {
    const assets = await G_Res.loadDir(FOLDER, DataAsset, 'res');
    if (!assets) throw new Error('The config tables do not load');
    for (const { name, json } of assets) {
      const table = G_Res.getFilename(name);
      log(`${table}使用本地配置`);
      this.setConfig(table, json);
    }
    this.levels = new Map(this.rows('ConfigFightLevel').map(row => [row.id, row]));
    this.voices = new Map(this.rows('ConfigFightLevelAudio').map(row => [voiceKey(row.levelId, row.typeId), row.txt]));
    this.fillGameData();
    this.describePuzzles();
    this.isLoaded = true;
    for (const prepare of this.preparations) prepare();
    this.dropMissingLevels();
    this.listNewLevels();
    G_Platform.pf.initShareMenu();
  }

  /** Runs with every load of the tables, also the last one: for modes above the core that prepare a table of their own. */
  whenLoaded(prepare: () => void): void {
    this.preparations.push(prepare);
    if (this.isLoaded) prepare();
  }

  private fillGameData(): void {
    GameData.constInfo = formatConstConfig(this.rows('ConfigConstConfig'));
    GameData.cachNum = constNumber('cachNum', 3);
    GameData.unlockAllLevelVideoCount = constNumber('unlockLevelVideoCount', 3);
    for (const row of this.rows('ConfigGradeUp')) {
      GameData.gradeUpInfo[row.id] = row;
      if (row.type === ROLE) GameData.roleInfo[row.lv] = row;
      if (row.type === BUILDING) GameData.buildInfo[row.lv] = row;
    }
    GameData.wx_exporter = this.rows('wx_exporter');
    GameData.shareCfg = this.get('shareCfg');
    log('分享配置:', GameData.shareCfg);
  }

  /** Puzzles have no row of their own among the levels, but open like them. */
  private describePuzzles(): void {
    for (const row of this.rows('level')) {
      describe(row, 'difference', `找到${row.levelWinPoint}处不同的地方`);
    }
    for (const row of this.get('waterLevel').level ?? []) describe(row, 'watersort', '将相同颜色的液体倒入试管');
  }

  private dropMissingLevels(): void {
    for (const mode of listModes) {
      const { level } = this.levelList(mode);
      if (level)
        this.tables.set(this.storedName(`levelCfg_${mode}`), { level: level.filter(id => this.levels.has(id)) });
    }
  }

  private listNewLevels(): void {
    const listed = newLevelModes.flatMap(mode => this.levelList(mode).level ?? []);
    const rows = [...new Set(listed)].map(id => this.levels.get(id)!);
    GameData.new_level_cfg = rows.filter(isNew);
    GameData.new_level_id = GameData.new_level_cfg.map(row => row.id);
  }

  // ---- reading

  /** A copy, whose rows are the table's own; empty when there is no such table. */
  get<Name extends TableName>(name: Name): Tables[Name] extends unknown[] ? Tables[Name] : Partial<Tables[Name]> {
    const table = this.tables.get(this.storedName(name));
    return (Array.isArray(table) ? [...table] : { ...(table as object) }) as never;
  }

  /** A list table's rows, none when it is missing. */
  private rows<Name extends TableName>(name: Name): Tables[Name] extends unknown[] ? Tables[Name] : never {
    const table = this.tables.get(this.storedName(name));
    return (Array.isArray(table) ? table : []) as never;
  }

  private storedName(table: string): string {
    return this.readsExpertTables ? `${table}Daren` : table;
  }

  setConfig(name: string, table: unknown): void {
    if (table) this.tables.set(name, table);
  }

  getFightLevelCfgById(id: number): LevelRow | undefined {
    return this.levels.get(id);
  }

  /** Level ids of a mode in play order; a mode without a list has none. */
  levelList(mode: number): Partial<LevelList> {
    return this.get(`levelCfg_${mode as (typeof listModes)[number]}`);
  }

  /** Whether the player of a mode picks levels from cards, and how many old ones lie among them. */
  getOneOutThreeCfg(mode: number): CardFlow | null {
    const switches = this.get('chooseCardSwitches').chooseCardSwitches;
    const name = (['one', 'two', 'three', 'four'] as const)[mode - 1];
    return switches && name ? { isOpen: switches[`${name}IsOpen`], oldNum: switches[`${name}OldNum`] } : null;
  }

  /** The text of a voice line, or its type id when there is none. */
  getLangConfig(levelId: string, typeId: string): string {
    return this.voices.get(voiceKey(levelId, typeId)) || typeId;
  }

  getIsOpenNewTip(levelId: string): boolean {
    return this.get('newGuideAndTip').newTipLevel?.includes(levelId) ?? false;
  }

  getIsOpenNewGuide(): boolean {
    return Number(this.get('newGuideAndTip').offGuideNew) === 1;
  }

  getNewTipScale(): number {
    return Number(this.get('newGuideAndTip').newTipScale);
  }

  getVideoNewTipNum(): number {
    return Number(this.get('newGuideAndTip').videoNewTipNum);
  }

  /** Whether the mode's card carries the mark of new levels. */
  getLevelTypeIsShowNew(mode: number): boolean {
    if (mode > 4) return false;
    return (this.levelList(mode).level ?? []).some(id => isNew(this.levels.get(id)));
  }
}

const isNew = (row: LevelRow | undefined): boolean => Number(row?.flag) === 1;

const voiceKey = (levelId: string, typeId: string): string => `${levelId}/${typeId}`;

function describe(row: LevelSetting, kind: 'difference' | 'watersort', title: string): void {
  Object.assign(row, { levelId: `level_${kind}`, viewType: `node_${kind}_level`, title });
}

export const G_ConfigData = new ConfigData();
