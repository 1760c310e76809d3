/** A button of a word puzzle that can be dragged, tapped and tapped twice. */
import { G } from '#core';
import { type Label, type Point, Rect, register, type TouchEvent } from '#engine';
import { levelDrag } from './level-drag.ts';

export interface PuzzleButton {
  id: string;
  name: string;
  /** 2: shows a digit, which a double tap moves on. */
  type: number;
  /** Names its picture. */
  color?: string;
  containId: string[];
  containLockId: string[];
  parentId?: string[];
  fatherId?: string;
}

const DIGIT = 2;
const DOUBLE_TAP_MS = 300;
const RAISED = 999;

export class levelPzlDrag extends levelDrag {
  lab_btn!: Label;
  lab_time!: Label;

  private _data!: PuzzleButton;
  private _familyId = new Set<string>();
  private _code = -1;
  private _lastClickTime = 0;
  private _onlyId = '';
  private _lock = false;

  setData(data: PuzzleButton): void {
    const { containId, containLockId, parentId = [], fatherId = '', color, name, type } = data;
    this._data = data;
    this._lastClickTime = 0;
    this._code = -1;
    this._familyId = new Set([...containId, ...containLockId, ...parentId, fatherId].filter(Boolean));
    this.lab_btn.text = name;
    if (color) void this.setImg(this.node, `image/btn/color_${color}`, this._level.getLevelId());
    if (type === DIGIT) this.codeAdd();
  }

  getData(): PuzzleButton {
    return this._data;
  }
  override getItemId(): string {
    return this._data.id;
  }
  getTypeId(): number {
    return this._data.type;
  }
  getFamilyId(): Set<string> {
    return this._familyId;
  }
  addFamilyId(id: string): void {
    this._familyId.add(id);
  }

  getCode(): number {
    return this._code;
  }
  /** From 0 to 9 and round again. */
  codeAdd(): void {
    this._code = (this._code + 1) % 10;
    this.lab_btn.text = String(this._code);
  }

  setOnlyId(id: string): void {
    this._onlyId = id;
  }
  getOnlyId(): string {
    return this._onlyId;
  }

  setTime(text: string): void {
    this.lab_time.text = text;
  }

  unlock(): true {
    this._lock = true;
    return true;
  }
  getLock(): boolean {
    return this._lock;
  }

  /** In the parent's space. */
  override getBox(): Rect {
    const { x, y, width, height } = this.node.localBox();
    return new Rect(this.node.x + x, this.node.y + y, width, height);
  }

  pointInsideRect({ x, y }: Point): boolean {
    const box = this.getBox();
    return x >= box.x && x <= box.right && y >= box.y && y <= box.top;
  }

  protected override touchStart(event: TouchEvent): void {
    super.touchStart(event);
    this.node.zIndex = RAISED;
    this._level.dragPzlStart(this);
  }

  protected override touchMove(event: TouchEvent): void {
    if (this.isStill(event)) return;
    event.stop();
    this.setPos(event.location);
    this._level.dragPzlMove(this);
  }

  protected override touchEnd(): void {
    if (this._press) this.tap();
    else this._level.dragPzlEnd(this);
    this.node.zIndex = 0;
    this._press = false;
  }

  private tap(): void {
    const now = G.time.getTime();
    const isSecond = now - this._lastClickTime < DOUBLE_TAP_MS;
    this._lastClickTime = now;
    if (!isSecond) this._level.dragPzlClick(this);
    else if (this._data.type === DIGIT) this.codeAdd();
    else this._level.dragPzlDbcllick(this);
  }
}
register({ levelPzlDrag });
