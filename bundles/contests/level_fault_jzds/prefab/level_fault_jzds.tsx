import { BlockInput, Node, Skeleton, Sprite, Widget } from '#engine';
import {
  BeatButtons,
  Fill,
  inScene,
  MusicItem,
  NoteFace,
  NoteTrack,
  Panel,
  Picture,
  Prop,
  Ribbon,
  ScenePicture,
  StageBanner,
  TalkBubble,
  Text,
  TextButton,
  Title,
  UnderBanner,
  WindowCover,
} from '#kit';
import { kinds } from '../kinds.ts';
import { EDGE, TRACK } from '../measures.ts';
import { Plorq_Level76 } from './level_fault_jzds.ts';

const at = inScene();

const Somebody = ({ name, x, feet }: { name: string; x: number; feet: number }) => (
  <Node name={`sk_${name}`} at={at(x, feet)} size={[130, 500]} anchor={[0.5, 0]}>
    <Skeleton data={name} animation="daiji" />
  </Node>
);

const Note = () => (
  <Node name="musicPre">
    <MusicItem typeNode={kinds.map(({ word }) => word)} />
    {kinds.map(kind => (
      <NoteFace name={kind.word} {...kind} />
    ))}
    <Title name="lb" text="" letters={26} at={[40, -40]} />
  </Node>
);

const praise = ['一条也是赢！', '丢了一条，面子还在', '一条没少，猫掌柜哭了'];

const Result = () => (
  <Node name="over" size={[750, 1334]} active={false}>
    <WindowCover />
    <BlockInput />
    <Fill />
    <Node name="darkness" size={[750, 1334]} opacity={150}>
      <Fill />
      <Sprite frame="plain:shade" type="sliced" />
    </Node>
    <UnderBanner>
      <Panel name="sheet" size={[660, 640]}>
        <Node name="won">
          <Ribbon name="ribbon" text="鱼干保住了" at={[0, 318]} />
          {praise.map((words, index) => (
            <Node name={`praise_${index + 1}`}>
              <Picture name="picture" art={`left_${index + 1}`} at={[0, 60]} />
              <Text name="words" text={words} letters={44} size={[580, 60]} at={[0, -138]} />
            </Node>
          ))}
        </Node>
        <Node name="lost">
          <Ribbon name="ribbon" text="鱼干没了" colour="blue" at={[0, 318]} />
          <Picture name="picture" art="left_0" at={[0, 60]} />
          <Text name="words" text="猫掌柜：多谢款待，喵！" letters={44} size={[580, 60]} at={[0, -138]} />
        </Node>
        <TextButton name="again" text="继续" size={[300, 108]} at={[0, -240]} click="onClickAgain" />
      </Panel>
    </UnderBanner>
  </Node>
);

export default (
  <Node name="level_fault_jzds" size={[750, 1334]}>
    <Plorq_Level76
      spine="sk_grandma"
      xinXin={['fish_1', 'fish_2', 'fish_3']}
      ziDong={['playsAlone', 'listen']}
      result={['won', 'lost']}
      resultNode={['praise_1', 'praise_2', 'praise_3']}
    />
    <ScenePicture
      frame="image/teaHouse"
      glass={
        <Node name="corner" size={[230, 80]}>
          <Widget top={18} right={18} />
          <TextButton
            name="ziDongBtn"
            text="自动玩"
            icon="clapper-board"
            colour="purple"
            size={[220, 76]}
            click="onClickZiDong"
          />
          <Title name="playsAlone" text="自动玩中" letters={40} />
        </Node>
      }
    >
      <Somebody name="aunt" x={316} feet={760} />
      <Somebody name="oldMan" x={446} feet={760} />
      <Somebody name="grandma" x={150} feet={890} />
      <Somebody name="landlord" x={606} feet={890} />
      <Picture name="table" art="table" at={at(375, EDGE)} anchor={[0.5, 1]} />
      <Node name="things">
        {[1, 2, 3].map(id => (
          <Prop name={`fish_${id}`} art="fish" at={at(262 + id * 62, EDGE + 6)} anchor={[0.5, 0]} size={74} />
        ))}
      </Node>
      <NoteTrack at={at(101.5, TRACK)} note={<Note />}>
        <Picture name="ring" art="ring" />
        <Title name="wenZiLvLb" text="" letters={44} at={[120, 104]} />
      </NoteTrack>
      <Title name="listen" text="奶奶自己来，你听着就好" letters={44} at={at(375, TRACK + 102)} />
      <Title name="timeLb" text="" letters={170} at={at(375, 330)} />
      <Node name="talkNode">
        <TalkBubble name="aunt" at={at(316, 236)} />
        <TalkBubble name="oldMan" at={at(446, 236)} tail="right" />
        <TalkBubble name="grandma" at={at(150, 190)} />
        <TalkBubble name="landlord" at={at(690, 315)} tail="right" />
      </Node>
    </ScenePicture>
    <BeatButtons kinds={kinds} art="drum" text="跟着敲！" />
    <StageBanner text="第二轮：看准手势！" />
    <Result />
  </Node>
);
