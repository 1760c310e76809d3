/** A wheel of fortune with one happy slice. */
import { Letters, type Picture, picture } from '#art';

const SLICES = 8;
const STEP = 360 / SLICES;
const colours = ['#5fb3e8', '#f08fb0'];

const Slice = ({ index, far }: { index: number; far: boolean }) => {
  const half = ((STEP / 2) * Math.PI) / 180;
  const [x, y] = [200 * Math.sin(half), -200 * Math.cos(half)];
  const isHoliday = index === 0;
  return (
    <g transform={`rotate(${index * STEP})`}>
      <path d={`M0 0L${-x} ${y}A200 200 0 0 1 ${x} ${y}z`} fill={isHoliday ? '#ffd23c' : colours[index % 2]} />
      <Letters at={[0, far ? -140 : -156]} size={far ? 60 : 38} fill={isHoliday ? '#c22f2a' : '#fff'}>
        {isHoliday ? '休假' : '加班'}
      </Letters>
      {!far && (
        <Letters at={[0, -114]} size={30} fill={isHoliday ? '#c22f2a' : '#fff'}>
          {isHoliday ? '1年' : '1周'}
        </Letters>
      )}
    </g>
  );
};

/** From afar only the large letters can be read. */
const Wheel = ({ far }: { far: boolean }) => (
  <g>
    <circle r="216" fill="#a8432a" />
    <circle r="212" fill="#d8573a" />
    {Array.from({ length: SLICES }, (_, index) => (
      <Slice index={index} far={far} />
    ))}
    {Array.from({ length: 16 }, (_, index) => (
      <circle cy="-206" r="6" fill="#fff3c0" transform={`rotate(${index * 22.5})`} />
    ))}
    <circle r="34" fill="#fff6e2" />
    <circle r="24" fill="#e8453c" />
  </g>
);

const Pointer = () => (
  <path d="M-22-30h44L0 22z" fill="#34508a" stroke="#fff" stroke-width="7" stroke-linejoin="round" />
);

const framed = (width: number): Picture =>
  picture(
    width,
    width,
    <g transform={`translate(${width / 2} ${width / 2}) scale(${width / 436})`}>
      <Wheel far={width < 300} />
    </g>,
  );

export const wheel = {
  'image/wheel': framed(176),
  'image/big-wheel': framed(560),
  'image/pointer': picture(
    60,
    66,
    <g transform="translate(30 38)">
      <Pointer />
    </g>,
  ),
} satisfies Record<string, Picture>;
