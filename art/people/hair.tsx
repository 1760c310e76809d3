/** Hair, beards and hats, in the space of the avatars' heads. */
import type { Element } from '#engine/jsx-runtime';
import { darker, lighter } from '../palette.ts';
import { avatarLayer } from './avatar.tsx';

/**
 * The colour goes into fills and strokes and also through darker and lighter, so it must be in a
 * form that those two accept. A drawing that needs no colour may leave the parameter out and still
 * fit this type, as none, stubble and chef do.
 */
type Draw = (colour: string) => Element;

/**
 * Draws its child twice, the second time flipped about the middle of the head: x becomes 768 - x,
 * so a point at 230 lands at 538 while 384 stays where it is. It takes a single element, so
 * several shapes have to be wrapped in a group first. Where both halves meet, the flipped one lies
 * on top.
 */
const Mirrored = ({ children }: { children: Element }) => (
  <>
    {children}
    <g transform="translate(768 0) scale(-1 1)">{children}</g>
  </>
);

/** What lies on the forehead and over the ears. */
export const frontHair = {
  // The word hair has two uses here: in the first argument it picks the shape, in the second it
  // gives the colour.
  bun: colour => avatarLayer({ hair: 'bun' }, { hair: colour }),
  // The key is the name used by callers, the string is the avatars' own name for the shape. They
  // may differ, as here, and the string must stay spelled exactly as the avatars have it.
  parted: colour => avatarLayer({ hair: 'sideComed' }, { hair: colour }),
  spiky: colour => avatarLayer({ hair: 'spiky' }, { hair: colour }),
  short: colour => avatarLayer({ hair: 'undercut' }, { hair: colour }),
  // The outline is closed and even at the sides, from 212 to 556 with its top at 84, but its lower
  // edge rises to a point at 406, a little right of the middle, so that the hair falls to both
  // sides unevenly. The lighter streak comes second because it has to lie on the hair.
  fringe: colour => (
    <g>
      <path
        d="M212 474C168 270 214 84 384 84s216 186 172 390c-14-30-26-74-28-122-52-4-96-24-122-62-34 42-100 64-166 62-2 48-14 92-28 122z"
        fill={colour}
      />
      <path d="M284 156c42-34 118-44 176-18-60-10-120-4-176 18z" fill={lighter(colour, 0.22)} />
    </g>
  ),
  // The two dark lines start at 332 and 444, both at height 358, which are exactly the points
  // where the lower edge passes from one lock to the next. If that edge is moved, the lines must
  // move with it or the locks no longer look parted.
  bangs: colour => (
    <g>
      <path
        d="M208 470C164 268 214 82 384 82s220 186 176 388c-18-28-28-70-30-116-36 14-64 14-86 4-24 12-86 14-112 0-30 12-60 10-94-4-2 46-12 88-30 116z"
        fill={colour}
      />
      <path
        d="M332 358c-4-30 0-58 10-82M444 358c4-30 0-58-10-82"
        stroke={darker(colour, 0.35)}
        stroke-width="5"
        fill="none"
        stroke-linecap="round"
      />
      <path d="M270 176c46-46 150-60 220-20-72-14-150-10-220 20z" fill={lighter(colour, 0.22)} />
    </g>
  ),
  // The hem is one shallow curve from 522 back to 246. Its ends lie at 324 and its control points
  // 22 lower, so it sags by three quarters of that, to about 340 in the middle.
  bowl: colour => (
    <g>
      <path
        d="M216 372C188 208 246 96 384 96s196 112 168 276c-18-14-26-30-30-48-80 22-196 22-276 0-4 18-12 34-30 48z"
        fill={colour}
      />
      <path d="M296 168c42-28 112-34 160-14-52-6-106-2-160 14z" fill={lighter(colour, 0.2)} />
    </g>
  ),
  // The path is a plain cap that fills the gaps between the circles; without it the head would
  // show through. Thirteen curls then run around the outline and five more across the forehead.
  // They all take their colour from the group, so none sets its own.
  curls: colour => (
    <g fill={colour}>
      <path d="M214 400C190 240 240 130 384 130s194 110 170 270c-20-40-36-80-40-110-70 10-190 10-260 0-4 30-20 70-40 110z" />
      {[...Array(13)].map((_, i) => {
        // Degrees from the crown of the head, turned into radians for Math.sin and Math.cos. The
        // index 6 gives 0, the top, and the ends 0 and 12 give -105 and 105, a little below the
        // level of the centre on each side.
        const turn = ((i - 6) * 17.5 * Math.PI) / 180;
        // Sine goes to x and minus cosine to y, because the angle starts at the top and y grows
        // downwards. For i = 6 that is (384, 126), for i = 0 about (218, 353). The radius
        // alternates between 48 and 54, so that the edge looks less regular.
        return <circle cx={384 + Math.sin(turn) * 172} cy={306 - Math.cos(turn) * 180} r={48 + (i % 2) * 6} />;
      })}
      {[268, 326, 384, 442, 500].map((x, i) => (
        <circle cx={x} cy={i % 2 ? 246 : 258} r="40" />
      ))}
    </g>
  ),
  // The white patch is a shine on the bare skin and ignores the hair colour. It stays outside
  // Mirrored, since light falls from one side only, while the tuft over the ear is drawn once on
  // the left and doubled.
  bald: colour => (
    <g>
      <path d="M300 196c26-24 70-32 104-22-36 0-70 6-104 22z" fill="#fff" opacity=".5" />
      <Mirrored>
        <path d="M230 416c-34-30-40-98-14-142 10 20 22 30 28 46 4 34-2 70-14 96z" fill={colour} />
      </Mirrored>
    </g>
  ),
  /** The first curl. */
  tuft: colour => (
    <g fill="none" stroke={colour} stroke-linecap="round">
      <path d="M372 196c-26-60 8-104 50-90 34 14 24 62-12 54" stroke-width="26" />
      <path d="M384 196c4-34-26-52-58-40" stroke-width="20" />
    </g>
  ),
  /** Parted in the middle, with a curtain on each side. */
  curtains: colour => (
    <g>
      <path
        d="M222 384C180 210 244 92 384 88c140 4 204 122 162 296-16-20-26-52-30-88-60-16-110-62-132-132-22 70-72 116-132 132-4 36-14 68-30 88z"
        fill={colour}
      />
      <path d="M384 92c-6 24-6 48 0 72 6-24 6-48 0-72z" fill={darker(colour, 0.35)} />
      <path
        d="M276 176c20-34 52-54 84-60-30 22-50 46-62 76zM492 176c-20-34-52-54-84-60 30 22 50 46 62 76z"
        fill={lighter(colour, 0.22)}
      />
    </g>
  ),
  /** A few strands have to do for the whole head. */
  combover: colour => (
    <g>
      <path d="M300 196c26-24 70-32 104-22-36 0-70 6-104 22z" fill="#fff" opacity=".5" />
      <Mirrored>
        <path d="M234 424c-40-24-44-96-16-134 12 18 24 28 30 44 4 34-2 64-14 90z" fill={colour} />
      </Mirrored>
      <g fill="none" stroke={colour} stroke-width="13" stroke-linecap="round">
        <path d="M222 296c30-112 176-176 268-128M224 276c44-106 150-152 236-132M236 246c50-74 110-102 176-100" />
        <path d="M490 168c20 6 34 2 44-12" />
      </g>
    </g>
  ),
  /** She means to look her best tonight. */
  curlers: colour => (
    <g>
      <path
        d="M216 404C186 250 226 116 384 112s198 138 168 292c-18-26-30-62-34-98-80 18-188 18-268 0-4 36-16 72-34 98z"
        fill={colour}
      />
      {[-64, -38, -13, 13, 38, 64].map((turn, i) => (
        <g transform={`rotate(${turn} 384 330)`}>
          <rect x="350" y="82" width="68" height="62" rx="28" fill={i % 2 ? '#f58bb0' : '#7fcbe0'} />
          <path
            d="M364 96v34M384 92v42M404 96v34"
            stroke="#fff"
            stroke-opacity=".6"
            stroke-width="7"
            stroke-linecap="round"
          />
        </g>
      ))}
      {[300, 384, 468].map((x, i) => (
        <g>
          <rect x={x - 38} y="196" width="76" height="54" rx="26" fill={i % 2 ? '#f58bb0' : '#7fcbe0'} />
          <path
            d={`M${x - 20} 208v30M${x} 206v34M${x + 20} 208v30`}
            stroke="#fff"
            stroke-opacity=".6"
            stroke-width="7"
            stroke-linecap="round"
          />
        </g>
      ))}
    </g>
  ),
  /** Out of the water: flat on the head, and in strands on the face. */
  wet: colour => (
    <g>
      <path
        d="M222 476C186 290 226 104 384 104s198 186 162 372c-10-22-18-48-20-78-6-40-10-66-30-104-8 34-22 56-40 70 2-34-2-62-12-88-18 44-56 70-92 84 10-26 12-46 8-66-34 30-70 52-98 62 0 14-4 28-14 40-2 30-14 58-26 80z"
        fill={colour}
      />
      <path
        d="M300 178c30-28 66-38 104-34M262 236c6-24 16-40 32-54M512 250c-4-26-14-46-30-62"
        fill="none"
        stroke={lighter(colour, 0.4)}
        stroke-width="10"
        stroke-linecap="round"
      />
      <path
        d="M384 108c-8 40-30 90-66 130M392 108c14 44 34 84 62 118"
        fill="none"
        stroke={darker(colour, 0.34)}
        stroke-width="6"
        stroke-linecap="round"
      />
    </g>
  ),
  // An empty group is still an Element, so a head without front hair can be drawn the same way as
  // the others, with no special case.
  none: () => <g />,
} satisfies Record<string, Draw>;

