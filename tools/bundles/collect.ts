/**
 * Runs inside a thread, in one file with a bundle's modules: builds every prefab once, without a screen,
 * and so finds out which pictures it shows at which size, and what is wrong with it.
 */
import { isLibraryName, libraryPicture, type Picture, toSvg } from '#art';
import type { Sound } from '#art/sound/sound';
import { AudioClip } from '#engine/assets/audio-clip';
import type { BundleManifest, FrameInfo } from '#engine/assets/manifest';
import { Page } from '#engine/assets/page';
import { SpriteFrame } from '#engine/assets/sprite-frame';
import { setErrorReporter } from '#engine/events';
import type { Element } from '#engine/jsx-runtime';
import type { Node } from '#engine/node';
import { type AssetSource, Prefab } from '#engine/prefab';
import { nameOfClass } from '#engine/registry';
import { SkeletonData, type SlotPicture } from '#engine/skeleton/data';
import { Sprite } from '#engine/widgets/sprite';
import { type AnswerViews, answerNames, answerPicture, marked } from './answer-picture.tsx';
import { unknownInClues } from './clue-names.ts';
import { unknownAnimations } from './played-names.ts';
import { unknownNames } from './table-names.ts';

type Module<T> = () => Promise<T>;

interface ArtModule {
  default?: Record<string, Picture>;
  skeletons?: Record<string, { data: SkeletonData; pictures: Record<string, Picture> }>;
  /** Folders whose pictures are loaded one by one, each from a file of its own. */
  alone?: string[];
}

export interface BundleSources {
  /** The bundle's folder, from the project folder. */
  folder: string;
  /** Modules that may hold a prefab, by path. */
  trees: Record<string, Module<{ default?: Element; answers?: AnswerViews }>>;
  art?: Module<ArtModule>;
  /** Pictures for the level lists, by the names of their levels. */
  cards: Record<string, Module<{ card: Picture }>>;
  sounds?: Module<{ default: Record<string, Sound> }>;
  /** Finds faults in the bundle's data. */
  check?: Module<{ default: () => string[] | Promise<string[]> }>;
  data: Record<string, Module<{ default: unknown }>>;
  /** Picture files with their size in design units. */
  pictureFiles: Record<string, { file: string; width: number; height: number }>;
  soundFiles: string[];
}

export interface PictureOrder {
  /** The drawing, or a file that holds it. */
  svg?: string;
  file?: string;
  width: number;
  height: number;
  /** How much larger than its own size it is shown at most. */
  zoom: number;
  slice?: FrameInfo['slice'];
}

export interface Findings {
  problems: string[];
  /** The pictures that each prefab shows, by path. */
  prefabs: Record<string, string[]>;
  pictures: Record<string, PictureOrder>;
  alone: string[];
  sounds: Record<string, Sound>;
  skeletons: BundleManifest['skeletons'];
}

export async function collect(sources: BundleSources): Promise<Findings> {
  const collector = new Collector(sources);
  await collector.run();
  return collector.findings;
}

class Collector implements AssetSource {
  readonly findings: Findings = { problems: [], prefabs: {}, pictures: {}, alone: [], sounds: {}, skeletons: {} };
  private readonly frames = new Map<string, SpriteFrame>();
  private readonly skeletonsByName = new Map<string, SkeletonData>();
  private readonly records = new Map<string, unknown>();
  private readonly drawings = new Map<string, Picture>();
  private readonly librarySizes = new Map<string, Size[]>();
  /** The prefab that is being built, and the pictures that it has asked for. */
  private prefab = '';
  private shown = new Set<string>();

  constructor(private readonly sources: BundleSources) {}

  async run(): Promise<void> {
    const { art, cards, sounds, check, data, trees, pictureFiles } = this.sources;
    const hasArt = !art || (await this.attempt('art.tsx', art));
    if (art && hasArt) await this.attempt('art.tsx', async () => this.takeArt(await art()));
    for (const [level, load] of Object.entries(cards)) {
      await this.attempt(`${level}'s card`, async () => this.addDrawing(`levelLogo/${level}`, (await load()).card));
    }
    for (const [name, { file, width, height }] of Object.entries(pictureFiles)) {
      this.addPicture(name, { file, width, height, zoom: 1 });
    }
    if (sounds) {
      await this.attempt('sounds.ts', async () => Object.assign(this.findings.sounds, (await sounds()).default));
    }
    for (const [path, load] of Object.entries(data)) {
      await this.attempt(`${path}.json`, async () => this.records.set(path, (await load()).default));
    }
    // Without its pictures and figures they would only fail, too.
    for (const [path, load] of hasArt ? Object.entries(trees) : []) {
      await this.attempt(`${path}.tsx`, async () => {
        const { default: tree, answers } = await load();
        if (tree) this.takePrefab(path, tree, answers);
      });
    }
    // A prefab that fails half-way has asked for pictures that it shows nowhere.
    for (const [name, sizes] of this.librarySizes) if (sizes.length) this.orderFromLibrary(name, sizes);
    if (check) {
      await this.attempt('check.ts', async () => {
        const faults = await (await check()).default();
        for (const fault of faults) this.complain('check.ts', fault);
      });
    }
  }

