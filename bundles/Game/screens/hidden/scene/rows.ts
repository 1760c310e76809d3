/** The table `vomtraCfg` for a list of themes, so that it always fits the prefabs. */
import type {
  GuideRow,
  HiddenGameRow,
  HiddenLevelRow,
  ItemRow,
  SceneRow,
  TreasureRow,
  VomtraTable,
} from '../tables.ts';
import { arrange, wantedIn } from './arrange.ts';
import { prefabName } from './names.ts';
import { type LevelName, levelNames, type Theme } from './theme.ts';

/** They stand behind the scenes, which open one after another. */
const games = [
  { id: 1008, levelType: 10, title: '狗狗大冒险', sort: 7, picture: 8 },
  { id: 1007, levelType: 9, title: '飞花令', sort: 8, picture: 7 },
];

const VIDEO = 0;
const SHARE = 1;

const tool = (id: number, need_rule: number): TreasureRow => ({
  id,
  need_type: '2',
  need_val: 0,
  need_rule,
  ad_award: '',
  ad_num: '',
  free_award: '',
  free_num: '',
});

const box = (id: number, seconds: number, paid: string, free: string): TreasureRow => ({
  id,
  need_type: '1',
  need_val: seconds,
  need_rule: VIDEO,
  ad_award: 'tool_dp_A;tool_ct_A;tool_znz_A',
  ad_num: paid,
  free_award: 'tool_dp_A;tool_ct_A;tool_znz_A',
  free_num: free,
});

/** Rows 1 to 3 refill the buttons for bulb, magnet and compass, 4 to 6 are for a bulb, compass or magnet that lies about. */
const treasures: TreasureRow[] = [
  tool(1, VIDEO),
  tool(2, VIDEO),
  tool(3, SHARE),
  tool(4, VIDEO),
  tool(5, SHARE),
  tool(6, VIDEO),
  box(7, 60, '2;1;1', '1;0;0'),
  box(8, 150, '2;1;1', '1;0;1'),
  box(9, 300, '3;1;2', '1;0;1'),
  box(10, 600, '3;2;2', '1;1;0'),
];

const rules: HiddenGameRow = {
  tool_inti: '3;2;1',
  ctAdsorbNum: 3,
  ad_rule: 0,
  canvas_min: 1,
  canvas_max: 1.5,
  canvas_inti: 1,
  show_bubble: 1,
  error_click: 1,
};

const bundleOf = ({ code }: Theme): string => `level_vomtra_${code}`;
const levelId = ({ id }: Theme, level: LevelName): number => id * 10 + levelNames.indexOf(level) + 1;

const sceneRow = (theme: Theme): SceneRow => ({
  id: theme.id,
  levelType: 7,
  level: levelNames.map(level => levelId(theme, level)).join(';'),
  bundle: bundleOf(theme),
  guide_bundle: `${bundleOf(theme)}_guide`,
  sound: 'bgm',
  guide_sound: 'bgm',
  series: theme.title,
  sort: theme.sort,
  unlock: theme.unlock,
  level_ico: theme.id - 1000,
  pass_num: '',
});

const gameRow = ({ id, levelType, title, sort, picture }: (typeof games)[number]): SceneRow => ({
  id,
  levelType,
  level: '',
  bundle: '',
  guide_bundle: '',
  sound: '',
  guide_sound: '',
  series: title,
  sort,
  unlock: 0,
  level_ico: picture,
  pass_num: '',
});

/** One of each kind and a few more are there at the start, and twelve as long as there are any. The first steps are easier: everything is there. */
const appearing = {
  guide: { refresh_num: 12, refresh_logic1: '0;0', refresh_logic2: '0;0' },
  first: { refresh_num: 18, refresh_logic1: '12;18', refresh_logic2: '8;2' },
  second: { refresh_num: 18, refresh_logic1: '12;18', refresh_logic2: '8;2' },
};

function levelRow(theme: Theme, level: LevelName): HiddenLevelRow {
  const wanted = wantedIn(theme, level);
  return {
    id: levelId(theme, level),
    guide: level === 'guide' ? '1' : '0',
    res: prefabName(theme, level),
    item: wanted.map(([{ art }]) => art).join(';'),
    item_num: wanted.map(([, count]) => count).join(';'),
    ...appearing[level],
  };
}

const itemRows = (theme: Theme, of: LevelName[]): ItemRow[] =>
  [...new Set(of.flatMap(level => wantedIn(theme, level).map(([thing]) => thing)))].map(({ art, name }) => ({
    id: art,
    picture: art,
    text_name: name,
  }));

/** The first scene's first level points at something that lies open. */
const guideRow = (theme: Theme): GuideRow => {
  const thing = arrange(theme, 'guide').find(({ kind, art }) => kind === 'ob' && art === theme.things[0]!.art)!;
  return { id: levelId(theme, 'guide'), guide_node: thing.cuid, guide_text: `点一点，找到${theme.things[0]!.name}` };
};

export function tableOf(themes: Theme[]): VomtraTable {
  const first = themes.filter(({ sort }) => sort === 1);
  return {
    sceneCfg: [...themes.map(sceneRow), ...games.map(gameRow)].sort((one, other) => one.sort - other.sort),
    levelCfg: themes.flatMap(theme => levelNames.map(level => levelRow(theme, level))),
    treasureCfg: treasures,
    gameCfg: rules,
    guideCfg: first.map(guideRow),
    itemCfg: Object.fromEntries(
      themes.flatMap(theme => [
        [bundleOf(theme), itemRows(theme, ['first', 'second'])],
        [`${bundleOf(theme)}_guide`, itemRows(theme, ['guide'])],
      ]),
    ),
    shareCfg: themes.map(({ id, title }) => ({
      id,
      title: `${title}里藏了好多东西，你能全找到吗？;我在${title}找东西，快来帮我！`,
      img: '',
    })),
  };
}
