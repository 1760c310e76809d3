/** Sounds on a host: through its audio context, else each by a simple player of its own. */
import { ContextSpeaker } from '../context-speaker.ts';
import { noSpeaker, type Speaker, type Voice } from '../speaker.ts';
import { host, type SoundPlayer } from './api.ts';

/** Hosts answer by calls. */
const decode = (context: AudioContext, file: ArrayBuffer): Promise<AudioBuffer> =>
  new Promise((resolve, reject) => {
    const decodeAudioData = context.decodeAudioData as (...args: unknown[]) => unknown;
    decodeAudioData.call(context, file, resolve, reject);
  });

/** How many sounds are written down in this run: each player wants a file. */
let written = 0;

class PlayerSpeaker implements Speaker {
  readonly exists = true;
  readonly delay = 0;
  private readonly playing = new Set<SoundPlayer>();

  decode(data: ArrayBuffer): Promise<{ path: string }> {
    const path = `${host.env?.USER_DATA_PATH}/sound-${written++}.mp3`;
    return new Promise((resolve, reject) =>
      host.getFileSystemManager().writeFile({
        filePath: path,
        data,
        success: () => resolve({ path }),
        fail: ({ errMsg }) => reject(new Error(errMsg)),
      }),
    );
  }

  play({ path }: { path: string }, volume: number, at: number, turn: number | null): Voice {
    const player = host.createInnerAudioContext!();
    Object.assign(player, { src: path, volume, loop: turn !== null, startTime: turn === null ? at : at % turn });
    const end = () => {
      if (this.playing.delete(player)) player.destroy();
    };
    this.playing.add(player);
    player.onEnded(end);
    player.play();
    return {
      heard: null,
      setVolume(next) {
        player.volume = next;
      },
      stop: end,
      finish() {},
    };
  }

  /** The host itself keeps them quiet, but does not go on with what repeats. */
  hide(isHidden: boolean): void {
    if (!isHidden) for (const player of this.playing) if (player.loop) player.play();
  }
}

export function openSpeaker(): Speaker {
  const { createWebAudioContext, createInnerAudioContext } = host;
  if (createWebAudioContext) return new ContextSpeaker(() => host.createWebAudioContext!(), decode);
  return createInnerAudioContext ? new PlayerSpeaker() : noSpeaker;
}
