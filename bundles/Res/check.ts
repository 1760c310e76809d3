/** Finds wrong rows before the game does: the bundle compiler refuses a bundle whose check names any. */
import type { StoredTables } from '#core/config/tables';
import ConfigConstConfig from './Config/json/ConfigConstConfig.json';
import ConfigFightLevel from './Config/json/ConfigFightLevel.json';
import ConfigFightLevelAudio from './Config/json/ConfigFightLevelAudio.json';
import ConfigGradeUp from './Config/json/ConfigGradeUp.json';
import ConfigLevelRange from './Config/json/ConfigLevelRange.json';
import ConfigLevelSwitch from './Config/json/ConfigLevelSwitch.json';
import ConfigLevelType from './Config/json/ConfigLevelType.json';
import ConfigLevelUnlockTip from './Config/json/ConfigLevelUnlockTip.json';
import ConfigRandomName from './Config/json/ConfigRandomName.json';
import chooseCardSwitches from './Config/json/chooseCardSwitches.json';
import level from './Config/json/level.json';
import levelCfg_1 from './Config/json/levelCfg_1.json';
import levelCfg_2 from './Config/json/levelCfg_2.json';
import levelCfg_3 from './Config/json/levelCfg_3.json';
import levelCfg_4 from './Config/json/levelCfg_4.json';
import levelCfg_11 from './Config/json/levelCfg_11.json';
import levelCfg_12 from './Config/json/levelCfg_12.json';
import levelCfg_13 from './Config/json/levelCfg_13.json';
import levelTipCfg from './Config/json/levelTipCfg.json';
import newGuideAndTip from './Config/json/newGuideAndTip.json';
import shareCfg from './Config/json/shareCfg.json';
import vomtraCfg from './Config/json/vomtraCfg.json';
import waterLevel from './Config/json/waterLevel.json';
import wx_exporter from './Config/json/wx_exporter.json';
import { findFaults } from './faults.ts';

/** Their types are checked on the way in. */
export const tables: StoredTables = {
  ConfigConstConfig,
  ConfigFightLevel,
  ConfigFightLevelAudio,
  ConfigGradeUp,
  ConfigLevelRange,
  ConfigLevelSwitch,
  ConfigLevelType,
  ConfigLevelUnlockTip,
  ConfigRandomName,
  chooseCardSwitches,
  level,
  levelCfg_1,
  levelCfg_2,
  levelCfg_3,
  levelCfg_4,
  levelCfg_11,
  levelCfg_12,
  levelCfg_13,
  levelTipCfg,
  newGuideAndTip,
  shareCfg,
  vomtraCfg,
  waterLevel,
  wx_exporter,
};

export default (): string[] => findFaults(tables);
