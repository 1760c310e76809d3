/** Shows at the place of a wrong tap what it costs. */
import { cloneNode, Label, type Node, type Point, tween } from '#engine';

const CROSS_SECONDS = 0.4;
const RISE_SECONDS = 0.5;
const RISE = 30;

/** The template has the children "time" and "erro". */
export function showPenalty(template: Node, place: Point, seconds: number): void {
  const mark = template.parent!.addChild(cloneNode(template));
  mark.position = mark.parent!.toLocal(place);
  mark.active = true;
  const time = mark.child('time')!;
  time.getComponent(Label)!.text = `-${seconds}秒`;
  time.y = RISE;
  tween(mark.child('erro')!).to(CROSS_SECONDS, { opacity: 0 }).start();
  tween(time)
    .by(RISE_SECONDS, { y: RISE })
    .call(() => mark.destroy())
    .start();
}
