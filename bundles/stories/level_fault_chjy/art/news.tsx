/** What the papers show, and what they do not. */
import { Country, darker, Letters, newsPhoto, newsPhotoSize, Person, type Picture, Prop } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { driver, pupil, wife } from './looks.ts';

const { width, height } = newsPhotoSize;

const Roadside = ({ children }: { children?: Child }) => (
  <Country width={width} height={height} weather="evening" horizon={0.4}>
    <rect y="300" width={width} height="170" fill="#8a6f7c" />
    <path d="M0 318h560" stroke="#ffe7c4" stroke-width="7" />
    {children}
  </Country>
);

const inBlanket = { blanket: '#ffb84d' } as const;

/** Who writes such things, and where. */
const commenter = newsPhoto(
  <Country width={width} height={height} weather="evening" horizon={0.24}>
    <path d="M262 118h36L640 460H-80z" fill="#8a6f7c" />
    <path d="M276 140h8l4 30h-16zM270 196h20l7 60h-34z" fill="#fff4dc" />
    <Person look="child" does={['walk']} height={110} at={[318, 216]} />
    <path d="M0 0h560v26Q280 4 0 26zM0 0h26L0 270zM560 0h-26l26 270z" fill="#4a4156" />
    <path d="M0 300Q280 250 560 300v160H0z" fill="#4a4156" />
    <path d="M14 306Q280 258 546 306" fill="none" stroke="#77708a" stroke-width="5" />
    <Prop art="steering-wheel" at={[130, 400]} size={[250, 230]} />
    <g transform="translate(330 374) rotate(8)">
      <rect x="-92" y="-130" width="184" height="300" rx="24" fill="#1d2236" />
      <rect x="-80" y="-114" width="160" height="280" rx="12" fill="#f4f9ff" />
      <Letters at={[0, -90]} size={27} fill="#5b6a88">
        评论
      </Letters>
      {[-62, -12].map(y => (
        <g>
          <circle cx="-58" cy={y + 12} r="13" fill="#8fc4dd" />
          <rect x="-38" y={y} width="106" height="34" rx="10" fill="#dce9f4" />
          <path d={`M-28 ${y + 12}h84M-28 ${y + 23}h50`} stroke="#8fa3ba" stroke-width="5" />
        </g>
      ))}
      <rect x="-68" y="40" width="136" height="42" rx="12" fill="#8fe07a" />
      <Letters at={[0, 62]} size={25} fill="#24503a">
        换我开车…
      </Letters>
    </g>
    <path d="M560 460V396q-40-44-96-46-46-30-62-8 6 24 40 34l-22 84z" fill={darker('#f1c3a5', 0.06)} />
  </Country>,
);

export const reports = {
  'image/news-wife': newsPhoto(
    <Roadside>
      <Prop art="ambulance" at={[430, 230]} size={240} />
      <Person look={{ ...wife, ...inBlanket }} does={['sob']} height={270} at={[196, 420]} />
      <Person
        look={driver}
        does={['sad', { pose: { left: [34, 6, 'open'], look: [-0.8, -0.4] } }]}
        height={290}
        at={[300, 428]}
      />
    </Roadside>,
  ),
  'image/news-child': newsPhoto(
    <Roadside>
      <Prop art="ambulance" at={[430, 230]} size={240} />
      <Person look={{ ...pupil, ...inBlanket }} does={['tearful']} height={190} at={[180, 420]} />
      <Person look={driver} does={['kneel', 'sad']} height={290} at={[310, 470]} />
    </Roadside>,
  ),
  'image/news-alone': newsPhoto(
    <Roadside>
      <Person look={{ ...driver, ...inBlanket }} does={['sitFloor', 'gloomy']} height={290} at={[280, 440]} />
    </Roadside>,
  ),
  'image/news-nobody': newsPhoto(
    <Country width={width} height={height} weather="night" horizon={0.4}>
      <rect y="280" width={width} height="190" fill="#39406a" />
      <path d="M0 250h170l26 22M560 250H400l-30 26" fill="none" stroke="#b9bfd8" stroke-width="16" />
      <path d="M60 250v50M500 250v50" stroke="#8a90b4" stroke-width="12" />
      <Prop art="warning" at={[280, 346]} size={110} />
    </Country>,
  ),
  'image/commenter': commenter,
} satisfies Record<string, Picture>;
