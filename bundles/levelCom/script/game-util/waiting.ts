import { loop } from '#engine';

/** Settles after that many updates of the running game. */
export function waitUpdateFrame(frames = 1): Promise<void> {
  return new Promise(resolve => {
    let left = frames;
    const count = () => {
      left -= 1;
      if (left > 0) return;
      loop.events.off('beforeUpdate', count);
      resolve();
    };
    loop.events.on('beforeUpdate', count);
  });
}

/** Asks at once, and then in every frame. */
export async function waitUntil(isSo: () => boolean): Promise<void> {
  while (!isSo()) await waitUpdateFrame();
}
