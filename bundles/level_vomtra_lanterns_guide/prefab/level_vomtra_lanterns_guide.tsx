import { theme } from '#bundles/level_vomtra_lanterns/theme';
import { levelPrefab } from '../../Game/hidden/scene/level-prefab.tsx';

export default levelPrefab(theme, 'guide');
