import { nameOf } from '#engine/asset';
import { type SpriteFrame, spriteFrame } from '#engine/picture/spriteframe';

/** Place of a bone relative to its parent, or of a part relative to its bone; degrees, y up. */
export interface Pose {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  angle: number;
  /** 0 to 1. */
  alpha: number;
}

export interface BonePlan extends Partial<Pose> {
  /** An earlier bone of the list. */
  parent?: string;
}

export interface PartPlan extends Partial<Pose> {
  picture: string;
  bone: string;
  /** Both axes at once. */
  scale?: number;
  tint?: number;
  /** Adds its colours to those behind it. */
  light?: boolean;
  /** Keeps its own look when the skeleton flashes or turns to stone: shadows. */
  steady?: boolean;
  /** Shown under this skin only. */
  skin?: string;
}

export class Bone implements Pose {
  x = 0;
  y = 0;
  scaleX = 1;
  scaleY = 1;
  angle = 0;
  alpha = 1;
  /** The resulting pose in the skeleton's space. */
  readonly place: Pose = { x: 0, y: 0, scaleX: 1, scaleY: 1, angle: 0, alpha: 1 };

  readonly #setup: Pose;

  constructor(
    readonly name: string,
    plan: BonePlan,
    readonly parent: Bone | undefined,
  ) {
    this.#setup = whole(plan);
  }

  /** Back to the setup pose. */
  reset(): void {
    const setup = this.#setup;
    this.x = setup.x;
    this.y = setup.y;
    this.scaleX = setup.scaleX;
    this.scaleY = setup.scaleY;
    this.angle = setup.angle;
    this.alpha = setup.alpha;
  }
}

/** Fills in all numbers: objects of the same shape are faster. */
function whole({ x = 0, y = 0, scaleX = 1, scaleY = 1, angle = 0, alpha = 1 }: Partial<Pose>): Pose {
  return { x, y, scaleX, scaleY, angle, alpha };
}

export type Bones = Record<string, Bone>;

/** Moves the bones from their setup pose; `share` of the animation's time, 0 to 1. */
export type Motion = (bones: Bones, share: number) => void;

export interface Animation {
  seconds: number;
  move: Motion;
  /** Names sent to `onEvent`, each at a share of the time. */
  events?: readonly (readonly [share: number, name: string])[];
  /** Colour of the line around the figure while it plays. */
  rim?: number;
  /** Colours the whole figure while it plays. */
  color?: number;
  /** Loops begin at different shares, so that a horde does not march in step. */
  scattered?: boolean;
}

export interface SkeletonPlan {
  width: number;
  height: number;
  /** Parents first. */
  bones: Record<string, BonePlan>;
  /** From back to front. */
  parts: readonly PartPlan[];
  /** A line can be drawn around the whole figure. */
  rimmed?: boolean;
  animations: Record<string, Animation>;
  /** The animation that is played instead of unknown ones. */
  otherwise?: string;
}

export interface Part {
  readonly frame: SpriteFrame;
  /** Its shape, a little larger, for the line around the figure. */
  readonly rim: SpriteFrame | undefined;
  readonly bone: string;
  /** Relative to the bone. */
  readonly pose: Pose;
  readonly tint: number;
  readonly light: boolean;
  readonly steady: boolean;
  readonly skin: string;
}

/** What all skeletons of one path share. */
export class SkeletonData {
  readonly parts: readonly Part[];

  constructor(
    readonly path: string,
    readonly plan: SkeletonPlan,
  ) {
    this.parts = plan.parts.flatMap(
      ({ picture, bone, scale = 1, tint = 0xffffff, light = false, steady = false, skin = '', ...rest }) => {
        const frame = spriteFrame(picture);
        if (!frame) console.warn(`skeleton ${path}: no picture "${picture}"`);
        const pose = whole(rest);
        pose.scaleX *= scale;
        pose.scaleY *= scale;
        const rim = plan.rimmed && !steady ? spriteFrame(`rim/${picture}`) : undefined;
        return frame ? { frame, rim, bone, pose, tint, light, steady, skin } : [];
      },
    );
  }

  get name(): string {
    return nameOf(this.path);
  }

  animation(name: string): Animation | undefined {
    const { animations, otherwise } = this.plan;
    return animations[name] ?? (otherwise ? animations[otherwise] : undefined);
  }
}