  private complain(file: string, problem: string): void {
    this.findings.problems.push(`${this.sources.folder}/${file}: ${problem}`);
  }

  /** False when it has failed. */
  private async attempt(file: string, step: () => Promise<unknown>): Promise<boolean> {
    try {
      await step();
      return true;
    } catch (error) {
      this.complain(file, error instanceof Error ? `${error.message}${this.placeOf(error)}` : String(error));
      return false;
    }
  }

  /** The line of the bundle's own code that an error came from. */
  private placeOf({ stack = '' }: Error): string {
    const places = stack.match(/[^\s():]+:\d+/g) ?? [];
    const own = places.find(place => place.includes(`${this.sources.folder}/`));
    return own ? ` (${own.slice(own.indexOf(this.sources.folder))})` : '';
  }

  // ---- pictures and skeletons

  private takeArt({ default: pictures = {}, skeletons = {}, alone = [] }: ArtModule): void {
    this.findings.alone = [...alone];
    for (const [name, picture] of Object.entries(pictures)) this.addDrawing(name, picture);
    for (const [name, { data, pictures }] of Object.entries(skeletons)) {
      for (const [frame, picture] of Object.entries(pictures)) this.addDrawing(`${name}/${frame}`, picture);
      const own = withFramesOf(name, data);
      this.findings.skeletons[name] = own;
      this.skeletonsByName.set(name, new SkeletonData(own.bones, own.slots, own.animations, own.skins));
      for (const frame of framesOf(own)) {
        if (!this.findings.pictures[frame]) this.complain('art.tsx', `skeleton "${name}" lacks the picture "${frame}"`);
      }
    }
  }

  private addDrawing(name: string, picture: Picture, zoom = 1): void {
    this.drawings.set(name, picture);
    try {
      const { width, height, slice, soft, far } = picture;
      const order = { svg: toSvg(picture), width, height, slice };
      this.addPicture(name, { ...order, zoom: soft ? SOFT_ZOOM : far ? FAR_ZOOM : zoom });
    } catch (error) {
      throw new Error(`picture "${name}": ${(error as Error).message}`, { cause: error });
    }
  }

  private addPicture(name: string, order: PictureOrder): void {
    this.findings.pictures[name] = order;
    this.frames.set(name, standIn(name, order));
  }

  /** A picture without stretchable middle keeps the size it has by itself and is only drawn finer where it is shown larger. */
  private orderFromLibrary(name: string, sizes: Size[]): void {
    const own = libraryPicture(name);
    const largest = sizes.reduce((one, other) => (area(other) > area(one) ? other : one));
    const isShownAsItIs = sizes.some(size => size.width === own.width && size.height === own.height);
    if (isShownAsItIs) this.addDrawing(name, own, zoomOf(own, largest));
    else this.addDrawing(name, libraryPicture(name, largest));
  }

  // ---- what prefabs ask for

  frame(name: string): SpriteFrame | null {
    this.shown.add(name);
    const known = this.frames.get(name);
    if (known || !isLibraryName(name)) return known ?? null;
    const frame = standIn(name, this.libraryPicture(name));
    this.frames.set(name, frame);
    return frame;
  }

  private libraryPicture(name: string): Size & Pick<FrameInfo, 'slice'> {
    try {
      const picture = libraryPicture(name);
      this.librarySizes.set(name, []);
      return picture;
    } catch (error) {
      this.complain(this.prefab, (error as Error).message);
      return { width: 1, height: 1 };
    }
  }

  skeleton(name: string): SkeletonData | null {
    const skeleton = this.skeletonsByName.get(name);
    if (skeleton) for (const frame of framesOf(skeleton)) this.shown.add(frame);
    return skeleton ?? null;
  }

  data(name: string): unknown {
    return this.records.get(name);
  }

  clip(name: string): AudioClip | null {
    const isKnown = name in this.findings.sounds || this.sources.soundFiles.includes(name);
    return isKnown ? new AudioClip(name, 0) : null;
  }

  // ---- prefabs

