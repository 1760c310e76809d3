/** Shows a web page in the node's place, above everything that the game draws. */
import { device } from '#device';
import { boxOnWindow } from '../box-on-window.ts';
import { Component } from '../component.ts';
import type { WebWindow } from '../device/device.ts';
import { register } from '../registry.ts';
import { properties } from './properties.ts';

export class WebView extends Component {
  declare url: string;

  private window: WebWindow | null = null;

  onChange(): void {
    this.window?.open(this.url);
  }

  override onEnable(): void {
    this.window = device.openWindow();
    this.place();
    this.onChange();
  }

  override lateUpdate(): void {
    this.place();
  }

  private place(): void {
    this.window?.place(boxOnWindow(this.node));
  }

  override onDisable(): void {
    this.window?.close();
    this.window = null;
  }
}
properties(WebView, { url: '' });
register({ WebView });
