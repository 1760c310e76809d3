/**
 * Things that are wrong in the picture are circled, and their pictures fill the strip of the level screen; the last one is
 * the end of the turn, not of the level:
 *
 *     await story.turn(faults('inKitchen', { 1: lines.gas, 2: [lines.knife, lines.whoseKnife] }));
 *
 * The node of that name holds a `<Fault>` for each, with the pictures "image/fault/1" …
 */
import type { SpokenLine } from '#art/sound/lines';
import { type Beat, levelScreen, type Turn } from '#game';
import { toastScreen } from '#game/screens/toast-screen';
import { nodeOf } from '../drops.ts';
import type { ToldLevel } from './told-level.ts';

const WAITS = 1;

interface More {
  hint?: number;
  /** Names of nodes of further faults, which lie elsewhere in the scene. */
  more?: readonly string[];
  /** What the scene does about a find. */
  onFind?: (id: number) => void;
}

/** A remark can go on with what somebody else says to it. */
type Remarks = Readonly<Record<number, SpokenLine | readonly SpokenLine[]>>;

export function faults(
  group: string,
  lines: Remarks = {},
  { hint, more = [], onFind }: More = {},
): Turn<void, ToldLevel> {
  let level: ToldLevel;
  let done: (answer: void) => void;
  let talk: Beat | null = null;
  let last: readonly SpokenLine[] = [];
  const found = new Set<number>();
  const isLeft = (id: number) => !!level.fault_obj[id]?.every(({ flag }) => flag === WAITS);
  const newlyFound = () =>
    Object.keys(level.fault_obj)
      .map(Number)
      .filter(id => !found.has(id) && !isLeft(id));
  const discuss = (said: readonly SpokenLine[]) => {
    talk?.cancel();
    talk = level.aside(async beat => {
      for (const line of said) await beat.say(line);
    });
  };
  return {
    hint,
    isSearch: true,
    begin(of, whenDone) {
      level = of;
      done = whenDone;
      const places = nodeOf(level.scene, group);
      places.active = true;
      level.initFaultGroup(places);
      for (const name of more) level.addFault(nodeOf(level.scene, name));
    },
    tap(point) {
      const places = [...found].flatMap(id => level.fault_obj[id]!);
      const isFound = places.some(({ node }) => node.worldBox().contains(point));
      if (isFound) toastScreen()?.showMoneyTip('已经找到啦', point);
      return isFound;
    },
    pass() {
      for (const id of newlyFound()) {
        found.add(id);
        last = [lines[id] ?? []].flat();
        onFind?.(id);
        if (!levelScreen().checkOver()) discuss(last);
      }
      if (levelScreen().checkOver()) done();
    },
    isFound: id => found.has(id),
    left: () =>
      Object.values(level.fault_obj)
        .flat()
        .filter(({ flag, node }) => flag === WAITS && node.isActive)
        .map(({ node }) => node.worldBox()),
    async close(beat: Beat) {
      talk?.cancel();
      for (const line of last) await beat.say(line);
      nodeOf(level.scene, group).active = false;
      // The clock stands still as long as the strip is full.
      level.initFaultGroup(null);
    },
  };
}
