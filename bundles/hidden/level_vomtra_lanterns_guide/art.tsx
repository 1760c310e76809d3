import { sceneArt } from '../../Game/screens/hidden/scene/scene-art.tsx';
import { scene } from '../level_vomtra_lanterns/art/scene.tsx';

export default sceneArt(scene, ['guide']);
