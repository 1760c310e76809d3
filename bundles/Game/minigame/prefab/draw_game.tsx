import type { PropName } from '#art';
import { Prop } from '#art/parts';
import { Graphics, Node, Sprite } from '#engine';
import { Sway } from '#game';
import { DrawLineGame } from '../line/draw-line-game.ts';
import { AgainButton, Hand, Outcome, PageTitle, pageSize } from '../shared/parts.tsx';

const [width] = pageSize;
/** The sea from above its surface down to below its ground, and where its middle lies. */
const DEPTH = 3460;
const MIDDLE = -300;
const SURFACE = 1300;
const GROUND = -1240;
/** Where one steers: in the thumb's reach. */
const HELM = -410;

/** What the hook meets is a little smaller than what one sees. */
const Rock = ({ index, x, y, size }: { index: number; x: number; y: number; size: number }) => (
  <Node name={`shitou${index}`} at={[x, y]} size={[size, 86]}>
    <Node name="stone" size={[size * 1.14, 132]}>
      <Sprite frame="minigame/line/rock" />
    </Node>
  </Node>
);

const Wall = ({ name, side }: { name: string; side: 1 | -1 }) => (
  <Node name={name} at={[side * (width / 2 - 20), MIDDLE]} scale={[-side, 1]} size={[56, DEPTH]}>
    <Node name="cliff" at={[8, 0]} size={[80, DEPTH]}>
      <Sprite frame="minigame/line/cliff" type="tiled" />
    </Node>
  </Node>
);

/** Far away, and in nobody's way. */
const Swimmer = ({ art, x, y, size }: { art: PropName; x: number; y: number; size: number }) => (
  <Prop name="swimmer" art={art} at={[x, y]} size={size} opacity={120}>
    <Sway x={50} y={10} seconds={5} phase={(y % 700) / 700} />
  </Prop>
);

export default (
  <Node name="draw_game" size={pageSize}>
    <DrawLineGame obstacles={['shitou1', 'shitou2', 'shitou3', 'shitou4', 'shitou5', 'left', 'right']} />
    <Node name="bg">
      <Node name="water" at={[0, MIDDLE]} size={[width, DEPTH]}>
        <Sprite frame="minigame/line/water" />
      </Node>
      <Node name="surface" at={[0, SURFACE]} size={[width, 260]}>
        <Sprite frame="minigame/line/surface" />
      </Node>
      <Swimmer art="tropical-fish" x={-170} y={820} size={80} />
      <Swimmer art="jellyfish" x={190} y={380} size={90} />
      <Swimmer art="fish" x={120} y={60} size={80} />
      <Swimmer art="octopus" x={-150} y={-720} size={110} />
      <Wall name="left" side={-1} />
      <Wall name="right" side={1} />
      <Node name="sand" at={[0, GROUND - 480]} color="#efd29a" size={[width, 600]}>
        <Sprite frame="plain:white" type="sliced" />
      </Node>
      <Node name="ground" at={[0, GROUND - 100]} size={[width, 300]}>
        <Sprite frame="minigame/line/ground" />
      </Node>
      <Node name="bottom" at={[0, GROUND - 60]} size={[width, 120]} />
      <Prop name="boot" art="hiking-boot" at={[0, GROUND]} size={130} />
      {/* The first two leave the middle free, for whoever is still reading what to do. */}
      <Rock index={1} x={-190} y={540} size={230} />
      <Rock index={2} x={190} y={180} size={230} />
      <Rock index={3} x={0} y={-180} size={220} />
      <Rock index={4} x={-190} y={-540} size={230} />
      <Rock index={5} x={180} y={-900} size={230} />
      <Node name="line">
        <Graphics />
      </Node>
      <Prop name="boat" art="man-rowing-boat" at={[0, 1220]} size={190}>
        <Sway y={5} angle={3} seconds={3} />
      </Prop>
      <Node name="startPos" at={[0, 1136]} />
      <Node name="img" size={[36, 60]}>
        <Node name="hook" at={[-4, -6]}>
          <Sprite frame="minigame/line/hook" />
        </Node>
      </Node>
    </Node>
    <Node name="rope" at={[0, HELM]} size={[640, 50]}>
      <Sprite frame="minigame/line/rope" />
      <Prop name="buoy" art="ring-buoy" size={96} />
    </Node>
    <Hand way={[0, -170, 170, 0].map(x => [x, HELM] as const)} seconds={2} />
    <PageTitle text="拖动救生圈，别让鱼钩碰到石头" rule="line/rule" closes />
    <Outcome name="win" text="挑战成功！" says="钓上来……一只靴子？" art="hiking-boot" at={[0, -170]}>
      <AgainButton name="btnAgain" click="startGame" />
    </Outcome>
    <Outcome name="lose" text="挑战失败！" says="鱼：就差一点点哦" art="fish">
      <AgainButton name="btnOk" click="startGame" />
    </Outcome>
  </Node>
);
