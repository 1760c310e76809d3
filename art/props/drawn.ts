/** Things that the picture library lacks, drawn in its manner: soft flat shapes, two or three tones, no outline. */
import type { Element } from '#engine/jsx-runtime';
import { bathroomThings } from './bathroom.tsx';
import { bedroomThings } from './bedroom.tsx';
import { buildingThings } from './building.tsx';
import { carThings } from './car.tsx';
import { gadgets } from './gadgets.tsx';
import { hutThings } from './hut.tsx';
import { kitchenThings } from './kitchen.tsx';
import { livingThings } from './living.tsx';
import { manorThings } from './manor.tsx';
import { officeThings } from './office.tsx';
import { windowsAndDoors } from './openings.tsx';
import { outdoorThings } from './outdoor.tsx';
import { publicThings } from './public.tsx';
import { smallThings } from './small.tsx';
import { stageThings } from './stage.tsx';
import { tools } from './tools.tsx';

/** Sizes fit each other: a grown-up is 380 high. */
export interface DrawnProp {
  width: number;
  height: number;
  /** Its own colour, which a drawing may change. */
  colour: string;
  draw: (colour: string) => Element;
}

export const drawnProps = {
  ...bedroomThings,
  ...livingThings,
  ...kitchenThings,
  ...bathroomThings,
  ...publicThings,
  ...officeThings,
  ...buildingThings,
  ...stageThings,
  ...manorThings,
  ...outdoorThings,
  ...windowsAndDoors,
  ...smallThings,
  ...gadgets,
  ...tools,
  ...hutThings,
  ...carThings,
} satisfies Record<string, DrawnProp>;

export type DrawnPropName = keyof typeof drawnProps;

export type { DoorName } from './doors.tsx';
