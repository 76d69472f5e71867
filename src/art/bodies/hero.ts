import { type HeroPartName, heroParts, holdsSomething } from '#art/heroes';
import type { Animation, Bones, PartPlan, SkeletonPlan } from '#engine/skeleton/skeletondata';
import { hop, ramp, swell, wave } from './motion';

/** The middle of the feet on the hero's sheet. */
const FEET = [120, 390] as const;

/** Joints on the sheet. */
const joints = {
  hip: [120, 236],
  neck: [120, 158],
  tail: [96, 62],
  farLeg: [141, 282],
  leg: [99, 282],
  farKnee: [141, 334],
  knee: [99, 334],
  shoulder: [102, 174],
  farShoulder: [150, 172],
  farHand: [184, 256],
  back: [112, 196],
  hand: [62, 264],
} as const;

type Joint = keyof typeof joints;

const from = (joint: Joint, above: readonly [number, number]) => ({
  x: joints[joint][0] - above[0],
  y: above[1] - joints[joint][1],
});

function cut(
  who: string,
  name: HeroPartName,
  bone: keyof typeof bones | 'arm',
  joint: readonly [number, number],
): PartPlan {
  const [x, y, width, height] = heroParts[name].box;
  return { picture: `hero/${who}/${name}`, bone, x: x + width / 2 - joint[0], y: joint[1] - y - height / 2 };
}

const body = (who: string): PartPlan[] => [
  cut(who, 'ponytail', 'tail', joints.tail),
  cut(who, 'thigh', 'farLeg', joints.farLeg),
  cut(who, 'boot', 'farBoot', joints.farKnee),
  cut(who, 'thigh', 'leg', joints.farLeg),
  cut(who, 'boot', 'boot', joints.farKnee),
  cut(who, 'sleeve', 'sleeve', joints.farShoulder),
  cut(who, 'skirt', 'skirt', joints.hip),
  cut(who, 'chest', 'chest', joints.hip),
  cut(who, 'head', 'head', joints.neck),
];

const bones = {
  hip: from('hip', FEET),
  legs: {},
  farLeg: { parent: 'legs', ...from('farLeg', FEET) },
  farBoot: { parent: 'farLeg', ...from('farKnee', joints.farLeg) },
  leg: { parent: 'legs', ...from('leg', FEET) },
  // Mirrored, because the feet point outwards while the hero stands.
  boot: { parent: 'leg', ...from('knee', joints.leg), scaleX: -1 },
  skirt: { parent: 'hip' },
  chest: { parent: 'hip' },
  head: { parent: 'chest', ...from('neck', joints.hip) },
  tail: { parent: 'head', ...from('tail', joints.neck) },
  sleeve: { parent: 'chest', ...from('farShoulder', joints.hip) },
  weapon_l: { parent: 'sleeve', ...from('farHand', joints.farShoulder) },
  arm_r: { parent: 'chest', ...from('shoulder', joints.hip) },
  wing: { parent: 'chest', ...from('back', joints.hip) },
  zhenqi: { y: 90 },
  daoyun: { parent: 'chest', y: 120 },
};

function breathe({ chest, head, tail, skirt, sleeve }: Bones, t: number): void {
  const breath = wave(t);
  chest.scaleY *= 1 + 0.014 * breath;
  chest.y += breath;
  head.angle += wave(t, 1, 0.2) * 1.4;
  tail.angle += wave(t, 1, -0.15) * 5;
  skirt.scaleX *= 1 + 0.015 * wave(t, 1, 0.3);
  sleeve.angle += wave(t, 1, 0.1) * 2.5;
}

/** On a high mount the legs are under the robe. */
function sit({ hip, legs, skirt }: Bones): void {
  legs.alpha = 0;
  hip.y = 62;
  skirt.scaleY *= 0.62;
  skirt.scaleX *= 1.2;
}

function stride(bones: Bones, t: number): void {
  const { hip, chest, head, tail, skirt, legs, leg, boot, farLeg, farBoot, sleeve } = bones;
  const height = hop(t + 0.12, 2);
  hip.y += height * 14;
  legs.y += height * 14;
  chest.angle -= 9;
  head.angle += 5 + wave(t, 2) * 2;
  tail.angle -= 30 + wave(t, 2, 0.25) * 9;
  skirt.angle -= 5 + wave(t) * 4;
  skirt.scaleX *= 1.06;
  // A leg on its way forwards is bent at the knee.
  leg.angle += 8 + 38 * wave(t);
  boot.angle -= 62 * Math.max(0, wave(t, 1, 0.22));
  boot.scaleX *= -1;
  farLeg.angle += 8 - 38 * wave(t);
  farBoot.angle -= 62 * Math.max(0, -wave(t, 1, 0.22));
  sleeve.angle += 18 + wave(t) * 20;
}

function drop({ hip, chest, head, tail, skirt, legs, sleeve }: Bones, t: number): void {
  const down = ramp(t, 0.1, 0.6);
  hip.y -= down * 74;
  hip.x += wave(t, 4) * 4 * (1 - down);
  chest.angle -= down * 16;
  head.angle -= down * 20;
  tail.angle += swell(t, 0, 0.7) * 24;
  skirt.scaleY *= 1 - 0.42 * down;
  skirt.scaleX *= 1 + 0.2 * down;
  sleeve.angle -= down * 20;
  legs.alpha *= 1 - ramp(t, 0.2, 0.5);
}

