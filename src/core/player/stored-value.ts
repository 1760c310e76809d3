/** How a property's value is written to the device and read again. */
import { log } from '#engine/log';
import { TypeUtil } from '#libs';
import { type PropertyName, properties, propertyNames } from './properties.ts';

type Kind = (typeof properties)[PropertyName]['kind'];

/** Numbers are held as text, as everything that was stored is. */
export const held = (value: unknown): unknown => (typeof value === 'number' ? String(value) : value);

/** Texts that read as numbers go out as numbers; lists and records go out themselves, to be changed in place. */
export function handedOut(value: unknown): unknown {
  const isNumeric = typeof value === 'string' && value !== '' && !Number.isNaN(Number(value));
  return isNumeric ? Number(value) : value;
}

const isMissing = (stored: unknown): boolean => stored === undefined || stored === null || stored === '';

/** Undefined for what is missing or damaged, so that the next source is asked. */
export function decode(stored: unknown, kind: Kind): unknown {
  if (isMissing(stored)) return undefined;
  const value = typeof stored === 'string' && /[{}[\]"]/.test(stored) ? parse(stored) : stored;
  if (!fits[kind](value)) return undefined;
  return kind === 'record' ? withoutGaps(value as object) : held(value);
}

export type StoredValues = { [Name in PropertyName]?: unknown };

/** Of a record as it was stored, what is neither missing nor damaged. */
export function decodeAll(stored: StoredValues): StoredValues {
  const values = propertyNames.map(name => [name, decode(stored[name], properties[name].kind)]);
  return Object.fromEntries(values.filter(([, value]) => value !== undefined));
}

/** An entry that is null would stop each start anew. */
const withoutGaps = (record: object): object =>
  Object.fromEntries(Object.entries(record).filter(([, entry]) => entry !== null));

/** A text that is no JSON stays the text it is. */
function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    log(text);
    return text;
  }
}

const isNumber = (value: unknown): boolean =>
  (typeof value === 'number' || (typeof value === 'string' && value !== '')) && Number.isFinite(Number(value));

const fits: Record<Kind, (value: unknown) => boolean> = {
  number: isNumber,
  'late list': value => isNumber(value) || Array.isArray(value),
  list: Array.isArray,
  record: value => TypeUtil.isObject(value) && !Array.isArray(value),
};
