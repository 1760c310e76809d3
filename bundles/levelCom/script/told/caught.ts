/** The end of somebody who was found: it gets dark, a face rushes up, and it is over. The prefab has a `<Caught>`. */
import type { SpokenLine } from '#art/sound/lines';
import { Label, type Node, Skeleton } from '#engine';
import { type Beat, faceOf, inTwoLines } from '#game';
import { nodeOf } from '../drops.ts';
import { readingSeconds } from './reading.ts';
import type { ToldLevel } from './told-level.ts';

/** How wide the face is seen, far away and near. */
const FAR = 90;
const NEAR = 410;
/** Just long enough to see that somebody is there. */
const SECONDS_FAR = 0.6;

interface How {
  /** Whose face it is, of those that the `<Caught>` names. Nobody is seen when left out. */
  by?: string;
  line?: SpokenLine;
  /** Heard as the face comes. */
  sound?: string;
}

export function caught(level: ToldLevel, { by, line, sound = '' }: How): void {
  level.ending(async end => {
    level.hush();
    const dark = nodeOf(level.node, 'caught');
    dark.opacity = 0;
    dark.active = true;
    await end.move(dark, 0.5, { opacity: 255 });
    if (by) await showFar(end, nodeOf(dark, by));
    void end.sound(sound);
    if (by) await rushUp(end, nodeOf(dark, by));
    if (line) await threaten(end, level, line);
    level.gameLose(0.5);
  });
}

/** Over the darkness, where nobody has a bubble. */
async function threaten(end: Beat, level: ToldLevel, { text, clip }: SpokenLine): Promise<void> {
  const words = text || level.getLevelLang(clip);
  nodeOf(level.node, 'caught/words').getComponent(Label)!.text = inTwoLines(words);
  void end.sound(clip);
  await end.linger(Math.max(readingSeconds(words), level.lengthOf(clip)));
}

async function showFar(end: Beat, who: Node): Promise<void> {
  who.active = true;
  // The figure takes its pose in the next frame.
  await end.wait(0.05);
  Object.assign(who, withFace(who, FAR));
  await end.wait(SECONDS_FAR);
}

async function rushUp(end: Beat, who: Node): Promise<void> {
  await end.move(who, 0.2, withFace(who, NEAR * 1.08), { easing: 'quadIn' });
  await end.move(who, 0.12, withFace(who, NEAR));
}

/** The figure's scale and place when its face is so wide, and in the middle. */
function withFace(who: Node, width: number): { scale: number; x: number; y: number } {
  const face = faceOf(who.getComponent(Skeleton)!)!;
  const middle = who.toLocal({ x: face.x + face.width / 2, y: face.y + face.height / 2 });
  const scale = (width / face.width) * who.scale;
  return { scale, x: -middle.x * scale, y: -middle.y * scale };
}
