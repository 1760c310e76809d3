/** A man of cloth and air, as they dance in front of new shops. */
import { darker, lighter, picture, Shadow } from '#art';

/**
 * The one base colour for the lying cloth, the trunk, the arms and the head. Their folds and shine
 * come from it through darker and lighter, so a new value here recolours him in every state at
 * once. Only the yellow bands, face and grey foot stay as they are.
 */
const cloth = '#ff6a3d';

/** All that is left of him without air. */
export const dancerFlat = picture(
  140,
  46,
  <g>
    <path
      d="M4 34q-2-14 18-14 8-14 26-8 14-12 30-2 18-8 26 6 30-4 32 14 0 14-24 13H22Q6 43 4 34z"
      fill={darker(cloth, 0.25)}
    />
    <path d="M6 31q0-11 17-10 8-13 25-7 14-11 29-2 17-7 25 6 28-3 31 11 0 9-22 9H22Q7 38 6 31z" fill={cloth} />
    <path d="M46 16q10 10 4 20M84 14q-8 8 0 22" fill="none" stroke={darker(cloth, 0.25)} stroke-width="3" />
    <path d="M100 24l8 3-8 4M118 23l-6 4 7 3" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" />
    <path d="M104 35q6-4 12 0" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" />
  </g>,
);

/**
 * Kept as bare shapes because it is used twice: alone as dancerTrunk, and inside dancer, moved by
 * 30 and 88. Its middle at x 50 then lies at 80, right under the middle of the 160 wide head.
 */
const trunk = (
  <g>
    <path d="M24 130Q16 70 28 2h44q12 68 4 128z" fill={cloth} />
    <path d="M60 130q10-66 0-128h12q12 68 4 128z" fill={darker(cloth, 0.14)} />
    <path d="M32 122Q26 70 35 12" fill="none" stroke={lighter(cloth, 0.4)} stroke-width="6" stroke-linecap="round" />
    <path d="M24 92q27 8 54 0M25 56q26 8 51 0" fill="none" stroke="#ffd45e" stroke-width="9" />
    <rect x="16" y="124" width="68" height="14" rx="6" fill="#5b6478" />
  </g>
);

/**
 * The arms come first so that the body covers their inner ends. They belong to this part and swing
 * with it. The neck reaches down to y 122, while the trunk in dancer starts at 90, so the overlap
 * hides the seam.
 */
const head = (
  <g>
    <path d="M48 92Q20 86 4 50l-4-34 12-4 8 28 30 26z" fill={darker(cloth, 0.1)} />
    <path d="M112 92q28-6 44-42l4-34-12-4-8 28-30 26z" fill={darker(cloth, 0.1)} />
    <path d="M58 122Q50 60 54 34q4-22 26-22t26 22q4 26-4 88z" fill={cloth} />
    <path d="M62 14L58 0l12 8L80-4l10 12L102 0l-4 16z" transform="translate(0 5)" fill="#ffd45e" />
    <circle cx="70" cy="42" r="9" fill="#fff" />
    <circle cx="92" cy="42" r="9" fill="#fff" />
    <circle cx="72" cy="43" r="4.5" fill="#2d2320" />
    <circle cx="90" cy="43" r="4.5" fill="#2d2320" />
    <path d="M62 60h38q-2 24-19 24T62 60z" fill="#8c1f2c" />
    <path d="M64 60h34v6H65z" fill="#fff" />
  </g>
);

/**
 * Separate pictures, so that each part can be moved and scaled by itself.
 */
export const dancerShadow = picture(150, 36, <Shadow at={[75, 18]} radius={74} height={34} />);
export const dancerTrunk = picture(100, 138, trunk);
export const dancerHead = picture(160, 124, head);

/** On his way into the list. */
export const dancer = picture(
  285,
  414,
  <g transform="translate(0 10) scale(1.78)">
    <g transform="translate(30 88)">{trunk}</g>
    {head}
  </g>,
);
