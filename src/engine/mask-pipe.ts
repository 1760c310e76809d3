/**
 * Most masks are upright boxes, and those cost next to nothing: the graphics chip leaves out what lies beside them.
 * All other masks are drawn as stencils, which takes several passes.
 */
import {
  type Container,
  type InstructionSet,
  type StencilMask,
  type StencilMaskInstruction,
  StencilMaskPipe,
  type WebGLRenderer,
} from 'pixi.js';
import { device } from '#device';
import { BoxShape } from './box-shape.ts';

/** In pixels, y down. */
interface Cut {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

type CutInstruction = { renderPipeId: 'stencilMask'; canBundle: false; cuts: Container | null };

export class MaskPipe extends StencilMaskPipe {
  /** Those that are cut off in the present order of drawing, and not drawn as stencils. */
  private readonly boxes = new WeakSet<StencilMask>();
  /** One within the other. */
  private readonly open: Cut[] = [];

  constructor(private readonly renderer: WebGLRenderer) {
    super(renderer);
  }

  override push(mask: StencilMask, masked: Container, instructions: InstructionSet): void {
    const isBox = mask.mask instanceof BoxShape && isUpright(mask.mask) && !masked._maskOptions?.inverse;
    if (isBox && this.drawsScreen && !meetsPictures(masked)) {
      this.boxes.add(mask);
      this.add(instructions, mask.mask);
    } else {
      // PixiJS took it for drawn while it was only cut off, and would draw nothing.
      if (this.boxes.delete(mask)) (mask.mask as BoxShape).didViewUpdate = true;
      super.push(mask, masked, instructions);
    }
  }

  override pop(mask: StencilMask, masked: Container, instructions: InstructionSet): void {
    if (this.boxes.has(mask)) this.add(instructions, null);
    else super.pop(mask, masked, instructions);
  }

  /** PixiJS has an answer of its own, which is right on pages alone. */
  private get drawsScreen(): boolean {
    return this.renderer.renderTarget.rootRenderTarget.colorTexture.source.resource === device.screen;
  }

  private add(instructions: InstructionSet, cuts: Container | null): void {
    this.renderer.renderPipes.batch.break(instructions);
    const instruction: CutInstruction = { renderPipeId: 'stencilMask', canBundle: false, cuts };
    instructions.add(instruction);
  }

  override execute(instruction: StencilMaskInstruction | CutInstruction): void {
    if (!('cuts' in instruction)) return super.execute(instruction);
    if (instruction.cuts) this.open.push(this.cutOf(instruction.cuts));
    else this.open.pop();
    this.cutOff(this.open.at(-1));
  }

  private cutOf(shape: Container): Cut {
    // Turned since the order of drawing was made: from the next frame on it is a stencil.
    if (!isUpright(shape)) shape.parentRenderGroup!.structureDidChange = true;
    const { a, d, tx, ty } = shape.worldTransform;
    const { width, height } = this.renderer;
    const outer = this.open.at(-1) ?? { left: 0, top: 0, right: width, bottom: height };
    return {
      left: Math.max(outer.left, Math.round(Math.min(tx, tx + a))),
      top: Math.max(outer.top, Math.round(Math.min(ty, ty + d))),
      right: Math.min(outer.right, Math.round(Math.max(tx, tx + a))),
      bottom: Math.min(outer.bottom, Math.round(Math.max(ty, ty + d))),
    };
  }

  private cutOff(cut: Cut | undefined): void {
    const { gl, height } = this.renderer;
    if (!cut) return gl.disable(gl.SCISSOR_TEST);
    const { left, top, right, bottom } = cut;
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(left, height - bottom, Math.max(0, right - left), Math.max(0, bottom - top));
  }
}

/** Its edges run along the screen's, to within half a pixel. */
const isUpright = ({ worldTransform: { b, c } }: Container): boolean => Math.abs(b) < 0.5 && Math.abs(c) < 0.5;

/** Soft masks and light put a picture together beside the screen, where other places hold. */
function meetsPictures(masked: Container): boolean {
  for (let above = masked.parent; above; above = above.parent) if (drawsPicture(above)) return true;
  return holdsPicture(masked);
}

const drawsPicture = ({ effects, isCachedAsTexture }: Container): boolean =>
  isCachedAsTexture || !!effects?.some(({ pipe }) => pipe !== 'stencilMask');
const holdsPicture = (container: Container): boolean =>
  drawsPicture(container) || container.children.some(holdsPicture);
