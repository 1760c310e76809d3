/** Goes into the build that browser tests play: what the running game knows of the player. */
import { G_Audio, G_Playinfo, property, propertyNames } from '#core';

declare global {
  /** As text, so that it can be compared and handed out. */
  var playerRecord: (() => string) | undefined;
}

globalThis.playerRecord = () => {
  // Its countdown runs on with every second.
  const names = propertyNames.filter(name => name !== 'time_online_vit_downT');
  const record = Object.fromEntries(names.map(name => [name, G_Playinfo.getData(property[name])]));
  return JSON.stringify({ ...record, music: G_Audio.getMusic(), effects: G_Audio.getEffect() });
};
