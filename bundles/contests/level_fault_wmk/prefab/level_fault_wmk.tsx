import { Node, Skeleton } from '#engine';
import {
  AtTop,
  BeatButtons,
  inScene,
  NoteTrack,
  Panel,
  Picture,
  Prop,
  ScenePicture,
  SpriteEx,
  StageBanner,
  TalkBubble,
  TextButton,
  Title,
} from '#kit';
import { kinds } from '../kinds.ts';
import level0 from '../level0.json';
import level1 from '../level1.json';
import { TRACK } from '../measures.ts';
import { MusicItem97, Plorq_Level97 } from './level_fault_wmk.ts';

const at = inScene();

const pictures = [1, 2, 3, 4, 5, 6, 7].map(kind => `image/note_${kind}`);

const Note = () => (
  <Node name="musicPre">
    <MusicItem97 />
    <Node name="level0" size={[106, 106]}>
      <SpriteEx spriteFrames={pictures} />
    </Node>
    <Node name="level1" size={[106, 106]}>
      <SpriteEx spriteFrames={pictures.slice(4)} />
    </Node>
    <Title name="lb" text="" active={false} />
  </Node>
);

interface SomebodyProps {
  name: string;
  data: string;
  x: number;
  feet: number;
  does?: string;
}

const Somebody = ({ name, data, x, feet, does = 'daiji' }: SomebodyProps) => (
  <Node name={name} at={at(x, feet)} size={[130, 410]} anchor={[0.5, 0]}>
    <Skeleton data={data} animation={does} />
  </Node>
);

export default (
  <Node name="level_fault_wmk" size={[750, 1334]}>
    <Plorq_Level97
      itemGiftJson_level0={level0}
      itemGiftJson_level1={level1}
      spine="sk_sweeper"
      xinXin={['heart_1', 'heart_2', 'heart_3']}
      ziDong={['playsAlone']}
    />
    <ScenePicture
      frame="image/stage"
      glass={
        <AtTop>
          {/* On the red curtain nobody would see them. */}
          <Panel name="plate" size={[224, 78]} at={[-246, 2]} />
          {[1, 2, 3].map(id => (
            <Prop name={`heart_${id}`} art="red-heart" size={62} at={[id * 70 - 386, 0]} />
          ))}
          <TextButton
            name="ziDongBtn"
            text="自动玩"
            icon="clapper-board"
            colour="purple"
            size={[220, 76]}
            at={[246, 0]}
            click="onClickZiDong"
          />
          <Title name="playsAlone" text="自动玩中" letters={40} at={[246, 0]} />
        </AtTop>
      }
    >
      <Node name="comboSpineLong" at={at(375, 240)}>
        <Skeleton data="dragon" animation="animation" />
      </Node>
      <Node name="comboSpineNan">
        <Somebody name="nan1" data="guard" x={200} feet={612} does="daiji01" />
        <Somebody name="nan2" data="cook" x={552} feet={612} does="daiji02" />
      </Node>
      <Somebody name="sk_manager" data="manager" x={66} feet={664} />
      <Somebody name="sk_sweeper" data="sweeper" x={375} feet={660} does="daiji01" />
      <Somebody name="sk_star" data="star" x={830} feet={668} />
      <NoteTrack at={at(101.5, TRACK)} note={<Note />}>
        <Picture name="ring" art="ring" />
      </NoteTrack>
      <Node name="audience" at={at(375, 1190)}>
        <Skeleton data="audience" animation="daiji" />
      </Node>
      <Title name="comboLab" text="" letters={60} colour="#ffe14d" edge="#a3242c" at={at(575, 668)} />
      <Title name="timeLb" text="" letters={130} at={at(590, 330)} />
      <Node name="talkNode">
        <TalkBubble name="manager" at={at(80, 230)} />
        <TalkBubble name="sweeper" at={at(375, 230)} />
        <TalkBubble name="star" at={at(600, 230)} tail="right" />
      </Node>
    </ScenePicture>
    <BeatButtons kinds={kinds} art="broom" text="扫起来！" />
    <StageBanner text="换上戏服，看准锣鼓！" />
  </Node>
);
