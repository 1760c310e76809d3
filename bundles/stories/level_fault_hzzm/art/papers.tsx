/** What is looked at from near. */
import {
  ChatLine,
  Garden,
  handset,
  Inset,
  Letters,
  newsPhoto,
  newsPhotoSize,
  Person,
  Prop,
  picture,
  Street,
} from '#art';
import { bride, detective, friend, groom, monster } from './looks.ts';

const ink = '#3a2f28';

const Line = ({
  y,
  size = 34,
  fill = ink,
  children,
}: {
  y: number;
  size?: number;
  fill?: string;
  children: string;
}) => (
  <Letters at={[280, y]} size={size} fill={fill}>
    {children}
  </Letters>
);

const Sheet = ({ height = 700 }: { height?: number }) => (
  <g>
    <rect x="8" y="10" width="552" height={height - 10} rx="8" fill="#a99a80" />
    <rect width="552" height={height - 10} rx="8" fill="#fbf4e2" />
  </g>
);

export const wanted = picture(
  560,
  700,
  <g>
    <Sheet />
    <Line y={64} size={70} fill="#c8343c">
      通缉令
    </Line>
    <rect x="110" y="120" width="332" height="330" fill="#cfd9e0" />
    <Inset at={[110, 120]} size={[332, 330]}>
      <Person look={groom} does={['stand', 'sly']} height={660} at={[166, 690]} />
    </Inset>
    <Line y={500}>涉嫌骗保，妻子下落不明</Line>
    <Line y={552}>雨衣不离身，力气极大</Line>
    <Line y={612} size={40} fill="#c8343c">
      看见他，千万别靠近！
    </Line>
  </g>,
);

export const television = picture(
  620,
  430,
  <g>
    <rect width="620" height="420" rx="22" fill="#20242e" />
    <rect x="20" y="20" width="580" height="370" rx="8" fill="#27598f" />
    <path d="M20 300h580v90H20z" fill="#c8343c" />
    <Prop art="money-bag" at={[310, 140]} size={190} />
    <Letters at={[310, 266]} size={50} fill="#ffe08a">
      理赔 8,000,000 元
    </Letters>
    <Letters at={[310, 346]} size={38} fill="#ffffff">
      丈夫称：妻子出海后没有回来
    </Letters>
  </g>,
);

export const policy = picture(
  560,
  700,
  <g>
    <Sheet />
    <Line y={70} size={60}>
      人身保险单
    </Line>
    <path d="M50 120h460" stroke={ink} stroke-width="4" />
    <Line y={190}>被保险人：小美（妻）</Line>
    <Line y={260}>受益人：丈夫</Line>
    <Line y={350} size={48} fill="#c8343c">
      保额：八百万元
    </Line>
    <Line y={440}>投保日期：婚礼第二天</Line>
    <circle cx="400" cy="570" r="74" fill="none" stroke="#d8434f" stroke-width="9" />
    <Letters at={[400, 570]} size={36} fill="#d8434f">
      已生效
    </Letters>
  </g>,
);

export const chat = handset(
  '闺蜜',
  <>
    <Inset at={[50, 26]} size={[100, 94]}>
      <Person look={friend} does={['stand', 'serious']} height={210} at={[50, 224]} />
    </Inset>
    <ChatLine y={160} text="这个男人不能嫁！" />
    <ChatLine y={256} text="他前妻也失踪了" />
    <ChatLine y={352} text="他对我很好呀" mine />
    <ChatLine y={448} text="出事就喊我，" />
    <ChatLine y={544} text="我穿高跟鞋也跑来！" />
  </>,
);

/** Torn, so that he is hardly with her any more. */
export const wedding = picture(
  560,
  660,
  <g>
    <rect width="560" height="660" rx="12" fill="#c9a05c" />
    <rect x="28" y="28" width="504" height="604" fill="#ffe3e0" />
    <Inset at={[28, 28]} size={[504, 604]}>
      <Person look={groom} does={['stand', 'sly']} height={620} at={[360, 680]} />
      <Person look={bride} does={['stand', 'happy']} height={560} at={[150, 680]} />
      <path d="M262 0l-24 120 34 90-42 110 36 120-30 170" fill="none" stroke="#fffaf0" stroke-width="16" />
    </Inset>
    <path d="M28 28l90 0-60 40zM532 632l-100 0 70-50z" fill="#fffaf0" opacity=".7" />
  </g>,
);

export const bill = picture(
  150,
  170,
  <g>
    <path d="M0 4L146 0l4 164L6 170z" fill="#fbf4e2" />
    <Letters at={[75, 36]} size={30} fill="#2f6fae">
      水费单
    </Letters>
    <path d="M20 60h108" stroke="#c9bda6" stroke-width="4" />
    <Letters at={[75, 92]} size={34} fill="#c8343c">
      1000吨
    </Letters>
    <Letters at={[75, 136]} size={24} fill={ink}>
      本月
    </Letters>
  </g>,
);

export const saved = newsPhoto(
  <Street {...newsPhotoSize} weather="night" horizon={0.62}>
    <Prop art="police-car" stands={[446, 400]} size={210} />
    <Person look={groom} does={['handsUp', 'sad']} height={320} at={[286, 432]} />
    <Person look={friend} does={['point', 'cross']} height={300} at={[110, 432]} />
  </Street>,
);

/** It hangs there again. */
export const unsolved = newsPhoto(
  <g>
    <rect width="560" height="460" fill="#8d8a8f" />
    <path
      d="M0 150h560M0 300h560M140 0v150M400 0v150M270 150v150M80 300v160M440 300v160"
      stroke="#77736f"
      stroke-width="6"
    />
    <g transform="translate(160 60) scale(.43)">{wanted.drawing}</g>
    <path d="M560 460h-150q-10-130 50-160-30-40 0-80 50-40 100 0z" fill="#1a1220" opacity=".7" />
  </g>,
);

/** Under the window that she has come from. */
export const leapt = newsPhoto(
  <Garden {...newsPhotoSize} weather="night" horizon={0.66}>
    <rect width="330" height="316" fill="#4c4670" />
    <path
      d="M0 78h330M0 156h330M0 234h330M110 0v78M220 78v78M60 156v78M270 156v78M160 234v82"
      stroke="#3d3860"
      stroke-width="5"
    />
    <rect x="322" width="14" height="316" fill="#37325a" />
    <Prop art="window-night" at={[160, 70]} size={[150, 170]} />
    <Prop art="open-curtains" at={[160, 66]} size={[200, 190]} />
    <Person look={monster} does={['reach', 'sly']} height={330} at={[462, 424]} />
    <Person look={detective} does={['sitFloor', 'hurt']} height={270} at={[190, 438]} />
  </Garden>,
);