const rise = (t: number) => ramp(t, 0, 0.7);
const riseAndFall = (t: number) => ramp(t, 0, 0.25) - ramp(t, 0.75, 1);

const proud =
  (height: (t: number) => number): Animation['move'] =>
  ({ chest, head, sleeve }, t) => {
    const up = height(t);
    chest.angle += 5 * up;
    head.angle += 4 * up;
    sleeve.angle += 26 * up;
  };

/** Raises the weapon above the head. */
const raise =
  (height: (t: number) => number): Animation['move'] =>
  ({ arm, weapon_r }, t) => {
    arm.angle -= 138 * height(t);
    weapon_r.angle += 80 * height(t);
  };

/** How far a blow has gone: from 0 to 1 and back. */
const blow = (t: number) => ramp(t, 0.05, 0.4) - ramp(t, 0.55, 1);

const both =
  (...moves: ((bones: Bones, t: number) => void)[]): Animation['move'] =>
  (bones, t) => {
    for (const move of moves) move(bones, t);
  };

const bodyAnimations: Record<string, Animation> = {
  wait01: { seconds: 2.4, move: breathe },
  wait03: { seconds: 2.4, move: both(sit, breathe) },
  run01: { seconds: 0.62, move: stride },
  run02: { seconds: 2, move: breathe },
  run03: { seconds: 1.2, move: both(sit, breathe) },
  fail01: { seconds: 0.9, move: drop },
  /** Played on a second track, on top of what the body does. */
  atk: {
    seconds: 0.46,
    move({ chest, head, tail, sleeve }, t) {
      chest.angle -= 8 * blow(t);
      head.angle += 5 * blow(t);
      tail.angle -= 16 * swell(t, 0.1, 1);
      sleeve.angle -= 24 * blow(t);
    },
  },
  /** Also for the second track: after a victory, and for a moment of joy. */
  win: { seconds: 0.5, move: proud(rise) },
  cheer: { seconds: 1.4, move: proud(riseAndFall) },
  fail03: {
    seconds: 0.9,
    move: both(sit, ({ chest, head }, t) => {
      chest.angle -= ramp(t, 0, 0.6) * 22;
      head.angle -= ramp(t, 0, 0.6) * 18;
    }),
  },
};

/** The body of a hero without the right arm: `role_003_1`. */
export const heroBody = (who: string): SkeletonPlan => ({
  width: 190,
  height: 390,
  bones,
  parts: body(who),
  rimmed: true,
  animations: bodyAnimations,
});

function swing(strong: number): Animation['move'] {
  return ({ arm }, t) => {
    arm.angle += wave(t, 1, 0.1) * strong;
  };
}

/** The right arm, hanging from its shoulder. The weapon in its hand points away from the body. */
export const heroArm = (who: string): SkeletonPlan => ({
  width: 80,
  height: 120,
  bones: { arm: {}, weapon_r: { parent: 'arm', ...from('hand', joints.shoulder), scaleX: -1 } },
  parts: [cut(who, 'arm', 'arm', joints.shoulder)],
  animations: {
    wait: { seconds: 2.4, move: swing(2.5) },
    run: { seconds: 0.62, move: swing(16) },
    /** Swings from behind and below to the front and up. */
    atk: {
      seconds: 0.46,
      move({ arm, weapon_r }, t) {
        arm.angle += 100 * blow(t);
        weapon_r.angle += 150 * blow(t);
      },
    },
    win: { seconds: 0.5, move: raise(rise) },
    cheer: { seconds: 1.4, move: raise(riseAndFall) },
    fail: {
      seconds: 0.9,
      move({ arm }, t) {
        arm.angle += ramp(t, 0, 0.6) * 24;
      },
    },
  },
});

/** The whole hero in one piece, large, for pictures of heroes and the choice of the first one. */
export function heroPicture(who: string, scale: number): SkeletonPlan {
  const animate = (move: Animation['move']): Animation['move'] =>
    both(move, ({ arm }, t) => {
      arm.angle += wave(t, 1, 0.1) * 2.5;
    });
  const wait: Animation = { seconds: 2.4, move: animate(breathe) };
  const enter: Animation = {
    seconds: 0.8,
    move: animate(({ all, shadow, tail, skirt }, t) => {
      const down = ramp(t, 0, 0.6);
      const landed = swell(t, 0.5, 0.9);
      all.y += (1 - down) * 260;
      all.alpha *= ramp(t, 0, 0.3);
      all.scaleY *= 1 - 0.07 * landed;
      shadow.alpha *= down;
      tail.angle += (1 - down) * -40 + landed * 14;
      skirt.scaleX *= 1 + 0.2 * (1 - down) + 0.06 * landed;
    }),
  };
  return {
    width: 240 * scale,
    height: 390 * scale,
    bones: {
      shadow: { scaleX: scale, scaleY: scale },
      all: { scaleX: scale, scaleY: scale },
      ...bones,
      hip: { parent: 'all', ...bones.hip },
      legs: { parent: 'all' },
      arm: { parent: 'arm_r' },
    },
    parts: [
      { picture: 'effect/shadow', bone: 'shadow', steady: true, scale: 1.7 },
      ...body(who),
      ...(holdsSomething(who) ? [cut(who, 'held', 'arm', joints.shoulder)] : []),
      cut(who, 'arm', 'arm', joints.shoulder),
    ],
    animations: { wait, effect01: wait, wait01: wait, move: enter, run: { seconds: 0.62, move: animate(stride) } },
  };
}
