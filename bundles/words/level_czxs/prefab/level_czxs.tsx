import { Node, Skeleton } from '#engine';
import {
  inScene,
  Picture,
  Prop,
  ScenePicture,
  StrokeAnswers,
  StrokePieces,
  TalkBubble,
  Text,
  TextButton,
  UnderScene,
} from '#kit';
import { sign } from '../sign.ts';
import { FortuneTeller } from './level_czxs.ts';

const at = inScene();
const standing: [number, number] = [0.5, 0];

export default (
  <Node name="level_czxs" size={[750, 1334]}>
    <FortuneTeller />
    <ScenePicture frame="image/street">
      <Node name="sk_master" at={at(120, 450)} size={[130, 330]} anchor={standing}>
        <Skeleton data="master" animation="daiji" />
      </Node>
      <Node name="sk_guest" at={at(630, 450)} size={[130, 320]} anchor={standing}>
        <Skeleton data="guest" animation="daiji" />
      </Node>
      <Picture name="table" art="table" at={at(375, 695)} />
      <Prop name="tea" art="teacup-without-handle" at={at(60, 413)} size={84} />
      <Prop name="brush" art="paintbrush" at={at(680, 445)} size={96} />
      <Node name="coins" at={at(687, 615)} size={[80, 90]}>
        <Prop name="upper" art="coin" at={[-11, 15]} size={50} />
        <Prop name="lower" art="coin" at={[11, -15]} size={50} />
      </Node>
      <Picture name="paper" art="paper" at={at(375, 580)} />
      <StrokePieces of={sign} at={at(372, 576)}>
        <Text name="pinyin" text="" letters={54} colour="#c8333a" at={[-170, 196]} active={false} />
        <Picture name="gou" art="gou" at={[186, 180]} active={false} />
        <Picture name="x" art="x" at={[186, 180]} active={false} />
        <Picture name="geted_img" art="geted" active={false} />
      </StrokePieces>
      <TextButton name="resetNode" text="擦掉" colour="blue" size={[150, 74]} at={at(135, 866)} active={false} />
      <TextButton name="submit" text="大师请看" size={[270, 74]} at={at(375, 866)} click="onBtnSubmit" />
      <Node name="talkNode">
        <TalkBubble name="master" at={at(170, 148)} size={[376, 130]} letters={29} />
        <TalkBubble name="guest" at={at(580, 148)} size={[376, 130]} letters={29} tail="right" />
      </Node>
    </ScenePicture>
    <UnderScene>
      <StrokeAnswers of={sign} at={[0, -103]} />
    </UnderScene>
  </Node>
);

/** Told in words, one after the other. */
export const answers = [];
