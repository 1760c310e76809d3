import { logo, logoSize, Person } from '#art';
import { carriage } from './carriage.tsx';
import { commuter, inBlack, inRed } from './passengers.ts';

export const card = logo(
  <g>
    <rect width={logoSize.width} height={logoSize.height} fill="#3c5568" />
    <g transform="translate(-10 -6) scale(.42)">{carriage['image/carriage'].drawing}</g>
    <rect width={logoSize.width} height={logoSize.height} fill="#12305a" opacity=".42" />
    <Person look={inBlack} does={['stand', 'serious']} height={150} at={[44, 212]} />
    <Person look={inRed} does={['float', 'haunted']} height={160} at={[224, 190]} />
    <Person look={commuter} does={['coverMouth', 'afraid']} height={200} at={[138, 252]} />
  </g>,
);
