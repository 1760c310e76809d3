/** The cat beside the goldfish only looks. At first. */
import { Letters } from '#art';
import type { Element } from '#engine/jsx-runtime';

const Bones = () => (
  <g transform="translate(1660 1626) rotate(-6)" fill="none" stroke="#fffaf0" stroke-width="6" stroke-linecap="round">
    <path d="M-44 0H44M-20-13v26M-2-16v32M16-13v26M44 0l20-14v28z" fill="#fffaf0" />
    <circle cx="-54" r="15" fill="#fffaf0" />
    <path d="M-60-5l8 8m0-8l-8 8" stroke="#6d6288" stroke-width="4" />
  </g>
);

export const angler: Record<string, Element> = {
  'cat-is-thirsty': (
    <path
      d="M1590 1462l18-6 12 46"
      fill="none"
      stroke="#ff7f9c"
      stroke-width="8"
      stroke-linecap="round"
      stroke-linejoin="round"
    />
  ),
  'cat-has-dined': (
    <g>
      <rect x="1560" y="1530" width="124" height="54" rx="8" fill="#ffe9b0" stroke="#a8693f" stroke-width="5" />
      <Letters at={[1622, 1557]} size={38} fill="#c8423c">
        鱼呢？
      </Letters>
      <Bones />
    </g>
  ),
};
