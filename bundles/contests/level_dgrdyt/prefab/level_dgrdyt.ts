/** Six people write, and one wrong word ends it. */
import { Label, Node, ref, register, Skeleton } from '#engine';
import { type Beat, ChoicePanel, choose, levelMap, popIn, ToldLevel } from '#kit';
import { dh_level, type Message, type Partner } from '../dialog.ts';

/** Of the chat that can be seen. */
const SEEN = 420;
const FOOT = 30;
const SCROLL_SECONDS = 0.2;

const READING_SECONDS = 0.3;
const THUMB_SECONDS = 0.5;
const THANKS_SECONDS = 1.8;
/** For the last answer of all: it is no joke. */
const LAST_SECONDS = 3.2;
/** Beside the reply that it judges: to its left, and lower than the words above. */
const THUMB = { x: -236, below: 34 };

export class jw_level_dgrdyt extends ToldLevel {
  override missSounds = false;

  /** The bubbles of all lines, by their texts, until they are posted. */
  dh_nodes = ref(Node);
  dh_layout = ref(Node);
  ltdx_name = ref(Label);
  replies = ref(ChoicePanel);
  zan = ref(Node);
  nozan = ref(Node);
  /** Whoever writes, where they are; the first comes first. */
  partners = ref(Node);
  sk_zj!: Skeleton;

  private message: Message | null = null;

  override init(): void {
    super.init();
    this.node_fault_bg.getComponent(levelMap)!.banScale(true);
  }

  protected override async tell(story: Beat): Promise<void> {
    for (const partner of dh_level) {
      this.initDh(story, partner);
      for (const message of partner.dh) {
        if (!(await this.answer(story, message))) return this.lose(partner);
      }
      await this.creatDh(story, partner.thanks);
      await story.linger(partner === dh_level.at(-1) ? LAST_SECONDS : THANKS_SECONDS);
    }
    this.ending(async () => this.gameWin(0.5));
  }

  override nextAnswer(): string {
    return this.message?.answer ?? '';
  }

  // ---- chats

  private initDh(story: Beat, partner: Partner): void {
    for (const bubble of [...this.dh_layout.children]) bubble.setParent(this.dh_nodes);
    this.dh_layout.y = 0;
    this.ltdx_name.text = partner.dx_name;
    for (const [index, place] of this.partners.children.entries()) place.active = partner === dh_level[index];
    void story.sound('tixing');
  }

  /** The newest is always seen. */
  private async creatDh(story: Beat, text: string): Promise<void> {
    void story.sound('fasong');
    const bubble = this.dh_nodes.child(text)!;
    bubble.setParent(this.dh_layout);
    void popIn(bubble);
    await story.wait(0);
    const { height } = this.dh_layout;
    if (height > SEEN) void story.move(this.dh_layout, SCROLL_SECONDS, { y: height - SEEN + FOOT });
  }

  /** Whoever writes now. */
  private get partner(): Skeleton {
    return this.partners.children.find(({ active }) => active)!.getComponentInChildren(Skeleton)!;
  }

  private async answer(story: Beat, message: Message): Promise<boolean> {
    this.message = message;
    this.partner.play(message.feels ?? 'daiji');
    await this.creatDh(story, message.dx);
    const button = await story.turn(choose(this.replies, { answers: message.zj }));
    const reply = message.zj[this.replies.answers.indexOf(button)]!;
    const isRight = reply === message.answer;
    if (isRight && message === dh_level.at(-1)!.dh.at(-1)) this.keepWin();
    await this.creatDh(story, reply);
    await story.wait(READING_SECONDS);
    if (isRight) await this.judge(story, this.zan, 'dui');
    return isRight;
  }

  // ---- what comes of it

  private async judge(beat: Beat, thumb: Node, feeling: 'dui' | 'cuo'): Promise<void> {
    void beat.sound(thumb.name);
    const both = [this.sk_zj, this.partner];
    for (const one of both) one.play(feeling);
    const reply = this.dh_layout.children.at(-1)!;
    thumb.position = { x: THUMB.x, y: thumb.parent!.toLocal(reply.worldPosition()).y - THUMB.below };
    thumb.active = true;
    await popIn(thumb);
    await beat.linger(THUMB_SECONDS);
    await beat.move(thumb, 0.3, { scale: 0 });
    thumb.active = false;
    if (feeling === 'dui') for (const one of both) one.play('daiji');
  }

  private lose({ farewell }: Partner): void {
    this.ending(async end => {
      await this.judge(end, this.nozan, 'cuo');
      await this.creatDh(end, farewell);
      await end.wait(1);
      this.gameLose(0.5);
    });
  }
}
register({ jw_level_dgrdyt });
