import { Text, Title } from '#art/parts';
import { Node, Sprite } from '#engine';
import { FindSlot, FindStrip, UnderScene } from '#game/parts';
import { CluesFound as List, NumScrollEffect, PRICED_GOAL, type PricedThings } from '../script/index.ts';

interface PricedListProps {
  /** Each has the pictures "icon/NUMBER", and "image/big/NUMBER" for the `<FoundPopUp>`. */
  things: PricedThings;
  /** What the counter counts, such as "房租：". */
  caption: string;
  /** What a price is told in. */
  unit?: string;
  /** What stands behind the number, if not the unit. */
  behind?: string;
  /** As many as the sale's goal. */
  slots?: number;
  /** The first find that scrolls the list. */
  scrollsFrom?: number;
}

/** For the turn `sell`: the list under the scene with what each thing was worth, and the counter. */
export const PricedList = ({
  things,
  caption,
  unit = '元',
  behind = unit,
  slots = PRICED_GOAL,
  scrollsFrom,
}: PricedListProps) => {
  const ids = Object.keys(things).map(Number);
  return (
    <UnderScene>
      <List
        clues={[things]}
        pictures={ids.map(id => `icon/${id}`)}
        largePictures={ids.map(id => `image/big/${id}`)}
        prices={Object.values(things).map(({ price }) => price)}
        unit={unit}
        scrollsFrom={scrollsFrom}
      />
      <FindStrip name="scrollView" content="findGridNode" at={[0, -72]}>
        {Array.from({ length: slots }, (_, index) => (
          <FindSlot name={`slot_${index + 1}`}>
            <Title name="price" text="" letters={25} at={[0, -14]} size={[88, 34]} />
          </FindSlot>
        ))}
      </FindStrip>
      <Text name="foundCount" text="" letters={32} at={[-220, -172]} />
      <Node name="counter" at={[130, -172]} size={[430, 62]}>
        <Sprite frame="counter:light:136x62" type="sliced" />
        <Text name="caption" text={caption} letters={32} at={[-196, 0]} align="left" />
        <Text name="moneyLbl" text="" letters={42} colour="#d8382f" at={[20, 0]}>
          <NumScrollEffect />
        </Text>
        <Text name="unit" text={behind} letters={32} at={[196, 0]} align="right" />
      </Node>
    </UnderScene>
  );
};
