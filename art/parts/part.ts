import type { Child } from '#engine/jsx-runtime';
import type { NodeProps } from '#engine/node';

/** What every piece takes besides its own properties. */
export type PartProps = Omit<NodeProps, 'children' | 'size'> & { children?: Child };
export type Size = [width: number, height: number];
