/** Volumes, vibration, and the pages that players may want to read again. */
import { G, UIView, viewType } from '#core';
import { type Label, type Node, Prefab, register, Slider, type Sprite } from '#engine';
import { GameLogic } from '#services';

/** Position of the interstitial. */
const PAUSE = 1;

/** Where the switch's handle rests, to the right when it is on. */
const HANDLE_X = 53;

const GALLERY = 'minigame/prefab/mini_game';

export class setting extends UIView {
  override viewType = viewType.mabove;

  node_music_slider!: Node;
  img_music!: Sprite;
  node_sound_slider!: Node;
  img_sound!: Sprite;
  node_shake_Hander!: Node;
  node_shake_img!: Node;
  lab_id!: Label;
  btn_miniGame!: Node;

  override init(): void {
    GameLogic.showInsert(PAUSE);
    const music = G.audio.getMusicVolume();
    this.node_music_slider.getComponent(Slider)!.progress = music;
    this.img_music.fillRange = music;
    const sound = G.audio.getEffectsVolume();
    this.node_sound_slider.getComponent(Slider)!.progress = sound;
    this.img_sound.fillRange = sound;
    this.showVibration();
    this.lab_id.node.active = !!GameLogic.email;
    this.lab_id.text = `反馈邮箱:${GameLogic.email}`;
    this.btn_miniGame.active = G.res.checkExist(GALLERY, Prefab, 'game');
  }

  // ---- each change is kept at once: the page may be closed without a word

  setMusicVolume({ progress }: Slider): void {
    G.audio.setMusicVolume(progress);
    this.img_music.fillRange = progress;
    G.audio.save();
  }

  setSoundVolume({ progress }: Slider): void {
    G.audio.setEffectsVolume(progress);
    this.img_sound.fillRange = progress;
    G.audio.save();
  }

  click_btn_shake(): void {
    G.audio.setVibrate(!G.audio.getVibrate());
    this.showVibration();
    G.audio.save();
  }

  private showVibration(): void {
    const isOn = G.audio.getVibrate();
    this.node_shake_Hander.x = isOn ? HANDLE_X : -HANDLE_X;
    this.node_shake_img.active = isOn;
  }

  // ---- pages

  click_btn_private(): void {
    GameLogic.openPrivate();
  }

  click_btn_user(): void {
    GameLogic.openUser();
  }

  /** The gallery lies over this screen, and closes by itself. */
  async click_btn_miniGame(): Promise<void> {
    this.log('进入小游戏');
    const gallery = await G.res.load(GALLERY, Prefab, 'game');
    // A second tap, or one on the cross, may have come while it loaded.
    const isWanted = this.isVisible && !this.isClosing && !this.node.child('mini_game');
    if (gallery && isWanted) this.node.addChild(gallery.instantiate());
    this.hideView('loading');
  }
}
register({ setting });
