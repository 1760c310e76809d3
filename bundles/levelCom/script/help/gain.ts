import { cloneNode, Label, type Node, tween } from '#engine';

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

/** Who has come close to the picture would see only half of it. */
function bringIntoView(label: Node): void {
  let stage = label;
  while (stage.parent && !stage.clips) stage = stage.parent;
  const [view, box] = [stage.worldBox(), label.worldBoxWithChildren()];
  const { x, y } = label.worldPosition();
  const way = Math.max(0, view.x + MARGIN - box.x) - Math.max(0, box.right + MARGIN - view.right);
  label.position = label.parent!.toLocal({ x: x + way, y });
}
