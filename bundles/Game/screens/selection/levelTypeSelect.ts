/** The modes of play. */
import { G, G_Playinfo, GameData, type ModeRow, UIView, viewType } from '#core';
import { cloneNode, type Node, register, ScrollView } from '#engine';
import { levelController } from '#game';
import { GameLogic } from '#services';
import { staminaBar } from '../stamina/vit.ts';
import { type LockState, ModeCard } from './mode-card.ts';

/** Number of an interstitial. */
const LEFT = 5;

export class levelTypeSelect extends UIView {
  override viewType = viewType.mbelow;

  node_view!: Node;
  node_content!: Node;
  node_item!: Node;

  private cards: ModeCard[] = [];

  override initOne(): void {
    this.node_item.active = false;
    const modes = G.configData.get('ConfigLevelType').filter(row => row.isShow);
    this.cards = modes.sort((one, other) => one.sort - other.sort).map(row => this.addCard(row));
  }

  private addCard(row: ModeRow): ModeCard {
    const node = this.node_content.addChild(cloneNode(this.node_item));
    node.name = `mode_${row.id}`;
    node.active = true;
    node.on('click', () => this.enter(row), this);
    const card = node.getComponent(ModeCard)!;
    card.fill(row);
    if (!row.isOpen) G.Fun.spriteGray(node);
    return card;
  }

  override init(): void {
    staminaBar()?.hide();
    const passed = G_Playinfo.getPassLevelNum();
    for (const card of this.cards) card.showLock(lockState(card.row.id), passed);
    GameData.soonToUnlock = [];
    this.node_view.getComponent(ScrollView)!.scrollToOffset({ y: 0 });
  }

  /** What opens covers this screen. The controller tells the player why a mode cannot be entered. */
  private enter(row: ModeRow): void {
    levelController().selectGameType(row.id, 'levelTypeSelect');
  }

  override click_btn_close(): void {
    GameLogic.showInsert(LEFT);
    this.hideView(undefined, 'home');
  }
}
register({ levelTypeSelect });

function lockState(mode: number): LockState {
  if (GameData.soonToUnlock.includes(mode)) return 'opening';
  return G_Playinfo.getLevelTypeUnlock(mode) ? 'open' : 'locked';
}
