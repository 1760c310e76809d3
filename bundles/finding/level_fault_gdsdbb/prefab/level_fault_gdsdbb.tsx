import { Animation, Mask, Node, Skeleton, Sprite } from '#engine';
import {
  Answer,
  BlackLayer,
  CloseUp,
  ClueList,
  inScene,
  Moving,
  Picture,
  PolygonCollider,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Spot,
  Spots,
  swing,
  TalkBubble,
  Title,
} from '#kit';
import * as clips from '../clips.ts';
import { secrets } from '../lines.ts';
import { pane } from '../pane.ts';
import { TrainMove } from '../train-move.ts';
import { Plorq_Level56 as Level } from './level_fault_gdsdbb.ts';

/** Places are read off the drawing of the room. */
const at = inScene();

/** They are part of the picture, and he has something to say about each. */
const Furniture = () => (
  <>
    <Node name="window" at={at(152, 152)} size={[196, 222]} />
    <Node name="bulb" at={at(300, 92)} size={[72, 84]} />
    <Node name="fan" at={at(524, 568)} size={[92, 144]} />
    <Node name="bed" at={at(166, 566)} size={[300, 130]} />
    <Node name="crate" at={at(604, 840)} size={[250, 110]} />
  </>
);

const Wall = () => (
  <>
    <Moving name="thing_2" clips={clips.wedding} at={at(78, 376)}>
      <Picture name="photo" art="wedding" />
      <Prop name="heart" art="red-heart" size={54} opacity={0} />
    </Moving>
    <Moving name="thing_10" clips={clips.roster} at={at(240, 376)}>
      <Picture name="board" art="roster" />
    </Moving>
    <Moving name="thing_11" clips={clips.plaster} plays="peel" at={at(400, 306)}>
      <Picture name="mirror" art="mirror" />
      <Picture name="plaster" art="plaster" at={[0, -48]} />
    </Moving>
    <Moving name="thing_9" clips={clips.washing} plays="sway" at={at(506, 60)}>
      <Picture name="odd" art="shirt-odd" at={[-62, -58]} />
      <Picture name="even" art="shirt-even" at={[62, -58]} />
    </Moving>
  </>
);

const Locker = () => (
  <>
    <Picture name="locker" art="locker" at={at(660, 452)} />
    <Node name="openGuiZi" at={at(646, 452)} size={[188, 320]} active={false}>
      <Sprite frame="image/locker-open" />
      <Moving name="thing_12" clips={clips.tickets} at={[22, -54]} anchor={[0.5, 0]}>
        <Picture name="tickets" art="tickets" at={[0, 50]} />
      </Moving>
    </Node>
    <Node name="gift" at={at(662, 242)}>
      <Picture name="giftNode" art="gift">
        <Animation clips={clips.present} plays="wait" />
      </Picture>
      <Node name="giftOpenNode" active={false}>
        <Moving name="thing_8" clips={clips.tablet} at={[0, -52]} anchor={[0.5, 0]}>
          <Picture name="tablet" art="tablet" at={[0, 56]} />
        </Moving>
      </Node>
    </Node>
  </>
);

const Bed = () => (
  <>
    <Moving name="thing_6" clips={clips.letters} at={at(128, 522)}>
      <Picture name="1" art="letter" angle={14} />
      <Picture name="2" art="letter" at={[-8, -4]} angle={-4} />
    </Moving>
    <Picture name="pillow" art="pillow" at={at(74, 524)} />
    <Moving name="thing_3" clips={clips.phone} at={at(252, 534)}>
      <Picture name="phone" art="phone" angle={-58} />
    </Moving>
  </>
);

const Father = () => (
  <Node name="sk_role_1" at={at(400, 742)} size={[120, 330]} anchor={[0.5, 0]}>
    <Skeleton data="gongren" animation="daiji01" />
    <Moving name="thing_1" clips={clips.leg} at={[20, 58]}>
      <Picture name="bandage" art="bandage" />
      <Prop name="plaster" art="adhesive-bandage" size={40} at={[0, -6]} opacity={0} />
    </Moving>
    <Moving name="legRect" clips={clips.trouser} plays="throb" at={[20, 58]} size={[48, 84]}>
      <Sprite frame="image/trouser" />
    </Moving>
    <Node name="eSk" at={[0, 150]} active={false}>
      <Skeleton data="duzi" />
    </Node>
  </Node>
);

const Crate = () => (
  <>
    <Moving name="thing_4" clips={clips.cake} at={at(530, 728)}>
      <Picture name="whole" art="cake" />
      <Picture name="bitten" art="cake-bitten" active={false} />
    </Moving>
    <Picture name="bowl" art="bowl" at={at(620, 764)} scale={0.86} />
    <Picture name="diaryNode" art="diary" at={at(696, 746)} scale={0.92} />
  </>
);

