/** A place in a strip for one found thing: a question mark until `show` gives it a picture and a name. */
import { spriteGray, spriteGrayRecover } from '#core/fun/grey';
import { Component, Label, type Node, register, Sprite, type SpriteFrame } from '#engine';

export class ListSlot extends Component {
  /** Names of the children that show the picture and the name. */
  picture = 'sp';
  words = 'name';

  get icon(): Node {
    return this.node.child(this.picture)!;
  }

  clear(): void {
    this.write('');
    this.icon.getComponent(Sprite)!.frame = null;
    this.open(false);
  }

  /** Without a picture the slot stays open, with the name under it. */
  show(name: string, picture?: SpriteFrame | null): void {
    this.write(name);
    if (!picture) return;
    this.icon.getComponent(Sprite)!.frame = picture;
    this.open(true);
  }

  protected write(name: string): void {
    this.node.child(this.words)!.getComponent(Label)!.text = name;
  }

  protected open(found: boolean): void {
    this.node.child('empty')!.active = !found;
    this.node.child('full')!.active = found;
  }
}

/** Shows from the start what is to be found, in grey. */
export class KnownSlot extends ListSlot {
  override clear(): void {
    this.write('');
    spriteGray(this.icon);
    this.open(false);
  }

  override show(name: string): void {
    this.write(name);
    spriteGrayRecover(this.icon);
    this.open(true);
  }
}
register({ ListSlot, KnownSlot });

/** All that a strip holds. */
export const slotsIn = (strip: Node): ListSlot[] => strip.children.map(slot => slot.getComponent(ListSlot)!);
