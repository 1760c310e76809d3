/** Where he wakes up, and the door that lets nobody out. */
import { Card, Cropped, Letters, Person, type Picture, Prop, picture, Room, Shadow, scene } from '#art';
import { boy, mumAlive } from './looks.ts';

/**
 * Drawn around its own origin, with `size` as a percentage: 88 scales it by 0.88. The pale
 * rectangle and the crop share the same numbers and must change together, or the picture no longer
 * fits its 10-wide border. The cast lets any child through, so the compiler does not check what is
 * put in.
 */
const Frame = ({ at: [x, y], size, children }: { at: readonly [number, number]; size: number; children: unknown }) => (
  <g transform={`translate(${x} ${y}) scale(${size / 100})`}>
    <Card at={[-58, -66]} size={[112, 130]} radius={8} fill="#c98f5b" />
    <rect x="-48" y="-56" width="92" height="110" fill="#fff6e4" />
    <Cropped at={[-48, -56]} size={[92, 110]}>
      {children as never}
    </Cropped>
  </g>
);

/** A line that beats: whoever starts again knows where he has seen it. */
const Heartbeat = () => (
  <g transform="translate(560 120)">
    <Card at={[-124, -64]} size={[240, 120]} radius={10} fill="#ffffff" />
    <path
      d="M-110 6h50l14-12 12 12h22l10-44 18 76 14-32h22l12-14 12 14h22"
      fill="none"
      stroke="#4fbf8a"
      stroke-width="8"
      stroke-linejoin="round"
    />
  </g>
);

/**
 * The photo belongs on the bedside table: both have x 112, and the frame's lower edge is at 448 +
 * 0.88 × 64, about 504, close to the table's top at 640 − 140 = 500. Move them together.
 */
const bedroom = scene(
  <Room place="kids-room">
    <Prop art="window-day" at={[250, 180]} size={[230, 250]} />
    <Heartbeat />
    <Prop art="bedside-table" stands={[112, 640]} size={[130, 140]} />
    <Frame at={[112, 448]} size={88}>
      <Person look={mumAlive} does={['happy']} height={200} at={[0, 160]} />
    </Frame>
    <Prop art="backpack" stands={[670, 690]} size={120} />
  </Room>,
);

/**
 * A picture of its own, not part of the bedroom scene. The shadow comes first because SVG paints
 * later shapes over earlier ones.
 */
const bed = picture(
  460,
  250,
  <g>
    <Shadow at={[230, 236]} radius={220} height={34} />
    <Prop art="double-bed" at={[230, 120]} size={[450, 236]} />
  </g>,
);

/**
 * The lines stand 84 apart from 180 down, so three end at 348; a sixth would reach 600 and run
 * into the sign at 584. Nothing here wraps a long line. The turn is about the middle of the sheet,
 * and the dark copy beneath turns with it. The ribbon depends on the text of the sign: it needs
 * 妈妈, so 爸妈 gets none, and rewording a sign can add or remove it.
 */
const sheet = (title: string, lines: readonly string[], colour: string, turn = 0, sign = '') =>
  picture(
    560,
    660,
    <g transform={`rotate(${turn} 280 330)`}>
      <path d="M20 16l520-8 10 636-528 8z" fill="#1a0e16" opacity=".26" />
      <path d="M10 10L530 0l12 632-522 12z" fill="#fffaf0" />
      <Letters at={[272, 72]} size={62} fill={colour}>
        {title}
      </Letters>
      {lines.map((line, i) => (
        <Letters at={[272, 180 + i * 84]} size={45} fill={colour}>
          {line}
        </Letters>
      ))}
      <Letters at={[400, 584]} size={40} fill={colour}>
        {sign}
      </Letters>
      {sign.includes('妈妈') && <Prop art="ribbon" at={[250, 582]} size={70} />}
    </g>,
  );

/**
 * A small sheet whose writing is only four strokes, so the colour alone tells one note from
 * another.
 */
