export * from './ad-components.ts';
export * from './authorize-user-info-button.ts';
export * from './custom-button.ts';
export * from './custom-widget.ts';
export { Direction_H, Direction_V, default as CustomWidgetEx } from './custom-widget-ex.ts';
export * from './device-risk-config.ts';
export * from './game-component.ts';
