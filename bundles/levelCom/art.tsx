/** The compiler adds what the level lists show of each level: the `card` in its `art/logo.tsx`. */

/** Each is loaded when its page comes into sight. */
export const alone = ['levelLogo'];
