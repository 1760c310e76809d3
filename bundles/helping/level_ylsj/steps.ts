import type { Fitting, PlanStep } from '#kit';
import { lines } from './lines.ts';

/** The one order in which the phone lives. */
export const steps: PlanStep[] = [
  { deed: 'charger', frame: 'piece/cdmk', text: '充电模块' },
  { deed: 'earpiece', frame: 'piece/tingtong', text: '听筒' },
  { deed: 'board', frame: 'piece/zhuban', text: '主板' },
  { deed: 'frontCamera', frame: 'piece/qzsxt', text: '前摄像头' },
  { deed: 'battery', frame: 'piece/dianchi', text: '鸭梨电池' },
  { deed: 'microphone', frame: 'piece/huatong', text: '话筒' },
  { deed: 'vibrator', frame: 'piece/zdzz', text: '震动装置' },
  { deed: 'dustCover', frame: 'piece/fcz', text: '防尘罩' },
  { deed: 'display', frame: 'piece/pm', text: '显示屏' },
  { deed: 'sim', frame: 'piece/SIM', text: 'SIM卡' },
  { deed: 'cable', frame: 'prop:electric-plug', text: '充电' },
  { deed: 'boot', frame: 'prop:pineapple', text: '开机' },
  { deed: 'film', frame: 'piece/mo', text: '手机膜' },
  { deed: 'rearCameras', frame: 'piece/hzsxt', text: '后摄像头' },
  { deed: 'lock', frame: 'piece/suo', text: '指纹锁' },
];

/** It wakes up with its first twelve steps, or not at all. */
export const toBoot = steps.findIndex(({ deed }) => deed === 'boot') + 1;

/** What is fitted into the front, and when. Of the batteries there is room for one, and so for what shakes. */
export const fittings: Fitting[] = [
  { piece: 'cdmk', as: 'charger', shutBy: ['display'] },
  { piece: 'tingtong', as: 'earpiece', shutBy: ['frontCamera', 'display'] },
  { piece: 'zhuban', as: 'board', shutBy: ['display'] },
  { piece: 'qzsxt', as: 'frontCamera', shutBy: ['display'] },
  { piece: 'dianchi', as: 'battery', shutBy: ['otherBattery', 'display'] },
  { piece: 'dianchi2', as: 'otherBattery', shutBy: ['battery', 'display'] },
  { piece: 'huatong', as: 'microphone', needs: ['charger'], shutBy: ['display'] },
  { piece: 'zdzz', as: 'vibrator', needs: ['charger'], shutBy: ['motor', 'display'] },
  { piece: 'mada', as: 'motor', needs: ['charger'], shutBy: ['vibrator', 'display'] },
  { piece: 'fcz', as: 'dustCover', needs: ['charger'], shutBy: ['display'] },
  { piece: 'SIM', as: 'sim', needs: ['display'] },
  { piece: 'cdx', as: 'cable', needs: ['display'], sound: 'chongdian' },
  { piece: 'boluo', as: 'boot', needs: ['mouth', 'display'] },
  { piece: 'mo', as: 'film', needs: ['display', 'cable'], says: lines.beihou },
];
