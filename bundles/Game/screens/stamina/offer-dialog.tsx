import { Dialog, Prop, Text, TextButton, Title } from '#art/parts';
import { Node, Sprite } from '#engine';
import { Sway } from '#game';

interface OfferDialogProps {
  title: string;
  art: 'high-voltage' | 'light-bulb';
  question: string;
}

/** What there is for a video. */
export const OfferDialog = ({ title, art, question }: OfferDialogProps) => (
  <Dialog title={title} size={[620, 640]} colour="gold" closes={false}>
    <Node name="node_light" at={[0, 96]} size={[380, 380]}>
      <Sprite frame="rays:gold" />
    </Node>
    <Prop name="prize" art={art} at={[0, 106]} size={190}>
      <Sway y={8} scale={0.03} seconds={1.8} />
    </Prop>
    <Title name="lab_vit_count" text="" letters={64} at={[96, 34]} />
    <Text name="lab_question" text={question} letters={36} at={[0, -98]} />
    <TextButton name="btn_close" text="稍后" colour="cream" size={[232, 104]} at={[-136, -214]} />
    <TextButton name="btn_video" text="确定" colour="green" size={[264, 104]} icon="clapper-board" at={[124, -214]} />
  </Dialog>
);
