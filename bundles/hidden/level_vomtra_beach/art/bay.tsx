/** Sky, sea and sand. */
import { Cloud, darker, Letters, lighter, Prop, Shadow, Sky } from '#art';
import type { Element } from '#engine/jsx-runtime';

const HORIZON = 540;
const sand = '#f8dca6';

const shore = 'M0 820Q300 900 700 850T1400 860T2000 830T2400 870';

const Sea = () => (
  <g>
    <defs>
      <linearGradient id="sea" x2="0" y2="1">
        <stop stop-color="#1f8fc4" />
        <stop offset=".55" stop-color="#3fb9d3" />
        <stop offset="1" stop-color="#a6e8e0" />
      </linearGradient>
    </defs>
    <rect y={HORIZON} width="2400" height="360" fill="url(#sea)" />
    <rect y={HORIZON} width="2400" height="5" fill="#d9f5fa" opacity=".8" />
    <g fill="none" stroke="#fff" stroke-linecap="round" opacity=".5">
      {Array.from({ length: 46 }, (_, index) => {
        const depth = (index * 0.414214) % 1;
        const x = (index * 0.618034 * 2400) % 2400;
        const wide = 18 + depth * 46;
        return (
          <path
            d={`M${x} ${HORIZON + 16 + depth * 250}q${wide / 2} ${-4 - depth * 9} ${wide} 0t${wide} 0`}
            stroke-width={2 + depth * 4}
          />
        );
      })}
    </g>
  </g>
);

const Beach = () => (
  <g>
    <defs>
      <linearGradient id="sand" x2="0" y2="1">
        <stop stop-color={lighter(sand, 0.3)} />
        <stop offset="1" stop-color={darker(sand, 0.06)} />
      </linearGradient>
    </defs>
    <path d={`${shore}V1800H0z`} fill="#d9b98a" />
    <path d={`${shore}V1800H0z`} fill="url(#sand)" transform="translate(0 40)" />
    <path d={shore} fill="none" stroke="#fff" stroke-width="22" stroke-linecap="round" opacity=".9" />
    <path d={shore} fill="none" stroke="#fff" stroke-width="8" opacity=".5" transform="translate(30 -34)" />
    <g fill="none" stroke={darker(sand, 0.1)} stroke-width="6" stroke-linecap="round" opacity=".6">
      {Array.from({ length: 60 }, (_, index) => {
        const x = (index * 0.618034 * 2400) % 2400;
        const y = 960 + ((index * 0.414214) % 1) * 820;
        return <path d={`M${x} ${y}q34-14 68 0t68 0`} />;
      })}
    </g>
    <g fill={darker(sand, 0.2)} opacity=".5">
      {Array.from({ length: 90 }, (_, index) => (
        <circle cx={(index * 0.754878 * 2400) % 2400} cy={940 + ((index * 0.56984) % 1) * 850} r={2 + (index % 3)} />
      ))}
    </g>
  </g>
);

/** Somebody small went for a swim. */
const Prints = ({ from: [x, y], steps }: { from: [number, number]; steps: number }): Element => (
  <g fill={darker(sand, 0.2)} opacity=".75">
    {Array.from({ length: steps }, (_, index) => (
      <path
        d="M0 0l-9-16 7 5 2-9 3 9 7-5z"
        transform={`translate(${x + index * 27} ${y - index * 34 + (index % 2) * 18}) rotate(${34 + (index % 2) * 14}) scale(1.5)`}
      />
    ))}
  </g>
);

const LighthouseRock = () => (
  <g>
    <path d="M1130 640Q1150 500 1200 462H1400Q1440 500 1464 640z" fill="#7d8594" />
    <path d="M1176 482Q1290 444 1414 480L1400 506Q1290 478 1190 510z" fill="#b7bfca" />
    <path d="M1240 520l-20 110M1330 510l24 120M1290 540l-8 60" stroke="#646c7b" stroke-width="9" />
    <path d="M1110 640q30-24 60 0t60 0 60 0 60 0 60 0 60 0v14H1110z" fill="#e9fbfd" />
    <Shadow at={[1300, 462]} radius={56} />
    <path d="M1262 462l14-210h48l14 210z" fill="#fffaf2" />
    <path d="M1265 420l5-58h62l4 58zM1273 310l3-52h48l4 52z" fill="#e8574f" />
    <path d="M1310 252h14l14 210h-22z" fill="#2a1020" opacity=".12" />
    <rect x="1264" y="240" width="72" height="14" rx="5" fill="#4b5563" />
    <rect x="1278" y="196" width="44" height="46" fill="#ffe58a" />
    <path d="M1300 196v46M1278 218h44" stroke="#4b5563" stroke-width="5" />
    <path d="M1268 198q32-50 64 0z" fill="#e8574f" />
    <circle cx="1300" cy="170" r="6" fill="#4b5563" />
  </g>
);

/** Holds the line; the coconuts are long gone. */
const Palm = () => (
  <g>
    <Shadow at={[1610, 1090]} radius={90} height={36} opacity={0.3} />
    <path d="M1584 1090Q1650 640 1596 176h30Q1690 640 1636 1090z" fill="#a9764a" />
    <path d="M1584 1090Q1650 640 1596 176h10Q1664 640 1604 1090z" fill="#c89464" />
    <g stroke="#85582f" stroke-width="6">
      {Array.from({ length: 20 }, (_, index) => (
        <path d={`M${1602 + Math.sin((index / 20) * Math.PI) * 30} ${220 + index * 44}q16 10 32 0`} fill="none" />
      ))}
    </g>
    <rect x="2104" y="180" width="16" height="900" rx="6" fill="#fffaf0" />
    <g transform="translate(1610 176)">
      {[-172, -140, -104, -70, -38, -6, 20, 160].map((turn, index) => (
        <g transform={`rotate(${turn}) scale(${index % 2 ? 1 : 1.15})`}>
          <path
            d="M0 0Q90-46 196 26q-40-6-60 0-12 4-34 0-18 10-40 4-30 0-62-30z"
            fill={index % 2 ? '#4fa85a' : '#3f9150'}
          />
          <path d="M0 0Q90-30 186 20" fill="none" stroke="#8fd08a" stroke-width="5" />
        </g>
      ))}
    </g>
  </g>
);

/** It says what everybody thinks. */
const Banner = () => (
  <g transform="translate(96 116) scale(.86)">
    <Prop art="small-airplane" at={[880, 96]} size={104} turn={-42} />
    <path d="M930 92l50-4" stroke="#fff" stroke-width="5" />
    <path d="M980 58q70-14 140 0t170-4v66q-90 16-170 4t-140 0z" fill="#fffaf0" />
    <path d="M980 58q70-14 140 0t170-4v9q-90 16-170 4t-140 0z" fill="#ee5f5b" />
    <Letters at={[1135, 96]} size={40} fill="#d8463f" turn={-1}>
      今天不上班
    </Letters>
  </g>
);

export const Bay = () => (
  <g>
    <Sky width={2400} height={HORIZON + 20} weather="day" />
    <Cloud x={1040} y={90} scale={0.7} colour="#fff" />
    <Cloud x={2220} y={330} scale={0.8} colour="#fff" />
    <Banner />
    <Sea />
    <Prop art="sailboat" at={[930, 480]} size={150} />
    <Prop art="ship" at={[1500, 515]} size={92} />
    <LighthouseRock />
    <Beach />
    <Prop art="dolphin" at={[2290, 690]} size={130} />
    <Prints from={[760, 1560]} steps={14} />
    <Palm />
  </g>
);
