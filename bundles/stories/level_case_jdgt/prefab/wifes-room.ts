/** The second time in his room: she has to look elsewhere, until somebody outside hears what he does. */
import { Node, ref, Skeleton } from '#engine';
import { type Beat, follow } from '#kit';
import { lines } from '../lines.ts';
import { HotelPhone } from './hotel-phone.ts';

export abstract class WifesRoom extends HotelPhone {
  override misfits = {
    bg0_yifu: lines.yifu,
    bg0_jiandao: lines.xiankan,
    bg0_chuizi: lines.xianjian,
  };

  bg0_oncePhone = ref(Node);
  bg0_nvSk = ref(Skeleton);
  bg0_tanzi = ref(Node);
  bg0_TvOpen = ref(Node);
  bg0_line = ref(Node);
  bg0_bad_line = ref(Node);
  bg0_chouti1 = ref(Node);
  bg0_chouti2 = ref(Node);
  bg0_jiandao = ref(Node);
  bg0_chuizi = ref(Node);
  brokenWindow = ref(Node);

  /** Nobody needs the things in the room before she is there. */
  protected override canLift(): boolean {
    return this.scene.name !== 'room' || this.bg0_nvSk.node.active;
  }

  protected async distractWife(story: Beat): Promise<void> {
    this.bg0_nvSk.node.active = true;
    await this.go(story, 'room', 0.82, '和妻子对话', lines.laogong);
    await story.say(lines.re);
    this.receive();
    Object.assign(this.reactions, { bg0_tanzi: lines.tanzi, bg0_line: lines.dianxian });
    const isWrapped = () => !this.bg0_tanzi.active;
    const isCut = () => this.bg0_bad_line.active;
    const bitten = [lines.zhongyu];
    await story.turn(
      follow({
        taps: [
          { on: 'bg0_ChoutiRect1', when: () => !this.bg0_chouti1.active, does: () => this.openDrawer(1) },
          { on: 'bg0_ChoutiRect2', when: () => !this.bg0_chouti2.active, does: () => this.openDrawer(2) },
          { on: 'bg0_airCtrl', when: isWrapped, once: true, says: lines.kongtiao, does: () => this.switchOn() },
          ...this.dare('bg0_airCtrl', lines.yaogai, 'wolfWife', bitten, () => !isWrapped()),
          ...this.dare('bg0_windowRect', lines.tushou, 'wolfWife', bitten),
          ...this.dare('bg0_bed_donw_rect', lines.chuangdi, 'wolfWife', bitten, isCut),
          { on: 'bg0_bed_donw_rect', says: lines.chuangdi },
        ],
        drops: [
          { prop: 'bg0_tanzi', on: 'sk_wife', does: () => this.wrap() },
          {
            prop: 'bg0_jiandao',
            on: 'bg0_line',
            when: () => this.bg0_TvOpen.active,
            says: lines.peiqian,
            does: () => this.cutLine(),
          },
          { prop: 'bg0_chuizi', on: 'bg0_windowRect', when: isCut, does: (_, beat) => this.smash(beat), ends: 'loud' },
        ],
        done: {
          1: () => this.bg0_TvOpen.active || isCut(),
          2: () => this.bg0_chouti1.active && this.bg0_chouti2.active,
        },
      }),
    );
  }

  private openDrawer(number: 1 | 2): void {
    void this.playEffect('chouti');
    const [drawer, tool] = number === 1 ? [this.bg0_chouti1, this.bg0_jiandao] : [this.bg0_chouti2, this.bg0_chuizi];
    drawer.active = true;
    tool.active = true;
  }

  private wrap(): void {
    this.bg0_tanzi.active = false;
    this.bg0_nvSk.skin = 'wrapped';
  }

  private switchOn(): void {
    void this.playEffect('dianshi');
    this.bg0_TvOpen.active = true;
  }

  private cutLine(): void {
    void this.playEffect('jiandao');
    for (const gone of [this.bg0_jiandao, this.bg0_line, this.bg0_TvOpen]) gone.active = false;
    this.bg0_bad_line.active = true;
  }

  private async smash(beat: Beat): Promise<void> {
    this.bg0_chuizi.active = false;
    void beat.sound('sui');
    this.brokenWindow.active = true;
    await beat.say(lines.feng);
    await beat.hear('qiaomen');
  }
}
