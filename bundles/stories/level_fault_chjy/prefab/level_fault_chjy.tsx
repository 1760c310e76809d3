import { Mask, Node, Skeleton } from '#engine';
import {
  Answer,
  BlackLayer,
  Car,
  Choice,
  CloseUp,
  ClueList,
  inScene,
  Lit,
  Moving,
  News,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  Spot,
  Spots,
  sceneWith,
  TalkBubble,
  TimeLeft,
  ToucheDirectionExtension,
  UnderBanner,
} from '#kit';
import * as clips from '../clips.ts';
import { aloneSaved, childSaved, inGorge, nobodySaved, wifeSaved } from '../lines.ts';
import { Plorq_Level79 as Level } from './level_fault_chjy.ts';

const at = inScene();

const Drive = () => (
  <Scene name="drive" frame="image/road" opens>
    <Moving name="dashes" clips={{ roll: clips.road }} plays="roll" at={at(375, 302)}>
      {Array.from({ length: clips.DASHES }, (_, place) => (
        <Picture name={`dash${place}`} art="dash" anchor={[0.5, 1]} />
      ))}
    </Moving>
    <Node name="vanishing" at={at(375, 330)}>
      <Node name="child" scale={0.1} size={[100, 250]} anchor={[0.5, 0]}>
        <Skeleton data="child" animation="guomalu" />
      </Node>
    </Node>
    <Picture name="cockpit" art="cockpit" />
    <Picture name="phone" art="hand" at={at(420, 925)} />
    <Picture name="mirror" art="mirror" at={at(375, 112)} />
    <Node name="glass" at={at(375, 112)} size={[430, 160]}>
      <Mask />
      <Node name="sk_man" at={[-110, -262]} size={[150, 400]} anchor={[0.5, 0]}>
        <Skeleton data="man" animation="kaiche" />
      </Node>
      <Node name="sk_woman" at={[110, -262]} size={[150, 400]} anchor={[0.5, 0]}>
        <Skeleton data="woman" animation="zuoche" />
      </Node>
    </Node>
    <Node name="talkNode">
      <TalkBubble name="man" at={at(230, 216)} />
      <TalkBubble name="woman" at={at(520, 216)} tail="right" />
    </Node>
  </Scene>
);

const OverTheEdge = () => (
  <Moving name="carAnim" clips={{ teeter: clips.teeter }} plays="teeter" at={at(306, 318)}>
    <Car name="car" aloft at={[-70, 0]} scale={0.62}>
      <Node name="sk_man" at={[24, 86]} size={[90, 200]} anchor={[0.5, 0]} scale={0.36}>
        <Skeleton data="man" animation="daiji" />
      </Node>
    </Car>
    <Picture name="thing_4" art="belt" at={[76, -40]} />
  </Moving>
);

const OnBranch = () => (
  <Moving name="branch" clips={{ bend: clips.bend, crack: clips.crack }} plays="bend" at={at(330, 470)}>
    <Picture name="thing_6" art="branch" at={[150, -20]} />
    <Node name="sk_woman" at={[180, -90]} size={[110, 400]} anchor={[0.5, 0]} scale={0.6}>
      <Skeleton data="woman" animation="daiji" />
    </Node>
  </Moving>
);

const Crash = () => (
  <Scene name="crash" frame="image/gorge">
    <Shade light="sunset" later={['siren']} />
    <Lit>
      <Picture name="rail" art="rail" at={at(176, 268)} />
      <OverTheEdge />
      <OnBranch />
    </Lit>
    <Lit>
      <Moving name="river" clips={{ flow: clips.rapids }} plays="flow" at={at(375, 920)}>
        <Picture name="far" art="water-far" />
        <Prop name="thing_12" art="crutch" at={[60, 110]} size={150} />
        <Node name="sk_child" at={[230, -50]} size={[100, 250]} anchor={[0.5, 0]}>
          <Skeleton data="child" animation="daiji" />
        </Node>
        <Picture name="rock" art="rock" at={[236, -10]} />
        <Picture name="near" art="water-near" at={[0, -140]} />
      </Moving>
    </Lit>
    <Lit clues>
      <Prop name="thing_2" art="mobile-phone" at={at(64, 494)} size={80} angle={20} />
      <Picture name="bao" art="bag" at={at(200, 476)} />
      <Picture name="baoOpen" art="bag-open" at={at(200, 476)} active={false} />
      <Node name="clickBao" at={at(200, 476)} size={[150, 150]}>
        <ToucheDirectionExtension
          look="bao"
          touchDisc={40}
          leftCallBackEvents="openBag"
          rightCallBackEvents="openBag"
          upCallBackEvents="openBag"
          downCallBackEvents="openBag"
          tapEvents="tapBag"
        />
      </Node>
      <Picture name="thing_10" art="test" at={at(76, 656)} />
      <Picture name="thing_11" art="basket" at={at(206, 642)} />
    </Lit>
    <Answer at={at(150, 476)} to={at(262, 476)} />
    <Spots>
      <Spot id={1} at={at(236, 226)} size={[290, 150]} />
      <Spot id={2} at={at(64, 494)} size={[100, 110]} />
      <Spot id={3} at={at(200, 476)} size={[150, 150]} />
      <Spot id={4} at={at(392, 390)} size={[80, 130]} />
      <Spot id={5} at={at(510, 400)} size={[110, 110]} />
      <Spot id={6} at={at(390, 500)} size={[110, 80]} />
      <Spot id={7} at={at(516, 490)} size={[110, 80]} />
      <Spot id={8} at={at(230, 860)} size={[220, 100]} />
      <Spot id={9} at={at(605, 820)} size={[130, 186]} />
      <Spot id={10} at={at(76, 656)} size={[110, 130]} />
      <Spot id={11} at={at(206, 642)} size={[140, 150]} />
      <Spot id={12} at={at(435, 810)} size={[150, 140]} />
    </Spots>
    <Node name="talkNode">
      <TalkBubble name="man" at={at(260, 130)} />
      <TalkBubble name="woman" at={at(580, 300)} tail="right" />
      <TalkBubble name="child" at={at(560, 680)} tail="right" />
    </Node>
  </Scene>
);

const texts = (said: Record<string, { text: string }>) => Object.values(said).map(({ text }) => text);

export default (
  <Node name="level_fault_chjy" size={[750, 1334]}>
    <Level child="vanishing/child" time="timeLeft" light="crash/light" />
    <ScenePicture glass={<TimeLeft text="树枝撑不住了！" at={at(375, 88)} />}>
      <Scenes>
        <Drive />
        <Crash />
      </Scenes>
    </ScenePicture>
    <ClueList clues={[inGorge]} />
    <Choice
      name="tips"
      question="只来得及做一件事！"
      answers={{ wifeBtn: '救老婆', sonBtn: '救小孩', chemen: '爬出车门' }}
    />
    <CloseUp name="ui_show_baogao" hint="点一下，收起报告" page="report" />
    <BlackLayer />
    <News name="withWife" photo="image/news-wife" lines={texts(wifeSaved)} />
    <News name="withChild" photo="image/news-child" lines={texts(childSaved)} />
    <News name="alone" photo="image/news-alone" lines={texts(aloneSaved)} />
    <News name="nobody" photo="image/news-nobody" lines={texts(nobodySaved)} />
    <UnderBanner>
      <Picture name="commenter" art="commenter" at={[0, 210]} opacity={0} active={false} />
    </UnderBanner>
  </Node>
);

export const answers = { 1: sceneWith('crash', inGorge) };
