/** Pieces for levels that tell a story. */
import { Panel, TextButton } from '#art/parts';
import type { PartProps, Size } from '#art/parts/part';
import { Label, Node, Sprite, Widget } from '#engine';
import { Caption, ChoicePanel } from '#levelCom';

interface PaperProps extends PartProps {
  name: string;
  size?: Size;
}

/** For a `Caption`: what is thought or told, in one or two lines. */
export const Paper = ({ size = [640, 110], children, ...node }: PaperProps) => (
  <Panel {...node} size={size} active={false}>
    <Caption words={`${node.name}/words`} />
    <Node name="words" size={[size[0] - 50, size[1] - 26]} at={[0, 3]}>
      <Label text="" size={32} color="#5b3a29" overflow="shrink" />
    </Node>
    {children}
  </Panel>
);

/** Over everything of the level but its ends; see `behindBlack`. */
export const BlackLayer = ({ name = 'blackAnimNode' }: { name?: string }) => (
  <Node name={name} size={[750, 1334]} active={false}>
    <Sprite frame="plain:black" type="sliced" />
    <Widget left={0} right={0} top={0} bottom={0} />
  </Node>
);

interface ChoiceProps extends PartProps {
  name: string;
  question: string;
  /** Words on the buttons, by their names. */
  answers: Record<string, string>;
}

export const Choice = ({ question, answers, children, ...node }: ChoiceProps) => {
  const names = Object.keys(answers);
  const height = 150 + names.length * 118;
  return (
    <Panel {...node} size={[600, height]} active={false}>
      <ChoicePanel />
      <Node name="question" at={[0, height / 2 - 76]} size={[530, 90]}>
        <Label text={question} size={36} color="#5b3a29" overflow="shrink" />
      </Node>
      {names.map((name, index) => (
        <TextButton name={name} text={answers[name]!} size={[480, 96]} at={[0, height / 2 - 186 - index * 118]} />
      ))}
      {children}
    </Panel>
  );
};
