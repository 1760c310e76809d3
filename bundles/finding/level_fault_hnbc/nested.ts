/** Width and height of the woman who shows at that tap, from 1; each stands inside the one before. */
export const nestedSize = (tap: number): [width: number, height: number] => {
  const height = 214 - (tap - 1) * 13;
  return [Math.round((height * 100) / 214), height];
};

export const nestedWomen = 11;

/** Her picture below "image/image/". */
export const nestedImage = (tap: number): string => `role/role_${`${tap}`.padStart(2, '0')}`;
