import { Text } from '#art/parts';
import type { PartProps, Size } from '#art/parts/part';
import { Label, Layout, Mask, Node, ScrollView, Sprite } from '#engine';
import { KnownSlot, ListSlot as Slot } from './find-slot.ts';

interface FindSlotProps extends PartProps {
  /** Names of the children that show the picture and the name. */
  picture?: string;
  words?: string;
  /** The picture of what belongs here, where the player may know it beforehand. */
  known?: string;
}

/** 80 wide, so that with 24 between them the next one begins every 104. */
export const FindSlot = ({ picture = 'sp', words = 'name', known, children, ...node }: FindSlotProps) => (
  <Node {...node} size={[80, 132]}>
    {known ? <KnownSlot picture={picture} words={words} /> : <Slot picture={picture} words={words} />}
    <Node name="empty" at={[0, 18]} size={[94, 94]}>
      <Sprite frame="slot:empty" type="sliced" />
      {!known && (
        <Node name="question" at={[0, 2]}>
          <Label text="?" size={52} color="#d9ab72" />
        </Node>
      )}
    </Node>
    <Node name="full" at={[0, 18]} size={[94, 94]} active={false}>
      <Sprite frame="slot:full" type="sliced" />
    </Node>
    <Node name={picture} at={[0, 20]} size={[72, 72]}>
      <Sprite frame={known} />
    </Node>
    <Text name={words} text="" letters={24} at={[0, -48]} size={[102, 30]} />
    {children}
  </Node>
);

const size: Size = [750, 140];

interface FindStripProps extends PartProps {
  /** Name of the node that holds the slots. */
  content: string;
}

/** The row of slots under the scene, which the player can scroll; `children` are its slots. */
export const FindStrip = ({ name, content, children, ...node }: FindStripProps) => (
  <Node {...node} name={name} size={size}>
    <Mask />
    <ScrollView horizontal vertical={false} centred content={`${name}/${content}`} />
    <Node name={content} anchor={[0, 0.5]} size={size}>
      <Layout spacingX={24} padding={{ left: 34, right: 34 }} resize />
      {children}
    </Node>
  </Node>
);
