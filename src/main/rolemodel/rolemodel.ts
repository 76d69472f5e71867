import { EQUIP_WEAPON_TYPE, FASHION_TYPE, ROLE_ANIM_DEF, SEX_TYPE } from '#data/commondefine';
import { counted } from '#data/records/counted';
import { clientdb } from '#data/tables/clientdb';
import type { Setting } from '#data/tables/rows';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { cosOf, sinOf } from '#engine/angles';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import type { Effect, Sprite } from '#engine/picture/sprite';
import { node, type Place, part, sprite } from '#engine/prefab';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { basecomponent } from '#ui/nodes/basecomponent';
import type { spinebase } from '#ui/skeletons/spinebase';
import { type SpineListenerData, spinemanager } from '#ui/skeletons/spinemanager';

/** Skeletons of a hero from back to front; all of them lie above the shadow. */
const ORDER = ['daoyun', 'zhenqi', 'wing', 'mount_1', 'body', 'weapon', 'armRight', 'mount_2'] as const;
type Part = (typeof ORDER)[number];

interface Layer {
  parts: readonly Part[];
  /** Control key of the player level that shows it. */
  level?: Setting;
  load(code: string, sex: SEX_TYPE, loaded: (made: (spinebase | null)[]) => void): void;
}

const spines = spinemanager.instance;

const single =
  (create: 'createWeapon' | 'createWing' | 'createZhenQi' | 'createDaoYun'): Layer['load'] =>
  (code, _sex, loaded) =>
    spines[create](code, (made) => loaded([made]));

const layers: Record<FASHION_TYPE, Layer> = {
  [FASHION_TYPE.CLOTHING]: {
    parts: ['body', 'armRight'],
    load: (code, sex, loaded) => spines.createClothing(sex, code, loaded),
  },
  [FASHION_TYPE.WEAPON]: { parts: ['weapon'], load: single('createWeapon') },
  [FASHION_TYPE.WING]: { parts: ['wing'], level: 'wing_open_playerLv', load: single('createWing') },
  [FASHION_TYPE.MOUNT]: {
    parts: ['mount_1', 'mount_2'],
    level: 'mounts_open_playerLv',
    load: (code, _sex, loaded) => spines.createMount(code, loaded),
  },
  [FASHION_TYPE.ZHENGQI]: { parts: ['zhenqi'], level: 'open_lv_truegas', load: single('createZhenQi') },
  [FASHION_TYPE.DAOYUN]: { parts: ['daoyun'], level: 'open_lv_daoyun', load: single('createDaoYun') },
};
const types = Object.keys(layers).map(Number) as FASHION_TYPE[];

/** A level without mount, wings and halo, so that people side by side don't overlap. */
export const ON_FOOT = 1;

/** Weapons held in the hand away from the player. */
const FAR_HAND = [EQUIP_WEAPON_TYPE.TYPE_2, EQUIP_WEAPON_TYPE.TYPE_3];
const SHADOW_WIDTH = 158;

const fashionOf = (id: number) => clientdb.instance.getData('fashion')?.[id];
const isOpen = ({ level: key }: Layer, level: number) => !key || level >= setting(key);

/** The look of the player's own hero, and the same as a text to notice changes. */
const ownLooks = (): Parameters<rolemodel['setData']> => {
  const player = playerdata.instance;
  return [player.getLevel(), player.getSex(), features.weaponType(), features.fashion()];
};
const ownLooksKey = counted(() => String(ownLooks()));

