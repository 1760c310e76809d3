/** Ways in which a found thing gets into the list. */
import { cloneNode, Label, Node, type Size, Sprite, type SpriteFrame, tween } from '#engine';
import type { ListSlot } from '../parts/find-slot.ts';

export interface Find {
  id: number;
  name: string;
  picture: SpriteFrame | null;
  /** Where it was found. */
  from: Node;
  /** Of what flies from there, if not the node's own. */
  size?: Size;
  slot: ListSlot;
  /** Over scene and list. */
  layer: Node;
}

/** Ends when the thing has arrived, and leaves nothing behind. */
export type Flight = (find: Find) => Promise<unknown>;

const SECONDS = 0.3;
const SLOT_SIDE = 80;

/** As large as in the list all the way. */
export const icon: Flight = find => fly(find, makeIcon(find), 1);

/** As large as what was found, and smaller on the way. */
export const sized: Flight = find => {
  const flying = makeIcon(find);
  const { width, height } = find.size ?? find.from.worldBox();
  flying.setSize(width, height);
  return fly(find, flying, Math.min(SLOT_SIDE / width, SLOT_SIDE / height));
};

function makeIcon({ picture, layer }: Find): Node {
  const flying = layer.addChild(new Node('icon'));
  flying.addComponent(Sprite).frame = picture;
  return flying;
}

async function fly({ from, slot, layer }: Find, flying: Node, scale: number): Promise<void> {
  const start = layer.toLocal(from.worldPosition());
  // The list may be scrolling meanwhile.
  const onUpdate = (share: number) => {
    const end = layer.toLocal(slot.icon.worldPosition());
    flying.setPosition(start.x + (end.x - start.x) * share, start.y + (end.y - start.y) * share);
  };
  onUpdate(0);
  await tween(flying).to(SECONDS, { scale }, { onUpdate }).run();
  flying.destroy();
}

const POP_SECONDS = 0.2;
const STAYS = 0.5;
const LEAVES_IN = 0.15;

/** Large and with its name in the middle of the screen first: `<TopLayer><FoundPopUp /></TopLayer>`. */
export const popUp: Flight = async ({ name, picture, slot, layer }) => {
  // A copy for each find: two can be under way.
  const pop = layer.addChild(cloneNode(layer.child('popUp')!));
  const thing = pop.child('picture')!;
  pop.child('name')!.getComponent(Label)!.text = name;
  thing.getComponent(Sprite)!.frame = picture;
  pop.active = true;
  tween(thing).set({ scale: 0.4 }).to(POP_SECONDS, { scale: 1 }, { easing: 'backOut' }).start();
  await tween(pop).delay(STAYS).run();
  const { x, y } = layer.toLocal(slot.icon.worldPosition());
  await tween(pop).to(LEAVES_IN, { x, y, scale: 0.3 }).run();
  pop.destroy();
};
