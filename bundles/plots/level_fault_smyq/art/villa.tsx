/** The villa, on one long night. */
import {
  Card,
  Country,
  Garden,
  Inset,
  Letters,
  type Look,
  looks,
  newsPhoto,
  newsPhotoSize,
  Person,
  type Picture,
  Prop,
  picture,
  Room,
  scene,
} from '#art';
import { faces, zhou } from './people.ts';

export const hall: Picture = scene(
  <Room place="manor" horizon={0.62}>
    <Prop art="chandelier" at={[375, 40]} size={[280, 150]} />
    <Prop art="window-rain" at={[130, 250]} size={[170, 220]} />
    <Prop art="fireplace" stands={[375, 580]} size={[250, 220]} />
    <Prop art="portrait" at={[375, 250]} size={110} />
    <Prop art="grandfather-clock" stands={[640, 580]} size={[110, 350]} />
    <Prop art="rug" at={[375, 810]} size={[720, 170]} />
  </Room>,
);

export const study: Picture = scene(
  <Room place="old-house" horizon={0.62}>
    <Prop art="window-rain" at={[300, 230]} size={[170, 220]} />
    <Prop art="wooden-door" stands={[640, 580]} size={[170, 350]} />
    <Prop art="bedside-table" stands={[440, 590]} size={110} />
    <Prop art="rug" at={[330, 810]} size={[560, 170]} />
  </Room>,
);

export const bedroom: Picture = scene(
  <Room place="haunted" horizon={0.62}>
    <Prop art="window-rain" at={[375, 220]} size={[170, 220]} />
    <Prop art="wardrobe" stands={[110, 590]} size={[190, 330]} />
    <Prop art="bedside-table" stands={[300, 600]} size={120} />
    <Prop art="rug" at={[375, 820]} size={[660, 160]} />
  </Room>,
);

const People = ({ torn }: { torn?: boolean }) => (
  <g>
    {['#f2a33a', '#f4f6fb', '#7fc2f0', '#6a4a5c'].map((colour, i) => (
      <g transform={`translate(${38 + i * 34} 78)`}>
        <circle r="13" fill="#f1c3a5" />
        <path d="M-13-2q0-16 13-16t13 16q-13-8-26 0z" fill="#3a2a22" />
        <path d="M-15 42q0-28 15-28t15 28z" fill={colour} />
      </g>
    ))}
    {torn && <path d="M168 22l-14 18 12 16-16 20 14 18-10 26h40V14h-20z" fill="#6b4a2d" />}
  </g>
);

/** Somebody is missing. */
export const photo: Picture = picture(
  200,
  144,
  <g>
    <rect width="200" height="144" rx="8" fill="#8a5c3a" />
    <rect x="12" y="12" width="176" height="120" fill="#d8ecd0" />
    <People torn />
  </g>,
);

export const thread: Picture = picture(
  70,
  90,
  <path
    d="M34 6q-24 16 0 30t-6 26 16 24M34 6q20 10 10 26"
    fill="none"
    stroke="#f06fa8"
    stroke-width="7"
    stroke-linecap="round"
  />,
);

export const cup: Picture = picture(
  90,
  70,
  <g>
    <ellipse cx="50" cy="60" rx="36" ry="8" fill="#b9d3de" />
    <path d="M26 24q-24-4-20 14t26 10" fill="none" stroke="#7fb4c9" stroke-width="8" />
    <path d="M22 14h56q0 44-20 44H42Q22 58 22 14z" fill="#8fc4d8" />
    <path d="M28 30h44" stroke="#ffffff" stroke-width="5" stroke-linecap="round" />
    <ellipse cx="50" cy="15" rx="28" ry="7" fill="#b5713c" />
  </g>,
);

/** Size 44, toes outwards. */
export const bigShoes: Picture = picture(
  170,
  90,
  <g>
    <Prop art="mans-shoe" at={[43, 45]} size={84} />
    <Prop art="mans-shoe" at={[127, 45]} size={84} flip />
  </g>,
);

