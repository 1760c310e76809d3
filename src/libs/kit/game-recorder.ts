/** Records the screen where the host can, for a video that the player shares. */
import { Label, register } from '#engine';
import { optionalRef } from '#engine/references';
import { ComponentBase } from '../core/component-base.ts';
import type { ScreenRecorder } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';
import { Toast } from '../popup/toast.ts';
import { getTime } from '../utils/time-util.ts';

const LONGEST_SECONDS = 300;
const SHORTEST_MS = 5000;

export class GameRecorder extends ComponentBase {
  /** Begins by itself. */
  auto = false;
  statusLabel = optionalRef(Label);

  private _gameRecorderManager: ScreenRecorder | null = null;
  private _isRecording = false;
  private _recordTime = 0;
  private _videoPath: string | null = null;
  /** The player waits for the video. */
  private _share = false;
  private _errMsg: string | null = null;

  override start(): void {
    const recorder = vq.getGameRecorderManager();
    this._gameRecorderManager = recorder;
    if (!recorder) {
      this.node.active = false;
      return;
    }
    this.setStatus();
    recorder.onStart(() => this.follow(true));
    recorder.onStop(({ videoPath }) => {
      this.follow(false);
      this._videoPath = videoPath;
      if (this._share) this.showShare();
    });
    recorder.onError(error => {
      this._errMsg = error?.errMsg || '录屏错误';
    });
    if (this.auto) this.startRecord();
  }

  private follow(isRecording: boolean): void {
    this._isRecording = isRecording;
    this.setStatus();
  }

  setStatus(): void {
    if (this.statusLabel?.isValid) this.statusLabel.text = this._isRecording ? '停止' : '录屏';
  }

  startRecord(): void {
    const recorder = this._gameRecorderManager;
    if (!recorder) return;
    this._share = false;
    this.stopRecord();
    this._videoPath = null;
    this._recordTime = getTime();
    try {
      recorder.start({ duration: LONGEST_SECONDS });
    } catch {
      // Hosts throw while another recording ends; the next press begins anew.
    }
  }

  stopRecord(): void {
    if (this._isRecording) this._gameRecorderManager?.stop();
  }

  /** True when it has run for too short a time, which the player is told. */
  private isTooShort(): boolean {
    const isShort = getTime() - this._recordTime < SHORTEST_MS;
    if (isShort) Toast.makeText(null, '录屏时间过短', Toast.LENGTH_LONG).show();
    return isShort;
  }

  onBtnRecord(): void {
    if (!this._gameRecorderManager) return;
    if (this._errMsg) console.error(this._errMsg);
    if (!this._isRecording) return this.startRecord();
    if (this.isTooShort()) return;
    this._share = true;
    this.stopRecord();
  }

  showRecord(): void {
    if (!this._gameRecorderManager) return vq.shareAppMessage({});
    if (this._videoPath) return this.showShare();
    if (this.isTooShort()) return;
    this._share = true;
    this._gameRecorderManager.stop();
  }

  showShare(): void {
    vq.shareAppMessage({ channel: 'video', extra: { videoPath: this._videoPath! } });
  }

  override onDestroy(): void {
    this.stopRecord();
    super.onDestroy();
  }
}
register({ GameRecorder });
