/** The same five, then and now. On the old print, what they hold up has faded away. */
import { Card, Cropped, darker, type Look, Person, Prop } from '#art';
import { asChild, classmates } from './people.ts';

interface GroupPhotoProps {
  now?: boolean;
  faded?: boolean;
}

const Frame = () => (
  <g>
    <Card at={[-218, -114]} size={[436, 228]} radius={6} fill="#fffaf0" />
  </g>
);

/** 400 x 200, around its middle. The new one goes into an album, which frames it. */
export const GroupPhoto = ({ now, faded }: GroupPhotoProps) => {
  const look = (mate: Look) => (now ? mate : asChild(mate));
  return (
    <g>
      {!now && <Frame />}
      <Cropped at={[-200, -96]} size={[400, 192]} radius={3}>
        <rect x="-200" y="-96" width="400" height="192" fill={now ? '#ffc27a' : '#bfe3d0'} />
        <rect x="-200" y="40" width="400" height="60" fill={darker(now ? '#ffc27a' : '#bfe3d0', 0.16)} />
        {classmates.map((mate, i) => (
          <Person
            look={look(mate)}
            does={{ pose: { left: [8, 0], right: ['chest', 'fist'], face: i % 2 ? 'happy' : 'glad' } }}
            height={now ? 290 : 230}
            shadow={false}
            at={[(i - 2) * 78, now ? 226 : 174]}
          />
        ))}
        {classmates.map((_, i) => (
          <g transform={`translate(${(i - 2) * 78 + 18} ${now ? 62 : 64})`}>
            <Prop art="ice-lolly" size={[38, 60]} turn={12} />
            {faded && <ellipse rx="25" ry="36" fill="#ecd6a4" />}
          </g>
        ))}
        {faded && <rect x="-200" y="-96" width="400" height="192" fill="#e8c98a" opacity=".22" />}
      </Cropped>
    </g>
  );
};
