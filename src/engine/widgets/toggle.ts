/** A button that switches between on and off, and the group in which at most one of them is on. */
import { Component } from '../component.ts';
import { Handler } from '../handler.ts';
import { Node } from '../node.ts';
import { handlers, optionalRef } from '../references.ts';
import { register } from '../registry.ts';
import type { TouchEvent } from '../touch.ts';
import { Button } from './button.ts';
import { properties } from './properties.ts';

export class Toggle extends Button {
  declare isChecked: boolean;

  /** Shown while it is on. */
  checkMark = optionalRef(Node);

  /** Called with the toggle after the player switched it; the node emits "toggle" too. */
  toggles = handlers();

  /** The node also emits "checkMark" with the toggle after each update of the mark, by whatever it came. */
  override onChange(property = ''): void {
    super.onChange();
    if (property === 'isChecked') this.showMark();
  }

  override onFilled(): void {
    super.onFilled();
    this.showMark();
  }

  private showMark(): void {
    if (this.checkMark) this.checkMark.active = this.isChecked;
    this.node.emit('checkMark', this);
    if (this.isChecked) this.group?.choose(this);
  }

  private get group(): ToggleGroup | null {
    return this.node.parent?.getComponent(ToggleGroup) ?? null;
  }

  protected override onClick(event: TouchEvent): void {
    if (this.isChecked && this.group && !this.group.allowNone) return;
    this.isChecked = !this.isChecked;
    super.onClick(event);
    Handler.emitAll(this.toggles, this);
    this.node.emit('toggle', this);
  }
}
properties(Toggle, { isChecked: false });
register({ Toggle });

/** Of the toggles right below its node at most one is on. */
export class ToggleGroup extends Component {
  /** A tap on the chosen one switches it off. */
  allowNone = false;

  choose(chosen: Toggle): void {
    for (const child of this.node.children) {
      for (const toggle of child.getComponents(Toggle)) if (toggle !== chosen) toggle.isChecked = false;
    }
  }
}
register({ ToggleGroup });
