import { Animation, Node, Sprite } from '#engine';
import { cardClips, cardPlaces } from './card-clips.ts';
import { LevelCard } from './level-card.tsx';
import { LevelCards } from './level-cards.ts';

interface CardTableProps {
  at?: [x: number, y: number];
  scale?: number;
}

export const CardTable = ({ at, scale }: CardTableProps) => (
  <Node name="node_shuffle" at={at} size={[666, 594]} scale={scale}>
    <LevelCards />
    <Animation clips={cardClips} />
    {cardPlaces.map(([x, y], index) => (
      <LevelCard number={index + 1} at={[x, y]}>
        <Node name="back" size={[322, 286]} active={false}>
          <Sprite frame="level-back" />
        </Node>
      </LevelCard>
    ))}
  </Node>
);
