/** What is looked at from near. */
import { Card, ChatLine, handset, Letters, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';

const red = '#d8434f';

interface SheetProps {
  title: string;
  lines: readonly string[];
  children?: Child;
}

const Sheet = ({ title, lines, children }: SheetProps) => (
  <g>
    <Card at={[10, 10]} size={[548, 620]} radius={10} />
    <rect x="30" y="30" width="508" height="580" rx="6" fill="none" stroke="#e0c9a0" stroke-width="6" />
    <Letters at={[284, 92]} size={64} fill={red}>
      {title}
    </Letters>
    {lines.map((line, i) => (
      <Letters at={[70, 188 + i * 66]} size={40} anchor="start">
        {line}
      </Letters>
    ))}
    {children}
  </g>
);

const sheet = (props: SheetProps): Picture => picture(574, 650, <Sheet {...props} />);

export const certificate = sheet({
  title: '毕业证书',
  lines: ['姓名：林小满', '专业：动物语言', '会说：猫话、狗话', '还会：企鹅话'],
  children: (
    <g>
      <Prop art="penguin" at={[440, 470]} size={150} />
      <Letters at={[170, 520]} size={44} fill={red} turn={-8}>
        满分！
      </Letters>
    </g>
  ),
});

export const contract = sheet({
  title: '录用通知',
  lines: ['月薪：三万', '上班：半年白天', '下班：半年黑夜', '公司不许带：冰箱'],
  children: (
    <g>
      <Letters at={[70, 470]} size={40} anchor="start">
        地点：
      </Letters>
      <ellipse cx="330" cy="500" rx="160" ry="74" fill="#b07a4a" opacity=".75" />
      <ellipse cx="318" cy="492" rx="120" ry="52" fill="#9a6438" opacity=".6" />
      <Prop art="steaming-bowl" at={[478, 556]} size={96} />
    </g>
  ),
});

export const application = sheet({
  title: '求职信',
  lines: ['我包的饺子，', '零下五十度也不破皮！', '请录用我，先保密。'],
  children: (
    <g>
      <Letters at={[200, 450]} size={40}>
        一位神秘阿姨
      </Letters>
      <Prop art="dumpling" at={[420, 500]} size={150} />
    </g>
  ),
});

export const chat: Picture = handset(
  '老顾',
  <>
    <ChatLine y={160} text="都准备好了吗？" />
    <ChatLine y={256} text="好了！" mine />
    <ChatLine y={352} text="别让女儿知道" mine />
    <ChatLine y={448} text="放心，我嘴很严" />
    <ChatLine y={544} text="那说定了！" mine />
  </>,
);

export const calls: Picture = handset(
  '未接来电',
  <>
    {['今天 06:01', '今天 06:02', '今天 06:03', '今天 06:04', '今天 06:05'].map((time, i) => (
      <g transform={`translate(0 ${150 + i * 100})`}>
        <rect x="44" width="432" height="84" rx="16" fill="#ffffff" />
        <Prop art="dumpling" at={[92, 42]} size={62} />
        <Letters at={[210, 42]} size={34} fill={red}>
          饺子阿姨
        </Letters>
        <Letters at={[382, 42]} size={27} fill="#7d8799">
          {time}
        </Letters>
      </g>
    ))}
    <Letters at={[260, 690]} size={34}>
      共 23 个
    </Letters>
  </>,
);

export const news: Picture = picture(
  660,
  480,
  <g>
    <rect width="660" height="440" rx="22" fill="#23263a" />
    <path d="M250 440h160l30 40H220z" fill="#3a3f58" />
    <rect x="22" y="22" width="616" height="396" rx="8" fill="#3f8fd0" />
    <path d="M22 250q150-50 308 0t308 0v168H22z" fill="#f4fbff" />
    <Prop art="penguin" at={[130, 220]} size={150} />
    <Prop art="penguin" at={[530, 230]} size={130} />
    <rect x="200" y="54" width="260" height="70" rx="10" fill={red} />
    <Letters at={[330, 88]} size={42} fill="#ffffff">
      招聘快讯
    </Letters>
    <rect x="22" y="312" width="616" height="106" fill="#1f3f6a" />
    <Letters at={[330, 342]} size={36} fill="#ffffff">
      南极站急招两人：
    </Letters>
    <Letters at={[330, 388]} size={36} fill="#ffe08a">
      一名企鹅翻译，一名大厨
    </Letters>
  </g>,
);
