/** A family photo in a tree. Whoever can't climb has to be pulled up by his own people. */
import { Node, ref, register, Skeleton } from '#engine';
import { assemble, type Beat, closingSeconds, DragFillLevel, members } from '#kit';
import { bark, calls, family, photo, quotes } from '../family.ts';

export class FamilyTree extends DragFillLevel {
  tree = ref(Node);
  /** The kite whose string has got caught in the aunt's place. */
  xian = ref(Node);
  finder = ref(Node);
  flash = ref(Node);

  protected override readonly filling = assemble(members(family, quotes, calls), {
    count: ({ length }) => `已上树 ${length}/17`,
  });

  /** Whoever is there says it again. */
  override reactions = {
    sk_dog: bark.wang,
    ladder: bark.wang,
    xian: bark.fengzheng,
    ...Object.fromEntries(Object.entries(quotes).map(([name, line]) => [`sk_${name}`, line])),
  };

  protected override nudge(name: string): string {
    const { title, sign } = family[name]!;
    return `${title}，是谁的${sign.split('\n')[1]}？`;
  }

  override reveal(place: Node): void {
    super.reveal(place);
    this.sag();
    if (place.name === '14' || place.name === '15') this.freeKite();
  }

  /** With everybody who comes the tree gives way a little more. */
  private sag(): void {
    const load = this.filling.deeds.length;
    this.aside(async beat => {
      await beat.move(this.tree, 0.12, { scaleY: 0.985 - load * 0.002 }, { easing: 'quadOut' });
      await beat.move(this.tree, 0.5, { scaleY: 1 - load * 0.002 }, { easing: 'backOut' });
    });
  }

  private freeKite(): void {
    this.aside(beat => beat.move(this.xian, 1.6, { x: 420, y: 640, angle: 30 }, { easing: 'quadIn' }));
  }

  /** What clicks first is the camera. */
  protected override async finish(end: Beat): Promise<void> {
    this.finder.active = true;
    this.allPlay('xiao');
    await end.say(photo.qiezi);
    void end.sound('xiangji');
    this.flash.opacity = 255;
    await end.move(this.flash, 0.5, { opacity: 0 });
    this.finder.active = false;
    this.allPlay('jing');
    void end.sound('shuzhi');
    void end.move(this.tree, 0.5, { angle: -5, scaleY: 0.95 }, { easing: 'bounceOut' });
    this.speak(photo.kacha);
    this.gameWin(closingSeconds);
  }

  private allPlay(name: string): void {
    for (const relative of this.tree.getComponentsInChildren(Skeleton)) relative.play(name);
  }
}
register({ FamilyTree });
