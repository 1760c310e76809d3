/**
 * A scene of a story is a page of a book, and the next one lies below it:
 *
 *     await turnLeaf(this, story, this.turningPage, () => this.enter('tuesday'));
 *
 * The prefab has, in the `glass` of its `ScenePicture`, a `<Leaf back="image/back" />`.
 */
import { Photo } from '#engine';
import { type Beat, levelMap } from '#game';
import type { ToldLevel } from '../told/told-level.ts';
import type { VerletRender } from './verlet-render.ts';

const SECONDS = 1;

export async function turnLeaf(level: ToldLevel, story: Beat, paper: VerletRender, next: () => void): Promise<void> {
  // It takes the size of the scene only once it is shown.
  paper.node.active = true;
  const { width, height } = paper.node;
  const map = level.node_fault_bg.getComponent(levelMap)!;
  map.resetScale();
  map.banScale(true);
  const photo = new Photo(width, height);
  photo.take(level.node_fault_bg, level.node_fault_bg.localTransform());
  paper.print(photo);
  next();
  void story.sound('fanye');
  await story.move(paper.node, SECONDS, {}, { onUpdate: share => paper.updateAngle(180 * share) });
  map.banScale(false);
  paper.node.active = false;
  paper.print(null);
  photo.release();
}
