/** For the turn `assemble`. */
import { Text } from '#art/parts';
import type { PartProps } from '#art/parts/part';

import { Node, Sprite } from '#engine';
import { UnderScene } from '#game/parts';
import { Tray, type TrayPiece } from './tray.tsx';

interface OutlineProps extends PartProps {
  name: string;
  frame: string;
  size: number;
}

/** Faint until its piece lies on it; with an opacity of 0 nobody sees what belongs there. */
export const Outline = ({ frame, size, opacity = 90, children, ...node }: OutlineProps) => (
  <Node {...node} size={[size, size]} opacity={opacity}>
    <Sprite frame={frame} />
    <Node name="size" size={[size * 0.6, size * 0.6]} />
    {children}
  </Node>
);

/** For the answer: everything lies in its place. */
export const filled = (scene: Node): void => {
  for (const place of scene.find('bgNode')!.children) showFilled(place);
};

/** People have taken the place of their shadows, things that of their outlines. */
export function showFilled(place: Node): void {
  const [figure, shadow] = [place.child('figure'), place.child('shadow')];
  if (!figure) place.opacity = 255;
  else figure.active = true;
  if (shadow) shadow.active = false;
}

interface FillTrayProps {
  pieces: readonly TrayPiece[];
  /** Of a piece while it lies in the tray, and while it is held. */
  size?: number;
}

/** Under the scene, as long as it is wanted: see the turn `assemble`. */
export const FillTray = ({ pieces, size = 110 }: FillTrayProps) => (
  <UnderScene>
    <Node name="pieces" active={false}>
      <Text name="foundCount" text="" letters={34} at={[0, -174]} />
      <Tray name="dragHandEndRoot" pieces={pieces} size={size + 14} gap={18} />
    </Node>
  </UnderScene>
);