const Floor = () => (
  <>
    <Moving name="thing_5" clips={clips.boots} at={at(296, 832)}>
      <Picture name="boots" art="boots" />
      <Node name="hole" at={[54, 2]} size={[60, 52]}>
        <Mask />
        <Prop name="mouse" art="mouse-face" size={46} at={[0, -52]} />
      </Node>
    </Moving>
    <Node name="sk_child" at={at(112, 880)} size={[80, 236]} anchor={[0.5, 0]}>
      <Skeleton data="child" animation="daiji" />
    </Node>
  </>
);

const tile = [2128, pane.height] as const;

const View = () => (
  <Node name="view" at={at(pane.x + pane.width / 2, pane.y + pane.height / 2)} size={[pane.width, pane.height]}>
    <Mask />
    <Picture name="behindSeams" art="fields" size={[pane.width, pane.height]} />
    <Node name="trainMoveNode">
      <TrainMove />
      <Node name="bg1" at={[424, 0]} size={[...tile]}>
        <Sprite frame="image/fields" type="tiled" />
        <Node name="station">
          <Node name="platform" size={[...tile]}>
            <Sprite frame="image/platform" type="tiled" />
          </Node>
          <Picture name="sign" art="sign" at={[-560, 104]} />
          <Node name="sk_father" at={[-340, -160]} scale={0.8}>
            <Skeleton data="gongren" animation="huishou" />
          </Node>
        </Node>
      </Node>
      <Node name="bg2" at={[2552, 0]} size={[...tile]}>
        <Sprite frame="image/fields" type="tiled" />
        <Picture name="end" art="platform-end" at={[-931, 0]} />
      </Node>
    </Node>
  </Node>
);

const Train = () => (
  <Scene name="train" frame="image/room">
    <View />
    <Picture name="carriage" art="carriage" />
    <Picture name="bench" art="bench" at={at(150, 735)} />
    <Node name="opposite" at={at(606, 735)}>
      <Sprite frame="image/bench" flipX />
    </Node>
    <Node name="sk_traveller" at={at(150, 890)} scale={1.3}>
      <Skeleton data="child" animation="zuo" />
    </Node>
    <Picture name="table" art="table" at={at(480, 762)} />
    <Node name="renwuRect" at={at(460, 390)} size={[190, 320]} />
    <Moving name="node_wave" clips={{ ask: swing('scale', 1, 1.08, 1) }} plays="ask" at={at(375, 596)} active={false}>
      <Title name="words" text="点一点爸爸，挥手告别" letters={40} />
    </Moving>
    <Node name="talkNode">
      <TalkBubble name="role_2" at={at(420, 244)} size={[360, 130]} tail="right" />
    </Node>
  </Scene>
);

export default (
  <Node name="level_fault_gdsdbb" size={[750, 1334]}>
    <Level />
    <ScenePicture>
      <Scenes>
        <Scene name="room" frame="image/room" opens>
          <Furniture />
          <Wall />
          <Locker />
          <Bed />
          <Picture name="qiPao" art="night-shift" at={at(532, 360)} active={false} />
          <Father />
          <Floor />
          <Crate />

          <Spots>
            <Spot id={1} at={at(420, 684)} size={[80, 110]} />
            <Spot id={2} at={at(78, 376)} size={[136, 156]} />
            <Spot id={3} at={at(252, 534)} size={[118, 92]} />
            <Spot id={4} at={at(566, 732)} size={[202, 136]} circle={[226, 176]} />
            <Spot id={5} at={at(296, 832)} size={[196, 126]} />
            <Spot id={6} at={at(140, 512)} size={[96, 84]} />
            <Spot id={7} at={at(696, 746)} size={[82, 104]} />
            <Spot id={8} at={at(662, 240)} size={[146, 126]} />
            <Spot id={9} at={at(506, 118)} size={[250, 150]} />
            <Spot id={10} at={at(240, 376)} size={[186, 152]} />
            <Spot id={11} at={at(400, 306)} size={[140, 186]}>
              <PolygonCollider
                points={[
                  [-66, 93],
                  [66, 93],
                  [66, -60],
                  [36, -93],
                  [-36, -93],
                  [-66, -60],
                ]}
              />
            </Spot>
            <Spot id={12} at={at(668, 456)} size={[124, 110]} />
          </Spots>
          <Answer at={at(662, 240)} size={[150, 130]} to={at(510, 240)} />
          <Node name="talkNode">
            <TalkBubble name="role_1" at={at(346, 400)} size={[430, 136]} />
          </Node>
        </Scene>
        <Train />
      </Scenes>
    </ScenePicture>
    <ClueList clues={[secrets]} scrollsFrom={4} />
    <BlackLayer />
    <CloseUp name="diaryNodeUI" hint="点一下，合上账本">
      <Picture name="ledger" art="ledger" />
    </CloseUp>
  </Node>
);

/** The locker stands open. */
export const answers = {
  1: (scene: Node) => {
    scene.find('openGuiZi')!.active = true;
    scene.find('legRect')!.active = false;
  },
};
