/** What she shows to her friend, from near. She reads it with her heart; whoever looks twice reads something else. */
import { ChatLine, handset, ink, Letters, Person, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { wife } from './looks.ts';

interface RowsProps {
  lines: readonly string[];
  at: readonly [x: number, y: number];
  size?: number;
  gap?: number;
  fill?: string;
}

const Rows = ({ lines, at: [x, y], size = 32, gap = size * 1.6, fill = ink }: RowsProps) => (
  <g>
    {lines.map((line, index) => (
      <Letters at={[x, y + index * gap]} size={size} fill={fill} anchor="start">
        {line}
      </Letters>
    ))}
  </g>
);

const sheet = (width: number, height: number, content: Child) =>
  picture(
    width,
    height,
    <g>
      <rect x="8" y="12" width={width - 12} height={height - 14} rx="12" fill="#1a0e16" opacity=".3" />
      <rect width={width - 8} height={height - 10} rx="12" fill="#fffdf6" />
      {content}
    </g>,
  );

const report = sheet(
  560,
  700,
  <g>
    <path d="M0 12Q0 0 12 0H540q12 0 12 12v92H0z" fill="#f58bb0" />
    <Letters at={[276, 52]} size={56} fill="#ffffff">
      孕检报告
    </Letters>
    <Rows at={[48, 152]} lines={['姓名：林小雨', '孕周：8 周', '结果：一切都好']} size={36} />
    <g transform="translate(276 440)">
      <rect x="-180" y="-120" width="360" height="240" rx="18" fill="#27324c" />
      <path d="M0-112L150 100Q0 160-150 100z" fill="#3b4a6b" />
      <ellipse cx="-8" cy="30" rx="46" ry="32" fill="#dfe7f5" />
      <circle cx="40" cy="-2" r="28" fill="#dfe7f5" />
      <path d="M-34 52l-20 16M0 60l-6 20" stroke="#dfe7f5" stroke-width="13" stroke-linecap="round" />
    </g>
    <Letters at={[276, 622]} size={34} fill="#d2527c" turn={-3}>
      还没告诉他，等他心情好的时候
    </Letters>
  </g>,
);

const debt = handset(
  '阿飞的手机',
  <g>
    <rect x="50" y="146" width="420" height="226" rx="20" fill="#ffffff" />
    <path d="M50 202v-36q0-20 20-20h380q20 0 20 20v36z" fill="#e2474b" />
    <Letters at={[260, 176]} size={30} fill="#ffffff">
      快快贷：逾期通知
    </Letters>
    <Rows at={[76, 238]} lines={['您已逾期 47 天', '欠款 860000 元', '今晚之前必须还清！']} size={33} gap={48} />
    <ChatLine y={394} mine text={'再给我几天！\n等我老婆点头'} />
    <ChatLine y={528} text="她要是不点头呢？" />
    <ChatLine y={616} mine text="我还有别的办法" />
  </g>,
  { ground: '#f0dfe0' },
);

const chat = handset(
  '老公',
  <g>
    <ChatLine y={156} when="三月" text="老婆，这是最后一次" />
    <ChatLine y={264} when="五月" text="这真的是最后一次" />
    <ChatLine y={372} when="八月" text={'这次真的是\n最后最后一次！'} />
    <ChatLine y={504} mine text="嗯，我信你" />
    <ChatLine y={620} when="昨天" text="最后一次，我发誓" />
  </g>,
);

const Photo = ({ at: [x, y], turn, ground, does, note }: PhotoProps) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`}>
    <rect x="-126" y="-126" width="260" height="262" fill="#1a0e16" opacity=".2" />
    <rect x="-130" y="-132" width="260" height="262" fill="#ffffff" />
    <rect x="-116" y="-118" width="232" height="176" fill={ground} />
    <Person look={wife} does={[does]} height={158} at={[4, 56]} />
    <path d="M-116-118h66q-12 30-36 40-4 24-30 30z" fill="#3f7d4c" />
    <path d="M116 58H62q8-30 30-36 2-18 24-22z" fill="#4c9159" />
    <Letters at={[0, 94]} size={28} fill="#2f4f9c">
      {note}
    </Letters>
  </g>
);

interface PhotoProps {
  at: readonly [x: number, y: number];
  turn: number;
  ground: string;
  does: 'walk' | 'drink' | 'playPhone';
  note: string;
}

/** They met, by chance, in the autumn after. */
const album = sheet(
  600,
  760,
  <g>
    <rect x="14" y="14" width="564" height="722" rx="8" fill="#f1dcb8" />
    <Photo at={[170, 176]} turn={-6} ground="#bfe0ee" does="walk" note="春天：独生女" />
    <Photo at={[430, 350]} turn={5} ground="#f6d8a8" does="drink" note="夏天：名下两套房" />
    <Photo at={[186, 520]} turn={-3} ground="#d7c9ec" does="playPhone" note="秋天：可以偶遇了" />
    <Prop art="red-heart" at={[470, 600]} size={92} turn={8} />
  </g>,
);

const searches = [
  '怎样让老婆帮忙还债',
  '意外险 受益人 填配偶',
  '哪片海晚上没有救生员',
  '老婆失踪 几年能继承',
  '喝什么酒 睡得最沉',
];

const browser = picture(
  640,
  560,
  <g>
    <rect width="640" height="470" rx="24" fill="#2b3246" />
    <rect x="20" y="20" width="600" height="424" rx="8" fill="#ffffff" />
    <rect x="20" y="20" width="600" height="66" rx="8" fill="#d9e2ee" />
    {['#ee5f5b', '#ffc23c', '#5cc46a'].map((colour, index) => (
      <circle cx={50 + index * 32} cy="53" r="10" fill={colour} />
    ))}
    <Letters at={[330, 53]} size={32}>
      浏览记录
    </Letters>
    {searches.map((words, index) => (
      <g transform={`translate(44 ${122 + index * 66})`}>
        <circle cx="12" cy="0" r="11" fill="none" stroke="#4fa3e3" stroke-width="5" />
        <path d="M20 8l11 11" stroke="#4fa3e3" stroke-width="6" stroke-linecap="round" />
        <Letters at={[50, 0]} size={34} anchor="start">
          {words}
        </Letters>
        <path d="M0 32h552" stroke="#e3e8ef" stroke-width="3" />
      </g>
    ))}
    <path d="M0 478h640l-30 70H30z" fill="#c9d1dd" />
    <path d="M250 520h140v20H250z" fill="#aab4c4" />
  </g>,
);

const story = [
  '他往左边的杯子里',
  '倒了一点白色的粉末，',
  '笑着喊她来吃饭。',
  '',
  '他忘了一件事：',
  '这张桌子，是会转的。',
];

/** The heart in the margin is hers. */
const novel = sheet(
  560,
  740,
  <g>
    <path d="M0 12Q0 0 12 0h22v730H12q-12 0-12-12z" fill="#e5d6b6" />
    <Letters at={[290, 78]} size={44} fill="#3a4474">
      转盘上的酒
    </Letters>
    <Letters at={[290, 132]} size={26} fill="#9a8a78">
      第十二章
    </Letters>
    <Rows at={[74, 216]} lines={story} size={38} gap={66} />
    <path d="M72 576q90-10 200 0t192-4" fill="none" stroke="#e86a8a" stroke-width="7" stroke-linecap="round" />
    <g transform="translate(470 636) rotate(10)">
      <path d="M0 40C-60 0-30-40 0-12 30-40 60 0 0 40z" fill="none" stroke="#e86a8a" stroke-width="7" />
    </g>
    <Letters at={[270, 646]} size={34} fill="#e86a8a" turn={-3}>
      记住了！
    </Letters>
    <path d="M448 0h52v130l-26-26-26 26z" fill="#f58bb0" />
  </g>,
);

export const closeUps = {
  'image/report': report,
  'image/debt': debt,
  'image/chat': chat,
  'image/photos': album,
  'image/browser': browser,
  'image/page': novel,
} satisfies Record<string, Picture>;