/** What hangs behind the head and the shoulders. */
export const rearHair = {
  // The shape is asked for as rearHair, but its colour is still handed over as hair: the second
  // argument has no separate entry for the back.
  shoulder: colour => avatarLayer({ rearHair: 'shoulderHigh' }, { hair: colour }),
  // Nothing here ties the back to the front. To make them match, the same colour has to be given
  // to both drawings.
  neck: colour => avatarLayer({ rearHair: 'neckHigh' }, { hair: colour }),
  // The dark shape comes last and is the shaded inside of the hair behind the neck, from 262 to
  // 506. The two strands start at 250 and 518, just outside it, and would be covered if they were
  // moved inwards.
  long: colour => (
    <g>
      <path
        d="M212 380c-4 120-30 200-44 300-10 76 4 130 40 152 22-6 34-16 42-30 10 26 28 42 54 48 30-4 48-18 58-36 16 14 28 14 44 0 10 18 28 32 58 36 26-6 44-22 54-48 8 14 20 24 42 30 36-22 50-76 40-152-14-100-40-180-44-300z"
        fill={colour}
      />
      <path
        d="M250 500c-10 120-20 200-6 290M518 500c10 120 20 200 6 290"
        stroke={darker(colour, 0.3)}
        stroke-width="8"
        stroke-linecap="round"
        fill="none"
      />
      <path d="M262 500h244c8 90 4 150-14 220H276c-18-70-22-130-14-220z" fill={darker(colour, 0.35)} />
    </g>
  ),
  /** In strands that drip. */
  wet: colour => (
    <g>
      <path
        d="M222 360c-10 130-26 220-20 350 14-22 22-44 26-64 0 40 6 82 22 118 14-32 20-62 22-92h224c2 30 8 60 22 92 16-36 22-78 22-118 4 20 12 42 26 64 6-130-10-220-20-350z"
        fill={colour}
      />
      <path d="M262 500h244c6 70 4 120-8 176H270c-12-56-14-106-8-176z" fill={darker(colour, 0.35)} />
      <g fill="#bfe6f7">
        <path d="M250 778c-10 18-12 30 0 32 12-2 10-14 0-32zM546 724c-10 18-12 30 0 32 12-2 10-14 0-32z" />
      </g>
    </g>
  ),
  // Hangs on one side only, so it is not mirrored. It starts at (500, 190), well within the
  // outline of the head, so that its root is hidden once the head is drawn over it, and swings out
  // to the right.
  ponytail: colour => (
    <g>
      <path
        d="M500 190c120-30 190 70 176 210-8 90 10 150-30 230-20-50-60-60-84-130-30-90 10-190-62-310z"
        fill={colour}
      />
      <path
        d="M640 350c4 90 0 140 4 200"
        stroke={darker(colour, 0.3)}
        stroke-width="8"
        stroke-linecap="round"
        fill="none"
      />
    </g>
  ),
  // Only the left one is drawn. It reaches out to 52, which becomes 716 on the other side, so both
  // fit in the width of 768. The ribbon comes last in its group to cover the root of the hair, and
  // stays red whatever the colour.
  pigtails: colour => (
    <Mirrored>
      <g>
        <path
          d="M212 330c-90-50-166 20-160 130 4 74 20 110 60 150 20-46 60-60 84-126 16-50 20-100 16-154z"
          fill={colour}
        />
        <path
          d="M96 410c-6 50 0 90 14 130"
          stroke={darker(colour, 0.3)}
          stroke-width="8"
          stroke-linecap="round"
          fill="none"
        />
        <circle cx="208" cy="340" r="26" fill="#ee5f5b" />
      </g>
    </Mirrored>
  ),
} satisfies Record<string, Draw>;

