import { Text, TextButton } from '#art/parts';
import { PopupDialog, tells } from './pieces.tsx';
import { VQAgeTipPopup } from './VQAgeTipPopup.ts';

const notice = `《Lorevine》是一款休闲益智游戏，适合12周岁及以上的用户使用，建议未成年人在家长监护下使用游戏产品。

游戏采用关卡模式：玩家在一幅幅趣味场景中观察细节、找出线索、解开谜题，逐关推进。

游戏中没有基于文字或语音的陌生人社交系统。

认证为未成年人的用户，仅可在周五、周六、周日和法定节假日每日20时至21时进行游戏，每日一小时。`;

export default (
  <PopupDialog name="VQAgeTipPopup" title="适龄提示" size={[660, 900]} script={<VQAgeTipPopup />}>
    <Text text={notice} letters={32} size={[560, 640]} align="left" at={[-280, 50]} />
    <TextButton name="btn_submit" text="确定" size={[300, 104]} at={[0, -352]} click="onBtnSubmit">
      {tells}
    </TextButton>
  </PopupDialog>
);
