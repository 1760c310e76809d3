import { Panel, Text, TextButton } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import type { Speaker } from '#art/sound/cast';
import { Node, Skeleton, Sprite } from '#engine';
import { TalkBubble, UnderScene } from '#game/parts';
import { NumScrollEffect } from '../script/index.ts';

interface BargainDeskProps extends PartProps {
  /** He has the bundle's skeleton of that name. */
  seller: Speaker;
  /** Comes to stand beside him for the deal: her node is off till then. */
  guest?: Speaker;
}

interface BehindDeskProps extends PartProps {
  who: Speaker;
}

const BehindDesk = ({ who, children, ...node }: BehindDeskProps) => (
  <Node {...node} name={`sk_${who}`} size={[200, 470]} anchor={[0.5, 0]}>
    <Skeleton data={who} animation="daiji" />
    {children}
  </Node>
);

/** For a `BargainLevel`: the seller behind his desk, what he asks for, and the button that ends it. */
export const BargainDesk = ({ seller, guest, children }: BargainDeskProps) => (
  <UnderScene>
    <BehindDesk who={seller} at={[-258, -252]} />
    {guest && <BehindDesk who={guest} at={[200, -252]} active={false} />}
    <Panel name="desk" at={[0, -322]} size={[790, 620]} colour="cream">
      <Node name="price" at={[-46, 262]} size={[310, 66]}>
        <Sprite frame="counter:light:136x62" type="sliced" />
        <Text name="caption" text="报价:" letters={32} at={[-138, 0]} align="left" />
        <Text name="moneyLbl" text="" letters={44} colour="#d8382f" at={[40, 0]} size={[206, 56]}>
          <NumScrollEffect />
        </Text>
      </Node>
      <Text name="floorCaption" text="底价:" letters={30} at={[-250, 200]} align="left" />
      <Text name="floorPrice" text="" letters={30} at={[-174, 200]} align="left" size={[130, 44]} />
      <Text name="flaws" text="毛病" letters={30} at={[-14, 200]} align="left" />
      <Text name="foundCount" text="" letters={32} at={[52, 200]} align="left" />
      <TextButton name="sbulimeBtn" text="成交" size={[184, 128]} at={[252, 232]} click="deal" />
    </Panel>
    <Node name="talkNode" active={false}>
      <TalkBubble name={seller} at={[-166, 74]} size={[440, 124]} />
      {guest && <TalkBubble name={guest} at={[120, 130]} size={[440, 124]} tail="right" />}
    </Node>
    {children}
  </UnderScene>
);
