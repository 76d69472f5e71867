import type { Animation, PartPlan, SkeletonPlan } from '#engine/skeleton/skeletondata';
import { beast } from './beast';
import { heroPicture } from './hero';
import { hop, lightOf, ramp, swell, wave } from './motion';

const gold = 0xffd76a;
const jade = 0x7fe3cb;
const blue = 0x79cbff;
const purple = 0xc39bf2;
const orange = 0xffa04d;
const red = 0xff6a50;
const white = 0xffffff;

/** An effect plays one animation under whatever name it is asked for. */
const effect = (
  size: number,
  parts: PartPlan[],
  animation: Animation,
  others: Record<string, Animation> = {},
): SkeletonPlan => ({
  width: size,
  height: size,
  bones: Object.fromEntries(parts.map((part) => [part.bone, {}])),
  parts,
  animations: { wait: animation, ...others },
  otherwise: 'wait',
});

/** A lit border that breathes, with sparks that run along it. */
const border = (picture: string, tint: number, width: number, height: number, scale = 1): SkeletonPlan => {
  const spark = (bone: string): PartPlan => ({ picture: 'effect/spark', bone, tint: white, light: true, scale: 0.75 });
  const w = width * 0.5;
  const h = height * 0.5;
  const run = (bone: { x: number; y: number; alpha: number }, t: number) => {
    // Once around the border at even speed.
    const at = (t % 1) * 2 * (width + height);
    if (at < width) [bone.x, bone.y] = [at - w, h];
    else if (at < width + height) [bone.x, bone.y] = [w, h - (at - width)];
    else if (at < 2 * width + height) [bone.x, bone.y] = [w - (at - width - height), -h];
    else [bone.x, bone.y] = [-w, at - 2 * width - height - h];
  };
  return effect(width, [{ picture, bone: 'border', tint, scale }, spark('one'), spark('two')], {
    seconds: 2.4,
    move({ border, one, two }, t) {
      border.alpha = 0.72 + 0.28 * wave(t, 2);
      run(one, t);
      run(two, t + 0.5);
    },
  });
};

/** Corners that close in on what is chosen. */
const corners = (tint: number) =>
  effect(
    112,
    [
      { picture: 'effect/frame', bone: 'glow', tint, alpha: 0.6 },
      { picture: 'effect/corners', bone: 'corners', tint },
    ],
    {
      seconds: 1.1,
      move({ corners, glow }, t) {
        const wide = 1 + 0.045 * wave(t);
        corners.scaleX = wide;
        corners.scaleY = wide;
        glow.alpha = 0.45 + 0.35 * wave(t);
      },
    },
  );

/** Rays that turn behind something precious. */
const rays = (tint: number, size: number, alpha = 0.9, picture = 'effect/rays', colour = tint) =>
  effect(
    size,
    [
      { picture: 'effect/glow', bone: 'glow', tint, scale: (size * 0.95) / 128 },
      { picture, bone: 'rays', tint: colour, scale: size / 280, alpha },
      { picture, bone: 'back', tint: colour, scale: size / 340, alpha: alpha * 0.6 },
    ],
    {
      seconds: 12,
      move({ glow, rays, back }, t) {
        glow.alpha = 0.62 + 0.12 * wave(t, 8);
        rays.angle = 360 * t;
        back.angle = -360 * t;
      },
    },
  );

