/** Places under the sky. Each fills any size, or a `scene` when none is given; things are put in as children. */
import type { Child, Element } from '#engine/jsx-runtime';
import { Cropped } from '../cropped.tsx';
import { darker, lighter, mix } from '../palette.ts';
import { field, sceneSize, spare } from './scene.ts';

const skies = {
  day: ['#59b9f2', '#a9def7', '#eaf7ee'],
  evening: ['#6c6fb8', '#f39a7c', '#ffd99a'],
  night: ['#141b45', '#27346f', '#45569a'],
  rain: ['#6f8296', '#93a5b5', '#b9c6cd'],
} as const;

export type Weather = keyof typeof skies;

interface PlaceProps {
  width?: number;
  height?: number;
  weather?: Weather;
  /** Where the ground begins, as a share of the height. */
  horizon?: number;
  children?: Child;
}

type Drawn = Required<Omit<PlaceProps, 'children'>> & { children?: Child };

/** Of a `scene` the horizon is a share of the field, and things are placed in the field. */
const place =
  (usual: number, draw: (place: Drawn) => Element) =>
  ({ width, height, weather = 'day', horizon = usual, children }: PlaceProps): Element =>
    width && height ? (
      draw({ width, height, weather, horizon, children })
    ) : (
      <g transform={`translate(0 ${-spare})`}>
        {draw({
          ...sceneSize,
          weather,
          horizon: (spare + field.height * horizon) / sceneSize.height,
          children: <g transform={`translate(0 ${spare})`}>{children}</g>,
        })}
      </g>
    );

/** The colours of things out of doors, in the light of the hour. */
const litBy = (weather: Weather) => (colour: string) => {
  const [light, amount] = {
    day: ['#fff', 0],
    evening: ['#e8744f', 0.2],
    night: ['#161f52', 0.58],
    rain: ['#60758a', 0.34],
  }[weather] as [string, number];
  return mix(colour, light, amount);
};

const cloudShape = 'M-80 34a26 26 0 0 1-4-52c4-24 30-34 52-22C-22-66 30-70 42-34c26-12 52 4 48 28a20 20 0 0 1 0 40z';

export const Cloud = ({ x, y, scale, colour }: { x: number; y: number; scale: number; colour: string }) => (
  <g transform={`translate(${x} ${y}) scale(${scale})`}>
    <path d={cloudShape} fill={mix(colour, '#6f9fc4', 0.22)} />
    <path
      d="M-84-18c4-24 30-34 52-22C-22-66 30-70 42-34c26-12 52 4 48 28a20 20 0 0 1 18 26c-40-8-62 6-96 0-40-8-76 8-117-5a26 26 0 0 1 21-33z"
      fill={colour}
    />
  </g>
);

/** Sky with what belongs in it: sun and clouds, moon and stars, or rain. */
export function Sky({ width, height, weather = 'day' }: { width: number; height: number; weather?: Weather }): Element {
  const [top, middle, low] = skies[weather];
  const cloud = { day: '#ffffff', evening: '#ffc9ae', night: '#3c4a86', rain: '#8495a5' }[weather];
  const unit = Math.min(width, height) / 700;
  return (
    <g>
      <defs>
        <linearGradient id="air" x2="0" y2="1">
          <stop stop-color={top} />
          <stop offset=".6" stop-color={middle} />
          <stop offset="1" stop-color={low} />
        </linearGradient>
      </defs>
      <rect width={width} height={height} fill="url(#air)" />
      {weather === 'night' && (
        <g fill="#fff">
          {Array.from({ length: 36 }, (_, i) => (
            <circle
              cx={(i * 0.381966 * width) % width}
              cy={((i * 97) % 89) * 0.0085 * height}
              r={1.2 + (i % 4) * 0.6}
              opacity={0.5 + (i % 3) * 0.2}
            />
          ))}
        </g>
      )}
      {weather === 'night' && <Disc x={width * 0.78} y={height * 0.24} radius={46 * unit} colour="#fff3c4" />}
      {weather === 'day' && <Disc x={width * 0.8} y={height * 0.24} radius={54 * unit} colour="#ffe275" />}
      {weather === 'evening' && <Disc x={width * 0.3} y={height * 0.8} radius={70 * unit} colour="#fff0b8" />}
      <Cloud x={width * 0.2} y={height * 0.32} scale={unit} colour={cloud} />
      <Cloud x={width * 0.62} y={height * 0.16} scale={unit * 0.62} colour={cloud} />
      <Cloud x={width * 0.9} y={height * 0.52} scale={unit * 0.84} colour={cloud} />
    </g>
  );
}

