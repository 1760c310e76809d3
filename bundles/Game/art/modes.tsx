/** The card of each mode of play: a small scene, and its name in letters of its own colours. */
import { darker, Glow, Letters, Logo, lighter, Person, type Picture, Prop, picture, Room, Street } from '#art';
import type { Child, Element } from '#engine/jsx-runtime';

const WIDTH = 670;
const HEIGHT = 212;
const EDGE = 9;
const DEPTH = 10;

const inner = { width: WIDTH - EDGE * 2, height: HEIGHT - DEPTH - EDGE * 2 };

const card = (edge: string, scene: Child): Picture =>
  picture(
    WIDTH,
    HEIGHT,
    <g>
      <defs>
        <clipPath id="scene">
          <rect width={inner.width} height={inner.height} rx="26" />
        </clipPath>
        <linearGradient id="edge" x2="0" y2="1">
          <stop stop-color={lighter(edge, 0.3)} />
          <stop offset="1" stop-color={edge} />
        </linearGradient>
        {/* The name stands on the left: the scene is quieter there. */}
        <linearGradient id="veil">
          <stop stop-color={edge} stop-opacity=".85" />
          <stop offset=".62" stop-color={edge} stop-opacity="0" />
        </linearGradient>
      </defs>
      <rect y={DEPTH} width={WIDTH} height={HEIGHT - DEPTH} rx="34" fill={darker(edge, 0.34)} />
      <rect width={WIDTH} height={HEIGHT - DEPTH} rx="34" fill="url(#edge)" />
      <g transform={`translate(${EDGE} ${EDGE})`} clip-path="url(#scene)">
        {scene}
        <rect {...inner} fill="url(#veil)" />
        <rect x="14" y="8" width={inner.width - 28} height="8" rx="4" fill="#fff" opacity=".35" />
      </g>
    </g>,
  );

const name = (text: string, edge: string, colours?: [string, string]): Picture =>
  picture(
    340,
    96,
    <Logo at={[170, 46]} size={56} edge={edge} colours={colours}>
      {text}
    </Logo>,
  );

/** A tube with layers of colour, from the bottom. */
function Tube({ x, layers }: { x: number; layers: string[] }): Element {
  const layer = 25;
  return (
    <g transform={`translate(${x} 24)`}>
      <defs>
        <clipPath id="tube">
          <path d="M0 0h36v112a18 18 0 0 1-36 0z" />
        </clipPath>
      </defs>
      <path d="M0 0h36v112a18 18 0 0 1-36 0z" fill="#fff" opacity=".4" />
      <g clip-path="url(#tube)">
        {layers.map((colour, index) => (
          <rect y={130 - layer * (index + 1)} width="36" height={layer + 1} fill={colour} />
        ))}
      </g>
      <path d="M0 0h36v112a18 18 0 0 1-36 0z" fill="none" stroke="#fff" stroke-width="5" />
      <rect x="-6" y="-5" width="48" height="10" rx="5" fill="#fff" />
      <rect x="7" y="14" width="6" height="92" rx="3" fill="#fff" opacity=".5" />
    </g>
  );
}

/** A framed picture of the same meadow; only one of them has everything. */
const Meadow = ({ x, whole }: { x: number; whole: boolean }) => (
  <g transform={`translate(${x} 20)`}>
    <rect width="150" height="142" rx="14" fill="#fff" />
    <rect x="8" y="8" width="134" height="126" rx="8" fill="#9edaf8" />
    <path d="M8 92q34-26 70-10t64-8v52q0 8-8 8H16q-8 0-8-8z" fill="#86cf6b" />
    <Prop art="sun" at={[118, 32]} size={36} />
    <Prop art="deciduous-tree" at={[44, 72]} size={70} />
    <Prop art="ewe" at={[104, 100]} size={50} flip={!whole} />
    {whole && <Prop art="butterfly" at={[80, 40]} size={24} />}
    {!whole && <Prop art="mushroom" at={[62, 114]} size={24} />}
  </g>
);

