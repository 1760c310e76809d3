/** Writes a drawing as SVG text. */
import type { Element } from '#engine/jsx-runtime';
import type { Picture } from './picture.ts';

/**
 * Names given in a `<defs>` belong to the element around it: the same drawing may stand in a picture twice,
 * and two drawings may use the same names, since each placement gets ids of its own here.
 */
type Ids = ReadonlyMap<string, string>;

export function toSvg({ width, height, drawing }: Picture): string {
  let serial = 0;
  const fresh = () => `i${(serial++).toString(36)}`;

  function write(node: Element | string, ids: Ids): string {
    if (typeof node === 'string') return escaped(node);
    const { type, props, children } = node;
    if (typeof type !== 'string') throw new Error(`<${type.name}> belongs into a prefab, not into a drawing`);
    if (type === 'markup') return withOwnIds(children.join(''), fresh());
    const own = idsOf(node, ids, fresh);
    const inside = children.map(child => write(child, own)).join('');
    if (type === '') return inside;
    const attributes = Object.entries(props).map(([name, value]) => attribute(name, value, own));
    return `<${type}${attributes.join('')}${inside ? `>${inside}</${type}>` : '/>'}`;
  }

  const size = `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ${size}>${write(drawing, new Map())}</svg>`;
}

function idsOf(node: Element, around: Ids, fresh: () => string): Ids {
  const names = node.children.flatMap(child =>
    typeof child !== 'string' && child.type === 'defs' ? idsIn(child) : [],
  );
  if (!names.length) return around;
  const twice = names.find((name, i) => names.indexOf(name) !== i);
  if (twice) throw new Error(`id "${twice}" is given twice in one <${node.type}>: put a <g> around each drawing`);
  return new Map([...around, ...names.map(name => [name, fresh()] as const)]);
}

/** Without those of a drawing in it, such as one that a pattern repeats. */
function idsIn(node: Element): string[] {
  const own = typeof node.props.id === 'string' ? [node.props.id] : [];
  const inside = node.children.flatMap(child =>
    typeof child === 'string' || child.type === 'defs' ? [] : idsIn(child),
  );
  return [...own, ...inside];
}

function attribute(name: string, value: unknown, ids: Ids): string {
  if (value === undefined || value === null || value === false) return '';
  return ` ${name}="${escaped(typeof value === 'number' ? round(value) : named(name, String(value), ids))}"`;
}

function named(attribute: string, value: string, ids: Ids): string {
  const own = (id: string) => {
    const known = ids.get(id);
    if (!known) throw new Error(`id "${id}" is not given in any <defs> around its use`);
    return known;
  };
  if (attribute === 'id') return own(value);
  if (attribute === 'href' && value.startsWith('#')) return `#${own(value.slice(1))}`;
  return value.replace(/url\(#([^)]+)\)/g, (_, id) => `url(#${own(id)})`);
}

/** Markup from a picture library keeps its own names, made unlike all others. */
const withOwnIds = (markup: string, prefix: string) =>
  markup.replace(/(\bid="|url\(#|href="#)/g, start => `${start}${prefix}_`);

const round = (value: number) => String(Math.round(value * 1000) / 1000);

const escaped = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('"', '&quot;');