/** A player's hero with what he wears; his feet stand on the node's middle. */
export class rolemodel extends basecomponent {
  img_di!: Sprite;
  readonly #parts: Partial<Record<Part, spinebase>> = {};
  /** The skeletons requested last, by type; older ones that come later are dropped. */
  readonly #codes = new Map<FASHION_TYPE, string>();
  #weaponType = EQUIP_WEAPON_TYPE.TYPE_1;
  /** Depends on the weapon shown; one that is tried on may be of another type. */
  #isFarHand = false;
  #sex = SEX_TYPE.BOY;
  /** The running animation, which parts that are loaded later join. Other tracks are for short gestures. */
  #animation: [name: string, loop: boolean] = [ROLE_ANIM_DEF.WAIT, true];
  #heard: ((data: SpineListenerData) => void) | undefined;
  #effect: Effect = 'none';
  #rim: number | undefined;
  /** `ownLooksKey` of the look shown, if this is the player's own hero. */
  #ownLooksKey = '';

  override onEnable(): void {
    super.onEnable();
    shown.add(this);
  }
  override onDisable(): void {
    shown.delete(this);
  }

  /** Shows the player's own hero, and from now on every change of his look. */
  showPlayer(): void {
    this.setData(...ownLooks());
    this.#ownLooksKey = ownLooksKey();
  }

  /** Leaves out weapons of another type than `weaponType`. Parts without a fashion have their default look. */
  setData(level: number, sex: SEX_TYPE, weaponType: EQUIP_WEAPON_TYPE, fashionIds: readonly number[]): void {
    this.#ownLooksKey = '';
    this.#sex = sex;
    this.#weaponType = weaponType;
    const worn: Partial<Record<FASHION_TYPE, number>> = {};
    for (const row of fashionIds.map(fashionOf)) {
      if (row && (row.type1 !== FASHION_TYPE.WEAPON || row.type2 === weaponType))
        worn[row.type1 as FASHION_TYPE] = row.ID;
    }
    for (const type of types) {
      if (isOpen(layers[type], level)) this.updateFashionByType(type, worn[type], level);
      else this.#remove(type);
    }
  }

