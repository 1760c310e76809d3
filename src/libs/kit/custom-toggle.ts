/*
 * Shows a second mark for as long as the toggle on the same node is unchecked: set once on load,
 * then at each 'checkMark' event, which has to pass the toggle.
 */
import { Node, register, Toggle } from '#engine';
import { optionalRef } from '#engine/references';
import { ComponentBase } from '../core/component-base.ts';

/** A mark for the toggle's other state. */
export class CustomToggle extends ComponentBase {
  unCheckMark = optionalRef(Node);

  override onLoad(): void {
    this.node.on('checkMark', this.updateCheckMark, this);
    this.updateCheckMark(this.node.getComponent(Toggle)!);
  }

  updateCheckMark({ isChecked }: Toggle): void {
    if (this.unCheckMark) this.unCheckMark.active = !isChecked;
  }
}
register({ CustomToggle });
