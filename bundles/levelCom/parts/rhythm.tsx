/** For a `RhythmLevel`. */
import type { PropName } from '#art';
import type { ControlStyle } from '#art/controls/index';
import { Prop, TextButton, Title } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { Button, Node, Skeleton, Sprite } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { UnderScene } from '#game/parts';
import { FaGuanItem, MusicWenZiItem, SpriteEx } from '../script/index.ts';

export interface BeatKind {
  word: string;
  colour: ControlStyle<'badge'>;
  art: PropName;
}

const NOTE = 106;

/** One picture of a note. */
export const NoteFace = ({ word, colour, ...node }: BeatKind & PartProps) => (
  <Node name={node.name} size={[NOTE, NOTE]}>
    <Sprite frame={`badge:${colour}:${NOTE}`} />
    <Title name="word" text={word} letters={58} at={[0, 4]} />
  </Node>
);

interface NoteTrackProps extends PartProps {
  /** The model of a note. */
  note: Child;
}

/** Notes come from the right; its place is the hit line. `children` lie under them. */
export const NoteTrack = ({ note, children, ...node }: NoteTrackProps) => (
  <Node {...node} name="track">
    {children}
    <Node name="musicPar" />
    <Node name="faGuangPar" />
    <Node name="wenZiPar" at={[0, 104]} />
    <Node name="models" active={false}>
      {note}
      <Node name="faGuanPre">
        <Skeleton data="gd" />
        <FaGuanItem />
      </Node>
      <Node name="wenZiPre">
        <Skeleton data="z" />
        <MusicWenZiItem />
      </Node>
    </Node>
  </Node>
);

const BIG = 190;
const ROW = 726;

/** As it is, and pressed, for levels that play by themselves. */
const Pressable = ({ colour }: Pick<BeatKind, 'colour'>) => (
  <>
    <Sprite type="sliced" />
    <SpriteEx spriteFrames={[`button:${colour}:${BIG}x${BIG}`, `button-pressed:${colour}:${BIG}x${BIG}`]} />
  </>
);

interface BeatButtonsProps {
  kinds: readonly BeatKind[];
  /** On the one button of the first stage. */
  art: PropName;
  text: string;
}

/** Under the scene, within reach of two thumbs. They answer as soon as a finger comes down. */
export const BeatButtons = ({ kinds, art, text }: BeatButtonsProps) => {
  const each = ROW / kinds.length;
  return (
    <UnderScene>
      <Node name="ui" at={[0, -104]}>
        <TextButton name="btnStar" text="开始" icon={art} size={[420, 150]} click="onClickStart" />
        <Node name="btnSelect" size={[ROW, BIG]}>
          <Button transition="scale" pressedScale={0.94} presses={['onClickDance']} />
          <Node name="btn2" size={[ROW, BIG]}>
            <Pressable colour="orange" />
          </Node>
          <Prop name="drum" art={art} size={130} at={[-130, 8]} />
          <Title name="word" text={text} letters={72} at={[70, 8]} />
        </Node>
        <Node name="btnSelect1">
          {kinds.map(({ word, colour, art }, index) => (
            <Node name={`btn${index + 1}`} size={[each - 12, BIG]} at={[(index + 0.5) * each - ROW / 2, 0]}>
              <Button
                transition="scale"
                pressedScale={0.92}
                presses={[{ call: 'onClickDance', data: `${index + 1}` }]}
              />
              <Pressable colour={colour} />
              <Prop name="hand" art={art} size={76} at={[0, 46]} />
              <Title name="word" text={word} letters={66} at={[0, -32]} />
            </Node>
          ))}
        </Node>
      </Node>
    </UnderScene>
  );
};

/** Waits beside the screen for the second stage. */
export const StageBanner = ({ text }: { text: string }) => (
  <Node name="title" size={[720, 170]} active={false}>
    <Sprite frame="ribbon:red:720x150" />
    <Title name="words" text={text} letters={54} size={[500, 100]} at={[0, 12]} />
  </Node>
);
