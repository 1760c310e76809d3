/** What this device can't do is said once, before the player misses it. */
import { device } from '#device';

export function tellShortcomings(): void {
  const missing = [...(device.store ? [] : ['保存进度']), ...(device.speaker.exists ? [] : ['播放声音'])];
  if (!missing.length) return;
  device.showNotice({ text: `这台设备不能${missing.join('，也不能')}。`, button: '知道了', act: device.hideNotice });
}
