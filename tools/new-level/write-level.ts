import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { projectFolder } from '../bundles/paths.ts';

const tables = `${projectFolder}/bundles/Res/Config/json`;

/** The mode in which levels of a kind are played, and what their rows say beside name and id. */
const rows: Record<string, { mode: number; row: object }> = {
  finding: {
    mode: 1,
    row: { viewType: 'node_full_level', time: 300, addTime: 60, subTime: 5, videoTip: '1:…\n2:…\n3:…' },
  },
  helping: {
    mode: 2,
    row: { viewType: 'node_help_level', time: 300, addTime: 60, subTime: 0, videoTip: '…', videoAnswer: '…' },
  },
  stories: { mode: 3, row: { viewType: 'node_full_level', videoTip: '…||…' } },
};

/** `example` becomes the level's own name, and `Example` one for its class. */
function rename(text: string, name: string): string {
  const words = name.split('_').slice(1);
  const className = words.map(word => word[0]!.toUpperCase() + word.slice(1)).join('');
  return text.replaceAll('level_example', name).replace(/\bExample\b/g, className);
}

export function writeLevel(kind: string, name: string, folder: string): void {
  const from = `${projectFolder}/tools/new-level/kinds/${kind}`;
  if (existsSync(`${projectFolder}/${folder}`)) throw new Error(`${folder} is there already`);
  for (const entry of readdirSync(from, { withFileTypes: true, recursive: true })) {
    if (!entry.isFile()) continue;
    const file = `${entry.parentPath}/${entry.name}`;
    const path = rename(file.slice(from.length), name).replace('/played.ts', `/${name}.test.ts`);
    mkdirSync(dirname(`${projectFolder}/${folder}${path}`), { recursive: true });
    writeFileSync(`${projectFolder}/${folder}${path}`, rename(readFileSync(file, 'utf8'), name));
  }
}

/** The last lines of both tables are their brackets: what is new goes before them, with the form that stands there. */
const append = (file: string, line: string, end: RegExp): void =>
  writeFileSync(
    file,
    readFileSync(file, 'utf8').replace(end, match => `,\n${line}${match}`),
  );

/** In the level table and in the list of its mode; answers with the level's id. */
export function addRow(kind: string, levelId: string): number {
  const { mode, row } = rows[kind]!;
  const table = `${tables}/ConfigFightLevel.json`;
  const levels: { id: number }[] = JSON.parse(readFileSync(table, 'utf8'));
  const ids = levels.map(({ id }) => id).filter(id => Math.floor(id / 1000) === mode);
  const id = Math.max(...ids) + 1;
  const text = JSON.stringify({ id, levelId, name: '…', title: '…', ...row, maxHeight: 1210 });
  append(
    table,
    `  ${text
      .replaceAll('","', '", "')
      .replaceAll(/":/g, '": ')
      .replaceAll(/(\d),"/g, '$1, "')}`,
    /\n\]\s*$/,
  );
  append(`${tables}/levelCfg_${mode}.json`, `    ${id}`, /\n {2}\]\n\}\s*$/);
  return id;
}