export const Disc = ({ x, y, radius, colour }: { x: number; y: number; radius: number; colour: string }) => (
  <g fill={colour}>
    <circle cx={x} cy={y} r={radius * 2} opacity=".14" />
    <circle cx={x} cy={y} r={radius * 1.45} opacity=".22" />
    <circle cx={x} cy={y} r={radius} />
    <circle cx={x - radius * 0.2} cy={y - radius * 0.2} r={radius * 0.62} fill="#fff" opacity=".35" />
  </g>
);

const Rain = ({ width, height }: { width: number; height: number }) => (
  <g stroke="#eaf4fb" stroke-width="3" stroke-linecap="round" opacity=".5">
    {Array.from({ length: 90 }, (_, i) => (
      <path d={`M${(i * 0.618034 * width) % width} ${(i * 0.414214 * height) % height}l-9 30`} />
    ))}
  </g>
);

const walls = ['#f4b77e', '#f7d99c', '#ef9a86', '#b9d8d2', '#f3e5cc', '#c5b6dd'];

/** A house front from the pavement up. */
function House({
  x,
  foot,
  width,
  height,
  seed,
  lit,
  night,
}: {
  x: number;
  foot: number;
  width: number;
  height: number;
  seed: number;
  lit: (colour: string) => string;
  night: boolean;
}) {
  const wall = lit(walls[seed % walls.length]!);
  const columns = Math.max(2, Math.floor(width / 70));
  const rows = Math.max(1, Math.floor((height - 130) / 92));
  const step = width / columns;
  const top = foot - height;
  const shop = lit(['#e9635e', '#4f9fd6', '#56b26c', '#f4a83c'][seed % 4]!);
  return (
    <g>
      <rect x={x} y={top} width={width} height={height} fill={wall} />
      <rect x={x + width - 14} y={top} width="14" height={height} fill={darker(wall, 0.12)} />
      <rect x={x - 6} y={top - 12} width={width + 12} height="20" rx="4" fill={darker(wall, 0.28)} />
      {Array.from({ length: rows * columns }, (_, i) => {
        const [left, y] = [x + (i % columns) * step + step / 2 - 21, top + 28 + Math.floor(i / columns) * 92];
        const awake = night && (i * 7 + seed) % 3 !== 0;
        return (
          <g>
            <rect x={left - 5} y={y - 5} width="52" height="66" rx="4" fill={lighter(wall, 0.5)} />
            <rect x={left} y={y} width="42" height="54" rx="2" fill={awake ? '#ffd873' : lit('#86b9d6')} />
            <path d={`M${left} ${y + 36}l30-36h12L${left} ${y + 50}z`} fill="#fff" opacity=".3" />
            <path d={`M${left + 21} ${y}v54M${left} ${y + 24}h42`} stroke={lighter(wall, 0.5)} stroke-width="4" />
          </g>
        );
      })}
      <rect x={x + 12} y={foot - 84} width={width - 24} height="84" fill={night ? '#ffdf94' : lit('#a9d4e6')} />
      <rect x={x + width / 2 - 24} y={foot - 78} width="48" height="78" fill={darker(shop, 0.3)} />
      <rect x={x + width / 2 - 17} y={foot - 71} width="34" height="46" fill={night ? '#fff0bb' : lit('#d5eef7')} />
      <rect x={x + 4} y={foot - 118} width={width - 8} height="20" rx="3" fill={darker(shop, 0.2)} />
      {Array.from({ length: Math.floor((width - 8) / 24) }, (_, i) => {
        const stripe = (width - 8) / Math.floor((width - 8) / 24);
        return (
          <path
            d={`M${x + 4 + i * stripe} ${foot - 98}h${stripe}v18q${-stripe / 2} 14 ${-stripe} 0z`}
            fill={i % 2 ? lit('#fff8ea') : shop}
          />
        );
      })}
    </g>
  );
}

