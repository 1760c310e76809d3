/** What the neighbours write tonight. Whoever reads it knows where to look. */
import { BlockInput, Node, Sprite } from '#engine';
import { CloseUp, Panel, Picture, Text } from '#kit';

const messages = [
  { from: '房东', face: 'landlord', text: '窗帘后面有黑影？拉开看看！' },
  { from: '楼下小胖', face: 'neighbour', text: '开电视！新闻在直播你家！' },
  { from: '外卖小哥', face: 'courier', text: '你的奶茶，怎么越放越少？' },
  { from: '物业', face: 'janitor', text: '你家没用电，台灯怎么亮着？' },
  { from: '闺蜜', face: 'friend', text: '数数影子，少一个就快跑！' },
] as const;

const Message = ({ from, face, text, y }: (typeof messages)[number] & { y: number }) => (
  <Node name={from} at={[0, y]}>
    <Picture name="face" art={`face-${face}`} at={[-190, 0]} />
    <Text name="from" text={from} letters={24} colour="#8a7568" align="left" at={[-140, 42]} />
    <Node name="paper" size={[360, 76]} at={[46, -14]}>
      <Sprite frame="row:white" type="sliced" />
      <Text name="text" text={text} letters={27} size={[330, 70]} />
    </Node>
  </Node>
);

export const Phone = () => (
  <CloseUp name="phoneView" backdrop="phoneViewMask" hint="点旁边放下手机">
    <Panel name="phone" colour="dark" size={[520, 800]}>
      <BlockInput />
      <Panel name="screen" colour="blue" size={[480, 730]} at={[0, 4]}>
        <Text name="group" text="三号楼夜猫子群" letters={34} at={[0, 318]} />
        {messages.map((message, index) => (
          <Message {...message} y={226 - index * 126} />
        ))}
      </Panel>
    </Panel>
  </CloseUp>
);
