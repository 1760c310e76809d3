import type { HostAd } from '../host.ts';
import { log } from '../log.ts';
import { AdUnit, letGo } from './ad-unit.ts';

/** A box of promoted games. It loads again whenever it closes. */
export class Box extends AdUnit {
  ptBox?: HostAd;

  protected override get hostAd(): HostAd | undefined {
    return this.ptBox;
  }

  ctor(ad?: HostAd): void {
    this.ptBox = ad;
    this.initOnListener();
  }

  initOnListener(): void {
    this.hear({
      onClose: event => {
        this.excuteCloseCallFunc(event);
        this.load();
      },
    });
  }

  destroy(): void {
    if (!this.ptBox) return;
    this.offClose();
    letGo(this.ptBox);
    this.ptBox = undefined;
  }

  load(): unknown {
    if (!this.ptBox) return null;
    const loading = Promise.resolve(this.ptBox.load?.());
    loading.then(
      () => {
        this.loadSucceed = true;
        this.excuteLoadSuccessCallFunc();
      },
      error => {
        this.loadSucceed = false;
        this.excuteLoadFailCallFunc(error);
      },
    );
    return loading;
  }

  show(): void {
    if (!this.ptBox) return this.excuteOpenFailCallFunc({ errMsg: '该平台不支持盒子广告' });
    Promise.resolve(this.ptBox.show?.()).then(
      () => this.excuteOpenSuccessCallFunc(),
      error => this.excuteOpenFailCallFunc(error),
    );
  }

  excuteCloseCallFunc(event?: unknown): void {
    log('rksdk 盒子广告关闭');
    this.tell('onClose', event);
  }
  excuteOpenFailCallFunc(error?: unknown): void {
    log('rksdk 盒子广告打开失败');
    this.tell('onOpenFail', error);
  }
  excuteOpenSuccessCallFunc(): void {
    log('rksdk 盒子广告打开成功');
    this.tell('onOpenSuccess');
  }
  excuteLoadSuccessCallFunc(): void {
    log('rksdk 盒子广告加载成功');
    this.tell('onLoadSuccess');
  }
  excuteLoadFailCallFunc(error?: unknown): void {
    log('rksdk 盒子广告加载失败');
    this.tell('onLoadFail', error);
  }
}
