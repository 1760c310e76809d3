/** All controls by the name that prefabs use. */
import { badge, button, pressedButton } from './buttons.tsx';
import { panel, plain } from './panels.tsx';

export const controls = { button, 'button-pressed': pressedButton, badge, panel, plain };

export type ControlName = keyof typeof controls;
export type ControlStyle<Name extends ControlName> = (typeof controls)[Name]['styles'][number];
