/**
 * The road back to the game: every result goes to a callback of one of its managers. Games of this engine are called
 * by method; others get one text by message.
 */
import { callSafely } from '#libs/core/settle';
import type { Surroundings } from './surroundings.ts';
import type { Tools } from './tools.ts';

interface Callback<Values extends unknown[]> {
  manager: string;
  args(encode: (text: string) => string, ...values: Values): unknown[];
  text(...values: Values): string;
}

const callback = <Values extends unknown[]>(
  manager: string,
  args: Callback<Values>['args'],
  text: Callback<Values>['text'],
): Callback<Values> => ({ manager, args, text });

const plainText = (manager: string) =>
  callback<[text: string]>(
    manager,
    (_encode, text) => [text],
    text => text,
  );

/** Status, kind and payload in one text; only the payload is encoded. */
const tagged = (manager: string) =>
  callback<[first: string, second: string, payload: string]>(
    manager,
    (encode, first, second, payload) => [`${first}#${second}#${encode(payload)}`],
    (...pieces) => pieces.join('#'),
  );

const callbacks = {
  VideoCallBack: plainText('ADManager'),
  GetGameConfigCallBack: plainText('CoreManager'),
  PushConfigCallBack: plainText('CoreManager'),
  ReportUserDataCallBack: callback<[action: string, success: boolean, payload: string]>(
    'CoreManager',
    (encode, action, success, payload) => [action, String(success), encode(payload)],
    (...pieces) => pieces.join('#'),
  ),
  CDKeyCallBack: callback<[code: string, value: string, message: string]>(
    'CoreManager',
    (_encode, ...values) => values,
    (code, value, message) => `${value}#${code}#${message}`,
  ),
  DataCallBack: callback<[time: string]>(
    'CoreManager',
    (encode, time) => [encode(time)],
    time => time,
  ),
  NavigateToMiniProgramCallBack: callback<[outcome: 'success' | 'fail' | 'complete', payload: string]>(
    'CoreManager',
    (_encode, outcome, payload) => [`${outcome === 'fail' ? 'fail#false' : outcome}#${payload}`],
    (...pieces) => pieces.join('#'),
  ),
  OrderCheckCallBack: tagged('PayManager'),
  PayCheckCallBack: callback<[payId: string, word: string, userData: string, orderId: string]>(
    'PayManager',
    (_encode, ...values) => values,
    (...pieces) => pieces.join('#'),
  ),
  InteractiveCallBack: tagged('SocialManager'),
};

type Callbacks = typeof callbacks;
export type CallbackName = keyof Callbacks;
export type ValuesOf<Name extends CallbackName> = Callbacks[Name] extends Callback<infer Values> ? Values : never;

type Managers = Record<string, Record<string, (...args: unknown[]) => void> | undefined>;

export function answerGame<Name extends CallbackName>(
  { scope }: Surroundings,
  tools: Tools,
  name: Name,
  ...values: ValuesOf<Name>
): void {
  const { manager, args, text } = callbacks[name] as unknown as Callback<ValuesOf<Name>>;
  if (tools.isCreatorGame()) {
    const receiver = (scope as unknown as Managers)[manager];
    callSafely(() => receiver?.[name]?.(...args(tools.base64.encode, ...values)));
  } else if (tools.isUnityGame()) {
    callSafely(() => scope.GameGlobal?.Module?.SendMessage(manager, name, text(...values)));
  }
}
