/** Another game in the list of more games. */
import { G, type PartnerRow } from '#core';
import { Component, Label, ref, register, Sprite, SpriteFrame } from '#engine';

export class PartnerTile extends Component {
  label = ref(Label);
  icon = ref(Sprite);

  async show({ name, imgs }: PartnerRow, image: number): Promise<void> {
    this.label.text = name;
    const address = imgs?.[image % imgs.length]?.icon;
    const frame = address ? await loadIcon(address) : null;
    if (this.isValid && this.label.text === name) this.icon.frame = frame;
  }
}
register({ PartnerTile });

/** Our own pictures go by name, those of other makers lie on their servers. */
function loadIcon(address: string): Promise<SpriteFrame | null> {
  if (!address.startsWith('https:')) return G.res.load(address, SpriteFrame, 'game');
  return SpriteFrame.fromUrl(address).catch(() => null);
}
