import { settleOnce } from '../core/settle.ts';
import type { FileManager, HostError } from './types.ts';

const unsupported: HostError = { errCode: -1, errMsg: '平台不支持' };

/** Stands in where the host offers no files: reads find nothing, writes fail. */
export const noFiles: FileManager = {
  mkdir: options => settleOnce(options).fail(unsupported),
  rmdir: options => settleOnce(options).fail(unsupported),
  readFile: options => settleOnce(options).fail(unsupported),
  readFileSync: () => null,
  writeFile: options => settleOnce(options).fail(unsupported),
  writeFileSync() {},
};