/** A flash with a ring and sparks that fly out; plays once. */
const burst = (tint: number, size: number): SkeletonPlan => {
  const sparks = Array.from({ length: 8 }, (_, i) => `spark${i}`);
  return effect(
    size,
    [
      { picture: 'effect/glow', bone: 'glow', tint, light: true, scale: size / 110 },
      { picture: 'effect/spark', bone: 'flash', tint: white, light: true, scale: size / 80 },
      { picture: 'effect/ring', bone: 'ring', tint, light: true, scale: size / 130 },
      ...sparks.map((bone): PartPlan => ({ picture: 'effect/spark', bone, tint, light: true, scale: size / 200 })),
    ],
    {
      seconds: 0.6,
      move(bones, t) {
        const { glow, flash, ring } = bones;
        glow.alpha = swell(t, 0, 0.9);
        flash.alpha = 1 - ramp(t, 0.1, 0.4);
        flash.scaleX = flash.scaleY = 0.4 + 0.9 * ramp(t, 0, 0.3);
        flash.angle = 20 * t;
        ring.scaleX = ring.scaleY = 0.2 + 0.95 * Math.sqrt(t);
        ring.alpha = 1 - ramp(t, 0.35, 1);
        for (let i = 0; i < sparks.length; i++) {
          const spark = bones[sparks[i]];
          const turn = (i / sparks.length) * 2 * Math.PI + 0.3;
          const way = (0.12 + 0.42 * Math.sqrt(t)) * size * (i % 2 ? 1 : 0.78);
          spark.x = Math.cos(turn) * way;
          spark.y = Math.sin(turn) * way - t * t * size * 0.1;
          spark.scaleX = spark.scaleY = 0.3 + 0.7 * swell(t, 0, 1);
          spark.angle = 90 * t;
        }
      },
    },
  );
};

/** A strike: a crescent and a flash. */
const slash = (tint: number, size: number) =>
  effect(
    size,
    [
      { picture: 'effect/glow', bone: 'glow', tint, light: true, scale: size / 128 },
      { picture: 'effect/slash', bone: 'slash', tint, light: true, scale: size / 170 },
      { picture: 'effect/spark', bone: 'flash', tint: white, light: true, scale: size / 130 },
    ],
    {
      seconds: 0.35,
      move({ glow, slash, flash }, t) {
        glow.alpha = 0.8 * swell(t, 0, 1);
        slash.angle = 50 - 110 * ramp(t, 0, 0.7);
        slash.alpha = swell(t, 0, 1);
        slash.scaleX = 0.6 + 0.5 * ramp(t, 0, 0.5);
        flash.alpha = 1 - ramp(t, 0.2, 0.7);
        flash.scaleX = flash.scaleY = 0.3 + ramp(t, 0, 0.4);
      },
    },
  );

/** A pillar of light from the ground, with a ring at its foot. */
const pillar = (tint: number, seconds = 1.1) =>
  effect(
    180,
    [
      { picture: 'effect/ring', bone: 'ring', tint, light: true, scaleX: 1.5, scaleY: 0.5 },
      { picture: 'effect/pillar', bone: 'beam', y: 150, tint, light: true },
      { picture: 'effect/spark', bone: 'one', x: -34, tint: white, light: true },
      { picture: 'effect/spark', bone: 'two', x: 30, tint: white, light: true, scale: 0.8 },
      { picture: 'effect/spark', bone: 'three', x: 4, tint: white, light: true, scale: 0.6 },
    ],
    {
      seconds,
      move({ ring, beam, one, two, three }, t) {
        ring.scaleX = ring.scaleY = 0.4 + 0.7 * ramp(t, 0, 0.5);
        ring.alpha = 1 - ramp(t, 0.6, 1);
        beam.scaleX = 0.2 + 0.9 * swell(t, 0, 1);
        beam.alpha = swell(t, 0, 1);
        one.y = 260 * ramp(t, 0.1, 0.8);
        two.y = 260 * ramp(t, 0.25, 0.95);
        three.y = 260 * ramp(t, 0.35, 1);
        one.alpha = swell(t, 0.1, 0.8);
        two.alpha = swell(t, 0.25, 0.95);
        three.alpha = swell(t, 0.35, 1);
      },
    },
  );

/** Petals that drift over a screen. */
function petals(tint: number, count: number, width: number, height: number): SkeletonPlan {
  const names = Array.from({ length: count }, (_, i) => `petal${i}`);
  return effect(
    width,
    names.map(
      (bone, i): PartPlan => ({
        picture: i % 4 === 3 ? 'effect/leaf' : 'effect/petal',
        bone,
        tint: i % 4 === 3 ? jade : tint,
        scale: 1 + (i % 3) * 0.4,
      }),
    ),
    {
      seconds: 14,
      move(bones, t) {
        for (let i = 0; i < count; i++) {
          const petal = bones[names[i]];
          const way = (t * (1 + (i % 2)) + ((i * 0.618) % 1)) % 1;
          petal.x = width * (((i * 0.382) % 1) - 0.35 - way * 0.3) + wave(way, 3, i * 0.3) * 34;
          petal.y = height * (0.5 - way);
          petal.angle = 360 * way * (i % 2 ? 2 : -2) + i * 40;
          petal.scaleY = 0.55 + 0.45 * wave(way, 5, i * 0.2);
          petal.alpha = swell(way, 0, 1);
        }
      },
    },
  );
}