const note = (colour: string) =>
  picture(
    90,
    110,
    <g transform="rotate(-5 45 55)">
      <rect x="4" y="6" width="82" height="100" fill="#1a0e16" opacity=".2" />
      <rect width="82" height="100" fill="#fffaf0" />
      <path d="M12 20h56M12 38h56M12 56h40M12 74h50" stroke={colour} stroke-width="7" />
    </g>,
  );

/**
 * The magic circle is not drawn in here but is a picture of its own, so the hallway can be shown
 * without it.
 */
const hallway = scene(
  <Room place="entrance">
    <Prop art="shoe-cabinet" stands={[126, 640]} size={[210, 150]} />
    <Prop art="umbrella" stands={[650, 690]} size={[120, 120]} turn={60} />
    <Prop art="doormat" at={[400, 700]} size={[230, 70]} />
    <Prop art="wall-clock" at={[126, 230]} size={110} />
  </Room>,
);

/** Nobody gets through. */
const magic = picture(
  330,
  330,
  <g fill="none" stroke="#b48cff" transform="translate(165 165)">
    <circle r="156" stroke-width="9" />
    <circle r="128" stroke-width="4" />
    <path d="M0-128L111 64H-111zM0 128L-111-64H111z" stroke-width="7" />
    <circle r="40" stroke-width="6" fill="#b48cff" fill-opacity=".3" />
  </g>,
);

/**
 * The blue band is rounded only at the top, by the same 30 as the white card, and so must follow
 * its width of 552. The photo window ends at 114 + 196 = 310 while the boy is placed at 456, so
 * the crop leaves just his upper part. The red stamp of 30 days' absence contradicts the printed
 * line of daily attendance.
 */
const card = picture(
  560,
  360,
  <g>
    <rect x="6" y="10" width="554" height="350" rx="30" fill="#1a0e16" opacity=".26" />
    <rect width="552" height="344" rx="30" fill="#ffffff" />
    <path d="M30 0h492q30 0 30 30v54H0V30Q0 0 30 0z" fill="#3f74c9" />
    <Letters at={[276, 44]} size={46} fill="#ffffff">
      向阳小学 学生证
    </Letters>
    <rect x="36" y="114" width="160" height="196" fill="#cfe6f7" />
    <Cropped at={[36, 114]} size={[160, 196]}>
      <Person look={boy} does={['happy']} height={330} at={[116, 456]} />
    </Cropped>
    {['姓名：小宇', '三年级二班', '出勤：每天'].map((text, i) => (
      <Letters at={[220, 146 + i * 62]} size={40} anchor="start">
        {text}
      </Letters>
    ))}
    <g transform="rotate(-12 440 290)">
      <rect x="352" y="262" width="180" height="56" rx="8" fill="none" stroke="#d8504a" stroke-width="5" />
      <Letters at={[442, 290]} size={32} fill="#d8504a">
        缺席30天
      </Letters>
    </g>
  </g>,
);

/**
 * Red goes with the sheet signed by both parents, blue with those signed by mum alone, and the
 * notes use the same two colours. Change a colour in both the note and its sheet, or the player
 * loses that link.
 */
export const atHome = {
  'image/bedroom': bedroom,
  'image/bed': bed,
  'image/hallway': hallway,
  'image/magic': magic,
  'image/note-red': note('#c23a32'),
  'image/note-blue': note('#4f8fd0'),
  'image/rules-1': sheet(
    '家里的规矩',
    ['别打扰爸爸妈妈', '门打不开就回房间', '想离开，走房门'],
    '#c23a32',
    1,
    '—— 爸妈',
  ),
  'image/rules-2': sheet('小宇，快逃', ['别开灯！', '别走房门！', '镜子才是出口'], '#3f74c9', -3, '—— 妈妈'),
  'image/rules-3': sheet('院子里', ['井水加两片落叶', '花就会开', '狗狗认得花香'], '#3f74c9', 2, '—— 妈妈'),
  'image/student-card': card,
} satisfies Record<string, Picture>;
