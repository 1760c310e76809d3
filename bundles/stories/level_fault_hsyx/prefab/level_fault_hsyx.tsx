import { Node, Skeleton, Sprite } from '#engine';
import {
  Answer,
  BlackLayer,
  Choice,
  CloseUp,
  ClueList,
  inScene,
  Moving,
  News,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Spot,
  Spots,
  Storm,
  sceneWith,
  TalkBubble,
  ToucheDirectionExtension,
  VoiceOver,
} from '#kit';
import * as clips from '../clips.ts';
import { inRoom, news, onBoyfriend, onFriend } from '../lines.ts';
import { Plorq_Level70 as Level } from './level_fault_hsyx.ts';

const at = inScene();

const Harbour = () => (
  <Scene name="harbour" frame="image/harbour" opens>
    <Picture name="ship" art="yacht" at={at(392, 476)} />
    <Picture name="bollard" art="bollard" at={at(244, 632)} />
    <Picture name="lifeRing" art="life-ring" at={at(672, 545)} />
    <Picture name="weatherBoard" art="weather-board" at={at(118, 600)} />
    <Node name="bg0_roleRoot" active={false}>
      <Node name="sk_youth" at={at(520, 772)} size={[150, 430]} anchor={[0.5, 0]}>
        <Skeleton data="boyfriend" animation="daiji" />
      </Node>
      <Node name="sk_woman" at={at(345, 784)} size={[140, 400]} anchor={[0.5, 0]}>
        <Skeleton data="friend" animation="daiji" />
      </Node>
    </Node>
    <Node name="talkNode">
      <TalkBubble name="woman" at={at(345, 384)} tail="right" />
      <TalkBubble name="youth" at={at(520, 340)} tail="right" size={[380, 130]} />
    </Node>
  </Scene>
);

const Hotel = () => (
  <Scene name="hotel" frame="image/hotel">
    <Node name="bg1_qingtian">
      <Picture name="view" art="view-clear" at={at(522, 235)} />
    </Node>
    <Node name="bg1_dalei" active={false}>
      <Picture name="view" art="view-storm" at={at(522, 235)} />
    </Node>
    <Moving name="bg1_tv_bad" clips={clips.noise} plays="flicker" at={at(176, 440)}>
      <Picture name="screen" art="tv-noise" />
    </Moving>
    <Node name="bg1_tv_normal" active={false}>
      <Picture name="thing_5" art="tv-news" at={at(176, 440)} />
    </Node>
    <Node name="hotelClock" at={at(176, 190)} size={[130, 130]} />
    <Moving name="thing_4" clips={clips.leak} plays="drip" at={at(306, 684)}>
      <Picture name="puddle" art="puddle" />
      <Picture name="drop" art="drop" />
    </Moving>
    <Node name="sk_phone" at={at(416, 556)} size={[104, 104]} anchor={[0.5, 0]}>
      <Skeleton data="telephone" animation="daiji" />
    </Node>
    <Picture name="thing_3" art="charm" at={at(650, 690)} />
    <Picture name="thing_2" art="lock" at={at(430, 748)} />
    <Prop name="thing_1" art="camera" at={at(180, 728)} size={120} />
    <Spots>
      <Spot id={1} at={at(180, 728)} size={[150, 130]} />
      <Spot id={2} at={at(430, 748)} size={[150, 120]} />
      <Spot id={3} at={at(650, 690)} size={[120, 150]} />
      <Spot id={4} at={at(312, 672)} size={[150, 90]} />
      <Spot id={5} at={at(176, 440)} size={[240, 170]} />
    </Spots>
    <Node name="talkNode">
      <TalkBubble name="host" at={at(200, 360)} size={[360, 130]} />
      <TalkBubble name="phone" at={at(430, 480)} />
    </Node>
  </Scene>
);

const Rescue = () => (
  <Scene name="storm" frame="image/storm">
    <Storm name="rain" />
    <Node name="boatPlace" at={at(350, 414)}>
      <Moving name="boat" clips={clips.boat} plays="ride">
        <Picture name="rescueBoat" art="rescue-boat" />
      </Moving>
    </Node>
    <Node name="wavePlace" at={at(375, 800)}>
      <Moving name="rollers" clips={clips.rollers} plays="move">
        <Picture name="water" art="rescue-waves" />
      </Moving>
    </Node>
  </Scene>
);

/** What they have on them is named like the bones that carry it. */
const Friend = () => (
  <Node name="sk_woman" at={at(318, 588)} size={[120, 430]} anchor={[0.5, 0]}>
    <Skeleton data="friendAtSea" animation="daiji" />
    <Node name="face" at={[6, 290]}>
      <Picture name="thing_6" art="swelling" at={[27, 38]} scale={0.82} />
    </Node>
    <Node name="lowerArmL" at={[-60, 200]}>
      <Picture name="thing_11" art="bruise" at={[0, -20]} scale={0.72} />
    </Node>
    <Node name="shinR" at={[22, 80]}>
      <Picture name="thing_7" art="leg-bandage" at={[0, -30]} />
    </Node>
  </Node>
);

const Boyfriend = () => (
  <Node name="sk_youth" at={at(552, 996)} size={[150, 520]} anchor={[0.5, 0]}>
    <Skeleton data="boyfriendAtSea" animation="daiji" />
    <Node name="handL" at={[-110, 420]}>
      <Picture name="thing_13" art="hand-bandage" />
    </Node>
    <Node name="face" at={[0, 374]}>
      <Prop name="bg3_touche_Role" art="tropical-fish" size={96} at={[0, -10]} angle={-90}>
        <ToucheDirectionExtension
          touchDisc={50}
          leftCallBackEvents="bg3TouchReleCb"
          rightCallBackEvents="bg3TouchReleCb"
          upCallBackEvents="bg3TouchReleCb"
          downCallBackEvents="bg3TouchReleCb"
          tapEvents="mumble"
        />
      </Prop>
    </Node>
  </Node>
);

