/** Prints, for whoever writes a native shell, what each operation calls there and how it wants to be answered. */
import { readFileSync } from 'node:fs';
import { type Platform, system } from '#engine';
import { type Call, type Operations, type Row, variantOf } from '../pattern/operations.ts';
import type { Reply } from '../pattern/replies.ts';

export interface ShellRequest {
  /** A Java method with its signature in short, or a selector. */
  name: string;
  signature?: string;
  args: unknown[];
}

export interface Service {
  manager: string;
  operations: Readonly<Record<string, Row<unknown>>>;
  /** The file that declares the operations, from here. */
  source: string;
}

const javaTypes: Record<string, string> = { T: 'String', I: 'int', F: 'float', Z: 'boolean', V: 'void' };

/** The names of an operation's arguments, as its interface declares them. */
function argumentNames(source: string, operation: string): string[] {
  const text = readFileSync(new URL(source, import.meta.url), 'utf8');
  const [, declared = ''] = new RegExp(`^  ${operation}\\(([^)]*)`, 'm').exec(text) ?? [];
  const own = declared.split('listener?')[0]!;
  return [...own.matchAll(/(\w+): /g)].map(([, name]) => name!);
}

/** What the operation asks of the shell when it is given the names of its arguments in place of values. */
function requestOf(platform: Platform, { operations, source }: Service, operation: string, requests: ShellRequest[]) {
  system.platform = platform;
  const call = variantOf(operations as Operations<Record<string, Call>>)[operation]!;
  requests.length = 0;
  try {
    call(...argumentNames(source, operation));
  } catch {
    // Not offered there, or the answer of the empty shell could not be used.
  }
  return requests[0];
}

const argument = (value: unknown): string => (value === '' ? '""' : String(value).replaceAll('"', ''));

function javaMethod({ name, signature = '', args }: ShellRequest): string {
  const [, letters, result] = /\((.*)\)(.)/.exec(signature)!;
  const typed = [...letters!].map((letter, index) => `${javaTypes[letter]} ${argument(args[index])}`);
  return `\`${javaTypes[result!]} ${name}(${typed.join(', ')})\``;
}

function selector({ name, args }: ShellRequest, android?: ShellRequest): string {
  const isPlain = android ? `${args}` === `${android.args}` : !args.length;
  return `\`${name}\`${isPlain ? '' : ` (${args.map(argument).join(', ')})`}`;
}

/** The call that tells of success. */
function answer({ by, action, success }: Reply): string {
  const kinds = Object.values(by.takes);
  const args = Object.entries(by.takes).map(([name, kind]) => {
    if (kind === 'text') return `base64(${name})`;
    const literal = kind === 'action' ? action : kind === 'status' ? success?.words : undefined;
    return literal === undefined ? name : by.joined ? literal : `"${literal}"`;
  });
  const call = by.joined ? `"${args.join('#')}"` : args.join(', ');
  const rule = success && !kinds.includes('status') ? `, success: ${success.words}` : '';
  return `\`${by.name}(${call})\`${rule}`;
}

/** Operations that ask nothing of a shell are left out. Bold are those that the game itself uses. */
export function shellTable(service: Service, requests: ShellRequest[], used: ReadonlySet<string>): string {
  const rows = Object.entries(service.operations).flatMap(([operation, { answer: reply }]) => {
    if (operation.startsWith('queryOrder')) return [];
    const android = requestOf('android', service, operation, requests);
    const ios = requestOf('iphone', service, operation, requests);
    if (!android && !ios) return [];
    const name = android && used.has(android.name + android.signature) ? `**${operation}**` : operation;
    const cells = [android && javaMethod(android), ios && selector(ios, android), reply && answer(reply)];
    return `| ${[name, ...cells.map(cell => cell ?? '')].join(' | ')} |`;
  });
  return [
    `### ${service.manager}`,
    '',
    '| operation | Android | iOS | answer |',
    '|---|---|---|---|',
    ...rows,
    '',
  ].join('\n');
}
