import { sceneArt } from '../../Game/screens/hidden/scene/scene-art.tsx';
import { scene } from '../level_vomtra_beach/art/scene.tsx';

export default sceneArt(scene, ['guide']);
