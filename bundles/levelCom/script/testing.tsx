/** For tests: a level that notes what its components tell, and a finger. */
import { Component, director, Node, type Point, Prefab, register, touches } from '#engine';
import type { Element } from '#engine/jsx-runtime';
import { get, takeControl } from '#engine/play';

/** What the outputs told, in order: "dropped bear". */
export const told: string[] = [];

class Listener extends Component {
  /** May change the component before it goes on. */
  answer: (() => void) | null = null;

  private note(word: string, node?: Node): void {
    told.push(node ? `${word} ${node.name}` : word);
    this.answer?.();
  }
  started = (node: Node) => this.note('started', node);
  dropped = (node: Node) => this.note('dropped', node);
  tapped = (node: Node) => this.note('tapped', node);
  done = (node: Node) => this.note('done', node);
  left = () => this.note('left');
  right = () => this.note('right');
  up = () => this.note('up');
  down = () => this.note('down');
}
register({ Listener });

/** Shows the pieces on an otherwise empty screen, with their origin in its lower left corner. */
export function play(...pieces: Element[]): Listener {
  takeControl();
  told.length = 0;
  const stage = (
    <Node name="level">
      <Listener />
      {pieces}
    </Node>
  );
  const source = { frame: () => null, skeleton: () => null, data: () => null, clip: () => null };
  const scene = director.runScene('test', new Node());
  return scene.addChild(new Prefab('test', stage, source).instantiate()).getComponent(Listener)!;
}

/** Puts a finger on the middle of the node, or elsewhere, and goes by each of the ways. */
export function hold(start: string | Point, ...ways: [x: number, y: number][]): { go: typeof go; lift: () => void } {
  const { x, y } = typeof start === 'string' ? get(start).worldPosition() : start;
  const finger = { x, y };
  const go = (byX: number, byY: number) => {
    finger.x += byX;
    finger.y += byY;
    touches.move(1, finger.x, finger.y);
  };
  touches.down(1, x, y);
  for (const way of ways) go(...way);
  return { go, lift: () => touches.up(1, finger.x, finger.y) };
}

/** The same, and lifts it. */
export const swipe = (start: string | Point, ...ways: [x: number, y: number][]): void => hold(start, ...ways).lift();

export const placeOf = (name: string): [x: number, y: number, parent: string] => {
  const { x, y, parent } = get(name);
  return [Math.round(x), Math.round(y), parent!.name];
};
