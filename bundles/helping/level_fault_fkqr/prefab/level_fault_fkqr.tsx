import { type AnimationClip, Node, Skeleton } from '#engine';
import {
  CloseUp,
  Doorway,
  Draggable,
  HelpTray,
  inScene,
  KeypadLock,
  keys,
  Light,
  Lit,
  Moving,
  Picture,
  Prop,
  ScenePicture,
  Shade,
  Shadow,
  swing,
  TalkBubble,
} from '#kit';
import { WeddingNight as Level } from './level_fault_fkqr.ts';

const at = inScene();

const props = [
  { name: 'matches', frame: 'prop:burning-match', title: '火柴', comesLater: true },
  { name: 'key', frame: 'prop:key', title: '钥匙', comesLater: true },
];

/** Out of the pocket of who sleeps. */
const slipsOut: AnimationClip = {
  seconds: 0.6,
  tracks: { '': { scale: keys([0, 0], [0.4, 1, 'backOut']), angle: keys([0, -60], [0.6, 12, 'backOut']) } },
};

const Candles = () => (
  <Node name="candles" at={at(392, 508)} size={[150, 150]}>
    <Picture name="wax" art="candles" at={[0, -12]} size={[104, 93]} />
    <Node name="candleNode" active={false}>
      {[-26, 26].map(x => (
        <Moving name={`flame_${x}`} clips={{ fireAnim: swing('scaleY', 1, 1.2, 0.5) }} plays="fireAnim" at={[x, 32]}>
          <Prop name="art" art="fire" size={36} anchor={[0.5, 0.04]} />
        </Moving>
      ))}
    </Node>
  </Node>
);

const Wall = () => (
  <>
    <Node name="lanternLeft" at={at(262, 84)} size={[92, 110]} />
    <Node name="lanternRight" at={at(700, 84)} size={[92, 110]} />
    <Doorway name="door" at={at(122, 572)} art="security-door" beyond="stairs">
      <Node name="sk_friend" at={[6, -14]} size={[130, 330]} anchor={[0.5, 0]}>
        <Skeleton data="friend" animation="daiji" />
      </Node>
    </Doorway>
    <Prop name="lightSwitch" art="light-switch" at={at(258, 420)} size={48} />
    <Picture name="airDuct" art="duct" at={at(480, 52)} />
    <Picture name="openDuct" art="ductOpen" at={at(480, 94)} active={false} />
    <Picture name="huaNode" art="painting" at={at(606, 300)} size={[226, 170]} />
    <Prop name="safeBoxNode" art="safe" at={at(392, 350)} size={126} />
    <Picture name="safeBoxOpenNode" art="safeOpen" at={at(374, 350)} active={false} />
    <Prop name="keyNode" art="key" at={at(398, 352)} size={70} active={false} />
    <Picture name="xiNode" art="xi" at={at(384, 344)} angle={9}>
      <Draggable />
    </Picture>
  </>
);

const Floor = () => (
  <>
    <Node name="drawers" at={at(394, 610)} size={[116, 130]} />
    <Node name="bed" at={at(590, 740)} size={[300, 110]} />
    <Node name="plant" at={at(258, 700)} size={[150, 250]} anchor={[0.5, 0]}>
      <Shadow name="shadow" width={110} />
      <Node name="huaPengSk" size={[150, 250]} anchor={[0.5, 0]} scale={0.9}>
        <Skeleton data="plant" animation="daiji" />
      </Node>
      <Node name="huaPengRect" at={[0, 110]} size={[150, 220]} />
      <Prop name="zhitiaoRect" art="paper-note" at={[-4, 150]} size={64} active={false} />
    </Node>
    <Prop name="xinNode" art="love-letter" at={at(80, 720)} size={86} />
    <Prop name="matchbox" art="matches" at={at(186, 772)} size={80} />
  </>
);

const Couple = () => (
  <Lit>
    <Node name="sk_bride" at={at(612, 850)} size={[150, 350]} anchor={[0.5, 0]}>
      <Skeleton data="bride" animation="daiji" />
    </Node>
    <Node name="sk_groom" at={at(390, 872)} size={[150, 340]} anchor={[0.5, 0]} active={false}>
      <Skeleton data="groom" animation="shui" />
    </Node>
  </Lit>
);

export default (
  <Node name="level_fault_fkqr" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <Wall />
      <Candles />
      <Floor />
      <Shade light="hearth" later={['ceiling']} source={at(392, 490)} />
      <Couple />
      <Node name="xinLangRect" at={at(390, 840)} size={[360, 110]} active={false} />
      <Moving name="xiTieAnim" clips={{ xitieAnim: slipsOut }} at={at(150, 860)} active={false}>
        <Picture name="art" art="invitation" size={[66, 77]} />
      </Moving>
      <Shade name="blackSp" light="blind">
        <Light name="matchLight" shape="pool" size={[240, 240]} colour="#ffdca0" active={false} />
      </Shade>
      <Node name="talkNode">
        <TalkBubble name="bride" at={at(470, 440)} tail="right" />
        <TalkBubble name="groom" at={at(345, 720)} />
        <TalkBubble name="friend" at={at(260, 130)} />
      </Node>
    </ScenePicture>
    <HelpTray props={props} />
    <CloseUp name="huaNodeUI" hint="点一下，放下画">
      <Picture name="page" art="painting" size={[680, 510]} />
    </CloseUp>
    {(
      [
        ['xinUI', 'letter'],
        ['zhitiaoUI', 'note'],
        ['xitieNode', 'invitation'],
      ] as const
    ).map(([name, art]) => (
      <CloseUp name={name} hint="点一下，收起来" page={art} />
    ))}
    <KeypadLock digits={3} />
  </Node>
);