  private takePrefab(path: string, tree: Element, answers?: AnswerViews): void {
    this.prefab = `${path}.tsx`;
    this.shown = new Set();
    const file = `${this.sources.folder}/${path}.tsx`;
    const previous = setErrorReporter(error => this.complain(this.prefab, (error as Error).message));
    const root = new Prefab(file, tree, this).instantiate(problem => this.findings.problems.push(problem));
    setErrorReporter(previous);
    const unknown = [...unknownAnimations(root), ...unknownNames(root), ...unknownInClues(root)];
    for (const name of unknown) this.complain(this.prefab, name);
    root.walk(node => {
      this.noteSizes(node);
      for (const missing of unboundFields(node)) this.complain(`${path}.tsx`, missing);
    });
    this.findings.prefabs[path] = [...this.shown].filter(name => this.frames.has(name));
    const scene = root.find(SCENE);
    if (scene) this.drawAnswers(scene, answers);
  }

  /** Unless the bundle brings its own. They are loaded when the player asks for them. */
  private drawAnswers(scene: Node, views: AnswerViews = [() => {}]): void {
    const answers = answerNames(views);
    if (this.frames.has('image/answer') || !answers.length) return;
    const unseen = new Set(marked(scene, false));
    for (const [name, view] of answers) {
      const drawn = answerPicture(scene, view, (frame, size) => this.drawingOf(frame, size));
      this.addDrawing(name, drawn);
      this.findings.alone.push(name);
      for (const mark of marked(scene)) unseen.delete(mark);
    }
    for (const { parent, name } of unseen) this.complain(this.prefab, `no answer marks "${parent?.name}/${name}"`);
  }

  private drawingOf(name: string, size: Size): Picture | null {
    return this.drawings.get(name) ?? (isLibraryName(name) ? libraryPicture(name, size) : null);
  }

  /** A sprite stretches its picture over its node, if it does not repeat it; other components hold theirs ready for later, at its own size. */
  private noteSizes(node: Node): void {
    for (const component of node.components) {
      for (const frame of Object.values(component).flat()) {
        if (!(frame instanceof SpriteFrame)) continue;
        const isStretched = component instanceof Sprite && component.type !== 'tiled' && node.width && node.height;
        const size = isStretched ? sizeOnScreen(node) : frame;
        this.librarySizes.get(frame.name)?.push({ width: size.width, height: size.height });
        const order = this.findings.pictures[frame.name];
        if (order && order.zoom >= 1) {
          order.zoom = Math.max(order.zoom, order.slice ? 1 : zoomOf(order, size));
        }
      }
    }
  }
}

/** What has no edges needs few pixels. */
const SOFT_ZOOM = 0.15;
/** Phones show little more than one pixel per design unit. */
const FAR_ZOOM = 0.75;

interface Size {
  width: number;
  height: number;
}

const area = ({ width, height }: Size) => width * height;

const zoomOf = (own: Size, shown: Size) => Math.max(1, shown.width / own.width, shown.height / own.height);

function sizeOnScreen(node: Node): Size {
  const { a, b, c, d } = node.worldTransform();
  // What is narrow on one side, such as an open door, will be seen from the front, too.
  const scale = Math.max(Math.hypot(a, b), Math.hypot(c, d));
  // A node that starts at scale 0 will grow to its own size.
  const grown = scale < 0.01 ? 1 : scale;
  return { width: node.width * grown, height: node.height * grown };
}

/** The picture that a level plays in. */
const SCENE = 'node_fault_bg';

const nowhere = new Page('', 1, 1);

const standIn = (name: string, { width, height, slice }: Size & Pick<FrameInfo, 'slice'>) =>
  new SpriteFrame(name, { page: 0, x: 0, y: 0, w: 1, h: 1, width, height, pixels: 1, slice }, nowhere);

/** Fields named after a node, such as `btn_close`, which a screen's class binds by that name. */
function* unboundFields(node: Node): Generator<string> {
  for (const component of node.components) {
    for (const [field, value] of Object.entries(component)) {
      if (value !== undefined || !/^(btn|img|lab|view|node|red|sk|bone)_/.test(field) || node.find(field)) continue;
      yield `${nameOfClass(component)} binds "${field}", which is not below "${node.name}"`;
    }
  }
}

type SkeletonRecord = BundleManifest['skeletons'][string];

function withFramesOf(skeleton: string, { bones, slots, animations, skins }: SkeletonData): SkeletonRecord {
  const rename = (pictures: Record<string, SlotPicture>) =>
    mapValues(pictures, picture => ({ ...picture, frame: `${skeleton}/${picture.frame}` }));
  return {
    bones,
    slots: slots.map(slot => ({ ...slot, pictures: rename(slot.pictures) })),
    animations,
    skins: mapValues(skins, skin => mapValues(skin, rename)),
  };
}

const framesOf = ({ slots, skins }: SkeletonRecord): string[] =>
  [...slots.map(slot => slot.pictures), ...Object.values(skins).flatMap(skin => Object.values(skin))]
    .flatMap(pictures => Object.values(pictures))
    .map(picture => picture.frame);

const mapValues = <From, To>(record: Record<string, From>, change: (value: From) => To): Record<string, To> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));
