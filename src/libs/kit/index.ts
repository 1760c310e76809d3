/** Ready components for screens to come. The game loads none of them before a screen imports them from here. */
export * as AnimUtil from './anim-util.ts';
export * from './arc-progress-bar.ts';
export * as CaptureUtils from './capture-utils.ts';
export * from './custom-toggle.ts';
export * from './frame-anim.ts';
export * from './game-recorder.ts';
export * from './host-buttons.ts';
export * from './joystick.ts';
export * from './radar-chart.ts';
export * as RenderUtil from './render-util.ts';
export * from './style-sprite-frame.ts';
export * from './view-group-nesting.ts';
export * from './vq-bg-fit.ts';