/** A shopping street: house fronts, pavement, road. */
export const Street = place(0.6, ({ width, height, weather, horizon, children }) => {
  const foot = height * horizon;
  const lit = litBy(weather);
  const [pavement, road] = [lit('#d9cdbd'), lit('#7d8590')];
  const kerb = foot + (height - foot) * 0.34;
  const houses: Element[] = [];
  for (let x = -30, seed = 1; x < width; seed++) {
    const wide = 150 + ((seed * 67) % 90);
    const high = foot * (0.52 + ((seed * 37) % 30) / 100);
    houses.push(
      <House x={x} foot={foot} width={wide} height={high} seed={seed} lit={lit} night={weather === 'night'} />,
    );
    x += wide + 4;
  }
  return (
    <Cropped size={[width, height]}>
      <Sky width={width} height={foot} weather={weather} />
      <path d={skyline(width, foot)} fill={lit('#82b4d4')} />
      {houses}
      <rect y={foot} width={width} height={kerb - foot} fill={pavement} />
      <path d={slabs(width, foot, kerb)} stroke={darker(pavement, 0.14)} stroke-width="3" />
      <rect y={foot} width={width} height="10" fill={darker(pavement, 0.3)} opacity=".5" />
      <rect y={kerb} width={width} height="16" fill={lighter(pavement, 0.4)} />
      <rect y={kerb + 14} width={width} height="10" fill={darker(pavement, 0.35)} />
      <rect y={kerb + 24} width={width} height={height - kerb} fill={road} />
      <path
        d={`M0 ${(kerb + 24 + height) / 2}H${width}`}
        stroke={lit('#fff4d0')}
        stroke-width="14"
        stroke-dasharray="90 60"
      />
      {weather === 'rain' && <Rain width={width} height={height} />}
      {children}
    </Cropped>
  );
});

const skyline = (width: number, foot: number) => {
  const steps = Array.from(
    { length: Math.ceil(width / 60) + 1 },
    (_, i) => `V${foot * (0.2 + ((i * 29) % 23) / 90)}h60`,
  );
  return `M0 ${foot}${steps.join('')}V${foot}z`;
};

const slabs = (width: number, from: number, to: number) => {
  const middle = from + (to - from) * 0.42;
  const cuts = Array.from({ length: Math.ceil(width / 110) + 2 }, (_, i) => {
    const x = i * 110 - 60;
    return `M${x} ${from}L${x + (x - width / 2) * 0.06} ${middle}M${x + 55} ${middle}L${x + 55 + (x + 55 - width / 2) * 0.1} ${to}`;
  });
  return `${cuts.join('')}M0 ${middle}H${width}`;
};

/** The roof and the ground of a petrol station; pumps and people are up to the level. */
export const Forecourt = place(0.56, ({ width, height, weather, horizon, children }) => {
  const foot = height * horizon;
  const lit = litBy(weather);
  const [ground, red] = [lit('#c3c8cf'), lit('#ee5f5b')];
  const roof = foot * 0.34;
  return (
    <Cropped size={[width, height]}>
      <Sky width={width} height={foot} weather={weather} />
      <path d={hill(width, foot, 0.3, 1.4)} fill={lit('#a9d6b0')} />
      <Trees width={width} foot={foot - 8} lit={lit} />
      <path d={hedgeTop(width, foot + 8)} fill={lit('#5aa852')} />
      {[0.16, 0.84].map(share => (
        <g>
          <rect x={width * share - 17} y={roof} width="34" height={foot - roof + 30} fill={lit('#f4f2ec')} />
          <rect x={width * share + 6} y={roof} width="11" height={foot - roof + 30} fill={lit('#d3d5da')} />
          <rect x={width * share - 17} y={foot - 50} width="34" height="50" fill={red} />
        </g>
      ))}
      <rect y={roof + 76} width={width} height="26" fill={lit('#9aa5b2')} />
      <rect x={-20} y={roof} width={width + 40} height="80" fill={lit('#fdfaf2')} />
      <rect x={-20} y={roof + 50} width={width + 40} height="30" fill={red} />
      {[0.3, 0.5, 0.7].map(share => (
        <g>
          {weather === 'night' && (
            <ellipse cx={width * share} cy={roof + 120} rx="120" ry="60" fill="#fff3b8" opacity=".22" />
          )}
          <rect x={width * share - 44} y={roof + 84} width="88" height="12" rx="6" fill="#fff7d0" />
        </g>
      ))}
      <rect y={foot} width={width} height={height - foot} fill={ground} />
      <path d={slabs(width, foot, height)} stroke={darker(ground, 0.1)} stroke-width="4" />
      <rect y={foot} width={width} height="10" fill={darker(ground, 0.3)} opacity=".5" />
      <path
        d={`M${width * 0.1} ${height}L${width * 0.2} ${foot + 90}H${width * 0.8}L${width * 0.9} ${height}`}
        fill="none"
        stroke={lit('#ffd04d')}
        stroke-width="12"
      />
      {weather === 'rain' && <Rain width={width} height={height} />}
      {children}
    </Cropped>
  );
});

