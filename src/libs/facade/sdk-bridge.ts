/** A device that ran a test build logs in afresh on its next normal start. Runs once, as the game loads. */
import { storage } from '#engine/storage';
import * as SqlUtil from '../utils/sql-util.ts';
import { vq } from './vq.ts';

const TEST_MARK = 'test';

if (vq.testLoginCode || storage.getItem(TEST_MARK) === '1') {
  SqlUtil.remove('login_uid');
  SqlUtil.remove('login_token');
}
if (vq.testLoginCode) storage.setItem(TEST_MARK, '1');
else if (storage.getItem(TEST_MARK) === '1') storage.removeItem(TEST_MARK);
