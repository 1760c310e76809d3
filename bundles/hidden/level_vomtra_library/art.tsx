import { sceneArt } from '../../Game/hidden/scene/scene-art.tsx';
import { scene } from './art/scene.tsx';

export default sceneArt(scene, ['first', 'second']);