export const iou: Picture = picture(
  90,
  100,
  <g transform="rotate(8 45 50)">
    <rect x="8" y="6" width="74" height="88" rx="4" fill="#fffdf0" />
    <Letters at={[45, 30]} size={27} fill="#d8434f">
      借条
    </Letters>
    <Letters at={[45, 64]} size={25}>
      50万
    </Letters>
  </g>,
);

const Sheet = ({ title, lines }: { title: string; lines: string[] }) => (
  <g>
    <Card at={[4, 4]} size={[560, 620]} radius={10} fill="#fffaf0" />
    <Letters at={[284, 74]} size={58} fill="#8a3a4a">
      {title}
    </Letters>
    <path d="M50 124h468" stroke="#c9a06a" stroke-width="6" />
    {lines.map((line, i) => (
      <Letters at={[284, 190 + i * 78]} size={42}>
        {line}
      </Letters>
    ))}
  </g>
);

export const letter: Picture = picture(
  576,
  640,
  <Sheet
    title="老同学们："
    lines={['今晚都来山庄吧。', '十年前小雨的事，', '我不想再瞒了。', '人到齐，我就说。', '——老周']}
  />,
);

export const newspaper: Picture = picture(
  576,
  640,
  <Sheet
    title="山庄日报"
    lines={['十年前的今晚', '女生小雨雨夜失踪', '五位同学都说：', '“我们什么也没看见”', '妹妹哭着等她回家']}
  />,
);

/** Both wore their hair like that, ten years ago. */
const sister: Look = {
  ...looks.girl,
  rearHair: 'shoulder',
  hat: 'bow',
  hatColour: '#f06fa8',
  clothes: 'dress',
  colour: '#8fa8e0',
};

export const phone: Picture = picture(
  520,
  760,
  <g>
    <rect width="520" height="760" rx="54" fill="#23263a" />
    <rect x="20" y="20" width="480" height="720" rx="38" fill="#f3ead8" />
    <Letters at={[260, 74]} size={44}>
      小白的相册
    </Letters>
    <Inset at={[60, 120]} size={[400, 330]}>
      <Garden width={400} height={330} horizon={0.6}>
        <Person look={{ ...sister, colour: '#ffd36b' }} does={['happy']} height={330} at={[136, 372]} />
        <Person
          look={{ ...sister, build: 'child' }}
          does={['happy', { pose: { right: [70, 62, 'open'] } }]}
          height={226}
          at={[278, 344]}
        />
      </Garden>
    </Inset>
    {['小雨和她妹妹', '一样的蝴蝶结', '妹妹是左撇子'].map((line, i) => (
      <Letters at={[260, 520 + i * 72]} size={46} fill={i === 2 ? '#d8434f' : undefined}>
        {line}
      </Letters>
    ))}
  </g>,
);

/** In the morning everybody wakes up, and the old man has something to say to her. */
export const morning: Picture = newsPhoto(
  <Country {...newsPhotoSize} horizon={0.5}>
    <path d="M190 270V160l90-66 90 66v110z" fill="#f4e6d0" />
    <path d="M174 170l106-82 106 82-13 15-93-71-93 71z" fill="#a8503f" />
    <rect x="260" y="208" width="40" height="62" fill="#8a5c3a" />
    <path d="M216 176h30v34h-30zM314 176h30v34h-30z" fill="#ffe9a8" stroke="#8a5c3a" stroke-width="5" />
    <Prop art="police-car" at={[482, 214]} size={104} />
    <Person look={faces.xiaobai} does={['yawn']} seconds={0.8} height={220} at={[84, 436]} />
    <Person look={zhou} does={['sad', { pose: { lean: 16, tilt: 12, arms: ['lap'] } }]} height={235} at={[226, 440]} />
    <Person
      look={{ ...faces.dingding, hat: 'bow', hatColour: '#f06fa8' }}
      does={['tearful', { pose: { arms: ['cheek', 'fist'] } }]}
      height={215}
      at={[384, 440]}
    />
  </Country>,
);
