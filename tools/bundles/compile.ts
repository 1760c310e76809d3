/** Compiles one bundle folder: draws and packs its pictures, makes its sounds, and checks its prefabs. */
import { existsSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { basename } from 'node:path';
import type { BundleManifest, FrameInfo } from '#engine/assets/manifest';
import { kept, readJson, writeJson } from './cache.ts';
import { namesRegisteredTwice } from './class-names.ts';
import type { BundleSources, Findings, PictureOrder } from './collect.ts';
import type { Pixels } from './draw.ts';
import { filesIn, isTest, stampOf } from './files.ts';
import { stageOf } from './first-files.ts';
import { isLevel, levelCards } from './folders.ts';
import { buildForNode } from './node-build.ts';
import { groupByUse, liesAlone, PAGE_LIMIT, type Page, pack } from './pack.ts';
import { cacheFolder, projectFolder } from './paths.ts';
import { isLine, linesOf, recordingOf } from './recordings.ts';
import { unknownSounds } from './sound-names.ts';
import { type MadeSound, packSounds } from './sound-packs.ts';
import { inTurns } from './turns.ts';
import { run, tool } from './workers.ts';

/** Its addresses are paths of files in the cache. */
export interface CompiledBundle {
  manifest: BundleManifest;
  /** Paths of the modules with prefabs and of the data files, without their endings; see also `nameOfPrefab`. */
  prefabs: string[];
  data: string[];
  /** Every file that had a say in it, from the project folder. */
  sources: string[];
  /** Spoken lines without a recording: the synthesiser stands in. */
  waitingLines: number;
}

export class BundleError extends Error {
  constructor(folder: string, problems: string[]) {
    super(`${folder} does not compile:\n${problems.map(problem => `  ${problem}`).join('\n')}`);
  }
}

const underWay = new Map<string, Promise<CompiledBundle>>();
/** Enough to keep every thread busy; the code and pictures of more would only fill the memory. */
const fewAtATime = inTurns(8);

/** `folder` is given from the project folder. Unless something has changed, the result is that of the last time. */
export function compileBundle(folder: string): Promise<CompiledBundle> {
  const bundle = underWay.get(folder) ?? fewAtATime(() => compile(folder)).finally(() => underWay.delete(folder));
  underWay.set(folder, bundle);
  return bundle;
}

async function compile(folder: string): Promise<CompiledBundle> {
  const record = `${cacheFolder}/bundles/${folder.replaceAll('/', '-')}.json`;
  const old = await readJson<{ stamp: string; bundle: CompiledBundle }>(record);
  if (old && old.stamp === (await stampFor(folder, old.bundle.sources))) return old.bundle;

  const files = await filesIn(folder);
  const { findings, sources } = await evaluate(folder, files);
  // Also those that are not there yet: the bundle is compiled anew once they are.
  const recordings = linesOf(findings.sounds, pathsOf(folder, files, RECORDING)).map(recordingOf);
  sources.push(...recordings);
  const stamp = await stampFor(folder, sources);
  if (findings.problems.length) throw new BundleError(folder, findings.problems);
  const [pictures, sounds] = await Promise.all([makePictures(folder, findings), makeSounds(folder, files, findings)]);
  const bundle: CompiledBundle = {
    manifest: { ...pictures, ...(await packSounds(sounds, findings.sounds)), skeletons: findings.skeletons },
    prefabs: Object.keys(findings.prefabs),
    data: pathsOf(folder, files, /\.json$/),
    sources,
    waitingLines: recordings.filter(file => !existsSync(`${projectFolder}/${file}`)).length,
  };
  await writeJson(record, { stamp, bundle });
  return bundle;
}

async function stampFor(folder: string, sources: string[]): Promise<string> {
  const files = [
    ...sources,
    ...(await filesIn(folder)),
    ...(await filesIn('tools/bundles')),
    ...(await filesIn('tools/sound')),
    ...cardsIn(folder).values(),
  ];
  return stampOf([...new Set(files)]);
}

// ---- what the bundle holds

/** The lists show the cards of levels that are not loaded yet, so these lie in a bundle that always is. */
const cardsIn = (folder: string) => (folder === 'bundles/levelCom' ? levelCards() : new Map<string, string>());

const PICTURE = /\.(svg|png|webp)$/;
export const RECORDING = /\.(mp3|ogg|wav)$/;

const pathIn = (folder: string, file: string) => file.slice(folder.length + 1).replace(/\.\w+$/, '');

/** The game opens a screen by its id, wherever below `screens` it lies; all other prefabs are called as their paths. */
export const nameOfPrefab = (path: string) => path.replace(/^screens\/(.*\/)?/, 'Prefabs_panel/');

export const pathsOf = (folder: string, files: string[], ending: RegExp) =>
  files.filter(file => ending.test(file)).map(file => pathIn(folder, file));

async function evaluate(folder: string, files: string[]): Promise<{ findings: Findings; sources: string[] }> {
  const pictureFiles = await measurePictures(folder, files);
  const code = evaluationCode(folder, files, pictureFiles);
  try {
    const module = await buildForNode(`${folder.replaceAll('/', '-')}-${process.pid}`, code);
    const findings = await run<Findings>({ file: module.file, call: 'findings', args: [] }, { once: true });
    await rm(module.file);
    for (const { name, files } of await namesRegisteredTwice(module.sources)) {
      findings.problems.push(`${files.join(' and ')}: both register a class as ${name}`);
    }
    const sounds = [...Object.keys(findings.sounds), ...pathsOf(folder, files, RECORDING)];
    // None at all: then `sounds.ts` has a fault of its own.
    if (isLevel(basename(folder)) && sounds.length) findings.problems.push(...(await unknownSounds(files, sounds)));
    const names = Object.keys(findings.prefabs).map(nameOfPrefab);
    const twice = names.filter((name, index) => names.indexOf(name) < index);
    findings.problems.push(...twice.map(name => `${folder}: two prefabs are called ${name}`));
    return { findings, sources: module.sources };
  } catch (error) {
    throw new BundleError(folder, [(error as Error).message]);
  }
}

async function measurePictures(folder: string, files: string[]): Promise<BundleSources['pictureFiles']> {
  const pictures = files.filter(file => PICTURE.test(file));
  if (!pictures.length) return {};
  const drawing = await tool<typeof import('./draw.ts')>('tools/bundles/draw.ts');
  const measured = pictures.map(async file => {
    const path = `${projectFolder}/${file}`;
    return [pathIn(folder, file), { file: path, ...(await drawing.run('measureFile', path)) }] as const;
  });
  return Object.fromEntries(await Promise.all(measured));
}

/** A module that hands all of the bundle's modules to the collector. */
function evaluationCode(folder: string, files: string[], pictureFiles: BundleSources['pictureFiles']): string {
  const load = (file: string) => `() => import(${JSON.stringify(`./${file}`)})`;
  const one = (name: string) => (files.includes(`${folder}/${name}`) ? load(`${folder}/${name}`) : 'undefined');
  const all = (chosen: string[]) =>
    `{ ${chosen.map(file => `${JSON.stringify(pathIn(folder, file))}: ${load(file)}`).join(', ')} }`;
  const trees = files.filter(file => file.endsWith('.tsx') && !isTest(file) && file !== `${folder}/art.tsx`);
  return `
    import { collect } from './tools/bundles/collect.ts';
    export const findings = () => collect({
      folder: ${JSON.stringify(folder)},
      trees: ${all(trees)},
      art: ${one('art.tsx')},
      cards: { ${[...cardsIn(folder)].map(([level, file]) => `${level}: ${load(file)}`).join(', ')} },
      sounds: ${one('sounds.ts')},
      check: ${one('check.ts')},
      data: ${all(files.filter(file => file.endsWith('.json')))},
      pictureFiles: ${JSON.stringify(pictureFiles)},
      soundFiles: ${JSON.stringify(pathsOf(folder, files, RECORDING))},
    });`;
}

// ---- pictures

interface DrawnPicture extends Pixels {
  file: string;
  isCoarse: boolean;
  names: string[];
}

interface Layout extends Pick<BundleManifest, 'frames' | 'prefabPages'> {
  packed: Page<DrawnPicture>[];
}

/** Pixels per design unit. Phones show little more than one; levels are looked at from near. */
const SHARP = 1.5;
const LEVEL_SHARP = [2, 1.75, 1.5, 1.25, 1.1, 1, 0.9, 0.8];
/** Players see that pictures are coarser than this. */
const SHARP_ENOUGH = 1;
/** What a level may take of the graphics chip, in bytes: rich ones are drawn less sharp to stay below it. */
const LEVEL_MEMORY = 58e6;

async function makePictures(
  folder: string,
  findings: Findings,
): Promise<Pick<BundleManifest, 'pages' | 'frames' | 'prefabPages'>> {
  const { packed, frames, prefabPages } = isLevel(basename(folder))
    ? await layOutLevel(folder, findings)
    : await layOut(folder, findings, SHARP);
  return { pages: await writePages(folder, packed), frames, prefabPages };
}

async function layOutLevel(folder: string, findings: Findings): Promise<Layout> {
  for (const sharpness of LEVEL_SHARP) {
    const layout = await layOut(folder, findings, sharpness);
    if (memoryOf(layout, findings.alone) > LEVEL_MEMORY) continue;
    if (sharpness < SHARP_ENOUGH) console.warn(`${folder}: it has so many pictures that all of them are blurred`);
    return layout;
  }
  throw new BundleError(folder, [`its pictures take more than ${LEVEL_MEMORY / 1e6} MB of the graphics chip`]);
}

/** Pictures that are loaded one by one also leave one by one. */
function memoryOf({ packed, frames, prefabPages }: Layout, alone: string[]): number {
  const byCode = Object.keys(frames).filter(name => !liesAlone(name, alone));
  const pages = new Set([...Object.values(prefabPages).flat(), ...byCode.map(name => frames[name]!.page)]);
  return [...pages].reduce((sum, page) => sum + packed[page]!.width * packed[page]!.height * 4, 0);
}

async function layOut(folder: string, { pictures, prefabs, alone }: Findings, sharpness: number): Promise<Layout> {
  const drawn = await Promise.all(
    Object.entries(pictures).map(async ([name, order]) => [name, await draw(order, sharpness)] as const),
  );
  const pictureOf = new Map(drawn);
  const use = { prefabs, stageOf: (path: string) => stageOf(basename(folder), nameOfPrefab(path)), alone };
  const packed = groupByUse(Object.keys(pictures), use).flatMap(names => {
    // The same drawing under several names lies on the page once.
    const unique = new Map<string, DrawnPicture>();
    for (const name of names) {
      const picture = pictureOf.get(name)!;
      const known = unique.get(picture.file);
      if (known) known.names.push(name);
      else unique.set(picture.file, { ...picture, isCoarse: pictures[name]!.zoom < 1, names: [name] });
    }
    return pack([...unique.values()]);
  });

  const frames: Record<string, FrameInfo> = {};
  for (const [page, { places }] of packed.entries()) {
    for (const { item, x, y } of places) {
      for (const name of item.names) frames[name] = frameInfo(pictures[name]!, item, page, x, y);
    }
  }
  const pagesOf = (names: string[]) => [...new Set(names.map(name => frames[name]!.page))].sort((a, b) => a - b);
  return {
    packed,
    frames,
    prefabPages: Object.fromEntries(
      Object.entries(prefabs).map(([path, names]) => [nameOfPrefab(path), pagesOf(names)]),
    ),
  };
}

async function draw(order: PictureOrder, sharpness: number): Promise<Pixels & { file: string }> {
  const { svg, file: source, width, height, zoom } = order;
  const drawing = await tool<typeof import('./draw.ts')>('tools/bundles/draw.ts');
  const scale = Math.min(sharpness * zoom, (PAGE_LIMIT - 1) / Math.max(width, height));
  const content = svg ?? (await stampOf([source!.slice(projectFolder.length + 1)]));
  return kept('pictures', [drawing.version, content, scale], async file => {
    const pixels = svg
      ? await drawing.run('drawSvg', svg, scale, file)
      : await drawing.run('drawFile', source!, scale, file);
    return { ...pixels, file };
  });
}

function frameInfo(order: PictureOrder, drawn: DrawnPicture, page: number, x: number, y: number): FrameInfo {
  const { scale, left, top, width, height } = drawn;
  return {
    page,
    x,
    y,
    w: width,
    h: height,
    width: order.width,
    height: order.height,
    pixels: scale,
    ...(left && { left: left / scale }),
    ...(top && { top: top / scale }),
    ...(order.slice && { slice: order.slice }),
  };
}

/** What a level's pictures may weigh. Rich ones are written a little coarser to stay below it. */
const LEVEL_WEIGHT = 1_500_000;
const QUALITIES = [88, 80, 70, 60];

async function writePages(folder: string, packed: Page<DrawnPicture>[]): Promise<BundleManifest['pages']> {
  const limit = isLevel(basename(folder)) ? LEVEL_WEIGHT : Number.POSITIVE_INFINITY;
  let pages: Awaited<ReturnType<typeof writePage>>[] = [];
  let weight = 0;
  for (const quality of QUALITIES) {
    pages = await Promise.all(packed.map(page => writePage(page, quality)));
    weight = pages.reduce((sum, page) => sum + page.bytes, 0);
    if (weight <= limit) break;
  }
  if (weight > limit) console.warn(`${folder}: its pictures weigh ${(weight / 1e6).toFixed(1)} MB`);
  return pages.map(({ url, width, height }) => ({ url, width, height }));
}

async function writePage({ width, height, places }: Page<DrawnPicture>, quality: number) {
  const writer = await tool<typeof import('./page.ts')>('tools/bundles/page.ts');
  const pictures = places.map(({ item: { file, width, height, isCoarse }, x, y }) => {
    return { file, width, height, x, y, isCoarse };
  });
  const order = { width, height, pictures };
  return kept('pages', [writer.version, order, quality], async file => {
    const url = `${file}.webp`;
    return { url, width, height, bytes: await writer.run('writePage', order, quality, url) };
  });
}

// ---- sounds

async function makeSounds(folder: string, files: string[], findings: Findings): Promise<Record<string, MadeSound>> {
  const recordings = files.filter(file => RECORDING.test(file));
  const recorded = new Set(recordings.map(file => pathIn(folder, file)));
  const declared = Object.entries(findings.sounds).filter(([name]) => !recorded.has(name));
  if (!declared.length && !recordings.length) return {};
  const maker = await tool<typeof import('./sounds.ts')>('tools/bundles/sounds.ts');
  const sounds = [
    ...declared.map(async ([name, sound]) => {
      const recording = isLine(sound) && `${projectFolder}/${recordingOf(sound)}`;
      if (recording && existsSync(recording)) {
        return [name, { url: recording, seconds: await maker.run('measureSound', recording) }] as const;
      }
      const made = await kept('sounds', [maker.version, sound], async file => {
        const url = `${file}.mp3`;
        return { url, seconds: await maker.run('writeSound', sound, url) };
      });
      return [name, made] as const;
    }),
    ...recordings.map(async file => {
      const url = `${projectFolder}/${file}`;
      return [pathIn(folder, file), { url, seconds: await maker.run('measureSound', url) }] as const;
    }),
  ];
  return Object.fromEntries(await Promise.all(sounds));
}
