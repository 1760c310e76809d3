/** Sheets for the artist's own eyes: everything of one kind side by side. */
import type { Element } from '#engine/jsx-runtime';
import { controls } from '../controls/index.ts';
import { Cropped } from '../cropped.tsx';
import { libraryPicture } from '../library.ts';
import { type Picture, picture } from '../picture.ts';
import { drawnProps } from '../props/drawn.ts';
import { type PropName, prop, propNames } from '../props.tsx';
import { type PlaceName, places } from '../rooms/places.ts';
import { Room } from '../rooms/room.tsx';
import { townGround, townLogo, townSky } from '../scenes/town.tsx';
import { letterFont } from '../text.tsx';
import { unknownName } from '../unknown-name.ts';
import { furnished } from './furnished.tsx';

interface Exhibit {
  title: string;
  picture: Picture;
}

export function propSheet(words: string[]): Picture {
  // One matching word is enough. Without any words nothing matches, and the error below is thrown.
  const names = propNames().filter(name => words.some(word => name.includes(word)) && !name.includes('skin-tone'));
  if (!names.length) throw unknownName('prop', words.join(' '), propNames());
  // Anything beyond the first 200 names is dropped without notice.
  return arrange(names.slice(0, 200).map(name => ({ title: name, picture: prop(name as PropName, 110) })));
}

/** One picture alone comes as it is, so that places on it can be read off. */
export function bundleSheet(pictures: Record<string, Picture>, words: string[]): Picture {
  // Here, unlike for props, no words means all the pictures.
  const chosen = Object.entries(pictures).filter(([name]) => !words.length || words.some(word => name.includes(word)));
  if (!chosen.length) throw unknownName('picture', words.join(' '), Object.keys(pictures));
  if (chosen.length === 1) return chosen[0]![1];
  return arrange(chosen.map(([title, picture]) => ({ title, picture })));
}

const controlSheet = () =>
  arrange(
    Object.entries(controls).flatMap(([kind, { styles, size }]) =>
      styles.map(style => {
        // Controls higher than 300 are asked for at 300x260 to keep their row low. The title is
        // the very name given to the library, so it can be copied from the sheet.
        const shown = size.height > 300 ? `${kind}:${style}:300x260` : `${kind}:${style}`;
        return { title: shown, picture: libraryPicture(shown) };
      }),
    ),
  );

/**
 * Rooms are drawn at 750 by 920 and halved, which gives the 375 by 460 of each picture.
 */
const roomSheet = () =>
  arrange(
    Object.keys(places).map(place => ({
      title: place,
      picture: picture(
        375,
        460,
        <g transform="scale(.5)">
          <Room place={place as PlaceName} width={750} height={920} />
        </g>,
      ),
    })),
    2000,
  );

/**
 * No size is passed, so each thing comes in its default one.
 */
const thingSheet = () =>
  arrange(
    Object.keys(drawnProps).map(name => ({ title: name, picture: prop(name as PropName) })),
    2600,
  );

/**
 * Things may stick out of a scene, so each is cropped to its box and cannot spill over its
 * neighbours.
 */
const furnishedSheet = () =>
  arrange(
    Object.entries(furnished).map(([title, draw]) => ({
      title,
      picture: picture(
        450,
        552,
        <Cropped size={[450, 552]}>
          <g transform="scale(.6)">{draw()}</g>
        </Cropped>,
      ),
    })),
    1960,
  );

/**
 * Sky, ground and logo are painted in this order, each over the one before.
 */
const startSheet = (): Picture =>
  picture(
    1000,
    1700,
    <g>
      {townSky().drawing}
      <g transform="translate(0 740)">{townGround().drawing}</g>
      <g transform="translate(150 480)">{townLogo().drawing}</g>
    </g>,
  );

const sheets: Record<string, () => Picture> = {
  controls: controlSheet,
  rooms: roomSheet,
  things: thingSheet,
  furnished: furnishedSheet,
  start: startSheet,
};

export function sheet(kind = 'controls'): Picture {
  const draw = sheets[kind];
  if (!draw) throw new Error(`no sheet "${kind}"; there is ${Object.keys(sheets).join(', ')}, prop WORD…`);
  return draw();
}

/** Rows from left to right, each as high as its tallest picture. */
function arrange(exhibits: Exhibit[], width = 1500): Picture {
  const gap = 24;
  const placed: Element[] = [];
  // The corner of the next picture, and the height of the tallest one so far in this row.
  let [x, y, row] = [gap, gap, 0];
  for (const { title, picture } of exhibits) {
    // With a width of 1500, pictures 110 wide and short titles, x grows by 134: the eleventh
    // starts at 1364 and fits, the twelfth would end at 1608 and opens a new row. The doubled gap
    // leaves room for the titles.
    if (x + picture.width > width) [x, y, row] = [gap, y + row + gap * 2, 0];
    placed.push(
      <g transform={`translate(${x} ${y})`}>
        {picture.drawing}
        <text y={picture.height + 20} font-family={letterFont} font-size="15" fill="#5b3a29">
          {title}
        </text>
      </g>,
    );
    // Reckons 8 units a letter, so that a title longer than its picture does not run into the
    // next.
    x += Math.max(picture.width, title.length * 8) + gap;
    row = Math.max(row, picture.height);
  }
  // The last row is never closed in the loop, so its height is added here.
  const height = y + row + gap * 2;
  return {
    width,
    height,
    drawing: (
      <g>
        <rect width={width} height={height} fill="#e9d3b4" />
        {placed}
      </g>
    ),
  };
}
