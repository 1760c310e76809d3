import { theme } from '#bundles/hidden/level_vomtra_library/theme';
import { levelPrefab } from '../../../Game/screens/hidden/scene/level-prefab.tsx';

export default levelPrefab(theme, 'guide');
