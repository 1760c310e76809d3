/** How business goes: well on the left, and on the right nobody is cleverer than the riddles. */
import { Letters } from '#art';
import type { Element } from '#engine/jsx-runtime';

const Soup = ({ children }: { children: string }) => (
  <Letters at={[366, 1530]} size={52} fill="#ffe9a0" edge="#8f2c26" edgeWidth={9}>
    {children}
  </Letters>
);

const Prize = ({ children }: { children: string }) => (
  <Letters at={[2015, 1520]} size={50} fill="#e9f8fa" edge="#24586a" edgeWidth={9}>
    {children}
  </Letters>
);

export const stalls: Record<string, Element> = {
  'soup-for-all': <Soup>元宵 甜的咸的</Soup>,
  'soup-is-salty': <Soup>甜的卖完了</Soup>,
  'soup-is-gone': <Soup>只剩勺子了</Soup>,
  'prize-waits': <Prize>猜中有奖</Prize>,
  'prize-still-waits': <Prize>还没人猜中</Prize>,
  'prize-stays': <Prize>老板也没猜中</Prize>,
};
