/** Tells the analytics of every tap on a button of the game's views; the tap sound is the screen manager's. */
import type { Node } from '#engine';
import { CustomButton } from '#libs';

export function addClickReport(node: Node): void {
  if (node.getComponent(CustomButton)) return;
  node.addComponent(CustomButton, report => {
    report.customEvent = true;
    report.lastEvent = true;
    report.btnAudio = false;
  });
}
