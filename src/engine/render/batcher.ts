import {
  Batcher,
  type BatcherOptions,
  BatchGeometry,
  ExtensionType,
  GlProgram,
  getBatchSamplersUniformGroup,
  Shader,
} from 'pixi.js';
import { QUAD, type Quads } from '#engine/render/quads';

/**
 * The vertex shader works out colour and effect for each corner. A pixel is then just a sum of its picture's colour,
 * its plain shape and its grey, so effects need no draw calls of their own and are cheap even without a graphics chip.
 */
const vertex = `#version 300 es
in vec2 aPosition;
in vec2 aUV;
in vec4 aColor;
in vec2 aTextureIdAndRound;
uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform vec4 uWorldColorAlpha;
out vec2 vUV;
flat out float vTexture;
flat out vec4 vOwn;
flat out vec3 vShape;
flat out vec3 vGrey;

void main() {
  vec3 place = uProjectionMatrix * uWorldTransformMatrix * vec3(aPosition, 1.0);
  gl_Position = vec4(place.xy, 0.0, 1.0);
  vUV = aUV;
  vTexture = aTextureIdAndRound.y;
  vec4 color = vec4(aColor.rgb * aColor.a, aColor.a) * uWorldColorAlpha;
  bool isLight = aTextureIdAndRound.x > 15.0;
  int effect = int(aTextureIdAndRound.x) % 16;
  vOwn = color;
  vShape = vGrey = vec3(0.0);
  if (effect == 2) {
    vOwn.rgb = vec3(0.0);
    vGrey = color.rgb;
  } else if (effect == 4) {
    vOwn.rgb = 0.15 * color.rgb;
    vShape = 0.85 * color.rgb;
  } else if (effect == 6) {
    vec3 stone = vec3(0.86, 0.92, 1.0) * color.rgb;
    vOwn.rgb = vec3(0.0);
    vShape = 0.175 * stone;
    vGrey = 0.65 * stone;
  } else if (effect == 8) {
    vOwn.rgb = vec3(0.44 * color.a);
    vShape = 0.56 * color.rgb;
  }
  if (isLight) vOwn.a = 0.0;
}`;

/** All pixels of a quad have the same texture. */
const fragment = (textures: number) => `#version 300 es
precision mediump float;
in highp vec2 vUV;
flat in float vTexture;
flat in vec4 vOwn;
flat in vec3 vShape;
flat in vec3 vGrey;
uniform sampler2D uTextures[${textures}];
out vec4 finalColor;

void main() {
  vec4 picture;
  ${Array.from({ length: textures }, (_, i) => `${i < textures - 1 ? `if (vTexture < ${i}.5) ` : ''}picture = texture(uTextures[${i}], vUV);`).join('\n  else ')}
  float grey = dot(picture.rgb, vec3(0.3, 0.59, 0.11));
  finalColor = vec4(picture.rgb * vOwn.rgb + picture.a * vShape + grey * vGrey, picture.a * vOwn.a);
}`;

let shader: Shader | undefined;

export function stageShader(maxTextures: number): Shader {
  shader ??= new Shader({
    glProgram: new GlProgram({ name: 'engine', vertex, fragment: fragment(maxTextures) }),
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
    // Unused quads draw nothing: all their corners are at one point.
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
