/** Names in a level's clues by which nothing is found, those of clues that nobody could read, and clues that nobody finds. */
import type { CluesFound } from '#bundles/levelCom/script/told/clue-list';
import type { Clue } from '#bundles/levelCom/script/told/search';
import type { ToldLevel } from '#bundles/levelCom/script/told/told-level';
import type { Node } from '#engine/node';
import { Animation } from '#engine/widgets/animation';
import { Label } from '#engine/widgets/label';

export function* unknownInClues(root: Node): Generator<string> {
  const lists = root.getComponentsInChildren('CluesFound') as CluesFound[];
  const found = foundByRows(root);
  const known = new Set<string>();
  for (const list of lists) {
    for (const [id, clue] of list.clues.flatMap(clues => Object.entries(clues))) {
      known.add(id);
      for (const missing of missingTo(clue, id, root)) yield `clue ${id}, "${clue.name}", ${missing}`;
      if (!isLegible(clue.name, list)) yield `clue ${id}, "${clue.name}", has a name too long to be read in the list`;
      if (clue.byHand && !found.has(id) && !findsByItself(root, id))
        yield `clue ${id}, "${clue.name}", is found byHand, but no row \`finds\` it`;
    }
  }
  if (lists.length) for (const id of found) if (!known.has(id)) yield `a row finds clue ${id}, which is not there`;
}

function foundByRows(root: Node): Set<string> {
  const rows = root.components.flatMap(component => {
    const { taps = [], swipes = [], drops = [] } = component as Partial<ToldLevel>;
    return [...taps, ...swipes, ...drops].flatMap(({ takes, finds = takes }) => finds ?? []);
  });
  const written = root.components.flatMap(component => [...String(component.constructor).matchAll(ROW_FINDS)]);
  return new Set([...rows.map(String), ...written.map(([, id]) => id!)]);
}

/** In a turn's own rows. */
const ROW_FINDS = /\b(?:finds|takes): (\d+)/g;

/** The level's own code calls `find`, with that number or one that only the code knows. */
const findsByItself = (root: Node, id: string): boolean =>
  root.components.some(component => RegExp(`\\.find\\((?:${id}\\b|[a-z])`, 'i').test(String(component.constructor)));

function* missingTo(clue: Clue, id: string, root: Node): Generator<string> {
  const { revealedBy, behind, opens, closeUp, lookFor, thought, byHand } = clue;
  const scene = scenesOf(root).find(scene => scene.find(`clickParentRoot/${id}`));
  if (!scene && !byHand) yield 'has no <Spot>';
  for (const name of [revealedBy, behind]) {
    if (name && !(scene ?? root).find(name)) yield `waits for "${name}", which is not in its scene`;
  }
  const page = closeUp && root.find(closeUp);
  if (closeUp && !page) yield `has the close-up "${closeUp}", which is not there`;
  if (page && lookFor && !page.find(lookFor)) yield `is "${lookFor}" on "${closeUp}", which is not there`;
  const thing = root.find(`thing_${id}`)?.getComponent(Animation);
  if (opens && !thing?.clips[opens]) yield `opens by "${opens}", a clip that "thing_${id}" does not have`;
  if (thought && !root.find('thought')) yield 'has a thought, but there is no <Paper name="thought">';
}

/** In design units, of which a phone is 750 wide. */
const SMALLEST_LETTERS = 18;

function isLegible(name: string, { findGridNode }: CluesFound): boolean {
  const label = findGridNode.children[0]!.child('name')!.getComponent(Label)!;
  label.text = name;
  return label.shownSize >= SMALLEST_LETTERS;
}

const scenesOf = (root: Node): Node[] => root.find('bgRoot')?.children ?? [root];
