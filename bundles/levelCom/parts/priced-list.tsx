import { Text, Title } from '#art/parts';
import { Node, Sprite } from '#engine';
import { FindSlot, FindStrip, UnderScene } from '#game/parts';
import { NumScrollEffect, pricedRules } from '../script/index.ts';

interface PricedListProps {
  /** What the counter counts, such as "房租：". */
  caption: string;
  /** What stands behind the number. */
  unit?: string;
  /** As many as the level's goal. */
  slots?: number;
}

/** For a `PricedLevel`: the list under the scene with what each thing was worth, and the counter. */
export const PricedList = ({ caption, unit = '', slots = pricedRules.goal! }: PricedListProps) => (
  <UnderScene>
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
      <Text name="unit" text={unit} letters={32} at={[196, 0]} align="right" />
    </Node>
  </UnderScene>
);
