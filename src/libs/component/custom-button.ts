import { optionalClip } from '#engine/references';
import { register } from '#engine/registry';
import { AudioManager } from '../audio/audio-manager.ts';
import { ComponentBase } from '../core/component-base.ts';
import { AppEvent, EventManager } from '../core/event-manager.ts';
import { vq } from '../facade/vq.ts';
import * as RLog from '../log/r-log.ts';
import { ReportManager } from '../report/report-manager.ts';
import { onCustomEvent } from '../utils/vq-util.ts';

/** Sits beside a button: each click makes its sound and is told to the statistics. */
export class CustomButton extends ComponentBase {
  /** Counts the click among the things that players do. */
  customEvent = false;
  btnAudio = true;
  clip = optionalClip();
  /** Notes the button in the client report as the last one used. */
  lastEvent = true;

  override onLoad(): void {
    this.node.on('click', this.onClick, this);
  }

  /** Subclasses call it first. */
  onClick(): void {
    const { name } = this.node;
    if (this.btnAudio) this.playSound();
    vq.onEvent('button', { name });
    if (this.customEvent) onCustomEvent({ module: '按钮', type: name, value: '', des: '' });
    RLog.info('点击按钮', name);
    if (this.lastEvent) ReportManager.instance.reportEvent('lastEvent', name);
  }

  /** A button without a sound of its own leaves it to whoever listens. */
  private playSound(): void {
    if (this.clip) AudioManager.instance.playEffect(this.clip);
    else EventManager.instance.emit(AppEvent.AUDIO_CLICK);
  }
}
register({ CustomButton });
