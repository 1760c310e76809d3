/** The neighbours play a court for one photo, in costumes that have to be back at five. */
import { Node, ref, register, type Skeleton } from '#engine';
import { assemble, type Beat, DragFillLevel, members, walk } from '#kit';
import { calls, closing, neighbours, quotes, shop, skills } from '../neighbours.ts';

export class CourtPhoto extends DragFillLevel {
  four = ref(Node);
  five = ref(Node);
  throne = ref(Node);
  flash = ref(Node);

  protected override readonly filling = assemble(members(neighbours, quotes, calls), {
    count: ({ length }) => `已到场 ${length}/14`,
  });

  /** Whoever is there says it again. */
  override reactions = {
    four: shop.sidian,
    notice: shop.guihuan,
    throne: shop.biyao,
    ...Object.fromEntries(Object.entries(quotes).map(([name, line]) => [`sk_${name}`, line])),
  };

  protected override nudge(name: string): string {
    return skills[name]!;
  }

  protected override async finish(end: Beat): Promise<void> {
    void end.sound('xiangji');
    this.flash.opacity = 255;
    await end.move(this.flash, 0.7, { opacity: 0 });
    this.four.active = false;
    this.five.active = true;
    void end.sound('zhong');
    for (const figure of this.everybody) figure.play('jing');
    await end.say(closing.wudian);
    await Promise.all(this.everybody.map(figure => this.runAway(end, figure)));
    await this.sitOnThrone(end);
    this.gameWin(1.5);
  }

  private get everybody(): Skeleton[] {
    return Object.keys(neighbours).map(name => this.figureOf(name)!);
  }

  /** All but one, who has never been in a hurry. */
  private async runAway(end: Beat, figure: Skeleton): Promise<void> {
    if (figure === this.figureOf('wag')) return void figure.play('daiji');
    const side = figure.node.parent!.parent!.x < 0 ? -1 : 1;
    await walk(end, figure, { x: side * 620, y: 0 }, { does: 'pao', pace: 3 });
    figure.node.active = false;
  }

  private async sitOnThrone(end: Beat): Promise<void> {
    const figure = this.figureOf('wag')!;
    await walk(end, figure, this.throne);
    figure.play('zuo');
    await end.say(closing.longyi);
    void end.sound('yizi');
    void end.move(figure.node, 0.3, { angle: 12, y: -16 }, { easing: 'bounceOut' });
    await end.move(this.throne, 0.3, { angle: 12 }, { easing: 'bounceOut' });
    await end.say(closing.xiuyizi);
  }
}
register({ CourtPhoto });
