/**
 * A dog that is alone too much, and three visitors who want to take it for a walk. All of them have reasons; so has the dog.
 */
import type { LightName } from '#art/rooms/lights';
import { Node, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  behindBlack,
  ChoicePanel,
  choose,
  closingSeconds,
  either,
  follow,
  hearNoise,
  Opening,
  SceneLight,
  type SpokenLine,
  search,
  ToldLevel,
  ToucheDirection,
  typeOut,
  useTool,
  walk,
} from '#kit';
import { fails, inFlat, lines, onLady, onNightGuest, onStudent } from '../lines.ts';

const CARD = 6;
const BENEATH_THE_COAT = [17, 18, 19, 20];

export class Plorq_Level73 extends ToldLevel {
  override missSounds = false;
  override reactions = { sofa: lines.shafa, photo: lines.zhaopian };
  override misfits = { mabu: lines.feipan };

  dogSp = ref(Skeleton);
  cushion = ref(Node);
  flying = ref(Node);
  flyingNormal = ref(Node);
  mabu = ref(Node);
  mabuAni = ref(Node);

  doorLight = ref(SceneLight);
  frontDoor = ref(Opening);
  qiaomen = ref(Node);
  xxss = ref(Node);
  selectRoot = ref(ChoicePanel);
  blackAnimNode = ref(Node);

  role1 = ref(Skeleton);
  studyRect = ref(ToucheDirection);
  corner = ref(Node);
  xsz = ref(Node);

  role2 = ref(Skeleton);
  dog2 = ref(Node);

  role3 = ref(Skeleton);
  cold = ref(Node);
  hot = ref(Node);
  private isChangeRole3 = false;

  together = ref(Node);
  walker = ref(Skeleton);
  dogOnWalk = ref(Skeleton);
  des = ref(Node);

  private readonly hunts = [
    search(inFlat),
    search(onStudent, id => this.putAway(id)),
    search(onNightGuest),
    search(onLady),
  ] as const;

  override initOne(): void {
    super.initOne();
    this.studyRect.init();
    for (const visitor of [this.role1, this.role2, this.role3]) visitor.followAll();
  }

  protected override async tell(story: Beat): Promise<void> {
    const [flat, student, nightGuest, lady] = this.hunts;
    await this.comeHome(story);
    await story.turn(either(this.cleaning(), flat));
    await story.say(lines.me7);

    await this.changeScene(story, 'door', { caption: '10分钟后……' });
    await hearNoise(story, this.qiaomen, 'knock');
    await story.say(lines.me8);
    await this.letIn(story, this.role1, lines.npc1_1);
    await story.turn(student);
    if (await this.gives(story, lines.npc1_7)) return this.lose('tired', lines.npc1_8);
    await story.say(lines.npc1_9);
    await this.seeOff(story, this.role1);

    await this.letTimePass(story, 'moon', '入夜后……');
    await hearNoise(story, this.xxss, 'lock');
    await story.say(lines.me9);
    void this.doorLight.turn('lamp');
    this.dog2.active = true;
    await this.letIn(story, this.role2, lines.npc2_1);
    await story.turn(nightGuest);
    if (await this.gives(story, lines.npc2_7)) return this.lose('happy', lines.npc2_8, lines.me10);
    await this.unmask(story);
    await this.seeOff(story, this.role2);

    await this.letTimePass(story, 'morning', '第二天早上');
    await hearNoise(story, this.qiaomen, 'knock');
    await story.say(lines.me12);
    await this.letIn(story, this.role3, lines.npc3_1);
    this.cold.active = true;
    await story.turn(either(this.heating(), lady));
    if (await this.gives(story, lines.npc3_8, '她')) return this.lose('gone', lines.npc3_9);
    await this.seeOff(story, this.role3);
    this.goForWalk();
  }

  // ---- the flat

  private async comeHome(story: Beat): Promise<void> {
    void story.sound('dog');
    await story.play(this.dogSp, 'shake', 'idle03');
    this.cushion.active = true;
    await story.say(lines.me1);
  }

