import { Node, Sprite } from '#engine';
import type { PartProps } from './part.ts';

/**
 * The sunny town behind the start, large enough for every shape of screen. Children stand before the sky and behind
 * the houses: clouds, balloons, birds.
 */
export const Town = ({ name = 'town', children, ...node }: PartProps) => (
  <Node {...node} name={name} size={[1000, 1700]}>
    <Node name="sky" at={[0, 350]} size={[1000, 1000]}>
      <Sprite frame="scene:town-sky" />
    </Node>
    {children}
    <Node name="ground" at={[0, -370]} size={[1000, 960]}>
      <Sprite frame="scene:town-ground" />
    </Node>
  </Node>
);

/** The game's name. */
export const GameLogo = ({ name = 'logo', children, ...node }: PartProps) => (
  <Node {...node} name={name} size={[700, 230]}>
    <Sprite frame="scene:logo" />
    {children}
  </Node>
);
