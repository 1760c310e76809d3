import { levelPrefab } from '../../../Game/screens/hidden/scene/level-prefab.tsx';
import { theme } from '../theme.ts';

export default levelPrefab(theme, 'first');
