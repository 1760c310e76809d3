import './press-feedback.ts';

export * from './base-view.ts';
export * from './com-view.ts';
export * from './core-view.ts';
export * from './ext-view.ts';
export { homeScreen } from './first-screen.ts';
export * from './level-ctrl.ts';
export { screenManager } from './screens.ts';
export * from './ui-view.ts';
export * from './view.ts';
export * from './view-msg.ts';
