import { afterEach, expect, test } from 'vitest';
import { spoken } from '#art/sound/lines';
import { BlackLayer, Choice, News, Scene, Scenes } from '#bundles/levelCom/parts';
import { Node, ref, register } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import type { Beat } from '#game';
import { FindList, icons, ScenePicture, Spot, Spots, TopLayer, VoiceOver } from '#game/parts';
import { canTouch, isShown, isWon, openLevelAt, startGame, textOf } from '#game/testing';
import { ChoicePanel, type Clue, readOut, StoryLevel } from '#levelCom';

const lines = spoken('girl', { sunny: '天气真好' });

class Picnic extends StoryLevel {
  override findItemCfg: Record<number, Clue> = {
    1: { name: '脚印', remark: '谁来过？' },
    2: { name: '信', closeUp: 'letter' },
    3: { name: '帽子' },
  };
  whereTo = ref(ChoicePanel);
  news = ref(Node);

  protected override async tell(story: Beat): Promise<void> {
    await story.say(lines.sunny);
    if ((await this.ask(story, this.whereTo)) === 'home') return this.ending(async () => this.gameLose());
    await this.changeScene(story, 'wood');
    await this.search(story, [1, 2]);
    await this.search(story, [3]);
    this.ending(async end => {
      await readOut(end, this.news);
      this.gameWin(0);
    });
  }
}
register({ Picnic });

const level = (
  <Node name="level_picnic" size={[750, 1334]}>
    <Picnic icoTextures={icons(3)} />
    <ScenePicture glass={<VoiceOver />}>
      <Scenes>
        <Scene name="meadow" frame="image/meadow" opens />
        <Scene name="wood" frame="image/wood">
          <Spots>
            <Spot id={1} at={[-200, 0]} size={[100, 100]} />
            <Spot id={2} at={[0, 0]} size={[100, 100]} />
            <Spot id={3} at={[200, 0]} size={[100, 100]} />
          </Spots>
        </Scene>
      </Scenes>
    </ScenePicture>
    <FindList slots={2} />
    <Choice name="whereTo" question="去哪里？" answers={{ wood: '树林', home: '回家' }} />
    <Node name="letter" size={[300, 300]} active={false} />
    <BlackLayer />
    <News name="news" photo="image/photo" lines={['第一行', '第二行']} />
    <TopLayer />
  </Node>
);

const open = async () => {
  await startGame({
    level_picnic: { prefab: level, viewType: 'node_full_level', sounds: { sunny: 2, 1: 1.5 } },
  });
  await openLevelAt(1);
};
const spot = (id: number) => `wood/clickParentRoot/${id}`;

afterEach(() => expect(errors).toEqual([]));

test('a story is told through scenes, a choice and searches to its end', async () => {
  await open();
  expect([get('voiceOver').active, textOf('voiceOver/msg')]).toEqual([true, '天气真好']);
  await canTouch();
  await run(0.5);
  await tap('whereTo/wood');
  await canTouch();
  expect([get('meadow').isActive, get('wood').isActive, textOf('foundCount')]).toEqual([false, true, '已找到 0/2']);
  // Belongs to the next search.
  await tap(spot(3));
  await tap(spot(2));
  expect(textOf('foundCount')).toBe('已找到 0/2');
  await run(0.6);
  await tap('letter');
  await tap(spot(1));
  await run(1);
  expect([textOf('voiceOver/msg'), textOf('foundCount')]).toEqual(['谁来过？', '已找到 2/2']);
  await canTouch();
  expect(textOf('foundCount')).toBe('已找到 0/1');
  await tap(spot(3));
  await until(() => get('news').active);
  await run(1);
  expect(get('news/lines').children.map(line => line.opacity)).toEqual([255, 0]);
  await run(4);
  expect(isWon()).toBe(true);
});

test('a tap goes on to the next line, and an answer can end it', async () => {
  await open();
  await run(0.5);
  await tap('bgRoot');
  expect([get('voiceOver').active, get('whereTo').active]).toEqual([false, true]);
  // That was for the line before.
  await tap('whereTo/home');
  await run(0.5);
  await tap('whereTo/home');
  await run(0.5);
  expect(isShown('levelLost2')).toBe(true);
});
