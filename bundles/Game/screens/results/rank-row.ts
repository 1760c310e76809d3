/** One player in the ranking. */
import { G } from '#core';
import { Component, Label, Node, ref, refs, register, Sprite, SpriteFrame } from '#engine';
import { settings } from '#services';
import { formatRank, type RankEntry } from './ranking.ts';

export class RankRow extends Component {
  /** Only on the player's own row. */
  ownSigns = refs(Node);
  rank = ref(Label);
  picture = ref(Sprite);
  player = ref(Label);
  passed = ref(Label);

  private entry: RankEntry | null = null;

  show(entry: RankEntry): void {
    this.entry = entry;
    for (const sign of this.ownSigns) sign.active = entry.own;
    this.rank.text = formatRank(entry.rank);
    this.player.text = entry.name;
    this.passed.text = `通过${entry.count}关`;
    void this.showPicture(entry);
  }

  /** Without one the row is still complete. */
  private async showPicture(entry: RankEntry): Promise<void> {
    this.picture.frame = null;
    const frame = (await photograph(entry)) ?? (await drawing(entry));
    if (this.entry === entry) this.picture.frame = frame;
  }
}
register({ RankRow });

const PHOTOGRAPHS = '/vorsa/qmtrel/files/avatar/';

async function photograph({ own, icon }: RankEntry): Promise<SpriteFrame | null> {
  const { resourceHost } = settings;
  return own || !resourceHost ? null : G.res.loadUrl(`${resourceHost}${PHOTOGRAPHS}${icon}.jpg`, 'jpg');
}

const drawing = ({ own, icon }: RankEntry): Promise<SpriteFrame | null> =>
  G.res.load(`${own ? 'avatar/own' : 'avatar/'}${icon}`, SpriteFrame, 'game');
