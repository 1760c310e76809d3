import { GameLogo, Title } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { Node, Widget } from '#engine';
import { Sway } from './sway.ts';

/** The game's name and what it is about, in one place on the start and home screens. Children lie behind it. */
export const GameHeading = ({ name = 'heading', children, ...node }: PartProps) => (
  <Node {...node} name={name} size={[700, 290]}>
    <Widget top="12%" centerX={0} />
    {children}
    <GameLogo name="title" at={[0, 30]}>
      <Sway y={7} seconds={4} />
    </GameLogo>
    <Title name="slogan" text="眼睛不要眨 · 哪里有古怪" letters={36} at={[0, -112]} />
  </Node>
);