/**
 * Kept apart from the beards, though both tables ask the avatars for a beard: here the choice is
 * made by a name of its own.
 */
export const moustaches = {
  // There is no separate colour for beards. It goes in as hair, so a moustache unlike the hair on
  // the head only needs another colour passed in.
  twirl: colour => avatarLayer({ beard: 'moustacheTwirl' }, { hair: colour }),
  goatee: colour => avatarLayer({ beard: 'chinMoustache' }, { hair: colour }),
} satisfies Record<string, Draw>;

/** Along the jaw. */
export const beards = {
  full: colour => avatarLayer({ beard: 'fullBeard' }, { hair: colour }),
  // The key long is also found in rearHair, so a name means something only together with its
  // table.
  long: colour => avatarLayer({ beard: 'longBeard' }, { hair: colour }),
  stubble: () => (
    <g>
      <path
        d="M250 452c20 90 80 138 134 138s114-48 134-138c-30 30-70 24-134 24s-104 6-134-24z"
        fill="#43332c"
        opacity=".16"
      />
      <path
        d="M278 490v14M304 514v14M328 546v14M356 558v14M384 564v14M412 558v14M440 546v14M464 514v14M490 490v14M322 486v12M446 486v12"
        stroke="#43332c"
        stroke-width="8"
        stroke-linecap="round"
        opacity=".28"
      />
    </g>
  ),
} satisfies Record<string, Draw>;

