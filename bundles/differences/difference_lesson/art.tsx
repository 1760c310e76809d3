/** The teacher has nodded off, and the class makes the best of it. */
import { darker, looks, Prop, type PropName, Room } from '#art';
import {
  Board,
  disguised,
  either,
  goods,
  joke,
  jokes,
  type Place,
  partsOf,
  somebody,
  thing,
  words,
} from '#art/differences';
import type { Element } from '#engine/jsx-runtime';

const Desk = ({ x }: { x: number }) => (
  <g>
    <path d={`M${x - 44} 352v72M${x + 44} 352v72`} stroke="#7c8992" stroke-width="8" />
    <rect x={x - 58} y="340" width="116" height="14" rx="4" fill="#e8b877" />
    <rect x={x - 50} y="354" width="100" height="26" fill={darker('#e8b877', 0.16)} />
  </g>
);

const Chalk = (sum: string) => (
  <text x="348" y="108" font-size="54" text-anchor="middle" fill="#fdfdf4">
    {sum}
  </text>
);

/** By whoever was at the blackboard last: the teacher, and the teacher's pace. */
const Scribble = ({ children }: { children: Element }) => (
  <g fill="none" stroke="#fdfdf4" stroke-width="4" stroke-linecap="round">
    {children}
  </g>
);

const pupils = [96, 262, 430, 598] as const;

const Pupil = ({ art, x }: { art: PropName; x: number }) => <Prop art={art} at={[x, 304]} size={76} />;

