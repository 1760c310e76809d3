import type { PropName } from '#art';
import { Prop, Title } from '#art/parts';
import { Animation, Graphics, Node, Sprite } from '#engine';
import { Sway } from '#game';
import { hop, swing } from '#game/parts';
import { endPlaces } from '../pipes/ends.ts';
import { water_pipe as WaterPipe } from '../pipes/water_pipe.ts';
import { AgainButton, Background, Hand, Outcome, PageTitle, TouchMask } from '../shared/parts.tsx';

/** A thumb meets it more easily than the eye. */
const End = ({ name, place: [x, y] }: { name: string; place: readonly [number, number] }) => (
  <Node name={name} at={[x, y]} size={[92, 92]}>
    <Node name="flange" size={[68, 68]}>
      <Sprite frame="minigame/pipes/flange" />
      <Sway scale={0.08} seconds={1.2} />
    </Node>
  </Node>
);

/** Looks over the rim of its bath. */
const Bather = ({ name, art, x }: { name: string; art: PropName; x: number }) => (
  <Node name="bath" at={[x, -400]}>
    <Prop name={name} art={art} at={[0, -28]} anchor={[0.5, 0]} size={104}>
      <Animation clips={{ joy: { ...hop, loop: true }, shiver: swing('angle', -4, 4, 0.12) }} />
    </Prop>
    <Node name="guests" at={[52, -22]}>
      <Prop name="hot" art="hot-springs" at={[0, 96]} size={64} active={false} />
      <Prop name="cold" art="penguin" anchor={[0.5, 0]} size={92} active={false} />
      <Prop name="none" art="cactus" anchor={[0.5, 0]} size={92} active={false} />
    </Node>
    <Prop name="tub" art="bathtub" at={[0, -22]} size={190} />
  </Node>
);

export default (
  <Node name="water_pipe_game" size={[722, 1050]}>
    <Background art="pipes/house" />
    <Bather name="duck" art="duck" x={-230} />
    <Bather name="dog" art="dog-face" x={0} />
    <Bather name="pig" art="pig-face" x={230} />
    {Object.entries(endPlaces).map(([name, place]) => (
      <End name={name} place={place} />
    ))}
    <Node name="graphicsParent" />
    <Node name="fill">
      <Graphics />
    </Node>
    <PageTitle text="画水管，让大家都洗上热水澡" rule="pipes/rule" />
    <Title name="left" text="" letters={36} at={[0, -486]} />
    <Hand way={[endPlaces.top, endPlaces.centerCenterTop]} />
    <Node name="game" size={[722, 1050]}>
      <WaterPipe bathers={['duck', 'dog', 'pig']} />
    </Node>
    <TouchMask />
    <Outcome name="win" text="水好热！" says="这下谁都不肯出来了" art="hot-springs" at={[0, 290]} />
    <Outcome name="fail" text="哎呀！" says="" art="cold-face" at={[0, 230]}>
      <AgainButton name="btnAgain" click={{ call: 'reStart', on: 'game' }} />
    </Outcome>
  </Node>
);
