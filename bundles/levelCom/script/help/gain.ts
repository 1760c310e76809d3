import { cloneNode, Label, type Node, tween } from '#engine';

const RISE_SECONDS = 1.5;
const RISE = 100;

/** What has just been won or lost rises from its model and fades. */
export function showGain(model: Node, points: number): void {
  const label = cloneNode(model);
  model.parent!.addChild(label);
  label.getComponentInChildren(Label)!.text = points > 0 ? `+${points}` : `${points}`;
  label.active = true;
  tween(label)
    .to(RISE_SECONDS, { y: label.y + RISE, opacity: 0 }, { easing: 'quadIn' })
    .call(() => label.destroy())
    .start();
}
