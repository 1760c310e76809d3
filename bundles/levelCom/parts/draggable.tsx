import { NodeDragComNew } from '#levelCom';

/** Makes a thing of the scene one that can be dragged, for the table `drops`. The scene has a `drag_layer`. */
export const Draggable = () => <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />;
