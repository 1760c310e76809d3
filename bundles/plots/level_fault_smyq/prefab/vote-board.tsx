/** Everybody's face with the votes for him: a tap on one is the player's own. */
import { Node, Sprite } from '#engine';
import { ChoicePanel, Panel, Text, UnderScene } from '#kit';
import { names, type Suspect } from './suspects.ts';

interface VoteBoardProps {
  name: string;
  candidates: readonly Suspect[];
}

const FACE = 136;

export const VoteBoard = ({ name, candidates }: VoteBoardProps) => (
  <UnderScene>
    <Panel name={name} size={[726, 200]} at={[0, -104]} active={false}>
      <ChoicePanel answers={[...candidates]} />
      <Text name="question" text="点头像，投出凶手" letters={30} at={[0, 70]} />
      {candidates.map((who, index) => (
        <Node name={who} at={[(index - (candidates.length - 1) / 2) * FACE, -18]} size={[126, 150]}>
          <Node name="face" at={[0, 16]} size={[96, 96]}>
            <Sprite frame={`face/${who}`} />
          </Node>
          <Text name="title" text={names[who]} letters={26} at={[-14, -48]} />
          <Text name="num" text="0" letters={34} colour="#d8434f" at={[42, -48]} />
        </Node>
      ))}
    </Panel>
  </UnderScene>
);
