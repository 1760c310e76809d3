/** Small pictures that fly out of the node's box, turn, and fade. They move with the node. */
import { device } from '#device';
import { degreesToRadians } from '../geometry.ts';
import { CanvasSource, Container, PixiSprite, Texture } from '../pixi.ts';
import { optionalFrame } from '../references.ts';
import { register } from '../registry.ts';
import { Drawing } from './drawing.ts';
import { type Color, cssColor } from './text/style.ts';

/** The same for all, or the range from which each takes its own. */
export type Spread = number | [least: number, most: number];

const CATCH_UP_SECONDS = 0.1;

export class Particles extends Drawing {
  /** A soft dot when left out. */
  frame = optionalFrame();
  colors: Color[] = [0xffffff];
  /** Width of one, in units. */
  size: Spread = [16, 32];
  /** Size at the end of its life, as a share. */
  endScale = 0.4;

  amount = 24;
  /** The time over which they come out; with 0 all at once. */
  seconds = 0;
  /** Starts anew when the time is over. */
  endless = false;
  /** So many seconds ago it has begun when it is first seen: snow does not start to fall because somebody looks. */
  ago = 0;
  life: Spread = [0.6, 1.2];

  /** Units per second, and where to, in degrees. */
  speed: Spread = [120, 320];
  direction: Spread = [0, 360];
  /** Units per second, per second; down is negative. */
  gravity = -300;
  /** Degrees per second. */
  spin: Spread = [-180, 180];

  private readonly cloud = new Container();
  private flying: Particle[] = [];
  private emitted = 0;
  private time = 0;

  override onEnable(): void {
    super.onEnable();
    this.restart();
  }

  /** From the beginning, without those still in the air. */
  restart(): void {
    for (const { sprite } of this.flying) sprite.destroy();
    this.flying = [];
    this.emitted = 0;
    this.time = 0;
  }

  draw(): void {
    this.show(this.cloud);
  }

  override update(seconds: number): void {
    // Nobody sees them before the first picture.
    if (!this.shown) return;
    while (this.time < this.ago) this.advance(CATCH_UP_SECONDS);
    this.advance(seconds);
  }

  private advance(seconds: number): void {
    this.time += seconds;
    const due = this.seconds ? Math.floor((this.time / this.seconds) * this.amount) : this.amount;
    const most = this.endless && this.seconds ? due : Math.min(due, this.amount);
    while (this.emitted < most) this.emit();
    this.flying = this.flying.filter(particle => particle.fly(seconds, this.gravity, this.endScale));
  }

  private emit(): void {
    this.emitted += 1;
    const { node, frame } = this;
    const sprite = new PixiSprite({ texture: frame?.texture ?? softDot(), anchor: 0.5 });
    const box = node.localBox();
    sprite.position.set(pick([box.x, box.right]), -pick([box.y, box.top]));
    sprite.tint = cssColor(this.colors[Math.floor(pick([0, this.colors.length]))]!);
    this.cloud.addChild(sprite);
    const angle = degreesToRadians(pick(this.direction));
    const speed = pick(this.speed);
    this.flying.push(
      new Particle(
        sprite,
        pick(this.life),
        pick(this.size) / sprite.texture.orig.width,
        speed * Math.cos(angle),
        -speed * Math.sin(angle),
        -degreesToRadians(pick(this.spin)),
      ),
    );
  }
}
register({ Particles });

/** y points down here. */
class Particle {
  private age = 0;

  constructor(
    readonly sprite: PixiSprite,
    private readonly life: number,
    private readonly scale: number,
    private readonly speedX: number,
    private speedY: number,
    private readonly spin: number,
  ) {
    sprite.scale.set(scale);
  }

  /** False when it is gone. */
  fly(seconds: number, gravity: number, endScale: number): boolean {
    const { sprite } = this;
    this.age += seconds;
    const share = this.age / this.life;
    if (share >= 1) {
      sprite.destroy();
      return false;
    }
    this.speedY -= gravity * seconds;
    sprite.x += this.speedX * seconds;
    sprite.y += this.speedY * seconds;
    sprite.rotation += this.spin * seconds;
    sprite.alpha = Math.min(1, 2 * (1 - share));
    sprite.scale.set(this.scale * (1 + (endScale - 1) * share));
    return true;
  }
}

let draws = 0;

/** A chance of its own: what only looks nice must not change the course of the game. */
function pick(spread: Spread): number {
  if (typeof spread === 'number') return spread;
  draws += 1;
  const noise = Math.sin(draws * 12.9898) * 43758.5453;
  return spread[0] + (spread[1] - spread[0]) * (noise - Math.floor(noise));
}

let dot: Texture | null = null;

function softDot(): Texture {
  if (dot) return dot;
  const canvas = device.makeCanvas(64, 64);
  const context = canvas.getContext('2d')!;
  const glow = context.createRadialGradient(32, 32, 0, 32, 32, 32);
  glow.addColorStop(0, '#ffffff');
  glow.addColorStop(0.5, '#ffffffcc');
  glow.addColorStop(1, '#ffffff00');
  context.fillStyle = glow;
  context.fillRect(0, 0, 64, 64);
  dot = new Texture({ source: new CanvasSource({ resource: canvas }) });
  return dot;
}
