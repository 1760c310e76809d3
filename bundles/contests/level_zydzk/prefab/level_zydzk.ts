/** A wedding by the sea, as somebody sells it. */
import { ref, register, Skeleton } from '#engine';
import { BargainLevel, type Beat } from '#kit';
import { flaws, lines } from '../lines.ts';

const CRACKERS = 9;
const SEA = 12;

const JUMP_SECONDS = 0.4;

export class jw_level_zydzk extends BargainLevel {
  override findItemCfg = flaws;
  override lines = lines;
  override speaker = 'youth' as const;
  override needMoney = 69999;
  override lastWords = { [CRACKERS]: lines.bianpao, [SEA]: lines.chuifeng };
  override reactions = { couple: lines.xinren };

  bride = ref(Skeleton);
  groom = ref(Skeleton);
  /** The bride's mother. */
  sk_aunt!: Skeleton;

  protected override onFind(id: number): void {
    super.onFind(id);
    if (id === SEA) void this.playEffect('diaobu');
  }

  /** It falls by itself, sooner or later. */
  private dropSea(): void {
    if (!this.isFound(SEA)) this.onFind(SEA);
  }

  // ---- the deal

  /** She has heard that it is about money. */
  protected override async shakeHands(beat: Beat): Promise<void> {
    const { node } = this.sk_aunt;
    const { y } = node;
    this.magnifyingGlassView.active = false;
    node.active = true;
    node.y = y - node.height;
    void beat.sound('tiaochu');
    await beat.move(node, JUMP_SECONDS, { y }, { easing: 'quartOut' });
    await beat.say(lines.duoshao);
  }

  protected override async giveIn(beat: Beat): Promise<void> {
    await super.giveIn(beat);
    for (const lover of [this.bride, this.groom]) lover.play('gaoxing');
    void beat.sound('guzhang');
    this.speak(lines.kaixi);
  }

  protected override async cashIn(beat: Beat): Promise<void> {
    await super.cashIn(beat);
    this.dropSea();
    for (const lover of [this.bride, this.groom]) lover.play('jingya');
    await beat.say(lines.bujia);
  }
}
register({ jw_level_zydzk });
