import { Animation, type AnimationClip, BlockInput, Node, Sprite, Widget } from '#engine';
import { keys, Picture, SignButton, Text, Title } from '#kit';
import { TILE } from '../places.ts';
import { lines } from '../poem.ts';
import { layerCfg } from '../stages.ts';
import { level_tarvu as Level } from './level_tarvu.ts';
import { level_tarvu_word as Tile } from './level_tarvu_word.ts';
import { BELOW, BOARD, ScrollPlace } from './scroll-place.ts';

const INK = '#3a2a20';

const pictures = layerCfg.flatMap(({ surname, word }, stage) =>
  [...new Set([...surname, ...word].map(({ name }) => name))].map(name => `image/fontImg${stage}/${name}`),
);

/** Signs of the poem stand in squares, marks take half the width. */
const CELL = { x: 35.8, y: 36.6 };
const widthOf = (sign: string) => ('，。？'.includes(sign) ? CELL.x / 2 : CELL.x);

/** The middles of the poem's signs, each line in the middle of the scroll. */
const places = lines.flatMap((line, row) => {
  const widths = [...line].map(widthOf);
  const sum = (count: number) => widths.slice(0, count).reduce((all, width) => all + width, 0);
  const y = ((lines.length - 1) / 2 - row) * CELL.y;
  return widths.map((width, index): [number, number] => [sum(index) + width / 2 - sum(widths.length) / 2, y]);
});

const Sign = ({ stage, index, at, scale }: { stage: number; index: number; at: [number, number]; scale: number }) => (
  <Node name={`${index}`} at={at} scale={scale} color={INK}>
    <Sprite frame={`image/fontImg${stage}/${layerCfg[stage]!.word[index]!.name}`} />
  </Node>
);

const Poem = () => (
  <Node name="node_step_root">
    <Node name="step0">
      {layerCfg[0]!.word.map((_, index) => (
        <Sign stage={0} index={index} at={[(index - 2) * 112, 42]} scale={1.12} />
      ))}
    </Node>
    <Node name="step1" active={false}>
      {places.map((at, index) => (
        <Sign stage={1} index={index} at={at} scale={0.365} />
      ))}
    </Node>
  </Node>
);

const Scroll = () => (
  <Node name="scroll" size={[636, 326]}>
    <Widget safeArea />
    <Sprite frame="image/scroll" />
    <Poem />
    <Node name="lesson">
      <Text text="点没被压住的牌，把偏旁拼成上面的字" letters={30} at={[0, -66]} />
      <Text text="槽里放满七张还拼不成，就输了" letters={26} colour="#9a6a3f" at={[0, -112]} />
    </Node>
  </Node>
);

const TheTile = () => (
  <Node name="wordItem" size={[TILE.width, TILE.height]} active={false}>
    <Tile />
    <Picture name="wordBg" art="tile" />
    <Node name="ico" at={[0, 4]} color={INK}>
      <Sprite />
    </Node>
    <Picture name="maskBg" art="cover" active={false} />
    <Picture name="greenKuang" art="frame" active={false} />
  </Node>
);

const Board = () => (
  <Node name="board" size={[750, BOARD]}>
    <Widget bottom={BELOW} safeArea />
    <Picture name="moon" art="moon" at={[0, 50]} />
    <Node name="MainWordParent" />
    <Node name="node_up_Layer" at={[0, -324]} size={[350, 90]} />
  </Node>
);

const Tray = () => (
  <Node name="tray" size={[748, 112]}>
    <Widget bottom={134} safeArea />
    <Sprite frame="image/tray" />
    <Picture name="full" art="full" active={false} />
    <SignButton name="btn_addB" sign="plus" size={72} at={[315, 4]} />
    <Node name="wordAddPanel" at={[-375, 4]} />
  </Node>
);

const help = [
  ['btn_tishi', 'bulb', '提示'],
  ['btn_chehui', 'undo', '撤回'],
  ['btn_yichu', 'takeOut', '移出'],
  ['btn_random', 'shuffle', '洗牌'],
] as const;

const Help = () => (
  <Node name="help" size={[750, 124]}>
    <Widget bottom={4} safeArea />
    {help.map(([name, sign, text], index) => (
      <SignButton name={name} sign={sign} size={88} at={[(index - 1.5) * 176, 14]}>
        <Title name="label" text={text} letters={28} at={[0, -54]} />
        {name === 'btn_tishi' && (
          <Node name="count" at={[42, 32]} size={[46, 46]}>
            <Sprite frame="badge:red:46" />
            <Text name="lab_tip_num" text="0" letters={32} colour="#ffffff" at={[0, 2]} />
          </Node>
        )}
      </SignButton>
    ))}
  </Node>
);

/** Comes down, stays for a moment, and goes. */
const announcement: AnimationClip = {
  seconds: 1.5,
  tracks: {
    '': {
      scale: keys([0, 0.3], [0.3, 1, 'backOut'], [1.25, 1], [1.5, 0.6]),
      opacity: keys([0, 0], [0.15, 255], [1.25, 255], [1.5, 0]),
    },
  },
};

export default (
  <Node name="level_tarvu" size={[750, 1334]}>
    <Widget left={0} right={0} top={0} bottom={0} />
    <Level pictures={pictures} />
    <ScrollPlace />
    <Picture name="night" art="night" at={[0, -80]} />
    <Node name="counter" size={[100, 112]}>
      <Widget safeArea />
      <Title name="more" text="还差" letters={28} at={[0, 36]} />
      <Title name="lab_left" text="5" letters={50} colour="#ffe27a" at={[0, -6]} />
      <Title name="signs" text="个字" letters={28} at={[0, -48]} />
    </Node>
    <Board />
    <Scroll />
    <Tray />
    <Help />
    <TheTile />
    <Node name="merging" size={[10, 10]}>
      <Widget bottom={310} safeArea />
      <Picture name="burst" art="burst" active={false} />
      <Node name="node_flyPos" />
      <Node name="node_fly_ico" active={false}>
        <Picture name="seal" art="seal" />
        <Node name="sign">
          <Sprite />
        </Node>
      </Node>
    </Node>
    <Node name="node_touchMask" size={[750, 1334]} active={false}>
      <BlockInput />
      <Widget left={0} right={0} top={0} bottom={0} />
    </Node>
    <Node name="diffUp" at={[0, 60]} active={false}>
      <Animation clips={{ animation: announcement }} />
      <Node name="light" size={[760, 420]}>
        <Sprite frame="glow:gold" />
      </Node>
      <Title name="first" text="难度升级" letters={84} colour="#ffe27a" edge="#7a2413" at={[0, 44]} />
      <Title name="second" text="拼出整首《水调歌头》" letters={44} edge="#7a2413" at={[0, -44]} />
    </Node>
  </Node>
);
