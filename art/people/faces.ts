/** Feelings: eyes, brows and mouth, the mouths of speech that go with them, and a sign over the face. */
import type { brows, eyes, mouths, signs, signsAbove } from './face.tsx';

/**
 * A face holds names and no drawings. The four tables come in by a type-only import, so they serve
 * here only to check spelling: a picture renamed in face.tsx makes every face that still uses the
 * old name fail to compile.
 */
export interface Face {
  /**
   * One name stands for both eyes, so faces with unequal eyes, such as the wink, need an entry of
   * their own in the table.
   */
  eyes: keyof typeof eyes;
  /**
   * Required even where the brows say little: the even-tempered faces name 'calm' and do not leave
   * the field out.
   */
  brows: keyof typeof brows;
  /**
   * The mouth at rest, and one of the mouths of speech too. That is why haunted, with 'grin' here
   * and only 'grin' in its speech, keeps the same mouth while talking.
   */
  mouth: keyof typeof mouths;
  /** Shown in turn with the mouth while talking. */
  speech?: readonly (keyof typeof mouths)[];
  /**
   * A name from either table will do, and the name alone does not tell which one it came from.
   * Signs and faces are named apart: the sign 'cross' goes with angry and furious, while the face
   * called cross has no sign.
   */
  sign?: keyof typeof signs | keyof typeof signsAbove;
}

/**
 * With satisfies each entry is checked against Face, yet the table keeps its exact keys; annotated
 * as a Record, its keys would widen to string. Each entry also keeps just the fields written in
 * it, so code that looks one up by a FaceName must treat it as a Face before it reads speech or
 * sign.
 */
export const faces = {
  calm: { eyes: 'open', brows: 'calm', mouth: 'smile' },
  happy: { eyes: 'smiling', brows: 'up', mouth: 'laugh', speech: ['talk', 'smile'] },
  glad: { eyes: 'open', brows: 'up', mouth: 'laugh', speech: ['talk', 'smile'] },
  serious: { eyes: 'open', brows: 'calm', mouth: 'flat' },
  shocked: { eyes: 'wide', brows: 'up', mouth: 'shout', speech: ['round', 'small'] },
  surprised: { eyes: 'wide', brows: 'up', mouth: 'round', speech: ['talk', 'small'] },
  afraid: { eyes: 'tiny', brows: 'sad', mouth: 'wavy', speech: ['round', 'small'], sign: 'sweat' },
  nervous: { eyes: 'aside', brows: 'sad', mouth: 'wavy', sign: 'sweat' },
  sad: { eyes: 'down', brows: 'sad', mouth: 'sad', speech: ['small', 'sad'] },
  crying: { eyes: 'smiling', brows: 'sad', mouth: 'shout', speech: ['round', 'sad'], sign: 'tears' },
  tearful: { eyes: 'down', brows: 'sad', mouth: 'sad', speech: ['small', 'sad'], sign: 'tear' },
  cross: { eyes: 'narrow', brows: 'angry', mouth: 'sad', speech: ['teeth', 'small'] },
  angry: { eyes: 'narrow', brows: 'angry', mouth: 'teeth', speech: ['shout', 'small'], sign: 'cross' },
  furious: { eyes: 'narrow', brows: 'angry', mouth: 'shout', speech: ['teeth', 'shout'], sign: 'cross' },
  sly: { eyes: 'aside', brows: 'raised', mouth: 'smirk' },
  thirsty: { eyes: 'open', brows: 'raised', mouth: 'fangs', speech: ['fangs', 'smirk'] },
  wink: { eyes: 'wink', brows: 'up', mouth: 'smirk' },
  puzzled: { eyes: 'open', brows: 'raised', mouth: 'small' },
  thinking: { eyes: 'aside', brows: 'raised', mouth: 'flat' },
  shy: { eyes: 'down', brows: 'sad', mouth: 'smile', sign: 'blush' },
  asleep: { eyes: 'closed', brows: 'calm', mouth: 'small', sign: 'snore' },
  content: { eyes: 'closed', brows: 'up', mouth: 'smile' },
  hurt: { eyes: 'squeezed', brows: 'sad', mouth: 'teeth' },
  dizzy: { eyes: 'dizzy', brows: 'sad', mouth: 'wavy', sign: 'stars' },
  out: { eyes: 'crossed', brows: 'sad', mouth: 'round' },
  loving: { eyes: 'smiling', brows: 'up', mouth: 'laugh', speech: ['talk', 'smile'], sign: 'hearts' },
  singing: { eyes: 'closed', brows: 'up', mouth: 'laugh', speech: ['round', 'talk'], sign: 'notes' },
  wondering: { eyes: 'open', brows: 'raised', mouth: 'small', sign: 'question' },
  alarmed: { eyes: 'wide', brows: 'up', mouth: 'round', speech: ['talk', 'small'], sign: 'exclamation' },
  zapped: { eyes: 'tiny', brows: 'up', mouth: 'teeth', sign: 'bolts' },
  yawning: { eyes: 'closed', brows: 'sad', mouth: 'shout' },
  hot: { eyes: 'closed', brows: 'sad', mouth: 'talk', speech: ['talk', 'sad'], sign: 'sweat' },
  gloomy: { eyes: 'down', brows: 'sad', mouth: 'wavy', sign: 'gloom' },
  proud: { eyes: 'closed', brows: 'raised', mouth: 'smirk', speech: ['talk', 'smirk'] },
  pleading: { eyes: 'pleading', brows: 'sad', mouth: 'wavy', speech: ['small', 'sad'] },
  greedy: { eyes: 'money', brows: 'up', mouth: 'laugh', speech: ['talk', 'smile'] },
  dazed: { eyes: 'blank', brows: 'up', mouth: 'small' },
  awkward: { eyes: 'aside', brows: 'sad', mouth: 'teeth', sign: 'sweat' },
  worn: { eyes: 'down', brows: 'sad', mouth: 'tongue', sign: 'gloom' },
  freezing: { eyes: 'squeezed', brows: 'sad', mouth: 'chatter', speech: ['teeth', 'chatter'] },
  blowing: { eyes: 'closed', brows: 'sad', mouth: 'small' },
  munching: { eyes: 'open', brows: 'raised', mouth: 'munch' },
  haunted: { eyes: 'hollow', brows: 'up', mouth: 'grin', speech: ['grin'] },
  calling: { eyes: 'closed', brows: 'up', mouth: 'shout' },
  suspicious: { eyes: 'narrow', brows: 'raised', mouth: 'flat' },
} satisfies Record<string, Face>;

/**
 * Follows the table by itself: a new line in faces adds a name, and a removed one breaks its users
 * when they are compiled. It does nothing at run time.
 */
export type FaceName = keyof typeof faces;
