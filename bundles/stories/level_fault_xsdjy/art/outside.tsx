/** The last day at school: a photo, and a game of badminton. */
import { Cropped, darker, Garden, Letters, Person, type Picture, Prop, picture, Sky, scene } from '#art';
import { friend, handsome } from './looks.ts';

const brick = '#e9a583';

const School = ({ weather = 'day' }: { weather?: 'day' | 'evening' }) => (
  <g>
    <rect x="60" y="40" width="630" height="440" fill={brick} />
    <rect x="60" y="40" width="630" height="16" fill={darker(brick, 0.2)} />
    <rect x="290" y="-10" width="170" height="490" fill="#f7e3c4" />
    <path d="M276-10L375-70 474-10z" fill="#c9574e" />
    <circle cx="375" cy="34" r="34" fill="#fffdf4" stroke="#8a5f46" stroke-width="7" />
    <path d="M375 14v20l14 10" fill="none" stroke="#33405a" stroke-width="6" stroke-linecap="round" />
    {[92, 190, 492, 590].flatMap(x =>
      [90, 220, 350].map(y => (
        <g>
          <rect x={x} y={y} width="70" height="80" rx="4" fill="#fdf6e8" />
          <rect x={x + 7} y={y + 7} width="56" height="66" fill={weather === 'day' ? '#9fd8f2' : '#ffdf94'} />
          <path d={`M${x + 35} ${y + 7}v66M${x + 7} ${y + 40}h56`} stroke="#fdf6e8" stroke-width="6" />
        </g>
      )),
    )}
    <rect x="318" y="330" width="114" height="150" rx="6" fill="#7c5b48" />
    <path d="M375 330v150" stroke="#5b4030" stroke-width="5" />
  </g>
);

const campus = scene(
  <Garden weather="day" horizon={0.52}>
    <g transform="translate(0 36)">
      <School />
      <rect x="130" y="92" width="490" height="72" fill="#d83a42" />
      <Letters at={[375, 129]} size={46} fill="#ffffff">
        三班33人，毕业快乐
      </Letters>
    </g>
    <path d="M0 478h750v70H0z" fill="#e3d2b4" />
    <path d="M300 540h150l150 525H150z" fill="#ecd9ae" />
  </Garden>,
);

const court = scene(
  <g>
    <g transform="translate(0 -145)">
      <Sky width={750} height={640} weather="evening" />
    </g>
    <g transform="translate(30 60) scale(.9)">
      <School weather="evening" />
    </g>
    <rect y="480" width="750" height="590" fill="#c98f72" />
    <path d="M60 520H690L740 900H10z" fill="#5f9f84" />
    <path d="M60 520H690L740 900H10zM375 520v380M38 690h674" fill="none" stroke="#f2f7ee" stroke-width="7" />
    <path d="M368 360h14v330h-14z" fill="#e8edf2" />
    <path d="M375 380l60 40v150l-60-30z" fill="#ffffff" opacity=".5" />
    <path
      d="M375 380l60 40v150M375 410l60 40M375 440l60 40M375 470l60 40M390 392v152M410 404v156"
      fill="none"
      stroke="#ffffff"
      stroke-width="4"
    />
    <g transform="translate(590 800)">
      <path d="M-130-70H130L160 110H-160z" fill="#8d8470" />
      <path d="M-110-56H110L134 96H-134z" fill="#2a2430" />
      <path d="M-112-40H112l6 34H-118zM-120 4h240l6 36H-126z" fill="#5b5260" />
      <path d="M-128 50h256l6 40H-134z" fill="#7a7080" />
      <path d="M-130-70v-70H130v70M-44-70v-70M44-70v-70" fill="none" stroke="#d9a43a" stroke-width="11" />
    </g>
  </g>,
);

const shuttlecock = picture(
  70,
  84,
  <g>
    <path
      d="M8 8l18 50h18L62 8l-13 8-14-10-14 10z"
      fill="#ffffff"
      stroke="#c3cfdc"
      stroke-width="3"
      stroke-linejoin="round"
    />
    <path d="M22 14l10 42M35 8v48M48 14L38 56" stroke="#c3cfdc" stroke-width="3" />
    <path d="M19 42h32" stroke="#8fb0cc" stroke-width="4" />
    <path d="M24 58h22v8q0 14-11 14T24 66z" fill="#ee5f5b" />
  </g>,
);

/** A telephone that shows a photo: whoever is in it is laid over. */
const photo = picture(
  440,
  780,
  <g>
    <rect width="440" height="780" rx="52" fill="#1d2236" />
    <rect x="20" y="20" width="400" height="740" rx="36" fill="#0f1322" />
    <Cropped at={[20, 80]} size={[400, 560]}>
      <g transform="translate(-20 120) scale(.64)">
        <rect x="-100" y="-200" width="1000" height="700" fill="#a9def7" />
        <School />
        <rect x="-100" y="478" width="1000" height="500" fill="#ecd9ae" />
      </g>
    </Cropped>
    <circle cx="220" cy="700" r="40" fill="#ffffff" />
    <circle cx="220" cy="700" r="31" fill="#ffffff" stroke="#1d2236" stroke-width="4" />
    <circle cx="220" cy="48" r="9" fill="#33405a" />
  </g>,
);

/** An arm about the other one's shoulder. */
const posing = (look: typeof friend, isLeft: boolean) =>
  picture(
    240,
    460,
    <Person
      look={look}
      does={[
        'happy',
        { pose: { [isLeft ? 'right' : 'left']: [72, 20, 'open'], [isLeft ? 'left' : 'right']: [120, 40, 'open'] } },
      ]}
      height={440}
      at={[120, 456]}
      shadow={false}
    />,
  );

export const outside = {
  'image/campus': campus,
  'image/court': court,
  'image/shuttlecock': shuttlecock,
  'image/photo': photo,
  'image/photo-pan': posing(friend, true),
  'image/photo-zhang': posing(handsome, false),
  'image/desk': scene(
    <g>
      <rect y="-145" width="750" height="1210" fill="#b98a66" />
      {[0, 1, 2, 3, 4, 5].map(i => (
        <path d={`M0 ${i * 200 - 90}h750`} stroke="#96694a" stroke-width="6" />
      ))}
      <Prop art="graduation-cap" at={[130, 800]} size={170} turn={-14} />
      <Prop art="badminton" at={[630, 150]} size={190} turn={20} />
    </g>,
  ),
} satisfies Record<string, Picture>;
