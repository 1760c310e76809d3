import type { Fitting, PlanStep } from '#kit';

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

/** What can be done in the hangar, and when. */
export const fittings: Fitting[] = [
  { piece: 'gujia', as: 'frame', sound: 'gujia' },
  { piece: 'hjq', as: 'frameWeld', needs: ['frame'], shutBy: ['top', 'base', 'frameWeld'], sound: 'hanjie', uses: 2 },
  { piece: 'hjq', as: 'topWeld', needs: ['frame', 'top'], sound: 'hanjie' },
  { piece: 'youxiang', as: 'tank', needs: ['frame'], shutBy: ['base'], sound: 'youxiang' },
  { piece: 'dizuo', as: 'base', needs: ['frame'], sound: 'anzhuang' },
  { piece: 'jiyi', as: 'wings', needs: ['frame', 'base'], sound: 'anzhuang' },
  { piece: 'lunzi', as: 'wheels', needs: ['frame', 'base'], sound: 'anzhuang' },
  { piece: 'hxz', as: 'blackBox', needs: ['frame', 'base'], shutBy: ['top'], sound: 'youxiang' },
  { piece: 'jiding', as: 'top', needs: ['frame'], sound: 'anzhuang' },
  { piece: 'fdj', as: 'engine', needs: ['frame', 'wings'], sound: 'anzhuang' },
  { piece: 'jiyou', as: 'oil', needs: ['engine'], sound: 'daoyou' },
  { piece: 'cangmen', as: 'door', needs: ['frame', 'base', 'top'], sound: 'anzhuang' },
  { piece: 'penqi', as: 'paint', needs: ['frame', 'base', 'wings', 'top', 'engine', 'door'], sound: 'penqi' },
];
