/** Opening a level costs a point of stamina. */
import { constIsOn, Event_key, G_Event, G_Playinfo, GameData, property } from '#core';
import { clock } from '#engine';

const isFree = (): boolean => !!G_Playinfo.getData(property.is_endlessvit) || constIsOn('offVit');

/** False when there is none left. */
export function payStamina(): boolean {
  if (isFree()) return true;
  const left = G_Playinfo.getData(property.cur_vit);
  if (left <= 0) return false;
  G_Playinfo.setData(property.cur_vit, left - 1);
  G_Playinfo.setData(property.time_vit, clock.now());
  G_Playinfo.save(property.cur_vit, property.time_vit);
  G_Event.emit(Event_key.update_vit);
  return true;
}

export const refillScreen = (): string => (GameData.netConfig.isOpenEndlessVit ? 'vitGetEndless' : 'vitGet');
