import { Fill, TextButton, Title } from '#art/parts';
import { Node, Skeleton, Sprite } from '#engine';
import { Sway } from '#game';
import { AboveAd } from '../above-ad.ts';
import { gain as Gain } from './gain.ts';

/** What the couple lives in, from the first grade to the last. */
const buildings = [
  'prop:camping',
  'prop:hut',
  'prop:house-with-garden',
  'prop:convenience-store',
  'prop:office-building',
  'prop:mantelpiece-clock',
  'prop:houses',
  'prop:castle',
];

/** Both buttons have room in it. */
const LEAST_HEIGHT = 940;

export default (
  <Node name="gain" size={[750, 1334]}>
    <Gain
      pictures={['prop:high-voltage', 'prop:light-bulb']}
      roles={[1, 2, 3, 4, 5, 6, 7, 8].map(grade => `grade/${grade}`)}
      buildings={buildings}
    />
    <Node name="veil" size={[750, 1334]} opacity={170}>
      <Sprite frame="plain:shade" type="sliced" />
      <Fill />
    </Node>
    <Node name="room" size={[750, 1334]}>
      <AboveAd belowNotch needs={LEAST_HEIGHT} />
      <Node name="node_light" at={[0, 120]} size={[760, 760]}>
        <Sprite frame="rays:gold" />
      </Node>
      <Node name="sk_huode" at={[0, 120]}>
        <Skeleton data="reward" animation="loop" />
      </Node>
      <Node name="prize" at={[0, 130]}>
        <Sway y={10} scale={0.03} seconds={2} />
        <Node name="img_gain" size={[230, 230]}>
          <Sprite frame="prop:high-voltage" />
        </Node>
      </Node>
      <Title name="lab_count" text="x 5" letters={76} colour="#ffd94a" at={[0, -46]} />
      <Title name="lab_news" text="" letters={40} colour="#ffe680" at={[0, -54]} />
      <Title name="lab_desc" text="体力" letters={48} at={[0, -120]} />
      <TextButton name="btn_close" text="确 认" colour="green" size={[320, 116]} at={[0, -300]} />
      <TextButton name="btn_share" text="炫耀一下" colour="gold" size={[260, 92]} at={[0, -420]} />
    </Node>
  </Node>
);
