/** What the account popups are built of. */
import { Dialog, Fill, Text } from '#art/parts';
import { Node } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { CustomButton } from '#libs';

interface PopupProps {
  name: string;
  title: string;
  size: [width: number, height: number];
  colour?: 'red' | 'blue';
  /** The popup's own component. */
  script: Child;
  children: Child;
}

/** A dialog over the darkened screen. The player leaves it only by one of its buttons. */
export const PopupDialog = ({ name, title, size, colour = 'blue', script, children }: PopupProps) => (
  <Node name={name} size={[750, 1334]}>
    <Fill />
    {script}
    <Dialog name="dialog" title={title} size={size} colour={colour} closes={false}>
      {children}
    </Dialog>
  </Node>
);

/** Why the game asks for names and keeps hours. */
export const Notices = ({ y }: { y: number }) => (
  <Node name="notices" at={[0, y]}>
    {[
      '国家新闻出版署《关于防止未成年人沉迷网络',
      '游戏的通知》及《关于进一步严格管理切实防止',
      '未成年人沉迷网络游戏的通知》',
    ].map((text, line) => (
      <Text text={text} letters={24} colour="#a5805f" at={[0, -32 * line]} />
    ))}
  </Node>
);

/** Makes a button sound and report its taps. */
export const tells = <CustomButton clip="audio/click" />;
