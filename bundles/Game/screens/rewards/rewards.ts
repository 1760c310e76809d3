/** What the player is given outside of the levels. */
import {
  type ConstKey,
  constList,
  constNumbers,
  Event_key,
  G,
  G_Playinfo,
  gainType,
  type PropertyId,
  property,
} from '#core';

/** Both kinds are counted in points. */
const counters = {
  vit: { property: property.cur_vit, event: Event_key.update_vit },
  tip: { property: property.cur_tip, event: Event_key.update_tip },
} as const;

export type RewardKind = keyof typeof counters;

export interface Reward {
  kind: RewardKind;
  amount: number;
}

/** Rewards as the constants list them: kinds and amounts side by side. What is no amount is worth nothing. */
export function rewardsOf(kinds: ConstKey, amounts: ConstKey): Reward[] {
  const words = constList(kinds);
  return constNumbers(amounts).map((amount, index) => ({
    kind: words[index] === 'tip' ? 'tip' : 'vit',
    amount: amount || 0,
  }));
}

export function showReward(kind: RewardKind, amount: number): void {
  G.viewMsg.showView('gain', { type: gainType[kind], value: amount });
}

/** What was changed to tell that it is taken is stored with it: both or neither, whenever the phone dies. */
export function giveReward(kind: RewardKind, amount: number, ...taken: PropertyId[]): void {
  const counter = counters[kind];
  G_Playinfo.setValue(counter.property, amount);
  G_Playinfo.save(counter.property, ...taken);
  G.event.emit(counter.event);
  showReward(kind, amount);
}
