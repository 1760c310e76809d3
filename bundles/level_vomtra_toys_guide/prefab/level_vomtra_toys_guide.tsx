import { theme } from '#bundles/level_vomtra_toys/theme';
import { levelPrefab } from '../../Game/hidden/scene/level-prefab.tsx';

export default levelPrefab(theme, 'guide');
