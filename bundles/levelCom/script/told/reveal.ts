import { type Node, tween } from '#engine';

/** A person takes the place of the shadow, a piece that of its outline. */
export function reveal(place: Node): void {
  const [figure, shadow] = [place.child('figure'), place.child('shadow')];
  if (shadow) shadow.active = false;
  if (!figure) return void tween(place).to(0.3, { opacity: 255 }).start();
  figure.active = true;
  tween(figure).set({ scaleX: 1.1, scaleY: 0.86 }).to(0.35, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' }).start();
}