const Deck = () => (
  <Scene name="deck" frame="image/deck">
    <Storm name="rain" />
    <Node name="yachtClock" at={at(96, 204)} size={[110, 110]} />
    <Node name="porthole" at={at(96, 326)} size={[110, 100]} />
    <Node name="apparitions">
      <Picture name="thing_9" art="scratches" at={at(98, 460)} />
      <Moving name="thing_10" clips={clips.flap} plays="flap" at={at(450, 468)}>
        <Picture name="shirt" art="shirt" anchor={[0.5, 1]} />
      </Moving>
      <Friend />
      <Node name="inWater" active={false}>
        <Node name="finPlace" at={at(672, 750)}>
          <Moving name="thing_15" clips={clips.fin} plays="follow">
            <Picture name="shape" art="fin" anchor={[0.5, 0]} />
          </Moving>
        </Node>
        <Boyfriend />
        <Answer at={at(552, 660)} to={at(552, 800)} />
      </Node>
    </Node>
    <Node name="waves" at={at(375, 910)}>
      <Moving name="swell" clips={clips.swell} plays="move">
        <Picture name="depth" art="depth" at={[0, -760]} size={[870, 1100]} />
        <Picture name="water" art="front-wave" />
        <Picture name="thing_12" art="strange-water" at={[50, 96]} active={false} />
      </Moving>
    </Node>
    <Moving name="bubbles" clips={clips.bubbles} plays="rise" at={at(552, 770)}>
      <Picture name="air" art="bubbles" />
    </Moving>
    <Node name="rescuer" active={false}>
      <Node name="sk_man" at={at(600, 1040)} size={[150, 560]} anchor={[0.5, 0]}>
        <Skeleton data="captain" animation="daiji" />
      </Node>
      <Picture name="bow" art="bow" at={at(560, 985)} />
    </Node>
    <Spots>
      <Spot id={6} at={at(330, 250)} size={[120, 110]} />
      <Spot id={7} at={at(340, 540)} size={[100, 100]} />
      <Spot id={8} at={at(322, 400)} size={[100, 140]} />
      <Spot id={9} at={at(98, 460)} size={[130, 150]} />
      <Spot id={10} at={at(450, 530)} size={[130, 150]} />
      <Spot id={11} at={at(270, 394)} size={[90, 100]} />
      <Spot id={12} at={at(410, 815)} size={[230, 110]} />
      <Spot id={13} at={at(446, 540)} size={[110, 120]} />
      <Spot id={14} at={at(552, 650)} size={[120, 130]} />
      <Spot id={15} at={at(680, 690)} size={[120, 130]} />
    </Spots>
    <Node name="talkNode">
      <TalkBubble name="woman" at={at(330, 190)} />
      <TalkBubble name="youth" at={at(570, 470)} tail="right" />
      <TalkBubble name="man" at={at(600, 590)} tail="right" />
    </Node>
  </Scene>
);

/** As she sees it when she looks at the photo. */
const Camera = ({ photo, taken }: { photo: string; taken: boolean }) => (
  <>
    <Picture name="body" art="camera" />
    <Picture name="photo" art={photo} at={[-24, -26]} active={taken} />
  </>
);

const OverScene = () => (
  <>
    <Node name="bg0_camera" at={[0, -1100]}>
      <Camera photo="photo-couple" taken={false} />
    </Node>
    <Node name="flash" size={[750, 1210]} opacity={0}>
      <Sprite frame="plain:white" type="sliced" />
    </Node>
    <VoiceOver face="girl" />
  </>
);

export default (
  <Node name="level_fault_hsyx" size={[750, 1334]}>
    <Level
      photo="bg0_camera/photo"
      friend="apparitions/sk_woman"
      boyfriend="inWater/sk_youth"
      strangeWater="swell/thing_12"
    />
    <ScenePicture glass={<OverScene />}>
      <Scenes>
        <Harbour />
        <Hotel />
        <Rescue />
        <Deck />
      </Scenes>
    </ScenePicture>
    <ClueList clues={[inRoom, onFriend, onBoyfriend]} />
    <Choice
      name="bg0_selectUI"
      question="跟他们一起出海吗？"
      answers={{ bg0_select_yes: '一起出海', bg0_select_no: '留在酒店' }}
    />
    <Choice
      name="bg3_SelectUI"
      question="该相信谁？"
      answers={{ bg3_btn_nanyou: '相信男友', bg3_btn_guimi: '相信闺蜜', bg3_btn_youting: '看看游艇' }}
    />
    <CloseUp name="bg1_camera_ui" hint="点一下，放下相机">
      <Camera photo="photo-empty" taken />
    </CloseUp>
    <BlackLayer />
    <News name="sunk" photo="image/photo-storm" lines={news.sunk} />
    <News name="withHim" photo="image/photo-with-him" lines={news.withHim} />
    <News name="withHer" photo="image/photo-with-her" lines={news.withHer} />
    <News name="saved" photo="image/photo-empty" lines={news.saved} />
  </Node>
);

export const answers = {
  2: sceneWith('hotel', inRoom),
  3: sceneWith('deck', onFriend),
  4: (picture: Node) => {
    sceneWith('deck', onBoyfriend)(picture);
    for (const name of ['inWater', 'swell/thing_12']) picture.find(name)!.active = true;
    picture.find('bubbles')!.active = false;
  },
};
