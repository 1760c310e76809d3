/** The end of somebody who was found: it gets dark, a face comes near, and it is over. The prefab has a `<Caught>`. */
import type { SpokenLine } from '#art/sound/lines';
import { type Node, Skeleton } from '#engine';
import { type Beat, faceOf } from '#game';
import { nodeOf } from '../drops.ts';
import type { ToldLevel } from './told-level.ts';

/** How wide the face is seen, far away and near. */
const FAR = 90;
const NEAR = 330;

interface How {
  /** Whose face it is, of those that the `<Caught>` names. Nobody is seen when left out. */
  by?: string;
  line?: SpokenLine;
  /** Heard when the face is there. */
  sound?: string;
}

export function caught(level: ToldLevel, { by, line, sound = '' }: How): void {
  level.ending(async end => {
    const dark = nodeOf(level.node, 'caught');
    dark.opacity = 0;
    dark.active = true;
    await end.move(dark, 0.5, { opacity: 255 });
    void end.sound(sound);
    if (by) await comeNear(end, nodeOf(dark, by));
    // Over the darkness nobody has a bubble.
    if (line) await end.say({ ...line, who: 'nobody' });
    level.gameLose(0.5);
  });
}

async function comeNear(end: Beat, who: Node): Promise<void> {
  who.active = true;
  who.scale = 1;
  // The figure takes its pose in the next frame.
  await end.wait(0.05);
  const face = faceOf(who.getComponent(Skeleton)!)!;
  const { x, y } = who.parent!.toLocal({ x: face.x + face.width / 2, y: face.y + face.height / 2 });
  const at = (width: number) => {
    const scale = width / face.width;
    return { scale, x: (who.x - x) * scale, y: (who.y - y) * scale };
  };
  const start = at(FAR);
  who.scale = start.scale;
  who.setPosition(start.x, start.y);
  await end.move(who, 0.5, at(NEAR), { easing: 'quadIn' });
}
