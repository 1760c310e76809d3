/** Four cushions belong together. */
import { darker, Letters, lighter, type Picture, picture } from '#art';

const red = '#d8434f';

export const Cushion = ({ letter, colour = red }: { letter: string; colour?: string }) => (
  <g>
    <path d="M-46-44Q0-34 47-46 38 0 47 46 0 36-46 46-36 0-46-44z" fill={darker(colour, 0.25)} />
    <path d="M-46-48Q0-38 47-50 38-4 47 40 0 30-46 40-36-4-46-48z" fill={colour} />
    <path
      d="M-36-37Q0-30 36-38 29-4 36 29 0 21-36 29-28-4-36-37z"
      fill="none"
      stroke={lighter(colour, 0.35)}
      stroke-width="3"
      stroke-dasharray="7 5"
    />
    <Letters at={[0, -4]} size={54} fill="#ffe9a8">
      {letter}
    </Letters>
  </g>
);

/** The one that is missed. */
export const love: Picture = picture(
  100,
  100,
  <g transform="translate(50 52)">
    <Cushion letter="爱" />
  </g>,
);
