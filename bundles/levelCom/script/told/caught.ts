/** The end of somebody who was found: it gets dark, a face comes near, and it is over. The prefab has a `<Caught>`. */
import type { SpokenLine } from '#art/sound/lines';
import { Label, type Node, Skeleton } from '#engine';
import { type Beat, faceOf, inTwoLines } from '#game';
import { nodeOf } from '../drops.ts';
import { readingSeconds } from './reading.ts';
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
    level.hush();
    const dark = nodeOf(level.node, 'caught');
    dark.opacity = 0;
    dark.active = true;
    await end.move(dark, 0.5, { opacity: 255 });
    void end.sound(sound);
    if (by) await comeNear(end, nodeOf(dark, by));
    if (line) await threaten(end, nodeOf(dark, 'words').getComponent(Label)!, line);
    level.gameLose(0.5);
  });
}

/** Over the darkness, where nobody has a bubble. */
async function threaten(end: Beat, label: Label, { text, clip }: SpokenLine): Promise<void> {
  label.text = inTwoLines(text);
  void end.sound(clip);
  await end.linger(readingSeconds(text));
}

async function comeNear(end: Beat, who: Node): Promise<void> {
  who.active = true;
  who.scale = 1;
  // The figure takes its pose in the next frame.
  await end.wait(0.05);
  const face = faceOf(who.getComponent(Skeleton)!)!;
  const middle = who.toLocal({ x: face.x + face.width / 2, y: face.y + face.height / 2 });
  const at = (width: number) => {
    const scale = width / face.width;
    return { scale, x: -middle.x * scale, y: -middle.y * scale };
  };
  const start = at(FAR);
  who.scale = start.scale;
  who.setPosition(start.x, start.y);
  await end.move(who, 0.5, at(NEAR), { easing: 'quadIn' });
}
