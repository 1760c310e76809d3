/** The neighbours play a court for one photo, in costumes that have to be back at five. */
import { Node, ref, register, type Skeleton } from '#engine';
import { assemble, type Beat, closingSeconds, DragFillLevel, members, walk } from '#kit';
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
    for (const name of Object.keys(neighbours)) if (name !== 'wag') void this.runAway(end, this.figureOf(name)!);
    await Promise.all([end.say(closing.wudian), this.sitOnThrone(end)]);
    this.speak(closing.longyi);
    this.gameWin(closingSeconds);
  }

  private async runAway(end: Beat, figure: Skeleton): Promise<void> {
    const side = figure.node.parent!.parent!.x < 0 ? -1 : 1;
    await walk(end, figure, { x: side * 620, y: 0 }, { does: 'pao', pace: 3 });
    figure.node.active = false;
  }

  /** He has never been in a hurry. */
  private async sitOnThrone(end: Beat): Promise<void> {
    const figure = this.figureOf('wag')!;
    await walk(end, figure, this.throne);
    figure.play('zuo');
  }
}
register({ CourtPhoto });
