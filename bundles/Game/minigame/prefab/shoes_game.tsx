import { Prop } from '#art/parts';
import { Node, Sprite } from '#engine';
import { AgainButton, Background, Hand, Outcome, PageTitle, Speech } from '../shared/parts.tsx';
import { ShoesGame } from '../shoes/shoes-game.ts';
import { ShoesItem } from '../shoes/shoes-item.ts';

/** Three on each shelf. */
const placeOf = (index: number): [x: number, y: number] => [((index % 3) - 1) * 204, index < 3 ? 250 : 28];

const Slot = ({ index }: { index: number }) => (
  <Node name={`pos${index + 1}`} at={placeOf(index)}>
    <Node name="shoe" size={[150, 150]}>
      <Sprite />
      <ShoesItem />
    </Node>
  </Node>
);

export default (
  <Node name="shoes_game" size={[722, 1050]}>
    <ShoesGame shoesTextureList={['prop:high-heeled-shoe', 'prop:running-shoe', 'prop:hiking-boot']} />
    <Background art="shoes/entrance" />
    <Prop name="stageNode" art="doormat" at={[0, -330]} size={[470, 190]}>
      <Node name="pos1" at={[-82, 50]} />
      <Node name="pos2" at={[82, 50]} />
    </Prop>
    <Node name="shoesNode">
      {[0, 1, 2, 3, 4, 5].map(index => (
        <Slot index={index} />
      ))}
    </Node>
    <Speech name="speech" at={[90, -146]} text="" active={false} />
    <Hand way={[placeOf(4), [0, -320]]} />
    <PageTitle text="把鞋一双一双拖到门垫上" closes />
    <Outcome name="win" text="都出门啦！" says="鞋走了，脚还在家……" art="foot">
      <AgainButton name="btnAgain" text="再乱一次" click="initGame" />
    </Outcome>
  </Node>
);
