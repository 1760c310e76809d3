/**
 * The light of a scene, put there by `<Shade>`. It can change to any other that the prefab names, with all that people,
 * clues and shadows have of it:
 *
 *     light = ref(SceneLight);
 *
 *     await this.light.turn('morning');
 *     this.light.flash('storm');
 */
import { mix } from '#art/palette';
import { type LightName, lightNamed, type RoomLight } from '#art/rooms/lights';
import { CastShadow, Component, register, stopTweens, tween } from '#engine';

const TURN_SECONDS = 0.8;
const FLASH_SECONDS = 0.12;
const SIREN_SECONDS = 1.1;

export class SceneLight extends Component {
  /** What shines, or is about to. */
  light: LightName = 'lamp';

  private before: LightName = 'lamp';
  /** How much of the new light is there already. */
  share = 1;
  private time = 0;

  override onLoad(): void {
    this.before = this.light;
  }

  override onEnable(): void {
    this.shine();
  }

  /** Another light takes the place of this one. Tells when it is there. */
  async turn(light: LightName, seconds = TURN_SECONDS): Promise<void> {
    stopTweens(this);
    // Out of what is there more than the other.
    if (this.share > 0.5) this.before = this.light;
    this.light = light;
    this.share = 0;
    await tween(this as SceneLight)
      .to(seconds, { share: 1 }, { easing: 'sineInOut', onUpdate: () => this.shine() })
      .run();
  }

  /** Lightning, or a camera: that light for a moment, twice, and then what was there before. */
  async flash(light: LightName = 'storm'): Promise<void> {
    const usual = this.light;
    await this.turn(light, 0);
    await tween(this as SceneLight)
      .delay(FLASH_SECONDS)
      .run();
    await this.turn(usual, 0);
    await tween(this as SceneLight)
      .delay(FLASH_SECONDS / 2)
      .run();
    await this.turn(light, 0);
    await tween(this as SceneLight)
      .delay(FLASH_SECONDS)
      .run();
    await this.turn(usual);
  }

  /** A colour that the light gives to something, on its way from one light to the next. */
  colour(of: (light: RoomLight) => string): string {
    return mix(of(lightNamed(this.before)), of(lightNamed(this.light)), this.share);
  }

  /** The same for lengths. */
  lengths(of: (light: RoomLight) => readonly number[]): number[] {
    const [from, to] = [of(lightNamed(this.before)), of(lightNamed(this.light))];
    return to.map((length, index) => from[index]! + (length - from[index]!) * this.share);
  }

  private shine(): void {
    for (const part of ['map/spots', 'map/dark', 'haze']) {
      for (const node of this.node.child(part)!.children) node.opacity = 255 * this.shareOf(node.name);
    }
    const [across, down] = this.lengths(light => light.fall) as [number, number];
    for (const shadow of this.node.getComponentsInChildren(CastShadow)) Object.assign(shadow, { across, down });
    this.node.emit('light');
  }

  private shareOf(light: string): number {
    return (light === this.light ? this.share : 0) + (light === this.before ? 1 - this.share : 0);
  }

  override update(seconds: number): void {
    this.time += seconds;
    const { moves } = lightNamed(this.light);
    if (!moves) return;
    const spots = this.node.child(`map/spots/${this.light}`)!.children;
    for (const [index, spot] of spots.entries()) spot.opacity = 255 * this[moves](index);
  }

  /** Several slow waves never meet in the same way twice. */
  private flickers(): number {
    const { time } = this;
    return 0.88 + 0.06 * Math.sin(time * 9) + 0.04 * Math.sin(time * 23) + 0.02 * Math.sin(time * 41);
  }

  private takesTurns(index: number): number {
    return Math.sin(Math.PI * (this.time / SIREN_SECONDS + index / 2)) ** 2;
  }
}
register({ SceneLight });
