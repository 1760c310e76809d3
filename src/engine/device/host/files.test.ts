import { afterEach, beforeEach, expect, test, vi } from 'vitest';

/** What the phone holds, and for how many files it has room. */
let kept: Map<string, string>;
let room: number;
let asked: string[];
/** What stands in the files that come. */
let content: string;

/** Named after what is in it. */
const own = (sign: string): string => `${sign.repeat(20)}.bin`;

const wx = {
  env: { USER_DATA_PATH: 'user' },
  getFileSystemManager: () => ({
    mkdirSync() {},
    readdirSync: () => [...kept.keys()].map(path => path.slice('user/files/'.length)),
    unlinkSync: (path: string) => kept.delete(path),
    readFile: ({ success }: Ends) => success({ data: new TextEncoder().encode(content).buffer }),
    saveFile({ tempFilePath, filePath, success, fail }: Record<'tempFilePath' | 'filePath', string> & Ends) {
      if (kept.size >= room) return fail({ errMsg: 'the maximum size of the file storage limit is exceeded' });
      kept.set(filePath, tempFilePath);
      success({});
    },
  }),
  downloadFile({ url, success }: { url: string } & Ends) {
    asked.push(url);
    success({ statusCode: url.endsWith('lost') ? 404 : 200, tempFilePath: `temp/${url.split('/').at(-1)}` });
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
  [kept, room, asked, content] = [new Map(), 2, [], 'picture'];
  vi.stubGlobal('wx', wx);
});
afterEach(() => vi.unstubAllGlobals());

test('a file comes once, and stays for later starts', async () => {
  const file = own('a');
  expect(await fetchAll(file)).toEqual([`user/files/${file}`]);
  expect(await fetchAll(file, 'lost')).toEqual([`user/files/${file}`, '404']);
  expect(asked).toEqual([`https://files.test/${file}`, 'https://files.test/lost']);
});

test('a page that stands in for a missing file is not kept, nor is what others have named', async () => {
  content = '<html>';
  expect(await fetchAll(own('a'))).toEqual(['404']);
  content = 'picture';
  expect(await fetchAll(own('a'), 'icon.png')).toEqual([`user/files/${own('a')}`, 'temp/icon.png']);
  expect(kept.size).toBe(1);
});

test('on a full phone old files make room, and what has none serves until the game ends', async () => {
  const [a, b, c, d] = ['a', 'b', 'c', 'd'].map(own);
  await fetchAll(a!, b!);
  expect(await fetchAll(b!, c!, d!)).toEqual([`user/files/${b}`, `user/files/${c}`, `temp/${d}`]);
  expect([...kept.keys()]).toEqual([`user/files/${b}`, `user/files/${c}`]);
});

test('a host that clears nothing away still gives the file', async () => {
  await fetchAll(own('a'), own('b'));
  const refuses = () => {
    throw new Error('permission denied');
  };
  vi.stubGlobal('wx', { ...wx, getFileSystemManager: () => ({ ...wx.getFileSystemManager(), unlinkSync: refuses }) });
  expect(await fetchAll(own('c'))).toEqual([`temp/${own('c')}`]);
});
