/** What is left of the evening. */
export const litter = ['takeout-box', 'banana', 'beverage-box', 'canned-food', 'popcorn', 'roll-of-paper'] as const;
