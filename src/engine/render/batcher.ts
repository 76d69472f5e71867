import {
  Batcher,
  type BatcherOptions,
  BatchGeometry,
  colorBitGl,
  compileHighShaderGlProgram,
  ExtensionType,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  roundPixelsBitGl,
  Shader,
} from 'pixi.js';
import { QUAD, type Quads } from '#engine/render/quads';

/** Grey, flash and stone are worked out where the colour is made, so that they cost no draw call of their own. */
const looks = {
  name: 'engine-looks',
  vertex: {
    header: 'out float vLook;',
    main: 'vLook = aTextureIdAndRound.x;',
  },
  fragment: {
    header: 'in float vLook;',
    main: `
      float effect = mod(vLook, 16.0);
      if (effect > 1.0) {
        float grey = dot(outColor.rgb, vec3(0.3, 0.59, 0.11));
        if (effect < 3.0) outColor.rgb = vec3(grey);
        else if (effect < 5.0) outColor.rgb = mix(outColor.rgb, vec3(outColor.a), 0.85);
        else if (effect < 7.0) outColor.rgb = mix(vec3(grey), vec3(outColor.a * 0.5), 0.35) * vec3(0.86, 0.92, 1.0);
      }`,
    end: `
      if (effect > 7.0)
        finalColor.rgb = mix(outColor.rgb * vColor.a, vColor.rgb * outColor.a, 0.56);
      if (vLook > 15.0) finalColor.a = 0.0;`,
  },
};

let shader: Shader | undefined;

export function stageShader(maxTextures: number): Shader {
  shader ??= new Shader({
    glProgram: compileHighShaderGlProgram({
      name: 'engine',
      bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, looks],
    }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
  });
  return shader;
}

/** Packs quads with their own colours and looks into the shared vertex buffer. */
export class StageBatcher extends Batcher {
  static readonly extension = { type: [ExtensionType.Batcher], name: 'engine' } as const;
  readonly name = 'engine';
  readonly geometry = new BatchGeometry();
  readonly vertexSize = 6;
  readonly shader: Shader;

  constructor(options: BatcherOptions) {
    super(options);
    this.shader = stageShader(options.maxTextures!);
  }

  override packAttributes(
    element: unknown,
    floats: Float32Array,
    words: Uint32Array,
    index: number,
    textureId: number,
  ): void {
    const { data, count, room, view } = element as Quads;
    const { a, b, c, d, tx, ty } = view.groupTransform;
    const alpha = view.groupAlpha;
    const texture = textureId << 16;
    const used = alpha > 0 ? count * QUAD : 0;
    for (let i = 0; i < used; i += QUAD) {
      const paint = data[i + 12];
      const color = alpha === 1 ? paint : ((((paint >>> 24) * alpha) << 24) | (paint & 0xffffff)) >>> 0;
      const style = texture | data[i + 13];
      const left = data[i + 8];
      const top = data[i + 9];
      const right = data[i + 10];
      const bottom = data[i + 11];
      let x = data[i];
      let y = data[i + 1];
      floats[index] = a * x + c * y + tx;
      floats[index + 1] = b * x + d * y + ty;
      floats[index + 2] = left;
      floats[index + 3] = top;
      words[index + 4] = color;
      words[index + 5] = style;
      x = data[i + 2];
      y = data[i + 3];
      floats[index + 6] = a * x + c * y + tx;
      floats[index + 7] = b * x + d * y + ty;
      floats[index + 8] = right;
      floats[index + 9] = top;
      words[index + 10] = color;
      words[index + 11] = style;
      x = data[i + 4];
      y = data[i + 5];
      floats[index + 12] = a * x + c * y + tx;
      floats[index + 13] = b * x + d * y + ty;
      floats[index + 14] = right;
      floats[index + 15] = bottom;
      words[index + 16] = color;
      words[index + 17] = style;
      x = data[i + 6];
      y = data[i + 7];
      floats[index + 18] = a * x + c * y + tx;
      floats[index + 19] = b * x + d * y + ty;
      floats[index + 20] = left;
      floats[index + 21] = bottom;
      words[index + 22] = color;
      words[index + 23] = style;
      index += 24;
    }
    // Spare room draws nothing: all its corners lie in one point.
    floats.fill(0, index, index + (room - used / QUAD) * 24);
  }

  override packIndex(element: unknown, indices: Uint32Array | Uint16Array, index: number, first: number): void {
    for (let left = (element as Quads).room; left > 0; left--) {
      indices[index++] = first;
      indices[index++] = first + 1;
      indices[index++] = first + 2;
      indices[index++] = first;
      indices[index++] = first + 2;
      indices[index++] = first + 3;
      first += 4;
    }
  }

  override packQuadAttributes(): void {}
}
