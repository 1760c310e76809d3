/** The places of spot the difference, by name: each is a bundle of its own. */
import type { Place } from '#art/differences';
import { filesIn } from '../bundles/files.ts';
import { projectFolder } from '../bundles/paths.ts';

const START = 'difference_';

export interface NamedPlace extends Place {
  name: string;
}

/** Those of the given names; all when there are none. */
export async function findPlaces(names: string[] = []): Promise<NamedPlace[]> {
  const found = (await filesIn('bundles')).flatMap(file => {
    const [, name] = new RegExp(`/${START}(\\w+)/art\\.tsx$`).exec(file) ?? [];
    return name && (!names.length || names.includes(name)) ? [{ name, file }] : [];
  });
  return Promise.all(
    found.map(async ({ name, file }) => {
      const { place } = await import(/* @vite-ignore */ `${projectFolder}/${file}`);
      return { name, ...place };
    }),
  );
}
