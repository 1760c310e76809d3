/** The twelve ends that can be joined. */
export const Dir = {
  Top: 0,
  CenterRightTop: 1,
  CenterRightBottom: 2,
  CenterLeftTop: 3,
  CenterLeftLeft: 4,
  CenterLeftRight: 5,
  CenterCenterTop: 6,
  CenterCenterLeft: 7,
  CenterCenterRight: 8,
  BottomLeft: 9,
  BottomCenter: 10,
  BottomRight: 11,
} as const;
export type Dir = (typeof Dir)[keyof typeof Dir];

export const outlets: readonly Dir[] = [Dir.BottomLeft, Dir.BottomCenter, Dir.BottomRight];

/** Water runs through the strokes that lead to the source first, and through those to the outlets last. */
export function groupOf(end: Dir): number {
  if (end === Dir.Top) return 0;
  if (end >= Dir.BottomLeft) return 3;
  return end >= Dir.CenterCenterTop ? 1 : 2;
}

/** Where they are on the page, under the names that the game has for them. */
export const endPlaces = {
  top: [130, 246],
  centerLeftLeft: [-310, -60],
  centerLeftRight: [-110, -60],
  centerLeftTop: [-210, 76],
  centerCenterLeft: [-100, 66],
  centerCenterRight: [100, 66],
  centerCenterTop: [0, 200],
  centerRightBottom: [276, -116],
  centerRightTop: [276, 150],
  bottomLeft: [-230, -226],
  bottomRight: [230, -226],
  bottomCenter: [0, -226],
} as const satisfies Record<string, readonly [x: number, y: number]>;
