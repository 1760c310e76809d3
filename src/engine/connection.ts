/** What the game cannot go on without is asked for until it is there, and the player knows what they wait for. */
import { giveUpWaiting, LostFile, Refusal } from './assets/fetch-file.ts';
import { clock } from './clock.ts';
import { log } from './log.ts';

const UNTIL_TOLD = 8000;
const BETWEEN_TRIES = 3000;

class Connection {
  /** Shows that the game waits for its files, or no longer does. The page sets it. */
  tell: (isWaiting: boolean) => void = () => {};

  /** Those who wait, each with a way to hurry on. */
  private readonly late = new Set<() => void>();

  /** Rejects for other reasons than the connection: a file that the server refuses, or a fault of the game, stays one. */
  async insist<T>(load: () => Promise<T>): Promise<T> {
    let tryNow = () => {};
    const hurry = () => tryNow();
    const timer = clock.setTimeout(() => this.note(hurry), UNTIL_TOLD);
    try {
      for (;;) {
        try {
          return await load();
        } catch (error) {
          if (!(error instanceof LostFile) || error instanceof Refusal) throw error;
          log('Still to come:', error.message);
        }
        await new Promise<void>(resolve => {
          tryNow = resolve;
          clock.setTimeout(resolve, BETWEEN_TRIES);
        });
      }
    } finally {
      clock.clear(timer);
      this.forget(hurry);
    }
  }

  /** At the player's wish, or when the phone says that it has a connection again. */
  tryNow(): void {
    giveUpWaiting();
    for (const hurry of this.late) hurry();
    clock.setTimeout(() => this.late.size && this.tell(true), UNTIL_TOLD);
  }

  private note(hurry: () => void): void {
    this.late.add(hurry);
    this.tell(true);
  }

  private forget(hurry: () => void): void {
    if (this.late.delete(hurry) && !this.late.size) this.tell(false);
  }
}

export const connection = new Connection();
