import { theme } from '#bundles/hidden/level_vomtra_market/theme';
import { levelPrefab } from '../../../Game/screens/hidden/scene/level-prefab.tsx';

export default levelPrefab(theme, 'guide');
