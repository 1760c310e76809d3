/** All ready components on one page: `npm run shot -- kit`. */
import { Panel, Prop, Text } from '#art/parts';
import { Graphics, Node, Sprite, Toggle } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import {
  ArcProgressBar,
  CustomToggle,
  FrameAnim,
  FrameResType,
  Joystick,
  RadarChart,
  StyleSpriteFrame,
} from '#libs/kit/index';
import { KitPage } from './page.ts';

const Shown = ({ title, at, children }: { title: string; at: [number, number]; children: Child }) => (
  <Node at={at} size={[230, 250]}>
    <Panel size={[230, 250]} />
    <Text text={title} letters={22} at={[0, -98]} size={[210, 30]} />
    {children}
  </Node>
);

const Arc = ({ name, ...settings }: { name: string; range?: number; startAngle?: number; clockwise?: boolean }) => (
  <Node name={name} at={[0, 16]}>
    <Graphics />
    <ArcProgressBar radius={70} lineWidth={16} backgroundColor="#e3d7c0" {...settings} />
  </Node>
);

export default (
  <Node name="kit" size={[750, 1334]}>
    <KitPage />
    <Node size={[750, 1334]}>
      <Sprite frame="plain:cream" />
    </Node>
    <Shown title="ArcProgressBar" at={[-245, 520]}>
      <Arc name="ring" range={360} startAngle={0} />
    </Shown>
    <Shown title="range 180" at={[0, 520]}>
      <Arc name="half" />
    </Shown>
    <Shown title="clockwise off" at={[245, 520]}>
      <Arc name="lower" clockwise={false} />
    </Shown>
    <Shown title="RadarChart" at={[-245, 250]}>
      <Node name="chart" at={[0, 16]} size={[190, 190]}>
        <Graphics />
        <RadarChart axisLength={84} gridLineWidth={2} innerGridLineWidth={1} dataLineWidths={[3, 3]} />
      </Node>
    </Shown>
    <Shown title="CaptureUtils" at={[0, 250]}>
      <Node name="photo" at={[0, 16]} size={[120, 120]}>
        <Sprite />
      </Node>
    </Shown>
    <Shown title="FrameAnim" at={[245, 250]}>
      <Node name="frames" at={[0, 16]} size={[120, 120]}>
        <Sprite />
        <FrameAnim
          resType={FrameResType.EDITOR}
          spriteFrames={['prop:new-moon', 'prop:first-quarter-moon', 'prop:full-moon']}
          fps={3}
          loopCount={0}
        />
      </Node>
    </Shown>
    <Shown title="Joystick" at={[-245, -20]}>
      <Node name="stick" at={[0, 16]} size={[150, 150]}>
        <Sprite frame="badge:cream:150" />
        <Joystick dot="knob" hidden={false} />
        <Node name="knob" size={[70, 70]}>
          <Sprite frame="badge:blue:70" />
        </Node>
      </Node>
    </Shown>
    <Shown title="CustomToggle" at={[0, -20]}>
      <Node name="toggle" at={[0, 16]} size={[90, 90]}>
        <Toggle checkMark="on" />
        <CustomToggle unCheckMark="off" />
        <Prop name="on" art="check-mark-button" size={90} />
        <Prop name="off" art="cross-mark" size={90} />
      </Node>
    </Shown>
    <Shown title="StyleSpriteFrame" at={[245, -20]}>
      <Node name="styled" at={[0, 16]} size={[120, 120]}>
        <Sprite />
        <StyleSpriteFrame styleSpriteFrames={['prop:sun', 'prop:crescent-moon']} refresh />
      </Node>
    </Shown>
    <Shown title="playBreath" at={[-245, -290]}>
      <Prop name="breathing" art="red-heart" size={110} at={[0, 16]} />
    </Shown>
    <Shown title="shakeEffect" at={[0, -290]}>
      <Prop name="shaking" art="bell" size={110} at={[0, 16]} />
    </Shown>
  </Node>
);
