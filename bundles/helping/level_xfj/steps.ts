import type { PlanStep } from '#bundles/levelCom/parts';

/** The one order in which the plane flies. What comes after the paint is done in the cockpit. */
export const steps: PlanStep[] = [
  { deed: 'frame', frame: 'piece/gujia', text: '骨架' },
  { deed: 'frameWeld', frame: 'prop:welding-gun', text: '焊接' },
  { deed: 'tank', frame: 'piece/youxiang', text: '油箱' },
  { deed: 'base', frame: 'piece/dizuo', text: '底座' },
  { deed: 'wings', frame: 'piece/jiyi', text: '机翼' },
  { deed: 'wheels', frame: 'prop:wheel', text: '轮胎' },
  { deed: 'blackBox', frame: 'piece/hxz', text: '黑匣子' },
  { deed: 'top', frame: 'piece/jiding', text: '机顶' },
  { deed: 'topWeld', frame: 'prop:welding-gun', text: '焊接' },
  { deed: 'engine', frame: 'piece/fdj', text: '发动机' },
  { deed: 'oil', frame: 'prop:oil-can', text: '机油' },
  { deed: 'door', frame: 'piece/cangmen', text: '舱门' },
  { deed: 'paint', frame: 'prop:spray-paint', text: '喷漆' },
  { deed: 'glass', frame: 'piece/boli', text: '玻璃' },
  { deed: 'pedals', frame: 'piece/taban', text: '踏板' },
  { deed: 'stick', frame: 'piece/czg', text: '操纵杆' },
  { deed: 'throttle', frame: 'piece/youmen', text: '油门' },
  { deed: 'console', frame: 'piece/kjt', text: '控制台' },
  { deed: 'push', frame: 'prop:up-arrow', text: '推油门' },
];

export const inCockpit = steps.findIndex(({ deed }) => deed === 'glass');

type Needed = 'frame' | 'base' | 'wings' | 'engine' | 'top' | 'door';

export interface Fitting {
  piece: string;
  deed: string;
  needs?: readonly Needed[];
  /** Deeds after which there is no way in. */
  shutBy?: readonly string[];
  sound: string;
  uses?: number;
}

/** What can be done in the hangar, and when. */
export const fittings: Fitting[] = [
  { piece: 'gujia', deed: 'frame', sound: 'gujia' },
  { piece: 'hjq', deed: 'frameWeld', needs: ['frame'], shutBy: ['top', 'base', 'frameWeld'], sound: 'hanjie', uses: 2 },
  { piece: 'hjq', deed: 'topWeld', needs: ['frame', 'top'], sound: 'hanjie' },
  { piece: 'youxiang', deed: 'tank', needs: ['frame'], shutBy: ['base'], sound: 'youxiang' },
  { piece: 'dizuo', deed: 'base', needs: ['frame'], sound: 'anzhuang' },
  { piece: 'jiyi', deed: 'wings', needs: ['frame', 'base'], sound: 'anzhuang' },
  { piece: 'lunzi', deed: 'wheels', needs: ['frame', 'base'], sound: 'anzhuang' },
  { piece: 'hxz', deed: 'blackBox', needs: ['frame', 'base'], shutBy: ['top'], sound: 'youxiang' },
  { piece: 'jiding', deed: 'top', needs: ['frame'], sound: 'anzhuang' },
  { piece: 'fdj', deed: 'engine', needs: ['frame', 'wings'], sound: 'anzhuang' },
  { piece: 'jiyou', deed: 'oil', needs: ['engine'], sound: 'daoyou' },
  { piece: 'cangmen', deed: 'door', needs: ['frame', 'base', 'top'], sound: 'anzhuang' },
  { piece: 'penqi', deed: 'paint', needs: ['frame', 'base', 'wings', 'top', 'engine', 'door'], sound: 'penqi' },
];
