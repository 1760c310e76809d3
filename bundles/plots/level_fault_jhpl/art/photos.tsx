/** What the camera has seen, and what is left of that night. */
import { Country, Glow, newsPhoto, newsPhotoSize, Person, type Picture, Prop, picture } from '#art';
import { fatty, linXia, liu, me, tall } from './people.ts';
import { Fir, Tent, Tree } from './places.tsx';

const { width, height } = newsPhotoSize;

const Group = ({ haunted }: { haunted?: boolean }) => (
  <Country width={width} height={height} weather="night" horizon={0.5}>
    <Fir stands={[60, 330]} size={260} />
    <Fir stands={[470, 320]} size={250} />
    {haunted && (
      <g opacity=".92">
        <Person look={me} does={['idle', 'sly']} height={230} at={[466, 366]} />
      </g>
    )}
    <Glow at={[280, 330]} radius={300} strength={0.3} />
    <Person look={fatty} does={['happy']} height={270} at={[120, 430]} />
    <Person look={liu} does={['wave', 'glad']} height={280} at={[250, 434]} />
    <Person look={tall} does={['hips', 'glad']} height={300} at={[372, 430]} />
  </Country>
);

export const photos = {
  'image/finder': newsPhoto(<Group />),
  'image/photo': newsPhoto(<Group haunted />),

  'image/circles': newsPhoto(
    <Country width={width} height={height} weather="evening" horizon={0.4}>
      <ellipse
        cx="280"
        cy="360"
        rx="230"
        ry="66"
        fill="none"
        stroke="#5a4436"
        stroke-width="16"
        stroke-dasharray="14 18"
      />
      <Tent at={[280, 350]} scale={0.6} />
      <Person look={fatty} does={['dizzy']} height={200} at={[90, 420]} />
      <Person look={liu} does={['puzzled', 'sitFloor']} height={200} at={[230, 446]} />
      <Person look={tall} does={['dizzy']} height={220} at={[450, 430]} />
    </Country>,
  ),
  'image/embrace': newsPhoto(
    <Country width={width} height={height} weather="evening" horizon={0.4}>
      <g transform="translate(60 -20) scale(1.5)">
        <Tree />
      </g>
      <Person look={me} does={[{ pose: { arms: [70, 30, 'open'], face: 'awkward' } }]} height={250} at={[340, 436]} />
    </Country>,
  ),
  'image/morning': newsPhoto(
    <Country width={width} height={height} horizon={0.4}>
      <Tent at={[430, 320]} scale={0.7} />
      <Person look={fatty} does={['puzzled']} height={230} at={[80, 420]} />
      <Person look={liu} does={['wondering', 'point']} height={240} at={[190, 426]} />
      <Person look={tall} does={['scratchHead']} height={255} at={[300, 420]} />
      <Person look={linXia} does={['coverMouth']} height={230} at={[430, 430]} />
      <Prop art="dog" at={[510, 400]} size={80} />
    </Country>,
  ),
} satisfies Record<string, Picture>;

/** The lights of the foresters' hut, and who waits there. */
export const hut: Picture = picture(
  320,
  300,
  <g>
    <Glow at={[150, 150]} radius={150} />
    <path d="M50 120h200v140H50z" fill="#a9743f" />
    <path d="M50 150h200M50 180h200M50 210h200M50 238h200" stroke="#7a5230" stroke-width="5" />
    <path d="M24 130L150 30l126 100z" fill="#7a3f34" />
    <rect x="72" y="150" width="60" height="54" rx="5" fill="#ffe28a" />
    <path d="M102 150v54M72 177h60" stroke="#7a5230" stroke-width="5" />
    <rect x="160" y="150" width="62" height="110" fill="#ffefb0" />
    <Person look={fatty} does={['wave', 'glad']} height={130} at={[46, 288]} />
    <Person look={liu} does={['wave', 'glad']} height={134} at={[190, 286]} />
    <Person look={tall} does={['cheer']} height={142} at={[270, 290]} />
  </g>,
);
