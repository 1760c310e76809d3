/** The ad that a popup, fragment or scene wants beside it. A tall screen has room for more. */
export const ViewAdType = {
  NONE: 0,
  BANNER: 1,
  NATIVE: 2,
  /** On a tall screen `RANDOM`, else `BANNER`. */
  FULL_RANDOM_OR_BANNER: 3,
  /** On a tall screen `NATIVE`, else `BANNER`. */
  FULL_NATIVE_OR_BANNER: 4,
  /** On a tall screen `BANNER`, else `NONE`. */
  FULL_BANNER_OR_NONE: 5,
  /** Banner or native, drawn anew at each change of page. */
  RANDOM: 99,
} as const;
export type ViewAdType = (typeof ViewAdType)[keyof typeof ViewAdType];
