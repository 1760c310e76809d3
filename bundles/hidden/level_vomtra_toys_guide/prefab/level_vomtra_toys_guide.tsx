import { theme } from '#bundles/hidden/level_vomtra_toys/theme';
import { levelPrefab } from '../../../Game/screens/hidden/scene/level-prefab.tsx';

export default levelPrefab(theme, 'guide');