  /** Changes the look of one part; without an id to the default one. */
  updateFashionByType(type: FASHION_TYPE, fashionId: number | undefined, level: number): void {
    const layer = layers[type];
    const row = (fashionId && fashionOf(fashionId)) || this.#defaultOf(type);
    if (!row || !isOpen(layer, level)) return;
    const code = `${row.code} ${type === FASHION_TYPE.CLOTHING ? this.#sex : ''}`;
    if (this.#codes.get(type) === code) return;
    this.#codes.set(type, code);
    layer.load(row.code, this.#sex, (made) => {
      if (!this.valid || this.#codes.get(type) !== code) return;
      if (!made[0]) {
        // Loading has failed: the old part stays, and the next call tries again.
        this.#codes.delete(type);
        return;
      }
      if (type === FASHION_TYPE.WEAPON) this.#isFarHand = FAR_HAND.includes(row.type2);
      this.#wear(layer, made);
    });
  }

  clearModel(): void {
    for (const type of types) this.#remove(type);
  }

  /** "wait", "run" and "fail" have their own forms for riders. */
  setAnimation(track: number, name: string, loop: boolean): void {
    if (track === 0) this.#animation = [name, loop];
    for (const one of ORDER) this.#play(one, track, name, loop);
  }

  /** Sets the listener for the animations of the body. */
  setAnimEvt(heard: (data: SpineListenerData) => void): void {
    this.#heard = heard;
    spines.registerSpineEventHandler(this.#parts.body?.getSkeleton() ?? null, heard);
  }

  /** Look of a hurt or petrified hero. The weapon keeps its own. */
  get customMaterial(): Effect {
    return this.#effect;
  }
  set customMaterial(effect: Effect) {
    this.#effect = effect;
    for (const one of ORDER) this.#paint(one);
  }

  /** Colour of an outline around the body. */
  set rim(color: number) {
    this.#rim = color;
    this.#paint('body');
  }

  /** Called every frame after the skeletons have moved. */
  follow(): void {
    if (this.#ownLooksKey && this.#ownLooksKey !== ownLooksKey()) this.showPlayer();
    const { body, armRight, weapon, wing, mount_1, zhenqi, daoyun } = this.#parts;
    if (!body) return;
    if (mount_1) put(body, mount_1, mount_1.findBone('mount') ? 'mount' : 'mount2');
    else body.setPosition(0, 0).scale = 1;
    put(wing, body, 'wing');
    put(zhenqi, body, 'zhenqi');
    put(daoyun, body, 'daoyun');
    put(armRight, body, 'arm_r');
    if (this.#isFarHand) put(weapon, body, 'weapon_l');
    else put(weapon, armRight, 'weapon_r');
    const { node, frame } = this.img_di;
    node.scale = (mount_1 ? mount_1.width * 0.8 : SHADOW_WIDTH) / (frame?.width ?? SHADOW_WIDTH);
  }

  #defaultOf(type: FASHION_TYPE): Row<'fashion'> | null {
    const type2 = type === FASHION_TYPE.WEAPON ? this.#weaponType : 1;
    return clientdb.instance.find('fashion', { type1: type, type2, activeType: 1 });
  }

  #wear({ parts }: Layer, made: (spinebase | null)[]): void {
    parts.forEach((name, i) => {
      this.#parts[name]?.destroy();
      this.#parts[name] = made[i] ?? undefined;
    });
    let place = this.img_di.node.siblingIndex;
    for (const name of ORDER) {
      const one = this.#parts[name];
      if (one) this.node.insert(one, ++place);
    }
    if (parts.includes('body') && this.#heard) this.setAnimEvt(this.#heard);
    // Riding changes how the body moves.
    for (const name of ORDER) this.#play(name, 0, ...this.#animation);
    for (const name of parts) this.#paint(name);
    this.follow();
  }

  #remove(type: FASHION_TYPE): void {
    this.#codes.delete(type);
    for (const name of layers[type].parts) {
      this.#parts[name]?.destroy();
      delete this.#parts[name];
    }
  }

  #play(part: Part, track: number, name: string, loop: boolean): void {
    const skeleton = this.#parts[part]?.getSkeleton();
    const form = part === 'body' ? this.#bodyForm(name) : name;
    if (skeleton?.has(form)) skeleton.play(track, form, loop);
  }

  #bodyForm(name: string): string {
    const mount = this.#parts.mount_1;
    if (name !== ROLE_ANIM_DEF.WAIT && name !== ROLE_ANIM_DEF.RUN && name !== ROLE_ANIM_DEF.FAIL) return name;
    if (mount?.findBone('mount2')) return `${name}03`;
    return mount && name === ROLE_ANIM_DEF.RUN ? `${name}02` : `${name}01`;
  }

  #paint(part: Part): void {
    const skeleton = this.#parts[part]?.getSkeleton();
    if (skeleton && part !== 'weapon') skeleton.effect = this.#effect;
    if (skeleton && part === 'body') skeleton.rim = this.#rim;
  }
}

/** Puts a skeleton on a bone of another one beside it. */
function put(one: spinebase | undefined, other: spinebase | undefined, name: string): void {
  const bone = other?.findBone(name)?.place;
  if (!one || !other || !bone) return;
  const [x, y] = [bone.x * other.scaleX, bone.y * other.scaleY];
  one.setPosition(
    other.x + x * cosOf(other.angle) - y * sinOf(other.angle),
    other.y + x * sinOf(other.angle) + y * cosOf(other.angle),
  );
  one.scaleX = other.scaleX * bone.scaleX;
  one.scaleY = other.scaleY * bone.scaleY;
  one.angle = other.angle + (other.scaleX * other.scaleY < 0 ? -bone.angle : bone.angle);
}

const shown = new Set<rolemodel>();
engine.systems.push(() => {
  for (const model of shown) model.follow();
});

/** A hero in a prefab. */
export function hero(name: string, place: Place = {}): Node {
  return node(name, { ...place, with: part(rolemodel) }, sprite('img_di', 'effect/shadow'));
}
