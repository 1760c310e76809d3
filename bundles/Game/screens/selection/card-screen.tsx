import { Fill, Text, TextButton, Title } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { Node } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { CardTable } from './card-table.tsx';
import { Frame, Haze, UnderTitle } from './frame.tsx';

/** `children` stand below the cards. */
export const CardSheet = ({ children }: { children: Child }) => (
  <>
    <Fill />
    <Haze />
    <Frame title="选择关卡" />
    <UnderTitle from={-446} to={464}>
      <Title name="lab_lv" text="第1关" letters={72} colour="#ffd94a" at={[0, 428]} />
      <Text text="挑一张你喜欢的！" letters={36} at={[0, 360]} />
      <CardTable at={[0, 10]} />
      <Node name="below" at={[0, -390]}>
        {children}
      </Node>
    </UnderTitle>
  </>
);

interface ChangeButtonProps extends PartProps {
  video: boolean;
}

export const ChangeButton = ({ video, ...node }: ChangeButtonProps) => (
  <TextButton {...node} text="换一批" colour="gold" size={[320, 112]} icon={video ? 'clapper-board' : undefined} />
);
