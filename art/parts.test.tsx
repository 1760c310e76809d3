import { expect, test } from 'vitest';
import { type AssetSource, Button, Component, Node, Prefab, ProgressBar, register, whiteFrame } from '#engine';
import { libraryPicture } from './library.ts';
import {
  CloseButton,
  GameLogo,
  IconButton,
  Panel,
  Progress,
  Prop,
  Ribbon,
  Shadow,
  Text,
  TextButton,
  Town,
} from './parts.ts';

class Shop extends Component {
  onBuy(): void {}
}
register({ Shop });

const screen = (
  <Node name="shop">
    <Shop />
    <Town>
      <GameLogo at={[0, 250]} />
      <Shadow width={160} />
    </Town>
    <Panel name="panel" size={[610, 500]}>
      <Ribbon name="title" text="商店" />
      <CloseButton at={[290, 240]} />
      <Progress size={[300, 40]} progress={0.5} />
      <Text name="hint" text="买一个吧" />
      <Prop name="2" art="wind-chime" size={120} />
      <TextButton name="btn_buy" text="购买" colour="gold" icon="coin" click="onBuy">
        <Node name="red" />
      </TextButton>
      <IconButton name="btn_gift" art="wrapped-gift" text="礼包" click="onBuy" />
    </Panel>
  </Node>
);

test('pieces of a prefab name pictures that exist, and are wired up', () => {
  const pictures: string[] = [];
  const frame = (name: string) => {
    pictures.push(name);
    return whiteFrame;
  };
  const source: AssetSource = { frame, skeleton: () => null, data: () => null, clip: () => null };
  const problems: string[] = [];
  const panel = new Prefab('shop', screen, source).instantiate(problem => problems.push(problem)).child('panel')!;

  expect(problems).toEqual([]);
  expect(pictures.length).toBeGreaterThan(10);
  for (const name of pictures) libraryPicture(name);

  expect(panel.child('btn_buy')!.getComponent(Button)!.clicks[0]!.method).toBe('onBuy');
  expect(panel.child('btn_buy/red')).toBeTruthy();
  expect(panel.child('progress')!.getComponent(ProgressBar)!.bar.node.width).toBe(144);
  expect(panel.child('btn_close')).toBeTruthy();
});
