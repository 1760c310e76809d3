/** Clues and doubtful points that are not seen at first sight. */
import { nodeOf } from '../drops.ts';
import type { ToldLevel } from './told-level.ts';

const LID_SECONDS = 0.25;

/** A `<CloseUp>` opens until it is touched; `then` is what comes of having seen it. */
export function lookCloser(level: ToldLevel, name: string, then = () => {}): void {
  const closeUp = nodeOf(level.node, name);
  closeUp.active = true;
  void level.playEffect('show');
  closeUp.events.targetOff(level);
  const close = () => {
    closeUp.active = false;
    then();
  };
  closeUp.on('touchend', close, level);
}

/** What lies over something falls off. */
export function uncover(level: ToldLevel, name: string): void {
  const lid = nodeOf(level.scene, name);
  level.beat(async beat => {
    await beat.move(lid, LID_SECONDS, { y: lid.y + lid.height / 2, opacity: 0 });
    lid.active = false;
  });
}
