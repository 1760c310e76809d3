import { Prop, Title } from '#art/parts';
import { Node } from '#engine';
import { RewardTag } from './reward-tag.ts';

interface RewardIconProps {
  name?: string;
  size: number;
  at?: [x: number, y: number];
}

export const RewardIcon = ({ name = 'reward', size, at }: RewardIconProps) => (
  <Node name={name} at={at} size={[size, size]}>
    <RewardTag
      pictures={['prop:high-voltage', 'prop:light-bulb']}
      picture={`${name}/picture`}
      amount={`${name}/amount`}
    />
    <Prop name="picture" art="high-voltage" size={size} />
    <Title name="amount" text="x1" letters={size * 0.42} at={[size * 0.22, -size * 0.4]} />
  </Node>
);
