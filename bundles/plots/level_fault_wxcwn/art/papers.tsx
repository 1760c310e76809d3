/** What is looked at from near. */
import { Card, ChatLine, handset, Letters, type Picture, Prop, picture } from '#art';

const yellow = { ground: '#fff6e0', bar: '#ffc86a' };

/** In the star's bag. */
export const diary: Picture = handset(
  '苏苏的备忘录',
  <>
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
  </>,
  yellow,
);

/** In the boss's. */
export const scheme: Picture = handset(
  '老板和秘书',
  <>
    <ChatLine y={160} text="她今天有点傻" mine />
    <ChatLine y={256} text="还吃了五盒饭" />
    <ChatLine y={352} text="趁现在让她签！" mine />
    <ChatLine y={448} text="签几年？" />
    <ChatLine y={544} text="三十年！" mine />
  </>,
  yellow,
);

export const results: Picture = picture(
  574,
  620,
  <g>
    <Card at={[10, 10]} size={[548, 590]} radius={10} />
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
