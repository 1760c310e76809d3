import { cloneNode, Label, type Node, Rect, tween } from '#engine';

const RISE_SECONDS = 1.5;
const RISE = 100;
/** To the edge of what can be seen. */
const MARGIN = 14;

/** What has just been won or lost rises from its model and fades. */
export function showGain(model: Node, points: number): void {
  const label = cloneNode(model);
  model.parent!.addChild(label);
  label.getComponentInChildren(Label)!.text = points > 0 ? `+${points}` : `${points}`;
  label.active = true;
  bringIntoView(label);
  tween(label)
    .to(RISE_SECONDS, { y: label.y + RISE, opacity: 0 }, { easing: 'quadIn' })
    .call(() => label.destroy())
    .start();
}

/** Where the gains that rise from that model can be read, from their beginning to their end. */
export const risingFrom = (model: Node): Rect[] =>
  model
    .parent!.children.filter(({ name, active }) => name === model.name && active)
    .map(label => {
      const { x, y, width, height } = label.worldBoxWithChildren();
      return new Rect(x, y, width, height + riseOf(label));
    });

/** In the world. */
const riseOf = (label: Node): number => label.toWorld({ x: 0, y: RISE }).y - label.worldPosition().y;

/** High up on a small phone, or close to the picture, one would see only half of it. */
function bringIntoView(label: Node): void {
  let stage = label;
  while (stage.parent && !stage.clips) stage = stage.parent;
  const [view, box] = [stage.worldBox(), label.worldBoxWithChildren()];
  const { x, y } = label.worldPosition();
  const aside = Math.max(0, view.x + MARGIN - box.x) - Math.max(0, box.right + MARGIN - view.right);
  const down = Math.max(0, box.top + riseOf(label) + MARGIN - view.top);
  label.position = label.parent!.toLocal({ x: x + aside, y: y - down });
}
