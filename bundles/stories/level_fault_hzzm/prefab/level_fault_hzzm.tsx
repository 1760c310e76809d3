import { Node, Skeleton } from '#engine';
import {
  Answer,
  BlackLayer,
  Caught,
  Choice,
  CloseUp,
  ClueList,
  Curtains,
  Doors,
  Doorway,
  Draggable,
  inScene,
  Lit,
  Moving,
  News,
  Noise,
  Picture,
  Prop,
  Scene,
  SceneCover,
  ScenePicture,
  Scenes,
  Shade,
  Spot,
  Spots,
  sceneAs,
  sceneWith,
  TalkBubble,
  VoiceOver,
} from '#kit';
import * as clips from '../clips.ts';
import { clues, ends } from '../lines.ts';
import { Plorq_Level94 as Level } from './level_fault_hzzm.ts';

const at = inScene();

const Villa = () => (
  <Scene name="villa" frame="image/villa" opens>
    <Doorway name="men" art="security-door" at={at(375, 692)} scale={1.22} />
    <Node name="pane" at={at(98, 231)} size={[150, 190]} />
    <Node name="lion" at={at(650, 752)} size={[110, 170]} />
    <Shade name="night" light="lamp" source={at(375, 130)} />
    <Lit clues>
      <Picture name="liefeng" art="crack" at={at(640, 500)} active={false} />
      <Picture name="tongji" art="wanted" at={at(640, 330)} scale={0.3} />
    </Lit>
    <Lit name="inFront">
      <Node name="zhuru" at={at(170, 840)} size={[160, 420]} anchor={[0.5, 0]}>
        <Skeleton data="monster" animation="daiji" />
      </Node>
    </Lit>
    <Answer at={at(640, 330)} size={[190, 230]} />
    <Answer at={at(640, 542)} size={[170, 230]} />
  </Scene>
);

const FrontDoor = () => (
  <Node name="doorPlace" at={at(98, 606)}>
    <Moving name="menSpine" clips={{ beaten: clips.beaten }}>
      <Doorway name="frontDoor" art="security-door" beyond="night" scale={0.92}>
        <Node name="atDoor" size={[130, 360]} anchor={[0.5, 0]} active={false}>
          <Skeleton data="monster" animation="daiji" />
        </Node>
      </Doorway>
    </Moving>
  </Node>
);

const Wardrobe = () => (
  <Node name="wardrobe">
    <Picture name="body" art="in-wardrobe" at={at(640, 446)} />
    <Picture name="thing_8" art="pants" at={at(668, 560)} scale={0.8} />
    <Doors name="guizi" art="leaf" size={[210, 330]} at={at(640, 446)} />
    <Prop name="suo" art="locked" at={at(640, 470)} size={58} />
  </Node>
);

