import { theme } from '#bundles/hidden/level_vomtra_lanterns/theme';
import { levelPrefab } from '../../../Game/screens/hidden/scene/level-prefab.tsx';

export default levelPrefab(theme, 'guide');
