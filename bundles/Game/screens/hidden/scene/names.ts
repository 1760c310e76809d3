import type { LevelName, Theme } from './theme.ts';

export const prefabName = ({ code }: Theme, level: LevelName): string =>
  `level_vomtra_${code}${{ guide: '_guide', first: '', second: '_1' }[level]}`;
