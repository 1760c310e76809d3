/** For a `DuelLevel`. */
import { TextButton } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { Node, Sprite, Widget } from '#engine';
import { UnderScene } from '#game/parts';
import { ChoicePanel, LivesLeft } from '../script/index.ts';

const names = ['btn_answer_1', 'btn_answer_2', 'btn_answer_3'];
const ROW = 92;

/** Three replies, one under the other, over the lower edge of the scene: nobody who talks may stand there. */
export const Replies = () => (
  <UnderScene>
    <Node name="replies" size={[690, ROW * names.length]} at={[0, -52]} active={false}>
      <ChoicePanel answers={names} />
      {names.map((name, index) => (
        <TextButton name={name} text="" colour="cream" size={[680, ROW - 10]} at={[0, (1 - index) * ROW]} />
      ))}
    </Node>
  </UnderScene>
);

const BAR = 84;

interface LifeBarProps extends PartProps {
  colour: 'green' | 'red';
  count?: number;
}

/** Lives as a bar that loses one piece after the other. */
export const LifeBar = ({ colour, count = 3, ...node }: LifeBarProps) => (
  <Node {...node}>
    <LivesLeft />
    {Array.from({ length: count }, (_, index) => (
      <Node name={`piece_${index + 1}`} at={[(index - (count - 1) / 2) * BAR, 0]}>
        <Node name="whole" size={[BAR - 6, 34]}>
          <Sprite frame={`progress-fill:${colour}:${BAR - 6}x34`} />
        </Node>
        <Node name="broken" size={[BAR - 6, 34]} active={false}>
          <Sprite frame={`progress-track:grey:${BAR - 6}x34`} />
        </Node>
      </Node>
    ))}
  </Node>
);

/** Belongs into the `glass` of the `ScenePicture`: always in sight, however high the phone is. */
export const AtTop = ({ children }: PartProps) => (
  <Node name="atTop" size={[750, 100]}>
    <Widget top={18} />
    {children}
  </Node>
);
