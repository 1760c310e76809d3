/** Inside the Douyin apps: sidebar, screen recorder, desktop shortcut. */
import { log } from '#engine/log';
import { LoginModel } from '#libs';
import { PlatformBase } from './platform-base.ts';
import { type PlatformResult, refusal, success } from './platform-result.ts';

interface Ending<Answer = unknown> {
  success?(answer: Answer): void;
  fail?(error: { errMsg?: string }): void;
}

interface Recorder {
  onStart(listener: () => void): void;
  onStop(listener: (answer: { videoPath: string }) => void): void;
  start(options: { duration: number }): void;
  stop(): void;
}

interface ShowNotice {
  launch_from?: string;
  location?: string;
}

/** The host's operations that the game relies on; an older host may lack those marked so. */
export interface DouyinHost {
  checkScene?(options: { scene: string } & Ending<{ isExist: boolean }>): void;
  getGameRecorderManager?(): Recorder;
  onShow(listener: (notice: ShowNotice) => void): void;
  onHide(listener: () => void): void;
  checkShortcut?(options: Ending<{ status?: { exist: boolean; needUpdate: boolean } }>): void;
  addShortcut?(options: Ending): void;
  showFavoriteGuide?(options: { type: string; content: string; position: string }): void;
  shareAppMessage(options: { channel: string; query: string; extra: object } & Ending): void;
  navigateToScene(options: { scene: string }): void;
}

const RECORDING_SECONDS = 60;

export class PlatformTT extends PlatformBase {
  private recorder: Recorder | null = null;
  private isRecording = false;
  private videoPath = '';

  constructor(private readonly host: DouyinHost) {
    super();
  }

  override init(): void {
    this.is_support_desktop = !!this.host.addShortcut;
    this.checkSidebar();
    this.listenToRecorder();
    this.host.onShow(notice => {
      this.is_sidebar_card = notice.launch_from === 'homepage' && notice.location === 'sidebar_card';
      log('是否通过侧边栏返回:', this.is_sidebar_card);
      this.onShow();
    });
    this.host.onHide(() => this.onHide());
  }

  private checkSidebar(): void {
    this.host.checkScene?.({
      scene: 'sidebar',
      success: ({ isExist }) => {
        this.is_support_sidebar = isExist;
        log('当前是否支持侧边栏返回:', isExist);
      },
      fail: error => log('check scene fail:', error),
    });
  }

  private listenToRecorder(): void {
    this.recorder = this.host.getGameRecorderManager?.() ?? null;
    this.recorder?.onStart(() => log('录屏开始'));
    this.recorder?.onStop(answer => {
      this.isRecording = false;
      this.videoPath = answer.videoPath;
      log('停止录屏回调', JSON.stringify(answer));
    });
  }

  override getAdScene(): string[] {
    return ['025001', '105001', '023001', '103001'];
  }

  override async desktop(): Promise<PlatformResult> {
    if (await this.hasDesktopIcon()) return refusal(1, '已存在桌面图标');
    const { host } = this;
    if (!host.addShortcut) return refusal(-1, '暂不支持');
    return new Promise(resolve => {
      host.addShortcut!({
        success: () => {
          log('添加桌面成功');
          resolve(success());
        },
        fail: error => {
          log('添加桌面失败', error.errMsg);
          resolve(refusal(-2, '添加桌面失败'));
        },
      });
    });
  }

  /** An icon that is out of date counts as none. */
  hasDesktopIcon(): Promise<boolean> {
    return new Promise(resolve => {
      if (!this.host.checkShortcut) {
        log('不支持添加到桌面');
        return resolve(false);
      }
      this.host.checkShortcut({
        success: ({ status }) => resolve(!status || (status.exist && !status.needUpdate)),
        fail: () => {
          log('检查快捷方式失败');
          resolve(false);
        },
      });
    });
  }

  override collect(): void {
    this.host.showFavoriteGuide?.({ type: 'bar', content: '一键添加到我的小程序', position: 'bottom' });
  }

  override recorderStart(): void {
    if (this.isRecording || !this.recorder) return;
    this.isRecording = true;
    this.recorder.start({ duration: RECORDING_SECONDS });
  }

  override recorderStop(): void {
    if (this.isRecording) this.recorder?.stop();
  }

  override shareRecorderVideo(): Promise<PlatformResult> {
    return new Promise(resolve => {
      this.host.shareAppMessage({
        channel: 'video',
        query: `commandId=${LoginModel.instance.uid}&from=videoShare`,
        extra: { videoPath: this.videoPath, withVideoId: true },
        success: () => {
          log('分享录屏成功');
          resolve(success());
        },
        fail: () => {
          log('分享录屏失败');
          resolve(refusal(-1, '分享录屏失败'));
        },
      });
    });
  }

  override navigateToScene(): void {
    this.host.navigateToScene({ scene: 'sidebar' });
  }
}
