/** A canvas on which nothing can be seen: whatever is asked of it has an answer. */

/** Names in capitals are numbers, each with one of its own. */
const numbers = new Map<PropertyKey, number>();
/**
 * The first name asked for gets 1, the next 2, so none is 0. The map belongs to the module, so a
 * name has the same number in each context.
 */
const numberOf = (name: PropertyKey): number => {
  if (!numbers.has(name)) numbers.set(name, numbers.size + 1);
  return numbers.get(name)!;
};

const answers: Record<string, (...args: never[]) => unknown> = {
  getContextAttributes: () => ({ stencil: true }),
  isContextLost: () => false,
  getExtension: () => null,
  getShaderPrecisionFormat: () => ({ precision: 23 }),
  getShaderParameter: () => true,
  // Programs have neither attributes nor uniforms.
  getProgramParameter: (_program: object, name: number) => (name === numberOf('LINK_STATUS') ? true : 0),
  getParameter: () => 16,
  // It takes the same number that the game reads from the context under this name, so its
  // comparison holds.
  checkFramebufferStatus: () => numberOf('FRAMEBUFFER_COMPLETE'),
  measureText: (text: string) => ({ width: text.length * 50 }),
  createRadialGradient: () => ({ addColorStop() {} }),
  createImageData: (width: number, height: number) => ({ data: new Uint8ClampedArray(width * height * 4) }),
  // Each pixel takes four bytes, all 255, so whatever was drawn reads as opaque white.
  getImageData: (_x: number, _y: number, width: number, height: number) => ({
    data: new Uint8ClampedArray(width * height * 4).fill(255),
  }),
};

const createContext = (canvas: object): object =>
  new Proxy<Record<PropertyKey, unknown>>(
    { canvas },
    {
      // The order matters: what the game has set on the context comes first, and symbols must
      // leave before the pattern, which throws on them. Unknown names starting with `create` make
      // a new object at each call; other unknown names are functions that answer undefined.
      get: (known, name) => {
        if (name in known) return known[name];
        if (typeof name === 'symbol') return undefined;
        if (/^[A-Z0-9_]+$/.test(name)) return numberOf(name);
        return answers[name] ?? (name.startsWith('create') ? () => ({}) : () => undefined);
      },
      // Checks with `in` find every feature present.
      has: () => true,
    },
  );

export function makeCanvas(): object {
  const contexts = new Map<string, object>();
  const canvas = {
    width: 300,
    height: 150,
    getContext(kind: string) {
      // Asking again for the same kind gives the same context, with what was set on it.
      if (!contexts.has(kind)) contexts.set(kind, createContext(canvas));
      return contexts.get(kind);
    },
  };
  return canvas;
}
