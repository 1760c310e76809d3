/** Shows a web page in the node's place, above everything that the game draws. */
import { Component } from '../component.ts';
import { page } from '../page.ts';
import { register } from '../registry.ts';
import { properties } from './properties.ts';

export class WebView extends Component {
  declare url: string;

  /** There is none where the game runs without a page. */
  private frame: HTMLIFrameElement | null = null;

  onChange(): void {
    if (this.frame) this.frame.src = this.url;
  }

  override onEnable(): void {
    if (!page.canvas) return;
    const frame = document.createElement('iframe');
    // Whatever is shown may run, but not reach into the game.
    frame.sandbox.add('allow-scripts');
    frame.style.cssText = 'position:fixed;border:0;background:#fff';
    this.frame = frame;
    this.place();
    this.onChange();
    document.body.append(frame);
  }

  override lateUpdate(): void {
    this.place();
  }

  private place(): void {
    if (!this.frame) return;
    const { x, y, width, height } = page.boxOf(this.node);
    Object.assign(this.frame.style, { left: `${x}px`, top: `${y}px`, width: `${width}px`, height: `${height}px` });
  }

  override onDisable(): void {
    this.frame?.remove();
    this.frame = null;
  }
}
properties(WebView, { url: '' });
register({ WebView });
