/** A level whose people talk, in speech bubbles and aloud. */
import type { Speaker } from '#art/sound/cast';
import { Label, type Node, Skeleton, stopTweens, tween } from '#engine';
import { levelBase } from '../level/level-base.ts';
import { inTwoLines } from '../parts/in-two-lines.ts';

const POP_SECONDS = 0.2;
/** One voice at a time. */
const VOICE = 'voice';

export abstract class TalkingLevel extends levelBase {
  /** Where people talk, it has a speech bubble for each of them, with a label "msg". */
  private get talkNode(): Node | null {
    return this.node.find('talkNode');
  }

  protected get isTalking(): boolean {
    return !!this.talkNode?.active;
  }

  protected hideTalk(): void {
    if (this.talkNode) this.talkNode.active = false;
  }

  /** A bubble of that speaker; a later one takes its place. */
  showTalkMsg(speaker: string, text: string, seconds = 1.5, then?: () => void): void {
    const { talkNode } = this;
    if (!talkNode) throw new Error(`"${this.node.name}" has no talkNode for "${text}"`);
    talkNode.active = true;
    for (const bubble of talkNode.children) bubble.active = bubble.name === speaker;
    const bubble = talkNode.child(speaker)!;
    bubble.child('msg')!.getComponent(Label)!.text = inTwoLines(text);
    stopTweens(bubble);
    tween(bubble).set({ scale: 0.6 }).to(POP_SECONDS, { scale: 1 }, { easing: 'backOut' }).start();
    stopTweens(talkNode);
    tween(talkNode)
      .delay(seconds)
      .call(() => {
        talkNode.active = false;
        then?.();
      })
      .start();
  }

  /** Whose figure moves with the voice. */
  private talking: Skeleton | null = null;

  /**
   * Says a line aloud, with its bubble for as long; whoever speaks still breaks off. The figure of the speaker "girl"
   * is the node "sk_girl": it plays the animation meanwhile, and then "daiji" again.
   */
  async speak(speaker: Speaker, text: string, clip: string, animation = 'shuohua'): Promise<void> {
    this.stopEffect('', VOICE);
    this.fallSilent();
    this.talking = this.node.find(`sk_${speaker}`)?.getComponent(Skeleton) ?? null;
    this.talking?.play(animation);
    const seconds = await this.playEffect(clip, VOICE);
    this.showTalkMsg(speaker, text, seconds, () => this.fallSilent());
  }

  private fallSilent(): void {
    this.talking?.play('daiji');
    this.talking = null;
  }
}