export const place: Place = {
  pieces: [
    <Room place="classroom" width={696} height={436} horizon={0.64} />,
    <Prop art="blackboard" at={[348, 96]} size={[330, 158]} />,
    words('sum', Chalk, '1+1=2', '1+1=3', '1+1=王', '1+1=?', '1+1=饿', '1+1=11'),
    either(
      'scribble',
      null,
      joke(
        <Scribble>
          <path d="M200 128q0-24 24-24t24 24-24 24-24-24M206 126h14v10h-14zM228 126h14v10h-14zM220 130h8M214 146q10-8 20 0" />
        </Scribble>,
      ),
      joke(
        <Scribble>
          <path d="M202 144h46M206 144q0-32 20-32t20 32M216 144q0-14 10-14t10 14M248 144q10-4 4-18M252 126l-5-9M252 126l6-8" />
        </Scribble>,
      ),
    ),
    thing('clock', { art: 'twelve-oclock', at: [590, 46], size: 50 }, ...jokes('doughnut', 'full-moon-face')),
    words(
      'motto',
      text => (
        <Board at={[82, 60]} size={[126, 40]} text={text} letters={25} colour="#e0524a" ink="#fff4dc" turn={-2} />
      ),
      '好好学习',
      '好好睡觉',
      '好好吃饭',
      '好好放假',
      '好好学飞',
      '好好发呆',
    ),
    thing('hanging', { art: 'world-map', at: [84, 132], size: 82 }, ...jokes('pizza', 'shallow-pan-of-food')),
    thing('on the board', { art: 'spider', at: [226, 30], size: 38 }, { art: 'lizard' }, ...jokes('octopus', 'socks')),
    thing(
      'broom',
      { art: 'broom', at: [650, 190], size: 78 },
      { art: 'guitar' },
      ...jokes('giraffe', 'baguette-bread'),
    ),
    <Prop art="counter" stands={[540, 292]} size={[130, 70]} colour="#c98d58" />,
    words(
      'on his desk',
      text => <Board at={[520, 264]} size={[90, 30]} text={text} letters={21} />,
      '请勿叫醒',
      '请勿投喂',
      '请勿模仿',
      '请勿点菜',
    ),
    somebody(
      'teacher',
      { look: 'oldMan', does: ['doze'], height: 186, at: [448, 300] },
      { does: ['furious', 'hips'] },
      joke({ look: { ...looks.oldMan, hat: 'chef', glasses: 'dark' } }),
      joke({ look: disguised('goat', looks.oldMan) }),
      joke({ look: { ...looks.oldMan, hair: 'curlers' } }),
      joke({ look: { ...looks.oldMan, charm: true } }),
      { look: { ...looks.oldMan, glasses: undefined } },
    ),
    thing(
      'globe',
      { art: 'globe-showing-asia-australia', at: [516, 212], size: 48 },
      { art: 'basketball' },
      ...jokes('watermelon', 'pool-8-ball'),
    ),
    thing(
      'apple',
      { art: 'red-apple', at: [572, 220], size: 34 },
      { art: 'pear' },
      ...jokes('light-bulb', 'hatching-chick'),
    ),
    somebody(
      'dancer',
      { look: 'student', does: ['cheer', 'happy'], height: 158, at: [260, 372] },
      { does: ['cry'] },
      joke({ look: 'ghost' }),
      joke({ look: disguised('monkey', looks.student) }),
      joke({ holds: 'poultry-leg' }),
      joke({ look: { ...looks.student, moustache: 'twirl' } }),
      { look: { ...looks.student, glasses: 'round' } },
    ),
    somebody(
      'eater',
      { look: 'child', does: ['eat'], height: 122, at: [96, 370] },
      { does: ['yawn'] },
      joke({ look: disguised('pig', looks.child) }),
      joke({ look: { ...looks.child, beard: 'full', glasses: 'round' } }),
      joke({ holds: { art: 'running-shoe', size: 22 } }),
      { holds: { art: 'hamburger', size: 22 } },
      joke({ look: { ...looks.child, hat: 'bow' } }),
    ),
    either(
      'third pupil',
      <Pupil art="duck" x={430} />,
      <Pupil art="monkey" x={430} />,
      joke(<Pupil art="alien" x={430} />),
      joke(<Pupil art="cactus" x={430} />),
    ),
    somebody(
      'thrower',
      { look: 'littleGirl', does: ['wave', 'sly'], height: 122, at: [598, 370] },
      { does: ['wave', 'tearful'] },
      joke({ look: { ...looks.littleGirl, hat: 'police', glasses: 'dark' } }),
      joke({ look: disguised('cat', looks.littleGirl) }),
      { holds: { art: 'rolled-up-newspaper', size: 22 } },
      joke({ holds: { art: 'goose', size: 28 } }),
      joke({ holds: { art: 'bomb', size: 22 } }),
    ),
    <g>
      {pupils.map(x => (
        <Desk x={x} />
      ))}
    </g>,
    thing(
      'first desk',
      { art: 'hamburger', at: [130, 322], size: 38 },
      { art: 'soccer-ball' },
      ...jokes('frog', 'poultry-leg'),
    ),
    goods(
      'pencils',
      { art: 'books', at: [226, 322], size: 36, step: 34, count: 3 },
      { 1: 'cheese-wedge' },
      { 0: 'brick' },
      { 2: null },
      { 2: 'bread' },
    ),
    thing(
      'third desk',
      { art: 'bento-box', at: [466, 322], size: 40 },
      { art: 'game-die' },
      ...jokes('mouse', 'toilet'),
    ),
    thing(
      'last desk',
      { art: 'video-game', at: [562, 324], size: 40 },
      { art: 'nail-polish' },
      ...jokes('snail', 'octopus'),
    ),
    thing('plane', { art: 'small-airplane', at: [390, 226], size: 46 }, ...jokes('fish', 'running-shoe')),
    thing('bag', { art: 'backpack', stands: [178, 428], size: 52 }, ...jokes('treasure-chest', 'turtle')),
    thing(
      'under the desk',
      { art: 'cat', stands: [516, 426], size: 48 },
      { art: 'hedgehog' },
      ...jokes('crocodile', 'baby'),
    ),
  ],
};

export default partsOf(place);
