/** What is looked at from near. */
import { Letters, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';

const Screen = ({ title, children }: { title: string; children: Child }) => (
  <g>
    <rect width="520" height="760" rx="54" fill="#23263a" />
    <rect x="20" y="20" width="480" height="720" rx="38" fill="#fff6e0" />
    <path d="M20 58q0-38 38-38h404q38 0 38 38v62H20z" fill="#ffc86a" />
    <Letters at={[260, 74]} size={44}>
      {title}
    </Letters>
    {children}
  </g>
);

/** In the star's bag. */
export const diary: Picture = picture(
  520,
  760,
  <Screen title="苏苏的备忘录">
    {['五点起床，练歌', '中午：半根黄瓜', '晚上：闻一闻饭', '又梦见炸鸡腿了', '真想当一天', '我的闺蜜！'].map(
      (line, i) => (
        <g>
          <Letters at={[60, 176 + i * 78]} size={42} anchor="start" fill={i > 3 ? '#d8434f' : undefined}>
            {line}
          </Letters>
          <path d={`M50 ${208 + i * 78}h420`} stroke="#e9d3a4" stroke-width="4" />
        </g>
      ),
    )}
    <Prop art="poultry-leg" at={[404, 664]} size={110} />
  </Screen>,
);

const Bubble = ({ y, text, mine }: { y: number; text: string; mine?: boolean }) => {
  const width = text.length * 38 + 40;
  const x = mine ? 470 - width : 50;
  return (
    <g>
      <rect x={x} y={y} width={width} height="72" rx="20" fill={mine ? '#9be07a' : '#ffffff'} />
      <Letters at={[x + width / 2, y + 36]} size={36}>
        {text}
      </Letters>
    </g>
  );
};

/** In the boss's. */
export const scheme: Picture = picture(
  520,
  760,
  <Screen title="老板和秘书">
    <Bubble y={160} text="她今天有点傻" mine />
    <Bubble y={256} text="还吃了五盒饭" />
    <Bubble y={352} text="趁现在让她签！" mine />
    <Bubble y={448} text="签几年？" />
    <Bubble y={544} text="三十年！" mine />
  </Screen>,
);

export const results: Picture = picture(
  574,
  620,
  <g>
    <rect x="16" y="22" width="548" height="590" rx="10" fill="#2a1020" opacity=".3" />
    <rect x="10" y="10" width="548" height="590" rx="10" fill="#fffdf4" />
    <Letters at={[284, 80]} size={60} fill="#3f5f8c">
      试唱报告
    </Letters>
    {[
      ['昨天', '一等奖'],
      ['今天音准', '0分'],
      ['今天饭量', '100分'],
      ['用哪儿唱', '用肚子'],
    ].map(([what, result], i) => (
      <g>
        <Letters at={[70, 180 + i * 84]} size={44} anchor="start">
          {what!}
        </Letters>
        <Letters at={[500, 180 + i * 84]} size={48} anchor="end" fill="#d8434f">
          {result!}
        </Letters>
        <path d={`M60 ${216 + i * 84}h450`} stroke="#e0d3bd" stroke-width="4" />
      </g>
    ))}
    <Letters at={[284, 540]} size={38}>
      是不是换人了？
    </Letters>
  </g>,
);
