/** The answer of a prop in a tray to a mere tap: what it shows goes up into the picture, as the finger should. */
import { G } from '#core';
import { Node, Sprite, tween } from '#engine';
import { giveWay } from '#game/input/give-way';

const RISE = 200;
const RISE_SECONDS = 0.5;
const FADE_SECONDS = 0.3;

export function showWay(prop: Node, layer: Node): void {
  void G.audio.playEffect('pop', 'game');
  void giveWay(prop);
  const shade = layer.addChild(new Node('shade'));
  shade.setSize(prop.width, prop.height);
  shade.position = layer.toLocal(prop.worldPosition());
  shade.addComponent(Sprite, picture => {
    picture.frame = prop.getComponent(Sprite)?.frame ?? null;
  });
  tween(shade)
    .by(RISE_SECONDS, { y: RISE }, { easing: 'quadOut' })
    .to(FADE_SECONDS, { opacity: 0 })
    .call(() => shade.destroy())
    .start();
}