/** Hats and what else sits on a head, each in a colour. */
export const hats = {
  /** Black gauze with two wings, and a flower for the best of all candidates. */
  scholar: colour => (
    <g>
      <path
        d="M226 214C150 204 70 196 24 214c-20 16-8 44 16 46 70 2 130-6 190-14zM542 214c76-10 156-18 202 0 20 16 8 44-16 46-70 2-130-6-190-14z"
        fill={colour}
      />
      <path d="M250 190C250 90 310 52 384 52s134 38 134 138z" fill={lighter(colour, 0.12)} />
      <path d="M210 290C196 200 290 160 384 160s188 40 174 130c-100-30-248-30-348 0z" fill={colour} />
      <path d="M212 282c100-34 244-34 344 0" fill="none" stroke={lighter(colour, 0.3)} stroke-width="8" />
      <g transform="translate(490 150)" fill="#e8443c">
        {[0, 72, 144, 216, 288].map(turn => (
          <ellipse cy="-26" rx="22" ry="28" transform={`rotate(${turn})`} />
        ))}
        <circle r="14" fill="#ffd36b" />
      </g>
    </g>
  ),
  /** Of somebody from another star. */
  antennae: colour => (
    <Mirrored>
      <g>
        <path
          d="M330 150q-20-70-74-92"
          fill="none"
          stroke={darker(colour, 0.2)}
          stroke-width="16"
          stroke-linecap="round"
        />
        <circle cx="250" cy="54" r="30" fill={colour} />
        <circle cx="241" cy="45" r="9" fill={lighter(colour, 0.6)} />
      </g>
    </Mirrored>
  ),
  /** Hair tied up in two knots with ribbons, as maids at court wore it. */
  knots: colour => (
    <g>
      {[-1, 1].map(side => (
        <g transform={`translate(${384 + side * 128} 116)`}>
          <circle r="56" fill={colour} />
          <path d="M-34-14q34-30 68 0M-40 14q40-26 80 0" fill="none" stroke={lighter(colour, 0.2)} stroke-width="7" />
          <path d="M-46 40q46 30 92 0l6 22q-52 32-104 0z" fill="#ef6f8d" />
        </g>
      ))}
    </g>
  ),
  // Only the brim takes the given colour; the crown, its seams and the button stay red. The order
  // matters: the crown hides the lower part of the button, and the brim, drawn after the seams,
  // hides their ends.
  official: colour => (
    <g>
      <circle cx="384" cy="62" r="26" fill="#e2474b" />
      <path d="M226 236C226 120 300 84 384 84s158 36 158 152z" fill="#c8363f" />
      <path
        d="M384 84c-30 30-46 80-50 150M384 84c30 30 46 80 50 150M384 84c-70 20-104 70-116 146M384 84c70 20 104 70 116 146"
        fill="none"
        stroke="#a32834"
        stroke-width="7"
      />
      <path d="M178 262c-6-40 14-72 44-72 100 34 224 34 324 0 30 0 50 32 44 72-120 44-292 44-412 0z" fill={colour} />
      <path d="M182 274c130 40 274 40 404 0l2-14c-130 42-278 42-408 0z" fill={darker(colour, 0.35)} />
    </g>
  ),
  // Built up from the back: the top, a darker band, the peak, the badge and its star. The top and
  // the band follow the colour, while the peak stays nearly black and the badge golden, so those
  // look the same on every uniform.
  police: colour => (
    <g>
      <path d="M206 262c-40-50-46-116 4-150 70-48 278-48 348 0 50 34 44 100 4 150z" fill={colour} />
      <path d="M206 240c100-36 256-36 356 0v48c-100-34-256-34-356 0z" fill={darker(colour, 0.45)} />
      <path d="M232 282c90-30 214-30 304 0 6 26-20 44-44 40-70-16-146-16-216 0-24 4-50-14-44-40z" fill="#23252f" />
      <path d="M384 128l34 14c0 40-10 62-34 76-24-14-34-36-34-76z" fill="#ffc23c" />
      <path d="M384 148l6 14 15 1-12 9 4 15-13-8-13 8 4-15-12-9 15-1z" fill="#fff2c4" />
    </g>
  ),
  // The turned-up edge is drawn over the lower end of the dome and stands out 12 beyond it on each
  // side, 198 to 570 against 210 to 558, which makes it look like a thicker fold.
  beanie: colour => (
    <g>
      <path d="M210 300C190 150 270 64 384 64s194 86 174 236z" fill={colour} />
      <path
        d="M198 268c110-32 262-32 372 0 10 30 8 54 0 72-110-28-262-28-372 0-8-18-10-42 0-72z"
        fill={lighter(colour, 0.14)}
      />
    </g>
  ),
  /** Knitted, with a ball of wool. */
  bobble: colour => (
    <g>
      <circle cx="384" cy="58" r="54" fill={lighter(colour, 0.7)} />
      <path
        d="M352 34l18 18M390 20l-4 24M420 46l-22 14M350 76l20-8M404 92l-10-18"
        stroke={lighter(colour, 0.35)}
        stroke-width="7"
        stroke-linecap="round"
      />
      <path d="M206 300C186 158 268 82 384 82s198 76 178 218z" fill={colour} />
      <path
        d="M290 110c-22 40-32 90-34 150M384 90v170M478 110c22 40 32 90 34 150"
        fill="none"
        stroke={darker(colour, 0.16)}
        stroke-width="9"
      />
      <path d="M196 258c112-30 264-30 376 0 12 34 10 62 0 82-112-26-264-26-376 0-10-20-12-48 0-82z" fill="#fff6e8" />
      <path
        d="M236 262v58M280 254v58M332 250v56M384 248v56M436 250v56M488 254v58M532 262v58"
        stroke="#e6d6c0"
        stroke-width="8"
        stroke-linecap="round"
      />
    </g>
  ),
  /** A towel, wound up on the head after a bath. */
  turban: colour => (
    <g>
      <path
        d="M206 312C160 190 214 20 344 8c104-10 152 40 178 84 50 60 62 140 40 220-90-44-266-44-356 0z"
        fill={colour}
      />
      <path d="M520 96c30-20 64-6 60 26-4 34-40 52-74 48 20-18 22-48 14-74z" fill={darker(colour, 0.12)} />
      <path
        d="M206 312c40-90 150-150 330-196M240 176c50-60 130-96 250-112M384 268C410 220 470 176 548 160"
        fill="none"
        stroke={darker(colour, 0.16)}
        stroke-width="10"
        stroke-linecap="round"
      />
      <path
        d="M202 316c100-52 264-52 364 0 6-16 8-32 8-46-110-48-270-48-380 0 0 14 2 30 8 46z"
        fill={lighter(colour, 0.4)}
      />
    </g>
  ),
  // The edge and the button share one darker shade and are drawn after the dome: the edge hides
  // where the dome ends, and the button sits across its top at 76.
  cap: colour => (
    <g>
      <path d="M212 292C196 156 270 76 384 76s188 80 172 216c-100-24-244-24-344 0z" fill={colour} />
      <path
        d="M210 286c100-36 248-36 348 0 30 14 36 44 6 46-110-20-250-20-360 0-30-2-24-32 6-46z"
        fill={darker(colour, 0.25)}
      />
      <circle cx="384" cy="78" r="14" fill={darker(colour, 0.25)} />
    </g>
  ),
  // The stripe widens from 64 at the top to 80 at the bottom, which makes the dome look round. It
  // ends at 290, beneath the rim, so the rim must stay last or that straight end would show.
  helmet: colour => (
    <g>
      <path d="M204 296C186 150 266 66 384 66s198 84 180 230z" fill={colour} />
      <path d="M352 70c20-6 44-6 64 0l8 220h-80z" fill={lighter(colour, 0.35)} />
      <path
        d="M190 284c120-30 268-30 388 0 14 20 10 40-8 44-110-24-262-24-372 0-18-4-22-24-8-44z"
        fill={darker(colour, 0.18)}
      />
    </g>
  ),
  // Takes no colour, so one passed in has no effect. The band and the folds are slightly darker
  // than the white top, or they could not be told from it, and the band covers the lower edge of
  // the top.
  chef: () => (
    <g>
      <path d="M246 250c-70-20-90-130 0-150 20-80 256-80 276 0 90 20 70 130 0 150z" fill="#fff" />
      <path d="M240 210h288l6 90c-90-22-210-22-300 0z" fill="#f1ece4" />
      <path d="M316 196v-60M384 196v-70M452 196v-60" stroke="#ddd5c8" stroke-width="8" stroke-linecap="round" />
    </g>
  ),
  // The cap stays white and only the cross is coloured. The cross is 56 wide and high with arms 20
  // thick, centred on (384, 120), so its steps of 18 and 20 must be changed together to keep it
  // even.
  nurse: colour => (
    <g>
      <path d="M262 190C272 90 320 60 384 60s112 30 122 130c-80-20-164-20-244 0z" fill="#fff" />
      <path d="M262 190c80-20 164-20 244 0l-2-22c-80-18-160-18-240 0z" fill="#dfe6ee" />
      <path d="M374 92h20v18h18v20h-18v18h-20v-18h-18v-20h18z" fill={colour} />
    </g>
  ),
  // The middle point rises to 40 and the outer ones to 70. The lower edge bends upwards in the
  // middle, to about 186, so that it seems to run around the head. The stone keeps its red on a
  // crown of any colour.
  crown: colour => (
    <g>
      <path d="M258 200L240 70l78 56 66-86 66 86 78-56-18 130c-80-18-172-18-252 0z" fill={colour} />
      <circle cx="384" cy="140" r="16" fill="#ee5f5b" />
    </g>
  ),
  /** A flat board with strings of beads, as emperors and judges of old wore it. */
  judge: colour => (
    <g>
      <path d="M232 282L250 110h268l18 172c-90-34-214-34-304 0z" fill={colour} />
      <path d="M232 282l6-54c90-30 202-30 292 0l6 54c-90-34-214-34-304 0z" fill="#ffc23c" />
      <path d="M196 58h376l34 58H162z" fill={lighter(colour, 0.16)} />
      <path d="M162 112h444v18H162z" fill="#ffc23c" />
      <g fill="#ffe08a">
        {[176, 212, 248, 520, 556, 592].flatMap(x => [148, 176, 204, 232].map(y => <circle cx={x} cy={y} r="11" />))}
      </g>
    </g>
  ),
  /** For the day on which everything is learned. */
  graduate: colour => (
    <g>
      <path d="M222 300C212 190 250 130 384 130s172 60 162 170c-100-30-224-30-324 0z" fill={darker(colour, 0.2)} />
      <path d="M384 40l232 84-232 92-232-92z" fill={colour} />
      <path d="M152 124l232 92 232-92v16L384 234 152 140z" fill={darker(colour, 0.35)} />
      <path d="M384 124l176 26v96" fill="none" stroke="#ffc23c" stroke-width="12" stroke-linejoin="round" />
      <path d="M542 240h36l10 66h-56z" fill="#ffc23c" />
    </g>
  ),
  // The tip bends over to (470, -70), above the top of the space that the heads are drawn in, so
  // whatever shows this hat needs room above or the tip is cut off. The brim follows the cone and
  // the golden band and covers the lower edges of both.
  witch: colour => (
    <g>
      <path d="M206 262C216 170 268 110 330 50q44-44 140-120c-20 70-6 96 24 120 34 54 62 120 68 212z" fill={colour} />
      <path d="M214 218q170-60 340 0l8 44q-178-62-356 0z" fill="#ffc23c" />
      <path d="M150 264q234-70 468 0 30 14-6 34-228 50-456 0-36-20-6-34z" fill={darker(colour, 0.18)} />
      <path
        d="M300 190q20-90 96-170"
        fill="none"
        stroke={lighter(colour, 0.3)}
        stroke-width="12"
        stroke-linecap="round"
      />
    </g>
  ),
  // The darker hem frames the face, from 236 above the forehead down to 330 at the sides. The five
  // dots lie in rows of three and two and end above the hem. The knot is on one side only and
  // comes last, over the edge of the cloth.
  headscarf: colour => (
    <g>
      <path d="M206 330C178 160 262 70 384 70s206 90 178 260c-30-60-96-94-178-94s-148 34-178 94z" fill={colour} />
      <path
        d="M206 330c30-60 96-94 178-94s148 34 178 94c4-26 4-48 2-70-40-44-106-66-180-66s-140 22-180 66c-2 22-2 44 2 70z"
        fill={darker(colour, 0.18)}
      />
      <g fill={lighter(colour, 0.55)}>
        {[
          [300, 130],
          [384, 108],
          [468, 130],
          [342, 172],
          [426, 172],
        ].map(([x, y]) => (
          <circle cx={x} cy={y} r="12" />
        ))}
      </g>
      <path
        d="M552 300c34-34 74-26 70 4-4 24-40 24-66 10 24 14 40 50 18 62-26 12-40-36-22-76z"
        fill={darker(colour, 0.1)}
      />
    </g>
  ),
  /** With ears, so that he is seen in traffic. */
  rider: colour => (
    <g>
      {[-1, 1].map(side => (
        <g transform={`translate(${384 + side * 92} 118) rotate(${side * 16})`}>
          <path d="M-42 20C-62-60-40-112 0-112s62 52 42 132z" fill={colour} />
          <path d="M-22 14C-34-46-22-82 0-82s34 36 22 96z" fill="#ffd9d4" />
        </g>
      ))}
      <path d="M202 316C180 150 262 62 384 62s204 88 182 254c-110-30-254-30-364 0z" fill={colour} />
      <path d="M262 130c30-34 80-48 124-46-46 10-82 30-106 66z" fill={lighter(colour, 0.55)} />
      <path
        d="M200 262c120-36 248-36 368 0 10 24 10 46 0 66-110-32-258-32-368 0-10-20-10-42 0-66z"
        fill="#33405a"
        opacity=".92"
      />
      <path d="M250 272c30-10 70-16 100-17l-24 44c-30 2-60 6-90 12z" fill="#fff" opacity=".3" />
    </g>
  ),
  /** With a peak before and behind, and flaps tied up on top. */
  detective: colour => (
    <g>
      <path d="M210 296C190 150 262 74 384 74s194 76 174 222c-100-26-248-26-348 0z" fill={colour} />
      <path
        d="M300 92c-30 50-44 110-46 186M384 74v196M468 92c30 50 44 110 46 186M224 200c100-30 220-30 320 0"
        fill="none"
        stroke={darker(colour, 0.2)}
        stroke-width="9"
      />
      <path
        d="M252 262c-40-60-30-130 40-166 40 30 50 80 30 150zM516 262c40-60 30-130-40-166-40 30-50 80-30 150z"
        fill={darker(colour, 0.12)}
      />
      <path d="M384 84c-24-30-64-26-60 2s38 24 60-2c22 26 56 26 60-2s-36-32-60-2z" fill={darker(colour, 0.35)} />
      <path
        d="M204 292c100-40 260-40 360 0 26 14 26 44-2 46-110-24-246-24-356 0-28-2-28-32-2-46z"
        fill={darker(colour, 0.22)}
      />
    </g>
  ),
  // The brim is two ellipses. The dark one reaches down to 300 and the light one over it to 288,
  // which leaves a rim of 12 in front; at the back the light one reaches higher, 200 against 204,
  // so no dark shows there. Both come after the crown and the red band, to cover their lower
  // parts.
  straw: colour => (
    <g>
      <path d="M248 244C248 120 300 64 384 64s136 56 136 180z" fill={colour} />
      <path d="M246 206c90-24 186-24 276 0v44H246z" fill="#d8553f" />
      <ellipse cx="384" cy="252" rx="262" ry="48" fill={darker(colour, 0.14)} />
      <ellipse cx="384" cy="244" rx="262" ry="44" fill={colour} />
      <path d="M160 238c80-30 140-36 224-36s144 6 224 36" fill="none" stroke={darker(colour, 0.2)} stroke-width="6" />
    </g>
  ),
  // The band is drawn twice along nearly the same curve, 30 wide in the dark shade and 22 in the
  // colour, which leaves a dark edge. The cups come last, over its ends. In each, the coloured
  // part is 42 of 62 wide, and mirroring keeps the dark remainder on the side towards the head.
  headphones: colour => (
    <g>
      <path
        d="M212 400C190 190 262 74 384 74s194 116 172 326"
        fill="none"
        stroke={darker(colour, 0.2)}
        stroke-width="30"
      />
      <path d="M214 392C194 190 264 70 384 70s190 120 170 322" fill="none" stroke={colour} stroke-width="22" />
      <Mirrored>
        <g>
          <rect x="178" y="366" width="62" height="118" rx="28" fill={darker(colour, 0.25)} />
          <rect x="178" y="366" width="42" height="118" rx="21" fill={colour} />
        </g>
      </Mirrored>
    </g>
  ),
  // Drawn around its own middle, then turned by 24 degrees and moved to (500, 150), so it turns
  // about its knot and can be shifted by the first two numbers alone. The circle has no centre
  // given and so lies at 0, over the point where the two loops meet.
  bow: colour => (
    <g transform="translate(500 150) rotate(24)">
      <path d="M0 0c-30-50-90-50-84 0s54 50 84 0c30 50 90 50 84 0s-54-50-84 0z" fill={colour} />
      <circle r="18" fill={darker(colour, 0.2)} />
    </g>
  ),
} satisfies Record<string, Draw>;
