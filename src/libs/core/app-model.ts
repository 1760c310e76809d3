import { system } from '#engine/system';
import { vq } from '../facade/vq.ts';
import { AppEvent, EventManager } from './event-manager.ts';
import { ModelBase } from './model-base.ts';

function legalPage(page: string): string {
  const { legalUrl, companyName } = vq.gameConfig;
  const company = encodeURIComponent(companyName);
  const app = encodeURIComponent(vq.getAppName());
  return `${legalUrl}${page}.html?company=${company}&app_name=${app}&package_name=${vq.getPackageName()}`;
}

/** The running app: its version, its legal pages and its style. */
export class AppModel extends ModelBase {
  private static made: AppModel | undefined;
  static get instance(): AppModel {
    AppModel.made ??= new AppModel();
    return AppModel.made;
  }

  readonly privacyUrl = legalPage('privacy');
  readonly agreementUrl = legalPage('agreement');

  /** The start-up writes these three; everyone else reads them by the names without "_". */
  _clientVersion: string | null = null;
  _clientCode = 0;
  _resVersion = 0;
  private _styleType = 0;

  get clientVersion(): string | null {
    return this._clientVersion;
  }
  get clientCode(): number {
    return this._clientCode;
  }
  get resVersion(): number {
    return this._resVersion;
  }

  get styleType(): number {
    return this._styleType;
  }
  set styleType(type: number) {
    if (type === this._styleType) return;
    this._styleType = type;
    EventManager.instance.emit(AppEvent.STYLE, type);
  }

  /** A native app's engine frees assets by itself, so components count no references there. */
  get nativeRefIgnore(): boolean {
    return system.isNative;
  }
}
