import { beforeAll, beforeEach, expect, test } from 'vitest';
import { G_ConfigData, screenManager, UIView, type ViewLayer, ViewMsg, viewType } from '#core';
import { Button, bundles, Component, director, type Element, Node, random, register, seedRandom } from '#engine';
import { errors, collectErrors, get, run, takeControl, tap } from '#engine/play';

const noFiles = { pages: [], frames: {}, prefabPages: {}, sounds: {}, skeletons: {} };

let log: string[] = [];

/** A screen that closes by its button and notes what happens to it. */
function screenOn(layer: ViewLayer) {
  return class extends UIView {
    override viewType = layer;
    btn_close!: Node;
    override initOne() {
      log.push(`${this.getClassName()} ready`);
    }
    override init() {
      log.push(`${this.getClassName()} shown`);
    }
    override onHide() {
      log.push(`${this.getClassName()} hidden`);
    }
    click_btn_row(_event: unknown, tab: string) {
      log.push(`row ${tab}`);
    }
  };
}

const layers: Record<string, ViewLayer> = {
  home: viewType.mbelow,
  list: viewType.mbelow,
  win: viewType.middle,
  hint: viewType.mabove,
  time: viewType.mabove,
  refill: viewType.above,
  invite: viewType.above,
  gain: viewType.desc,
};
const prefabs: Record<string, Element> = {};
for (const [id, layer] of Object.entries(layers)) {
  const Screen = screenOn(layer);
  register({ [id]: Screen });
  prefabs[`Prefabs_panel/${id}`] = (
    <Node name={id} size={[750, 1334]}>
      <Screen />
      <Node name="btn_close" size={[90, 90]} at={[300, 600 - layer * 95]} />
    </Node>
  );
}
class levelCtrl extends Component {}
register({ levelCtrl });

const main = () => {
  const root = new Node();
  const canvas = root.addChild(new Node('Canvas'));
  canvas.setSize(750, 1334);
  canvas.setPosition(375, 667);
  for (const layer of Object.values(viewType)) canvas.addChild(new Node(`group_${layer}`));
  return { root, canvas };
};

beforeAll(async () => {
  collectErrors();
  takeControl();
  const tables = import.meta.glob('/bundles/Res/Config/json/*.json', { eager: true, import: 'default' });
  const data = Object.fromEntries(Object.entries(tables).map(([path, json]) => [path.slice(13, -5), json]));
  bundles.provide({
    Game: async () => ({ manifest: noFiles, prefabs, data: {} }),
    Res: async () => ({ manifest: noFiles, prefabs: {}, data }),
  });
  await Promise.all([bundles.load('Game'), bundles.load('Res')]);
});

beforeEach(async () => {
  const { root, canvas } = main();
  canvas.addComponent(levelCtrl);
  canvas.addComponent(ViewMsg, manager => {
    manager.shade = canvas.addChild(new Node('shade'));
  });
  director.runScene('Main', root);
  await run(1);
  log = [];
});
