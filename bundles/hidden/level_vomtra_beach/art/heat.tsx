/** It gets warmer from level to level, for dad and for the ice. */
import { Glow, Letters } from '#art';
import type { Element } from '#engine/jsx-runtime';

const Menu = ({ children: [first, second] }: { children: [string, string] }) => (
  <g>
    <Letters at={[260, 1082]} size={28} fill="#fff">
      {first}
    </Letters>
    <Letters at={[260, 1128]} size={28} fill="#fff">
      {second}
    </Letters>
  </g>
);

const Dad = ({ burnt = 0, children }: { burnt?: number; children: string }) => (
  <g>
    {burnt > 0 && <Glow at={[1051, 904]} radius={66} colour="#e8301f" strength={burnt} />}
    <Letters at={[1266, 783]} size={32} fill="#d8463f">
      {children}
    </Letters>
  </g>
);

export const heat: Record<string, Element> = {
  'menu-morning': <Menu>{['大冰块 3元', '小冰块 没了']}</Menu>,
  'menu-noon': <Menu>{['大冰块 5元', '冰水 1元']}</Menu>,
  'menu-evening': <Menu>{['大冰块 化了', '温水 免费']}</Menu>,
  'dad-sleeps': <Dad>内有爸爸</Dad>,
  'dad-reddens': <Dad burnt={0.5}>一面快熟</Dad>,
  'dad-is-done': <Dad burnt={0.8}>请翻面</Dad>,
};
