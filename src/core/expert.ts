/** A host may ask for the harder set of tables, whose names end in "Daren". */
export const isExpert = Boolean((globalThis as { isExpert?: unknown }).isExpert);
