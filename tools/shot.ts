/**
 * Saves a picture of a screen or a level:
 *
 *     npm run shot -- home                         the screen as it opens
 *     npm run shot -- level_fault_qgdgm room.png   the level, into a file of that name
 *     npm run shot -- kit                          the page of ready components
 *     npm run shot -- home --boxes                 the nodes' boxes with their names
 *     npm run shot -- home --size 360x780          in a window of that size
 *     npm run shot -- home --host wx               inside that app, whose menu button and ads take room
 *     npm run shot -- home --after 3               after so many seconds of the game
 *     npm run shot -- level_fault_hsyx --scene deck    a later scene of a story, as it stands before anything happens in it
 */
import { parseArgs } from 'node:util';
import { outlineNodes } from './outline-nodes.ts';
import { openReadyGame } from './play-page.ts';
import { explain } from './usage.ts';

explain(import.meta.filename, { needs: 1 });

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    boxes: { type: 'boolean', default: false },
    size: { type: 'string', default: '375x667' },
    host: { type: 'string' },
    after: { type: 'string', default: '2' },
    scene: { type: 'string' },
  },
});
const [id, file = `${id}.png`] = positionals;

const [width, height] = values.size.split('x').map(Number);
const { page, close } = await openReadyGame({ width, height, host: values.host });
await page.evaluate(async id => {
  if (id.startsWith('level_')) return window.driver!.open(id);
  // The very modules that the page runs.
  const [engine, core] = ['/src/engine/index.ts', '/src/core/index.ts'];
  if (id === 'kit') {
    const { bundles, director, Prefab }: typeof import('#engine') = await import(/* @vite-ignore */ engine);
    const page = await (await bundles.load(id)).load(`prefab/${id}`, Prefab);
    director.scene.find('Canvas')!.addChild(page.instantiate());
    return;
  }
  const { screenManager }: typeof import('#core') = await import(/* @vite-ignore */ core);
  await screenManager()!.showView(id);
}, id);
await page.evaluate(seconds => window.driver!.run(seconds), Number(values.after));
if (values.scene) await showScene(values.scene);
if (values.boxes) await outlineNodes(page);
await page.screenshot({ path: file });
const errors = await page.evaluate(() => window.driver!.errors);
await close();

for (const error of errors) console.error(error);
console.log(`${file}: ${id} in ${values.size}`);
process.exit(errors.length ? 1 : 0);

/** The story itself stands still: nobody speaks or comes in. */
async function showScene(name: string): Promise<void> {
  await page.evaluate(async name => {
    const game = '/src/game/index.ts';
    const { levelScreen }: typeof import('#game') = await import(/* @vite-ignore */ game);
    const { level } = levelScreen();
    const scenes = level!.node.find('bgRoot')?.children ?? [];
    if (!scenes.some(scene => scene.name === name)) {
      throw new Error(`there is no scene "${name}", but ${scenes.map(scene => scene.name).join(', ') || 'none'}`);
    }
    level!.cancelBeats();
    for (const scene of scenes) scene.active = scene.name === name;
    level!.node.walk(node => {
      if (['talkNode', 'blackAnimNode'].includes(node.name)) node.active = false;
    });
    await window.driver!.run(0.5);
  }, name);
}
