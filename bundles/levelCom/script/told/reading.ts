/** What is written and not said stays as long as it takes to read it. */
export const readingSeconds = (text: string): number => Math.max(1.5, 0.8 + text.length * 0.14);
