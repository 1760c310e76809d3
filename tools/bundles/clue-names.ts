/** Names in a level's clues by which nothing is found: such a clue can't be found either, or breaks the search. */
import type { CluesFound } from '#bundles/levelCom/script/told/clue-list';
import type { Clue } from '#bundles/levelCom/script/told/search';
import type { Node } from '#engine/node';
import { Animation } from '#engine/widgets/animation';

export function* unknownInClues(root: Node): Generator<string> {
  const lists = root.getComponentsInChildren('CluesFound') as CluesFound[];
  for (const clues of lists.flatMap(list => list.clues)) {
    for (const [id, clue] of Object.entries(clues)) {
      for (const missing of missingTo(clue, id, root)) yield `clue ${id}, "${clue.name}", ${missing}`;
    }
  }
}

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

const scenesOf = (root: Node): Node[] => root.find('bgRoot')?.children ?? [root];
