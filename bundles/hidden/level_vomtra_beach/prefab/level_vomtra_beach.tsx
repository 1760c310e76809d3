import { levelPrefab } from '../../../Game/hidden/scene/level-prefab.tsx';
import { theme } from '../theme.ts';

export default levelPrefab(theme, 'first');
