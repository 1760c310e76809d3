/** The cards that are joined in the matching levels, in the colours of their scene. */
import { darker, type Picture, picture } from '#art';

interface Style {
  paper: string;
  edge: string;
  /** Of the icon on cards that can be heard. */
  voice: string;
}

const CORNER = 20;

const card = (paper: string, edge: string): Picture => ({
  ...picture(
    80,
    64,
    <g>
      <rect width="80" height="64" rx={CORNER} fill={darker(edge, 0.3)} />
      <rect width="80" height="58" rx={CORNER} fill={edge} />
      <rect x="4" y="4" width="72" height="50" rx={CORNER - 4} fill={paper} />
    </g>,
  ),
  slice: [CORNER + 2, CORNER + 2, CORNER + 2, CORNER + 6],
});

/** Somebody speaks. */
const voice = (colour: string, part: 'mouth' | 'waves'): Picture =>
  picture(
    44,
    44,
    part === 'mouth' ? (
      <path d="M5 16h8l11-10v32L13 28H5z" fill={colour} stroke={colour} stroke-width="4" stroke-linejoin="round" />
    ) : (
      <path d="M30 15q5 7 0 14M35 9q10 13 0 26" fill="none" stroke={colour} stroke-width="4" stroke-linecap="round" />
    ),
  );

/** A joined card is tinted with the colour of its line, so the chosen one is white, with an edge that the tint makes a darker shade. */
export const matchCards = ({ paper, edge, voice: colour }: Style): Record<string, Picture> => ({
  'image/lxccbtn_anniu_01': card('#ffffff', '#a0a0a0'),
  'image/lxccbtn_anniu_03': card(paper, edge),
  'image/lxccele_yuying_01': voice(colour, 'mouth'),
  'image/lxccele_yuying_02': voice(colour, 'waves'),
});
