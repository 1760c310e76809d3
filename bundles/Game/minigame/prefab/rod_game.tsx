import { Title } from '#art/parts';
import { Button, Node, Skeleton, Sprite } from '#engine';
import { DogItem } from '../rods/dog-item.ts';
import { MoveRodGame } from '../rods/move-rod-game.ts';
import { rods, stickSize } from '../rods/pile.ts';
import { RodItem } from '../rods/rod-item.ts';
import { Background, Hand, PageTitle } from '../shared/parts.tsx';

const Stick = ({ index }: { index: number }) => {
  const { layer, at, angle, backwards } = rods[index]!;
  const name = `rod_${index}`;
  return (
    <Node name={name} at={at} angle={angle} size={[...stickSize]}>
      <Sprite frame={`minigame/rods/stick${index}`} />
      <RodItem layer={layer} index={index} />
      <Button clicks={[{ call: 'rodOnClick', on: name, component: 'RodItem' }]} margin={8} />
      <Node name="click" angle={-(backwards ? angle + 180 : angle)} />
    </Node>
  );
};

const Dog = ({ index, x, waitsFor }: { index: number; x: number; waitsFor: number }) => (
  <Node name={`dog${index}`} at={[x, 0]} size={[90, 100]} anchor={[0.5, 0]}>
    <Skeleton data="stickDog" animation="wait" />
    <DogItem dogIndex={waitsFor} />
  </Node>
);

export default (
  <Node name="rod_game" size={[722, 1050]}>
    <MoveRodGame />
    <Background art="rods/meadow" />
    {/* Their way of 400 leads out of the picture. */}
    <Node name="dogs" at={[0, -462]} scale={1.7}>
      <Dog index={0} x={-146} waitsFor={9} />
      <Dog index={1} x={-18} waitsFor={4} />
      <Dog index={2} x={110} waitsFor={0} />
    </Node>
    <Node name="rods">
      {rods.map((_, index) => (
        <Stick index={index} />
      ))}
    </Node>
    <Hand
      way={[
        [0, 90],
        [0, 124],
      ]}
      seconds={0.4}
    />
    <Node name="emoji" at={[0, 40]}>
      <Node name="owner" at={[0, -160]} size={[180, 360]} anchor={[0.5, 0]}>
        <Skeleton data="dogOwner" animation="runs" />
      </Node>
      <Title name="says" text="狗去追棍子，我去追狗！" letters={54} at={[0, -230]} />
    </Node>
    <PageTitle text="从最上面开始，一根一根抽走" />
  </Node>
);
