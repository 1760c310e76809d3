/** The screen manager as views see it, from the moment the Main scene has loaded. */
import { toastWith } from '../toast.ts';
import type { ViewMsg } from './view-msg.ts';

let manager: ViewMsg | null = null;

export function publishScreens(viewMsg: ViewMsg): void {
  manager = viewMsg;
  toastWith(message => {
    if (!viewMsg.getViewById('tip')) return false;
    viewMsg.toast(message);
    return true;
  });
}

const required = (): ViewMsg => {
  if (!manager) throw new Error('Screens open only in the Main scene');
  return manager;
};

export const screens: Pick<
  ViewMsg,
  'showView' | 'loadView' | 'hideView' | 'removeView' | 'getViewById' | 'getViewByType' | 'toast'
> = {
  showView: (...args) => required().showView(...args),
  loadView: (...args) => required().loadView(...args),
  hideView: (...args) => required().hideView(...args),
  removeView: (...args) => required().removeView(...args),
  getViewById: id => required().getViewById(id),
  getViewByType: layer => required().getViewByType(layer),
  toast: (...args) => required().toast(...args),
};

export const screenManager = (): ViewMsg | null => manager;
