/** The things that lie on a level's picture. */
import type { PartProps, Size } from '#art/parts/part';
import { Animation, type AnimationClip, Node, Sprite } from '#engine';

interface PictureProps extends PartProps {
  /** The bundle's own picture "image/ART". */
  art: string;
  size?: Size;
}

export const Picture = ({ art, children, ...node }: PictureProps) => (
  <Node {...node}>
    <Sprite frame={`image/${art}`} />
    {children}
  </Node>
);

interface MovingProps extends PartProps {
  /** With a clip "found", which plays when the thing is found. */
  clips: Record<string, AnimationClip>;
  /** From the start. */
  plays?: string;
  size?: Size;
}

export const Moving = ({ clips, plays = '', children, ...node }: MovingProps) => (
  <Node {...node}>
    <Animation clips={clips} plays={plays} />
    {children}
  </Node>
);