  private cleaning() {
    const clean = async (_: Node, beat: Beat) => {
      this.mabu.active = false;
      void beat.sound('clean');
      await useTool(beat, this.mabuAni, this.flying);
      this.flying.active = false;
      this.flyingNormal.active = true;
    };
    return follow({ drops: [{ prop: 'mabu', on: 'flying', does: clean }] });
  }

  // ---- at the door

  /** Nobody sees the light change, or the dog go. */
  private async letTimePass(story: Beat, light: LightName, caption: string): Promise<void> {
    const change = () => {
      void this.doorLight.turn(light, 0);
      this.dog2.active = false;
      this.enter('door');
    };
    await behindBlack(story, this.blackAnimNode, change, { caption });
  }

  private async letIn(story: Beat, { node }: Skeleton, greeting: SpokenLine): Promise<void> {
    this.setGoal('去门口看看是谁');
    await story.turn(follow({ taps: [{ on: 'frontDoor', ends: 'open' }] }));
    this.setGoal('找出5处线索');
    void story.sound('open');
    node.active = true;
    await this.frontDoor.open();
    await story.say(greeting);
  }

  private async gives(story: Beat, plea: SpokenLine, whom = '他'): Promise<boolean> {
    await story.say(plea);
    const words = { question: `把宝仔交给${whom}吗？`, answers: [`交给${whom}`, '不交'] };
    return (await story.turn(choose(this.selectRoot, words))) === 'yes';
  }

  private async seeOff(story: Beat, { node }: Skeleton): Promise<void> {
    node.active = false;
    void story.sound('close');
    await this.frontDoor.shut();
  }

  /** The card has been pulled out of his pocket. */
  pullCard(): void {
    this.studyRect.node.active = false;
    this.corner.active = false;
    this.xsz.active = true;
  }

  /** He hands it over, once it has been circled. */
  private putAway(id: number): void {
    if (id !== CARD) return;
    this.aside(async beat => {
      await beat.wait(1.5);
      this.xsz.active = false;
    });
  }

  hintAtCard(): void {
    this.speak(lines.koudai);
  }

  private async unmask(story: Beat): Promise<void> {
    await story.say(lines.me11);
    this.role2.skin = 'kouzhao';
    await story.say(lines.npc2_9);
    await story.linger(1);
  }

  private heating() {
    return follow({
      taps: [{ on: 'airConditioner', when: () => !this.isChangeRole3, does: (_, beat) => this.heat(beat) }],
    });
  }

  /** Off with the coat, and with what was painted on. */
  private async heat(beat: Beat): Promise<void> {
    this.isChangeRole3 = true;
    this.cold.active = false;
    this.hot.active = true;
    void beat.sound('switch');
    await beat.play(this.role3, 're', 'idle02');
    this.role3.skin = 're';
    for (const id of BENEATH_THE_COAT) {
      const mark = this.role3.node.find(`thing_${id}`);
      if (mark) mark.active = true;
    }
    await beat.say(lines.npc3_3);
    await beat.say(lines.qizhi);
  }

  // ---- the ends

  private lose(how: keyof typeof fails, ...lastWords: SpokenLine[]): void {
    this.ending(async end => {
      for (const line of lastWords) await end.say(line);
      if (how === 'gone') void end.sound('knife');
      this.node.find(how)!.active = true;
      await this.changeScene(end, 'park', { keepsSounds: true });
      await typeOut(end, this.des, fails[how]);
      this.gameLose();
    });
  }

  private goForWalk(): void {
    this.keepWin();
    this.ending(async end => {
      await end.say(lines.me13);
      this.together.active = true;
      await this.changeScene(end, 'park', { seconds: [0.3, 0.2, 0.3] });
      void end.sound('niao');
      void walk(end, this.dogOnWalk, { x: 250, y: 0 }, { pace: 1.2 });
      void walk(end, this.walker, { x: 250, y: 0 }, { pace: 0.64 });
      this.speak(lines.yiqiliu);
      this.gameWin(closingSeconds);
    });
  }
}
register({ Plorq_Level73 });
