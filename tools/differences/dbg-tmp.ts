import { switchesOf } from '#art/differences';
import { drawParts } from './draw-parts.ts';
import { findDifferences } from './find-differences.ts';
import { findPlaces } from './places.ts';
import { Scenery } from './scenery.ts';

for (const name of process.argv.slice(2)) {
  const [place] = await findPlaces([name]);
  const switches = switchesOf(place!).map(({ looks, isRead = false, ...info }) => ({
    ...info,
    looks: looks.length,
    isRead,
  }));
  const t = Date.now();
  const all = findDifferences(await Scenery.load(await drawParts(place!)), switches);
  console.log(
    name,
    all.length,
    'jokes',
    all.filter(d => d.isJoke && !d.isGone).length,
    'gone',
    all.filter(d => d.isGone).length,
    'usual',
    all.filter(d => d.looks.includes(0) && !d.isGone).length,
    Date.now() - t,
  );
  for (const s of switches) {
    const own = all.filter(d => d.name === s.name);
    console.log('  ', s.name, s.looks, own.length, own.filter(d => !d.isGone).length, JSON.stringify(own[0]?.region));
  }
}
