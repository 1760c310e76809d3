import { TextButton } from '#art/parts';

/** For a `ToolGift`, which shows one of them. */
export const GiftButtons = () => (
  <>
    <TextButton name="btn_free" text="免费领取" size={[330, 112]} at={[0, -176]} />
    <TextButton name="btn_video" text="视频领取" icon="clapper-board" colour="gold" size={[350, 112]} at={[0, -176]} />
    <TextButton name="btn_share" text="分享领取" colour="gold" size={[330, 112]} at={[0, -176]} />
  </>
);
