/** Lays a frame with its name over every node that can be seen on the page. */
import type { Page } from 'playwright-core';

export async function outlineNodes(page: Page): Promise<void> {
  await page.evaluate(async () => {
    // The very modules that the page runs.
    const [engine, place] = ['/src/engine/index.ts', '/src/engine/box-on-window.ts'];
    const { director }: typeof import('#engine') = await import(/* @vite-ignore */ engine);
    const { boxOnWindow }: typeof import('#engine/box-on-window') = await import(/* @vite-ignore */ place);
    for (const root of [director.scene, director.persistent]) {
      root.walk(node => {
        if (!node.isActive || !node.name || !node.width || !node.height) return;
        const { x, y, width, height } = boxOnWindow(node);
        const frame = document.createElement('div');
        frame.textContent = node.name;
        frame.style.cssText = `position:fixed;left:${x}px;top:${y}px;width:${width}px;height:${height}px;
          box-sizing:border-box;outline:1px solid #e0f;color:#90c;font:8px sans-serif;text-shadow:0 0 2px #fff;
          pointer-events:none`;
        document.body.append(frame);
      });
    }
  });
}