/** A lawn behind a hedge, with a path. */
export const Garden = place(0.52, ({ width, height, weather, horizon, children }) => {
  const foot = height * horizon;
  const lit = litBy(weather);
  const grass = lit('#86c95c');
  return (
    <Cropped size={[width, height]}>
      <Sky width={width} height={foot} weather={weather} />
      <path d={hill(width, foot, 0.34, 0.9)} fill={lit('#b8e0a4')} />
      <path d={hill(width, foot, 0.22, 2.6)} fill={lit('#9bd382')} />
      <Trees width={width} foot={foot - 30} lit={lit} />
      <path d={hedgeTop(width, foot)} fill={lit('#4f9d48')} />
      <path d={hedgeTop(width, foot + 14)} fill={lit('#62b356')} />
      <rect y={foot} width={width} height={height - foot} fill={grass} />
      <rect y={foot} width={width} height="14" fill={darker(grass, 0.25)} opacity=".5" />
      <Tufts width={width} from={foot + 30} to={height} colour={darker(grass, 0.14)} />
      <path
        d={`M${width * 0.46} ${foot}h${width * 0.1}C${width * 0.5} ${foot + (height - foot) * 0.4} ${width * 0.8} ${foot + (height - foot) * 0.6} ${width * 0.72} ${height}H${width * 0.3}C${width * 0.42} ${foot + (height - foot) * 0.6} ${width * 0.36} ${foot + (height - foot) * 0.3} ${width * 0.46} ${foot}z`}
        fill={lit('#ecd9ae')}
      />
      {weather === 'rain' && <Rain width={width} height={height} />}
      {children}
    </Cropped>
  );
});

/** Open country: hills, fields, a lane of trees. */
export const Country = place(0.55, ({ width, height, weather, horizon, children }) => {
  const foot = height * horizon;
  const lit = litBy(weather);
  return (
    <Cropped size={[width, height]}>
      <Sky width={width} height={foot} weather={weather} />
      <path d={hill(width, foot, 0.46, 0.4)} fill={lit('#b3d6dd')} />
      <path d={hill(width, foot, 0.3, 2.2)} fill={lit('#b5dd9a')} />
      <Trees width={width} foot={foot - 20} lit={lit} />
      <path d={hill(width, foot + 20, 0.12, 4)} fill={lit('#93cf6c')} />
      <rect y={foot + 18} width={width} height={height - foot} fill={lit('#93cf6c')} />
      <path d={`M0 ${foot + (height - foot) * 0.3}q${width / 2} -60 ${width} 10V${height}H0z`} fill={lit('#7fc25a')} />
      <Tufts width={width} from={foot + (height - foot) * 0.36} to={height} colour={lit('#69ab49')} />
      {weather === 'rain' && <Rain width={width} height={height} />}
      {children}
    </Cropped>
  );
});

/** A soft line of hills that stand `rise` of the foot's height above it. */
function hill(width: number, foot: number, rise: number, shift: number): string {
  const top = (x: number) => foot - foot * rise * (0.6 + 0.4 * Math.sin(x * 5 + shift));
  const points = Array.from({ length: 25 }, (_, i) => `L${((width * i) / 24).toFixed(1)} ${top(i / 24).toFixed(1)}`);
  return `M0 ${foot + 40}${points.join('')}L${width} ${foot + 40}z`;
}

const hedgeTop = (width: number, foot: number) => {
  const bumps = Array.from(
    { length: Math.ceil(width / 56) },
    (_, i) => `q${i % 2 ? 26 : 30} -${22 + ((i * 7) % 12)} 56 0`,
  );
  return `M0 ${foot}v-66${bumps.join('')}V${foot}z`;
};

const Trees = ({ width, foot, lit }: { width: number; foot: number; lit: (colour: string) => string }) => (
  <g>
    {Array.from({ length: Math.ceil(width / 120) }, (_, i) => {
      const [x, size] = [30 + i * 120 + ((i * 53) % 40), 42 + ((i * 31) % 26)];
      const crown = lit(i % 2 ? '#6fb959' : '#82c763');
      return (
        <g>
          <rect x={x - 6} y={foot - size} width="12" height={size} fill={lit('#94683f')} />
          <circle cx={x} cy={foot - size * 1.7} r={size} fill={darker(crown, 0.12)} />
          <circle cx={x - size * 0.1} cy={foot - size * 1.78} r={size * 0.86} fill={crown} />
          <circle cx={x - size * 0.34} cy={foot - size * 2.04} r={size * 0.34} fill={lighter(crown, 0.25)} />
        </g>
      );
    })}
  </g>
);

export const Tufts = ({ width, from, to, colour }: { width: number; from: number; to: number; colour: string }) => (
  <g fill="none" stroke={colour} stroke-width="5" stroke-linecap="round">
    {Array.from({ length: 26 }, (_, i) => (
      <path
        d={`M${(i * 0.618034 * width) % width} ${from + ((i * 0.414214) % 1) * (to - from)}l-6-12m8 12v-16m2 16l8-11`}
      />
    ))}
  </g>
);