const Living = () => (
  <Scene name="living" frame="image/living">
    <Node name="clock" at={at(92, 140)} size={[100, 100]} />
    <FrontDoor />
    <Curtains name="chuanglian" at={at(322, 122)} size={[210, 320]}>
      <Picture name="chuanghu" art="street-below" at={[0, -160]} scale={0.82} />
    </Curtains>
    <Picture name="yingzi" art="shade" at={at(322, 306)} scale={0.86} active={false} />
    <Wardrobe />
    <Prop name="shafa" art="sofa" at={at(336, 658)} anchor={[0.5, 0]} size={[300, 160]} />
    <Prop name="desk" art="dining-table" at={at(600, 846)} anchor={[0.5, 0]} size={[280, 138]} />
    <Shade name="lampLight" light="lamp" source={at(375, 60)} />
    <Lit clues>
      <Prop name="thing_1" art="tv-stand" at={at(112, 876)} anchor={[0.5, 0]} size={[190, 156]}>
        <Picture name="screen" art="television" at={[0, 111]} scale={0.216} />
      </Prop>
      <Picture name="thing_3" art="policy" at={at(540, 690)} scale={0.11} angle={12} />
      <Prop name="thing_4" art="mobile-phone" at={at(650, 696)} size={56} angle={-20} />
      <Picture name="thing_5" art="wedding" at={at(640, 176)} scale={0.21} />
      <Picture name="thing_6" art="bill" at={at(252, 540)} scale={0.5} angle={-8} />
      <Picture name="juzi1" art="chainsaw" at={at(336, 862)} scale={0.56} angle={8} />
      <Picture name="thing_9" art="dress" at={at(428, 576)} scale={0.76} angle={16} />
      <Picture name="thing_10" art="tracks" at={at(188, 668)} scale={0.66} />
      <Picture name="thing_11" art="shackle" at={at(420, 752)} scale={0.64} />
      <Node name="atLock" at={at(590, 500)}>
        <Moving name="juziSpine" clips={{ saw: clips.saw }} active={false}>
          <Picture name="tool" art="chainsaw" scale={0.6} />
        </Moving>
      </Node>
      <Picture name="juzi" art="chainsaw" at={at(336, 862)} scale={0.56} active={false}>
        <Draggable />
      </Picture>
    </Lit>
    <Lit name="underDoor">
      <Picture name="feet" art="feet" at={at(98, 596)} active={false} />
      <Picture name="heels" art="heels" at={at(98, 596)} active={false} />
    </Lit>
    <Lit name="inside">
      <Node name="sk_guimi" at={at(210, 760)} size={[140, 350]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="guimi" animation="daiji" />
        <Draggable />
      </Node>
      <Node name="sk_monster" at={at(110, 720)} size={[150, 400]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="monster" animation="daiji" />
      </Node>
    </Lit>
    <Noise name="dongdong" text="咚！咚！" at={at(190, 210)} />
    <Noise name="dadada" text="哒哒哒" at={at(190, 210)} />
    <Noise name="scream" text="啊——！" at={at(190, 210)} />
    <Spots>
      <Spot id={1} at={at(112, 806)} size={[190, 150]} />
      <Spot id={2} at={at(512, 200)} size={[110, 230]} />
      <Spot id={3} at={at(540, 690)} size={[90, 96]} />
      <Spot id={4} at={at(650, 696)} size={[84, 84]} />
      <Spot id={5} at={at(640, 176)} size={[140, 150]} />
      <Spot id={6} at={at(252, 540)} size={[96, 100]} />
      <Spot id={7} at={at(336, 862)} size={[170, 90]} />
      <Spot id={8} at={at(640, 470)} size={[200, 300]} />
      <Spot id={9} at={at(428, 576)} size={[100, 116]} />
      <Spot id={10} at={at(188, 668)} size={[150, 90]} />
      <Spot id={11} at={at(420, 752)} size={[100, 84]} />
      <Spot id={12} at={at(322, 290)} size={[200, 310]} />
    </Spots>
    <Node name="toSaw" active={false}>
      <Answer at={at(370, 850)} to={at(640, 490)} />
    </Node>
    <Node name="toOpen" active={false}>
      <Answer at={at(322, 290)} size={[220, 330]} />
    </Node>
    <Node name="toHide" active={false}>
      <Answer at={at(640, 446)} size={[220, 340]} />
    </Node>
    <SceneCover name="slats" frame="image/slats" active={false} />
    <Node name="talkNode">
      <TalkBubble name="guimi" at={at(210, 404)} />
      <TalkBubble name="guimi1" at={at(210, 510)} />
      <TalkBubble name="monster" at={at(330, 320)} />
    </Node>
  </Scene>
);

export default (
  <Node name="level_fault_hzzm" size={[750, 1334]}>
    <Level guimi="sk_guimi" seeker="inside/sk_monster" />
    <ScenePicture
      glass={
        <>
          <Caught by={['monster']} />
          <VoiceOver face="girl" />
        </>
      }
    >
      <Scenes>
        <Villa />
        <Living />
      </Scenes>
    </ScenePicture>
    <ClueList clues={[clues]} />
    <Choice name="btnNode" question="要开门吗？" answers={{ btn_open: '开门', btn_close: '不开' }} />
    <CloseUp name="ui_show_tongji" page="wanted" hint="点一下，抬头看看" />
    <CloseUp name="ui_show_tv" hint="点一下，放回去" page="television" />
    <CloseUp name="ui_show_baoxian" hint="点一下，放回去" page="policy" />
    <CloseUp name="ui_show_phone" hint="点一下，放回去" page="chat" />
    <CloseUp name="ui_show_jiehunzhao" hint="点一下，放回去" page="wedding" />
    <BlackLayer />
    <News name="good" photo="image/saved" lines={ends.good} />
    <News name="normal" photo="image/unsolved" lines={ends.normal} />
    <News name="leapt" photo="image/leapt" lines={ends.leapt} />
  </Node>
);

/** What is no longer there when the player looks for a place to hide. */
const SAWN_OPEN = ['suo', 'guizi', 'juzi1'];

export const answers = {
  1: sceneAs('villa', { shows: ['liefeng'] }),
  2: sceneWith('living', clues, { shows: ['toSaw'] }),
  5: sceneWith('living', [], { shows: ['toOpen'], hides: ['toSaw', ...SAWN_OPEN] }),
  '5_2': sceneWith('living', [], {
    shows: ['toHide'],
    hides: ['toOpen', 'chuanglian/left', 'chuanglian/right', ...SAWN_OPEN],
  }),
};
