/** The fastest hundred of a scene. */
import { G, UIView, viewType } from '#core';
import { Label, List, type Node, register } from '#engine';
import { levelController } from '#game';
import { nameOf } from './player-name.ts';

type Row = NonNullable<Awaited<ReturnType<ReturnType<typeof levelController>['getRank']>>>[number];

const MEDALS = 3;
const LONGEST_NAME = 10;

export class rank_vomtra extends UIView<{ levelType: string | number }> {
  override viewType = viewType.above;

  node_list!: Node;
  /** In place of the rows while there are none, with the reason. */
  node_empty!: Node;
  lab_empty!: Label;

  private rows: Row[] = [];

  private get list(): List {
    return this.node_list.getComponent(List)!;
  }

  override init(): void {
    this.show([], '正在加载…');
    void this.load(this.data.levelType);
  }

  private async load(scene: string | number): Promise<void> {
    const rows = await levelController().getRank(scene);
    if (!this.isVisible || this.data.levelType !== scene) return;
    this.show(rows ?? [], rows ? '还没有人上榜' : '暂时看不到排行榜');
  }

  private show(rows: Row[], whyEmpty: string): void {
    this.rows = rows;
    this.list.numItems = rows.length;
    this.node_empty.active = !rows.length;
    this.lab_empty.text = whyEmpty;
  }

  /** Called by the list for each row that comes into sight. */
  refreshRankInfo(item: Node, index: number): void {
    const { nickname, uid, avatar, score } = this.rows[index]!;
    const write = (name: string, text: string) => {
      item.find(name)!.getComponent(Label)!.text = text;
    };
    for (const place of [1, 2, 3]) item.find(`top${place}`)!.active = index + 1 === place;
    item.find('rank_index')!.active = index >= MEDALS;
    write('rank_index', `${index + 1}`);
    const name = nameOf(nickname, uid);
    write('rank_name', name.length > LONGEST_NAME ? `${name.slice(0, 4)}...` : name);
    write('rank_time', G.Fun.formatTimerCN(Number(score)));
    const head = item.find('head')!;
    void (avatar ? this.setImg(head, avatar) : this.setImg(head, 'avatar/own1', 'game'));
  }
}
register({ rank_vomtra });
