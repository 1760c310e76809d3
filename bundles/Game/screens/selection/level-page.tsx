import { Title } from '#art/parts';
import { Node, Sprite } from '#engine';
import { LevelCard } from './level-card.tsx';
import { levelMgrCell as LevelMgrCell } from './level-page.ts';

interface Place {
  number: number;
  at: [number, number];
}

const Card = ({ number, at }: Place) => (
  <LevelCard
    number={number}
    at={at}
    over={
      <Node name={`node_black_${number}`} at={[0, 30]} size={[308, 210]} opacity={0}>
        <Sprite frame="plain:black" />
      </Node>
    }
  >
    <Node name={`node_lock_${number}`} at={[0, 34]} size={[84, 98]}>
      <Sprite frame="lock:gold" />
    </Node>
    <Node name={`node_finish_${number}`} at={[130, -96]} size={[58, 58]}>
      <Sprite frame="round-button:tick:58" />
    </Node>
    <Node name={`node_new_${number}`} at={[-118, 120]} size={[88, 50]}>
      <Sprite frame="button:red:88x50" />
      <Title text="新" letters={28} at={[0, 3]} />
    </Node>
    <Node name={`node_burst_${number}`} at={[-126, 112]} size={[72, 72]}>
      <Sprite frame="prop:fire" />
    </Node>
  </LevelCard>
);

const places = [1, 2, 3, 4, 5, 6].map(number => ({
  number,
  at: [number % 2 ? -172 : 172, 308 - Math.floor((number - 1) / 2) * 308] as [number, number],
}));

export const LevelPage = () => (
  <Node name="cell_page" size={[710, 930]}>
    <LevelMgrCell />
    {places.map(place => (
      <Card {...place} />
    ))}
  </Node>
);