const finger: SkeletonPlan = effect(
  100,
  [
    { picture: 'effect/ring', bone: 'ring', tint: gold, light: true, scale: 0.7 },
    { picture: 'figure/click', bone: 'hand', x: 34, y: -42, scale: 0.9 },
  ],
  {
    seconds: 0.9,
    move({ ring, hand }, t) {
      const press = swell(t, 0.1, 0.55);
      hand.x = 10 - 10 * press;
      hand.y = -12 + 12 * press;
      hand.scaleX = hand.scaleY = 1.06 - 0.12 * press;
      ring.scaleX = ring.scaleY = 0.3 + ramp(t, 0.35, 1);
      ring.alpha = swell(t, 0.35, 1);
    },
  },
);

/** A chest that rocks, springs open (`click01`) and shines (`wait02`). */
function chest(tint: 'gold' | 'amber' | 'sky' | 'purple' | 'red', glow: number): SkeletonPlan {
  const closed = { picture: `portrait/locked-chest@${tint}`, bone: 'closed', scale: 0.5, y: 100 };
  const open = { picture: `portrait/open-treasure-chest@${tint}`, bone: 'open', scale: 0.5, y: 106 };
  const light = { picture: 'effect/rays', bone: 'rays', tint: glow, light: true, y: 120, scale: 1.2 };
  const rest: Animation = {
    seconds: 2.2,
    move({ closed, open, rays }, t) {
      open.alpha = 0;
      rays.alpha = 0.25 + 0.1 * wave(t);
      closed.angle = wave(t, 8) * 3 * swell(t, 0.55, 0.85);
      closed.scaleY = 1 + 0.015 * wave(t, 2);
    },
  };
  const shining: Animation = {
    seconds: 2.2,
    move({ closed, open, rays }, t) {
      closed.alpha = 0;
      rays.alpha = 0.8 + 0.2 * wave(t);
      open.scaleY = 1 + 0.02 * wave(t);
    },
  };
  const opening: Animation = {
    seconds: 0.9,
    events: [[0.55, 'get']],
    move({ closed, open, rays }, t) {
      const squash = swell(t, 0.1, 0.5);
      closed.alpha = t < 0.5 ? 1 : 0;
      open.alpha = 1 - closed.alpha;
      closed.angle = wave(t, 10) * 4 * ramp(t, 0, 0.3);
      closed.scaleY = 1 - 0.2 * squash;
      closed.scaleX = 1 + 0.12 * squash;
      open.scaleY = 1 + 0.22 * swell(t, 0.5, 0.85);
      rays.alpha = ramp(t, 0.45, 0.7);
    },
  };
  const others = { wait01: rest, wait1: rest, click01: opening, wait02: shining, wait2: shining };
  return effect(240, [{ picture: 'effect/shadow', bone: 'ground', scale: 2.2 }, light, closed, open], rest, others);
}

/** The chest of the idle time: closed (`wait1`), open with coins that jump (`wait2`), running over (`wait3`). */
const hoard = (): SkeletonPlan => {
  const plan = chest('amber', gold);
  const coins = Array.from({ length: 7 }, (_, i) => `coin${i}`);
  const { wait1: closed, wait2: open } = plan.animations;
  const leap = (count: number, height: number, shine: number): Animation => ({
    seconds: 3.5,
    move(bones, t) {
      open.move(bones, t);
      bones.rays.alpha *= shine;
      coins.forEach((name, i) => {
        const share = (t * 2 + i / count) % 1;
        const side = ((i * 5) % 7) - 3;
        const coin = bones[name];
        coin.alpha = i < count ? swell(share, 0, 0.9) : 0;
        coin.x = side * (6 + 26 * share);
        coin.y = 120 + height * swell(share, 0, 1.1) - 40 * share;
        coin.angle = side * 60 * share;
      });
    },
  });
  const rest: Animation = {
    ...closed,
    move(bones, t) {
      closed.move(bones, t);
      bones.rays.alpha = 0;
      for (const name of coins) bones[name].alpha = 0;
    },
  };
  return {
    ...plan,
    bones: { ...plan.bones, ...Object.fromEntries(coins.map((name) => [name, {}])) },
    parts: [...plan.parts, ...coins.map((bone): PartPlan => ({ picture: 'figure/two-coins@gold', bone, scale: 0.42 }))],
    animations: { wait: rest, wait1: rest, wait2: leap(3, 70, 0.45), wait3: leap(7, 120, 1.15) },
  };
};

