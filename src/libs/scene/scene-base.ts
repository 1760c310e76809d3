import { director } from '#engine/director';
import { AppEvent, EventManager } from '../core/event-manager.ts';
import * as RLog from '../log/r-log.ts';
import { ReportManager } from '../report/report-manager.ts';
import { PageBase } from './page-base.ts';
import { SceneManager } from './scene-manager.ts';

/** Sits on the root of a scene's content, beside the `Canvas` that fits it to the screen. */
export abstract class SceneBase extends PageBase {
  override onLoad(): void {
    SceneManager.instance.scene = this.node;
    EventManager.instance.emit(AppEvent.SCENE_CHANGED);
    const { name } = director.scene;
    RLog.info('进入场景', name);
    ReportManager.instance.reportEvent('lastScene', name);
  }
}
