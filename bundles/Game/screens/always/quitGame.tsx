import { Dialog, Text, TextButton } from '#art/parts';
import { Node } from '#engine';
import { AboveAd } from '../above-ad.ts';
import { quitGame as QuitGame } from './quitGame.ts';

export default (
  <Node name="quitGame" size={[750, 1334]}>
    <QuitGame />
    <Node name="room" size={[750, 1334]}>
      <AboveAd ad="feed" needs={560} />
      <Dialog title="退出游戏" size={[600, 420]} colour="blue" closes={false}>
        <Text text="是否退出游戏？" letters={42} at={[0, 50]} />
        <TextButton name="btn_quit" text="退出" colour="red" size={[236, 100]} at={[-132, -110]} />
        <TextButton name="btn_return" text="返回" colour="green" size={[236, 100]} at={[132, -110]} />
      </Dialog>
    </Node>
  </Node>
);
