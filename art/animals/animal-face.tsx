import type { Element } from '#engine/jsx-runtime';
import { type FaceName, faces } from '../people/faces.ts';
import { headOf } from './head.tsx';
import type { Animal } from './kinds.ts';
import { partNamed } from './pictures.tsx';

interface AnimalFaceProps {
  animal: Animal;
  face?: FaceName;
  /** Of the skull. */
  width: number;
}

/** A head alone, for a drawing; the middle of its skull is at 0, 0. */
export function AnimalFace({ animal, face = 'calm', width }: AnimalFaceProps): Element {
  const { eyes, brows, mouth } = faces[face];
  return (
    <g transform={`scale(${width / animal.face.skull[0]})`}>
      {headOf(animal)}
      {['muzzle', `eyes-${eyes}`, `brows-${brows}`, `mouth-${mouth}`].map(part => partNamed(animal, part).drawing)}
    </g>
  );
}
