/**
 * The road back. An operation's row names the callback by which the shell or the publisher SDK answers it, the action that
 * the answer bears and what counts as success; whoever asked then waits here, one for each callback and action, and a
 * newer one takes the place of the one that waits.
 */
import { log } from '#engine/log';
import { callSafely } from '#libs/core/settle';
import { masked } from '#libs/log/masked';
import { decodePayload } from './answers.ts';

export type AnswerListener<Answer extends unknown[]> = (...answer: Answer) => void;
/** How most operations are answered. */
export type Listener = AnswerListener<[success: boolean, text: string]>;

/** A `text` arrives in Base64; a `note` reaches the log alone. */
type Kind = 'status' | 'action' | 'text' | 'value' | 'note';

/** A method that is called on a manager from outside. */
export interface Callback {
  name: string;
  /** Its arguments in their order. */
  takes: Readonly<Record<string, Kind>>;
  /** They come as one text, joined by "#". */
  joined?: boolean;
}

/** What stands for success. Without one, the listener gets the status itself. */
export interface Verdict {
  /** The status that means it, or a rule for the text where there is no status. */
  words: string;
  of(status: unknown, text: string | undefined): unknown;
}

export interface Reply {
  by: Callback;
  action?: string;
  success?: Verdict;
}

/** A payload that cannot be read never counts as success. */
export const when = (words: string, isSuccess: (status: unknown, text: string) => boolean): Verdict => ({
  words,
  of: (status, text) => text !== undefined && isSuccess(status, text),
});

export const zero = when('0', status => status === '0' || status === 0);
export const zeroOrNothing = when('0', status => Number(status) === 0);
export const exactly = (word: string): Verdict => when(word, status => status === word);

const placeOf = ({ name }: Callback, action: unknown): string =>
  action === undefined ? name : `${name} ${String(action).trim()}`;

export class Replies {
  private readonly waiting = new Map<string, { reply: Reply; listener: AnswerListener<unknown[]> }>();

  constructor(private readonly manager: string) {}

  wait<Answer extends unknown[]>(reply: Reply, listener: AnswerListener<Answer>): void {
    this.waiting.set(placeOf(reply.by, reply.action), { reply, listener: listener as AnswerListener<unknown[]> });
  }

  isAwaited({ by, action }: Reply): boolean {
    return this.waiting.has(placeOf(by, action));
  }

  /** Takes the listener out before it calls it, so that it may ask again at once. */
  private take(place: string) {
    const asked = this.waiting.get(place);
    this.waiting.delete(place);
    return asked;
  }

  answer({ by, action }: Reply, ...answer: unknown[]): void {
    callSafely(this.take(placeOf(by, action))?.listener, ...answer);
  }

  /** What the callback was called with, in the form in which whoever asked wants it. */
  receive(callback: Callback, given: unknown[]): void {
    const args = callback.joined ? String(given[0]).split('#') : given;
    const kinds = Object.values(callback.takes);
    const contents = args.map((value, index) => (kinds[index] === 'text' ? decodePayload(value) : value));
    const the = (kind: Kind) => contents[kinds.indexOf(kind)];
    this.note(callback, contents);

    const asked = this.take(placeOf(callback, kinds.includes('action') ? String(the('action')) : undefined));
    if (!asked) return;
    const { success } = asked.reply;
    const text = kinds.includes('text') ? (the('text') as string | undefined) : '';
    const told = contents.filter((_, index) => kinds[index] === 'value');
    if (kinds.includes('text')) told.push(text ?? '');
    if (success) told.unshift(success.of(the('status'), text));
    else if (kinds.includes('status')) told.unshift(the('status'));
    callSafely(asked.listener, ...told);
  }

  /** Texts and values may hold a token, or a player's data. */
  private note({ name, takes }: Callback, contents: unknown[]): void {
    const shown = Object.entries(takes).map(([argument, kind], index) => {
      const isPrivate = kind === 'text' || kind === 'value';
      return `${argument} = ${isPrivate ? masked(contents[index]) : contents[index]}`;
    });
    log(`${this.manager}:${name}`, ...shown);
  }
}
