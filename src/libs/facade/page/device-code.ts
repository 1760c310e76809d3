/** A browser's login code: made once and kept in the profile's own database, apart from the game's storage. */
import { log } from '#engine/log';
import { secretRandom } from '../../utils/random-util.ts';

const DATABASE = 'vq_sdk';
const VERSION = 2;
const TABLE = 'device';

interface DeviceRecord {
  name: string;
  value: string;
}

const answerOf = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function openDatabase(): Promise<IDBDatabase> {
  try {
    const opening = indexedDB.open(DATABASE, VERSION);
    opening.onupgradeneeded = () => {
      const database = opening.result;
      if (!database.objectStoreNames.contains(TABLE)) database.createObjectStore(TABLE, { keyPath: 'name' });
    };
    const database = await answerOf(opening);
    log('数据库打开成功');
    return database;
  } catch (error) {
    log('数据库打开报错');
    throw error;
  }
}

/** The code serves even if it can't be kept: the next start then makes another. */
function keepCode(database: IDBDatabase, code: string): void {
  const writing = database.transaction(TABLE, 'readwrite');
  writing.oncomplete = () => log('数据更新成功');
  writing.onabort = () => log('数据更新失败');
  writing.objectStore(TABLE).put({ name: 'uuid', value: code } satisfies DeviceRecord);
}

export async function deviceCode(): Promise<string> {
  const database = await openDatabase();
  const known: DeviceRecord | undefined = await answerOf(database.transaction(TABLE).objectStore(TABLE).get('uuid'));
  if (known) return known.value;
  log('没有更多数据了！');
  const code = `web_${secretRandom().toString(36).slice(2)}`;
  keepCode(database, code);
  return code;
}
