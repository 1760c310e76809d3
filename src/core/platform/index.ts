/** The host that the game runs in, chosen once at the start. */
import { log } from '#engine/log';
import { PlatformBase } from './platform-base.ts';
import { type DouyinHost, PlatformTT } from './platform-tt.ts';
import { PlatformWX, type WeChatHost } from './platform-wx.ts';

class PlatformHolder {
  platform = new PlatformBase();

  get pf(): PlatformBase {
    return this.platform;
  }

  init(): void {
    const { tt, wx } = globalThis as { tt?: DouyinHost; wx?: WeChatHost };
    if (tt) {
      log('当前是字节平台');
      this.platform = new PlatformTT(tt);
    } else if (wx) {
      log('当前是微信平台');
      this.platform = new PlatformWX(wx);
    }
    this.platform.init();
  }
}

export const G_Platform = new PlatformHolder();

export * from './platform-base.ts';
export * from './platform-result.ts';
