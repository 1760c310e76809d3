/** What the couple lives in, from the first grade to the last. */
export const buildings = [
  'prop:camping',
  'prop:hut',
  'prop:house-with-garden',
  'prop:convenience-store',
  'prop:office-building',
  'prop:mantelpiece-clock',
  'prop:houses',
  'prop:castle',
];
