import { afterEach, beforeEach, expect, test, vi } from 'vitest';

/** What the phone holds, and for how many files it has room. */
let kept: Map<string, string>;
let room: number;
let asked: string[];

const wx = {
  env: { USER_DATA_PATH: 'user' },
  getFileSystemManager: () => ({
    mkdirSync() {},
    readdirSync: () => [...kept.keys()].map(path => path.slice('user/files/'.length)),
    unlinkSync: (path: string) => kept.delete(path),
    saveFile({ tempFilePath, filePath, success, fail }: Record<'tempFilePath' | 'filePath', string> & Ends) {
      if (kept.size >= room) return fail({ errMsg: 'the maximum size of the file storage limit is exceeded' });
      kept.set(filePath, tempFilePath);
      success({});
    },
  }),
  downloadFile({ url, success }: { url: string } & Ends) {
    asked.push(url);
    success({ statusCode: url.endsWith('lost') ? 404 : 200, tempFilePath: `temp/${url.at(-1)}` });
  },
};
interface Ends {
  success(result: object): void;
  fail(error: object): void;
}

/** The game anew, which asks for these files one after another. */
async function fetchAll(...names: string[]): Promise<string[]> {
  vi.resetModules();
  const { download, pathOf } = await import('./files.ts');
  const answers: string[] = [];
  for (const name of names) {
    const { status, file } = await download(`https://files.test/${name}`, () => {}).result;
    answers.push(status === 200 ? pathOf(file) : String(status));
  }
  return answers;
}

beforeEach(() => {
  [kept, room, asked] = [new Map(), 2, []];
  vi.stubGlobal('wx', wx);
});
afterEach(() => vi.unstubAllGlobals());

test('a file comes once, and stays for later starts', async () => {
  expect(await fetchAll('a')).toEqual(['user/files/a']);
  expect(await fetchAll('a', 'lost')).toEqual(['user/files/a', '404']);
  expect(asked).toEqual(['https://files.test/a', 'https://files.test/lost']);
});

test('on a full phone old files make room, and what has none serves until the game ends', async () => {
  await fetchAll('a', 'b');
  expect(await fetchAll('b', 'c', 'd')).toEqual(['user/files/b', 'user/files/c', 'temp/d']);
  expect([...kept.keys()]).toEqual(['user/files/b', 'user/files/c']);
});
