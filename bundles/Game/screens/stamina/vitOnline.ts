/** Hands out the stamina that the player has earned by playing on: a row of gifts, each larger than the last. */
import { constNumbers, Event_key, G, property, UIView, viewType } from '#core';
import { cloneNode, Label, type Node, register } from '#engine';
import { pulse, rest } from '#game';
import { showReward } from '../rewards/rewards.ts';

export class vitOnline extends UIView {
  override viewType = viewType.above;

  node_vit!: Node;
  node_item!: Node;

  private gains: number[] = [];
  private tiles: Node[] = [];

  override initOne(): void {
    this.gains = constNumbers('onlineVitGain');
    this.tiles = this.gains.map(gain => this.addTile(gain));
  }

  private addTile(gain: number): Node {
    const tile = cloneNode(this.node_item);
    tile.child('value')!.getComponent(Label)!.text = String(gain);
    tile.active = true;
    return this.node_vit.addChild(tile);
  }

  override init(): void {
    const current = this.playGet(property.cur_online_vit_gain_count);
    for (const [index, tile] of this.tiles.entries()) {
      tile.child('img_state')!.active = index < current;
      tile.child('select')!.active = index === current;
      if (index === current) pulse(tile);
      else rest(tile);
    }
  }

  click_btn_get(): void {
    const count = this.playGet(property.cur_online_vit_gain_count);
    const amount = this.gains[count]!;
    this.playChange(property.cur_online_vit_gain_count, 1, false);
    this.playChange(property.cur_vit, amount, false);
    this.playSet(property.is_can_get_online_vit, 0, false);
    this.playSave(property.cur_online_vit_gain_count, property.cur_vit, property.is_can_get_online_vit);
    G.event.emit(Event_key.update_online);
    this.hideView();
    showReward('vit', amount);
  }
}
register({ vitOnline });
