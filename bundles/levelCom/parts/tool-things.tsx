/** What lies on the picture of a `ToolLevel`. */
import { Prop, Shadow } from '#art/parts';
import type { PartProps, Size } from '#art/parts/part';
import { Node, Sprite } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { Answer, Moving } from '#game/parts';
import { glint, unmasked } from './tool-clips.ts';

interface DisguisedProps extends PartProps {
  /** Of the find. */
  id: number;
  /** To the eye; nothing when left out. */
  plain?: Child;
  /** Under the glass, and to everybody once it is found. */
  odd: Child;
  /** For the picture under the glass. */
  truly?: boolean;
  size?: Size;
}

/** It is there twice: on the visible picture, and `truly` on the hidden one. */
export const Disguised = ({ id, plain, odd, truly = false, size, anchor, children, ...node }: DisguisedProps) => (
  <Moving {...node} name={`thing_${id}`} clips={unmasked}>
    <Node name="plain" size={size} anchor={anchor} active={!truly}>
      {plain}
    </Node>
    <Node name="odd" size={size} anchor={anchor} active={truly}>
      {odd}
    </Node>
    {children}
  </Moving>
);

interface DisguisedPictureProps extends Omit<DisguisedProps, 'plain' | 'odd'> {
  plain: string;
  odd: string;
}

/** With two pictures of the bundle, named without their folder "image/". */
export const DisguisedPicture = ({ plain, odd, ...thing }: DisguisedPictureProps) => (
  <Disguised {...thing} plain={<Sprite frame={`image/${plain}`} />} odd={<Sprite frame={`image/${odd}`} />} />
);

/** For the answer of a level: as things are under the glass. */
export const unmaskAll = (scene: Node): void =>
  scene.walk(node => {
    if (node.name === 'plain') node.active = false;
    if (node.name === 'odd') node.active = true;
  });

/** For the answer of a `ToolLevel`: the tools to pick up, then what the eye and the glass find, then the camera's view. */
export const toolAnswers = [
  (scene: Node) => {
    scene.find('normalBgClickRoot')!.active = false;
  },
  (scene: Node) => {
    for (const tool of ['camearNode', 'magnifyingGlass']) scene.find(tool)!.active = false;
    scene.find('normalBgClickRoot')!.active = true;
    unmaskAll(scene);
  },
  (scene: Node) => {
    scene.find('normalBgClickRoot')!.active = false;
    scene.find('cameraView')!.active = true;
  },
] as const;

/** The answer circles what has to be picked up. */
const PickUp = () => <Answer at={[0, 0]} size={[116, 116]} />;

export const LyingCamera = ({ children, ...node }: PartProps) => (
  <Moving {...node} name="camearNode" clips={glint} plays="call" size={[80, 76]}>
    <Prop name="thing" art="camera" size={72} />
    <Prop name="spark" art="sparkles" size={44} at={[26, 22]} />
    <PickUp />
    {children}
  </Moving>
);

/** The same under the glass, as long as it lies there. */
export const CameraTwin = (node: PartProps) => <Prop {...node} name="cameraTwin" art="camera" size={72} />;

export const LyingGlass = ({ name = 'magnifyingGlass', children, ...node }: PartProps) => (
  <Moving {...node} name={name} clips={glint} plays="call" size={[90, 84]}>
    <Shadow name="shadow" width={76} at={[0, -22]} />
    <Prop name="thing" art="magnifying-glass-tilted-left" size={76} />
    <Prop name="spark" art="sparkles" size={44} at={[-22, 24]} />
    <PickUp />
    {children}
  </Moving>
);
