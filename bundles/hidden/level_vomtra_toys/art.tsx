import { sceneArt } from '../../Game/screens/hidden/scene/scene-art.tsx';
import { scene } from './art/scene.tsx';

export default sceneArt(scene, ['first', 'second']);
