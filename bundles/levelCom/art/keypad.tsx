/** What a `<KeypadLock>` is drawn with; `title` stands above its display. */
import { Letters, type Picture, picture } from '#art';

export const keypadPictures = (title: string): Record<'image/lock' | 'image/key', Picture> => ({
  'image/lock': picture(
    560,
    800,
    <g>
      <rect y="12" width="560" height="788" rx="44" fill="#27374a" />
      <rect width="560" height="784" rx="44" fill="#5b7898" />
      <rect x="22" y="22" width="516" height="740" rx="30" fill="#7f9dbd" />
      <rect x="50" y="112" width="460" height="110" rx="18" fill="#20303f" />
      <Letters at={[280, 68]} size={38} fill="#fff" edge="#34495f">
        {title}
      </Letters>
    </g>,
  ),
  'image/key': picture(
    128,
    112,
    <g>
      <rect y="6" width="128" height="106" rx="24" fill="#b98a3a" />
      <rect width="128" height="104" rx="24" fill="#fff3d0" />
    </g>,
  ),
});