/** The back of a card that turns over; the event "get" comes when it stands on its edge. */
function card(tint: number, lit: boolean): SkeletonPlan {
  const turn: Animation = {
    seconds: 0.5,
    events: [[0.6, 'get']],
    move({ card, mark, light }, t) {
      const edge = 1 - ramp(t, 0.15, 0.6);
      card.scaleX = mark.scaleX = Math.max(0.02, edge);
      card.alpha = mark.alpha = t < 0.6 ? 1 : 0;
      light.alpha = lit ? swell(t, 0.2, 1) : 0.5 * swell(t, 0.45, 0.8);
      light.scaleX = light.scaleY = 0.7 + 0.6 * t;
    },
  };
  const rest: Animation = {
    seconds: 1.6,
    move({ mark, light }, t) {
      mark.alpha = 0.75 + 0.25 * wave(t);
      light.alpha = lit ? 0.4 + 0.2 * wave(t) : 0;
    },
  };
  return effect(
    180,
    [
      { picture: 'effect/glow', bone: 'light', tint, light: true, scale: 2.4 },
      { picture: 'effect/card', bone: 'card', tint },
      { picture: 'bare/yin-yang', bone: 'mark', tint: 0xfff1c4, scale: 0.32 },
    ],
    turn,
    { run: rest },
  );
}

/** Mist and petals where a new player chooses a hero. The event "move" brings the controls in. */
const curtain: SkeletonPlan = (() => {
  const flowers = petals(0xffc4d6, 12, 760, 1300);
  const drift = flowers.animations.wait;
  const mist = (bone: string, y: number, scale: number): PartPlan => ({
    picture: 'effect/glow',
    bone,
    y,
    scale,
    tint: 0xe8f6ee,
    alpha: 0.22,
  });
  const sway: Animation = {
    seconds: 14,
    move(bones, t) {
      drift.move(bones, t);
      bones.left.x = -210 + 30 * wave(t);
      bones.right.x = 230 - 30 * wave(t);
      bones.halo.alpha = 0.5 + 0.1 * wave(t, 4);
    },
  };
  const enter: Animation = {
    seconds: 1.2,
    events: [[0.5, 'move']],
    move(bones, t) {
      const apart = ramp(t, 0, 0.9);
      drift.move(bones, t * 0.086);
      bones.left.x = -40 - 170 * apart;
      bones.right.x = 60 + 170 * apart;
      bones.halo.alpha = 0.5 * apart;
    },
  };
  return {
    ...flowers,
    width: 720,
    height: 1280,
    bones: { halo: {}, left: {}, right: {}, ...flowers.bones },
    parts: [
      { picture: 'effect/glow', bone: 'halo', tint: 0xcfeee6, light: true, scale: 6, y: 40 },
      mist('left', -190, 4.4),
      mist('right', -220, 4.8),
      ...flowers.parts,
    ],
    animations: { wait: sway, move: enter },
  };
})();

/** Item grounds that glow by quality; two strengths as skins. */
const qualityFrame = (): SkeletonPlan => {
  const plan = border('effect/frame', gold, 96, 96, 1);
  const [frame, ...sparks] = plan.parts;
  return { ...plan, parts: [{ ...frame, skin: 'leve1' }, { ...frame, tint: 0xff9df0, skin: 'leve2' }, ...sparks] };
};

const heroEntrance = (who: string) => heroPicture(who, 1.5);

