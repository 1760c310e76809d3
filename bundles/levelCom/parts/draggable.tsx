import { NodeDragComNew } from '../script/index.ts';

/** Makes a thing of the scene one that can be dragged, for the table `drops`. While it may not be dragged, a tap is answered as one on any other thing. */
export const Draggable = () => <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" />;
