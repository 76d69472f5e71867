import { ExtensionType, type InstructionSet, type Renderer, type RenderPipe } from 'pixi.js';
import type { View } from '#engine/render/view';

/** Puts the quads of views into batches. */
export class StagePipe implements RenderPipe<View> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'engine' } as const;

  constructor(readonly renderer: Renderer) {}

  addRenderable(view: View, instructions: InstructionSet): void {
    view.grown = false;
    for (const quads of view.layers) {
      if (quads.room) this.renderer.renderPipes.batch.addToBatch(quads as never, instructions);
    }
  }

  updateRenderable(view: View): void {
    for (const quads of view.layers) if (quads.room) quads._batcher.updateElement(quads as never);
  }

  /** True when the batches have to be built anew. */
  validateRenderable(view: View): boolean {
    return view.grown && view.globalDisplayStatus === 7;
  }

  destroy(): void {}
}
