/** The dog. It stands, crouches while the player holds, jumps, and flies back from whatever stings it. */
import { Animation, Component, type Node, register, tween } from '#engine';
import type { level_fight_day_dog } from './level_fight_day_dog.ts';

export enum DogState {
  None = 0,
  Ide = 1,
  Jump = 2,
  Power = 3,
  BackJum = 4,
  Zha = 5,
  FroceJump = 6,
}

/** Units per second, at the longest charge; and per second squared. */
const SPEED = 1200;
const GRAVITY = -4000;
/** Seconds. */
const FULL_CHARGE = 1;
const BELT_SPEED = -150;
/** Before this place the garden ends. */
const LEFT_END = -192;
/** How long the clip of a full jump is in the air. */
const JUMP_CLIP = 0.6;

export class fight_day_dog extends Component {
  moveSpeed = { x: 0, y: 0 };

  private _state = DogState.None;
  private _powerTime = 0;
  private _isCsd = false;
  private _zhaCout = 0;
  private readonly _zhaPowerArray = [1, 1.2, 1.3];
  private _level!: level_fight_day_dog;
  /** Where a dog that was set down in the air has to land. */
  private goal = 0;

  get state(): DogState {
    return this._state;
  }

  /** From 0 to 1. */
  get charge(): number {
    return Math.min(this._powerTime, FULL_CHARGE) / FULL_CHARGE;
  }

  /** Where it would come down if it jumped now. */
  get landing(): number {
    const speed = SPEED * this.charge;
    return this.node.x + (speed * 2 * speed) / -GRAVITY;
  }

  private get body(): Animation {
    return this.node.child('div_dog')!.getComponent(Animation)!;
  }

  private get dust(): Node {
    return this.node.child('yan')!;
  }

  init(level: level_fight_day_dog): void {
    this._level = level;
    this.changState(DogState.Ide);
    this.dust.active = false;
  }

  reset(): void {
    this.changState(DogState.Ide);
    this.node.setPosition(LEFT_END, 0);
    this.moveSpeed = { x: 0, y: 0 };
    this._zhaCout = 0;
    this._isCsd = false;
    this.dust.active = false;
  }

  /** Set down in the air, so that it lands there. */
  fallTo(x: number): void {
    const seconds = 0.34;
    this.goal = x;
    this.node.setPosition(x - SPEED * seconds, (seconds * seconds * -GRAVITY) / 2);
    this.moveSpeed = { x: SPEED, y: 0 };
    this._isCsd = false;
    this.changState(DogState.FroceJump);
  }

  // ---- each frame

  myUpdate(seconds: number): void {
    this.updateState(seconds);
    if (this._isCsd) this.rideBelt();
    const { node, moveSpeed } = this;
    moveSpeed.y += GRAVITY * seconds;
    node.x = Math.max(LEFT_END, node.x + moveSpeed.x * seconds);
    node.y = Math.max(0, node.y + moveSpeed.y * seconds);
  }

  private rideBelt(): void {
    this._isCsd = this._level.checkDogAndCiCollider()?.name === 'csd';
    if (this._state === DogState.Ide || this._state === DogState.Power) {
      this.moveSpeed.x = this._isCsd ? BELT_SPEED : 0;
    }
  }

  updateState(seconds: number): void {
    const { scaleY } = this.body.node;
    if (this._state === DogState.Power) {
      this.body.node.scaleY = Math.max(0.5, scaleY - 0.5 * seconds);
      this._powerTime += seconds;
    }
    if (this._state === DogState.Ide || this._state === DogState.Power) this.feelGround();
    else {
      this.body.node.scaleY = Math.min(1, scaleY + 6 * seconds);
      if (this.node.y <= 0 && this.moveSpeed.y <= 0) this.land();
    }
  }

  private feelGround(): void {
    const under = this._level.checkDogAndCiCollider();
    if (under?.name === 'ci') this.changState(DogState.Zha);
    else if (under) this._isCsd = true;
  }

  private land(): void {
    if (this._state === DogState.FroceJump) {
      this.node.x = this.goal;
      return this.changState(DogState.Ide);
    }
    this.moveSpeed.x = 0;
    const under = this._level.checkDogAndCiCollider();
    if (under?.name === 'ci') return this.changState(DogState.Zha);
    if (under) {
      this._isCsd = true;
      void this._level.playSound('shi');
    }
    this.changState(DogState.Ide);
  }

  // ---- states

  changState(state: DogState): void {
    if (state === this._state) return;
    const last = this._state;
    this._state = state;
    if (state === DogState.Ide) this.stand(last);
    if (state === DogState.Power) this.crouch();
    if (state === DogState.Jump) this.jump();
    if (state === DogState.Zha) this.beStung(last);
  }

  private stand(last: DogState): void {
    this.body.node.scaleY = 1;
    this.moveSpeed.x = 0;
    this.body.play('ani_dog_normal');
    this._level.restAt(this.node.x);
    if (last !== DogState.Jump && last !== DogState.BackJum) return;
    this.raiseDust();
    void this._level.playSound('cao');
  }

  private crouch(): void {
    this._powerTime = 0;
    this.body.play('ani_dog_power');
  }

  private jump(): void {
    void this._level.playSound('tiao');
    const speed = SPEED * this.charge;
    this.moveSpeed = { x: speed, y: speed };
    // The paws come down when the dog does.
    this.body.clips.ani_dog_jump!.speed = JUMP_CLIP / Math.max(0.1, (2 * speed) / -GRAVITY);
    this.body.play('ani_dog_jump');
  }

  /** Further back each time, as long as it has not stood in between. */
  private beStung(last: DogState): void {
    this.raiseDust();
    void this._level.playSound('zha');
    this.body.play('ani_dog_zha');
    if (last !== DogState.BackJum) this._zhaCout = 0;
    const power = this._zhaPowerArray[this._zhaCout % this._zhaPowerArray.length]!;
    this.moveSpeed = { x: -SPEED * power, y: SPEED * power };
    this._zhaCout++;
    this._level.playZhaAnim();
    this.changState(DogState.BackJum);
  }

  private raiseDust(): void {
    const { dust } = this;
    dust.active = true;
    tween(dust).set({ scale: 0.4, opacity: 220 }).to(0.35, { scale: 1.3, opacity: 0 }).set({ active: false }).start();
  }
}
register({ fight_day_dog });
