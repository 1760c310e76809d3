import { sceneArt } from '../../Game/hidden/scene/scene-art.tsx';
import { scene } from '../level_vomtra_beach/art/scene.tsx';

export default sceneArt(scene, ['guide']);