const scenes = {
  1: card(
    '#ff9a3d',
    <Room place="living-room" {...inner} horizon={0.76}>
      <Prop art="framed-picture" at={[330, 52]} size={64} />
      <Prop art="sofa" stands={[440, 160]} size={[190, 120]} />
      <Prop art="teddy-bear" at={[400, 94]} size={56} />
      <Person look="girl" does={['startled']} seconds={0.6} height={236} at={[570, 258]} />
      <Prop art="magnifying-glass-tilted-left" at={[490, 96]} size={104} />
    </Room>,
  ),
  2: card(
    '#f27ba5',
    <Room place="girl-room" {...inner} horizon={0.76}>
      <Prop art="dresser" stands={[390, 164]} size={[150, 130]} />
      <Prop art="bouquet" at={[380, 60]} size={62} />
      <Person look="littleGirl" does={['cry']} seconds={0.5} height={196} at={[500, 236]} />
      <Person look="woman" does={['give', 'glad']} height={236} at={[584, 258]} facing="left" />
    </Room>,
  ),
  3: card(
    '#4a62b8',
    <Street {...inner} weather="night">
      <Prop art="street-lamp" stands={[352, 186]} size={[70, 190]} />
      <Glow at={[372, 40]} radius={110} />
      <Person look="thief" does={['sneak']} seconds={0.4} height={200} at={[590, 230]} />
      <Person look="policeman" does={['point']} height={214} at={[460, 244]} />
    </Street>,
  ),
  4: card(
    '#8d6be0',
    <Room place="classroom" {...inner} horizon={0.8}>
      <Prop art="blackboard" at={[470, 66]} size={[250, 112]} />
      {/* Between the padlock and the teacher. */}
      <Letters at={[467, 66]} size={36} fill="#fff">
        1+1=?
      </Letters>
      <Prop art="brain" at={[372, 122]} size={74} turn={-8} />
      <Prop art="light-bulb" at={[536, 44]} size={46} turn={12} />
      <Person look="teacher" does={['think']} seconds={0.6} height={236} at={[592, 258]} />
    </Room>,
  ),
  5: card(
    '#3fae8f',
    <g>
      <rect {...inner} fill="#c9f0df" />
      <Meadow x={318} whole />
      <Meadow x={482} whole={false} />
    </g>,
  ),
  6: card(
    '#3c9fe0',
    <g>
      <rect {...inner} fill="#c4e9fb" />
      <Tube x={340} layers={['#ee5f5b', '#ffc23c', '#ee5f5b', '#5cc46a']} />
      <Tube x={404} layers={['#ffc23c', '#4fa3e3', '#ffc23c']} />
      <Tube x={468} layers={['#5cc46a', '#5cc46a', '#5cc46a', '#5cc46a']} />
      <Tube x={532} layers={['#8d6be0', '#ee5f5b', '#4fa3e3', '#8d6be0']} />
      <Tube x={596} layers={['#4fa3e3']} />
    </g>,
  ),
};

const names = {
  1: name('脑洞找找茬', '#6b2f12'),
  2: name('帮帮小姐姐', '#8a2450', ['#ff9fc4', '#fff0f6']),
  3: name('追凶我最行', '#1d2a5c', ['#7fc4ff', '#f2fbff']),
  4: name('脑力大比拼', '#412a7d', ['#c9a6ff', '#fbf5ff']),
  5: name('看图找不同', '#125543', ['#8be0a6', '#f6ffe9']),
  6: name('欢乐水排序', '#12466e', ['#7fd6ff', '#ffffff']),
};

export const modePictures: Record<string, Picture> = Object.fromEntries([
  ...Object.entries(scenes).map(([id, scene]) => [`Images/levelSelect/${id}`, scene]),
  ...Object.entries(names).map(([id, drawn]) => [`Images/levelSelect/name${id}`, drawn]),
]);
