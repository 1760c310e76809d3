/** What only the Douyin apps have. */
import { vq } from '../facade/vq.ts';

interface DouyinHost {
  openAwemeUserProfile?(): void;
}

const apps = ['Douyin', 'douyin_lite'];

export const isInDouyin = (): boolean => apps.includes(vq.getSystemInfoSync().appName ?? '');

/** The host's own object, inside its apps. */
export const douyinHost = (): DouyinHost | null => (isInDouyin() && (globalThis as { tt?: DouyinHost }).tt) || null;
