/** Opening a level costs a point of stamina; time brings points back, up to a limit. */
import { constIsOn, constNumber, Event_key, G, G_Event, G_Playinfo, GameData, property } from '#core';
import { clock } from '#engine';

const CORRECTION = 60_000;
const HAIR = 0.001;

const isFree = (): boolean => !!G_Playinfo.getData(property.is_endlessvit) || constIsOn('offVit');

/** Gives the player the points that have become due, and answers how many seconds the next one takes: 0 for none. */
function collectStamina(): number {
  const points = G_Playinfo.getData(property.cur_vit);
  const missing = constNumber('maxVit') - points;
  if (missing <= 0) return 0;
  const period = constNumber('vitRecoveryTime') * 1000;
  const start = G_Playinfo.getData(property.time_vit);
  const now = clock.now();
  const passed = Math.max(0, now - start);
  // A start that is still to come is from before the device's clock was set back; clocks correct themselves a little.
  const isUnreal = start - now > CORRECTION;
  const due = Math.min(Math.floor(passed / period), missing);
  if (due > 0 || isUnreal) {
    G_Playinfo.setData(property.cur_vit, points + due);
    G_Playinfo.setData(property.time_vit, now - (passed % period));
    G_Playinfo.save(property.cur_vit, property.time_vit);
  }
  return due === missing ? 0 : (period - (passed % period)) / 1000;
}

/** The same as "04:31"; empty when there is nothing to wait for. */
export function staminaWait(): string {
  const seconds = collectStamina();
  // A full period begins at its last second.
  return seconds ? G.Fun.formatTimer(seconds - HAIR) : '';
}

/** When the wait for the next point had begun that the last payment broke off. */
let waitedSince = 0;

export function hasStamina(): boolean {
  if (isFree()) return true;
  collectStamina();
  return G_Playinfo.getData(property.cur_vit) > 0;
}

export function payStamina(): void {
  if (isFree()) return;
  waitedSince = G_Playinfo.getData(property.time_vit);
  G_Playinfo.changeData(property.cur_vit, -1);
  G_Playinfo.setData(property.time_vit, clock.now());
  G_Playinfo.save(property.cur_vit, property.time_vit);
  G_Event.emit(Event_key.update_vit);
}

/** For a level that did not come: the wait goes on as well. */
export function returnStamina(): void {
  if (!isFree()) G_Playinfo.setData(property.time_vit, waitedSince);
  refundStamina();
}

/** For one that came, and led on to another that did not. */
export function refundStamina(): void {
  if (isFree()) return;
  G_Playinfo.changeData(property.cur_vit, 1);
  G_Playinfo.save(property.cur_vit, property.time_vit);
  G_Event.emit(Event_key.update_vit);
}

export const refillScreen = (): string => (GameData.netConfig.isOpenEndlessVit ? 'vitGetEndless' : 'vitGet');