const effects: Record<string, () => SkeletonPlan> = {
  ui_button: () => border('effect/pill', gold, 184, 64, 0.98),
  ui_button_2: () => border('effect/ring', gold, 92, 92, 0.8),
  ui_button_5: () => border('effect/pill', gold, 200, 68, 1.05),
  ui_button_6: () => border('effect/pill', jade, 150, 52, 0.8),
  ui_recharge2: () => border('effect/pill', gold, 190, 64, 1),
  ui_select: () => corners(gold),
  ui_select_2: () => corners(jade),
  ui_frame2: qualityFrame,
  ui_frame3: () => border('effect/frame', purple, 96, 96),
  ui_hhck_zi: () => border('effect/frame', purple, 96, 96),
  ui_hhck_cheng: () => border('effect/frame', orange, 96, 96),
  ui_hhck_hong: () => border('effect/frame', red, 96, 96),
  ui_hhck_cai: () => border('effect/frame', 0xff9df0, 96, 96),
  // Light behind magic instruments, more of it for rarer ones
  ui_0001: () => rays(0xff9df0, 190, 0.9, 'effect/prism', white),
  ui_0002: () => rays(red, 165),
  ui_0003: () => rays(orange, 150, 0.5),
  ui_0004: () => rays(purple, 145, 0),
  ui_0005: () => rays(blue, 110, 0),
  ui_0006: () => rays(gold, 420),
  ui_0007: () => rays(jade, 420),
  ui_0010: () => border('effect/ring', gold, 80, 80, 0.7),
  ui_00058: () => rays(gold, 130),
  ui_godlight: () => rays(gold, 90),
  ui_jingjie: () => rays(gold, 520),
  ui_hurt: () => slash(red, 220),
  ui_click: () => burst(0xfff0c0, 70),
  ui_finger: () => finger,
  ui_finger_task: () => finger,
  ui_flower: () => petals(0xffb8cf, 18, 720, 1180),
  ui_cjjs_02: () => curtain,
  ui_cjjs_101: () => heroEntrance('role_002_1'),
  ui_cjjs_102: () => heroEntrance('role_002_2'),
  ui_sjbs_01: () => beast('double-dragon', 460),
  ui_hhck_1: () => chest('red', gold),
  ui_hhck_2: () => chest('amber', gold),
  ui_hhck_3: () => chest('purple', purple),
  ui_summon: () => chest('gold', gold),
  ui_jbp: hoard,
  ui_libao: () => chest('red', gold),
  ui_00040: () => card(0x5f9fc4, false),
  ui_00041: () => card(0x9470c8, false),
  ui_00042: () => card(0xe0913c, false),
  ui_00043: () => card(0x5f9fc4, true),
  ui_00044: () => card(0x9470c8, true),
  ui_00045: () => card(0xe0913c, true),
  ui_upgrade3: () => pillar(jade),
  ui_birth: () => pillar(gold),
  ui_dispatch: () => pillar(gold, 0.9),
  ui_die: () => burst(purple, 180),
  eft_life_304: () => burst(gold, 90),
  eft_ui_02: () => petals(0xffe29a, 10, 620, 500),
  eft_ui_18: () => rays(gold, 260),
  eft_ui_42: () => rays(jade, 220),
  eft_ui_43: () => burst(gold, 700),
  eft_ui_101: () => border('effect/ring', gold, 110, 110, 0.9),
  eft_ui_109: () => rays(gold, 150),
  eft_ui_112: () => burst(gold, 180),
  eft_ui_202: () => rays(gold, 120),
  eft_ui_203: () => border('effect/frame', gold, 90, 90, 0.94),
  eft_ui_204: () => pillar(0x9bf08a),
  eft_ui_236: () => burst(gold, 420),
  eft_ui_237: () => pillar(red, 1.4),
  effect_hurt_004: () => burst(gold, 170),
  effect_ui_hd: () => rays(gold, 480, 0.5),
  qy_glow: () => rays(jade, 120),
};

/** An effect by its name. Names without an entry get a burst, or with "hurt" a strike, in a colour of their own. */
export function effectPlan(name: string): SkeletonPlan | undefined {
  if (Object.hasOwn(effects, name)) return effects[name]();
  if (!/^(?:ui|eft|effect)_/.test(name)) return undefined;
  return name.includes('hurt') ? slash(lightOf(name), 130) : burst(lightOf(name), 170);
}

/** What a hit leaves on its victim. */
export const hurtPlan = (name: string) => (hop(name.length / 3) > 0.5 ? slash : burst)(lightOf(name), 110);
