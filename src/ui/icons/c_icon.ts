import { commondefine, kindOf } from '#data/commondefine';
import type { ObjectRecord } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { spriteFrame } from '#engine/picture/spriteframe';
import { fieldTypes } from '#engine/prefab';
import type { RichText } from '#engine/text/richtext';
import { TextBase } from '#engine/text/textbase';
import { Button } from '#engine/touch/button';
import { explain } from '#ui/icons/explain';
import { type IconPart, iconParts } from '#ui/icons/iconparts';
import { idOf, recordOf } from '#ui/icons/recordof';
import { round, starsOf } from '#ui/icons/starsof';
import { stockText } from '#ui/icons/stocktext';
import { basecomponent } from '#ui/nodes/basecomponent';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { codeOf, uihelper } from '#ui/uihelper';

/** What icons read from a record; no kind of object has all of it. */
export interface IconRecord extends Pick<ObjectRecord, 'getBase' | 'getID'>, Partial<Pick<ObjectRecord, 'getCount'>> {
  _isFragment?: boolean;
  getLevel?(): number;
  getQuality?(): number;
  getStarLevel?(): number;
  getAdvance?(): number;
  getAwake?(): number;
  awake?: { level?: number };
  getBigGrade?(): number;
  getEnhance?(): number;
  equipGrade?: number;
  isEquipped?: boolean;
  suitID?: number;
  soullevel?: number;
}

interface AddLook {
  bgRes?: string;
  iconRes?: string;
  addRes?: string;
}

const {
  T_PET,
  T_SPIRITE,
  T_EQUIP,
  T_EQUIP_FRAGMENT,
  T_HOLY,
  T_HOLY_FRAGMENT,
  T_ARTIFACT,
  T_BATTLE_PET_FRAGMENT,
  T_TREASURE_FRAGMENT,
} = commondefine;
const FRAGMENTS: readonly number[] = [T_EQUIP_FRAGMENT, T_HOLY_FRAGMENT, T_BATTLE_PET_FRAGMENT, T_TREASURE_FRAGMENT];

/** Whether an object is a fragment: enough of them make the thing that their icon shows. */
export function isFragment(record: IconRecord, id: number): boolean {
  const { itemType, effect } = record.getBase();
  // Energy pills have the same type, but also an effect.
  const isPiece = itemType === commondefine.ITEM_TYPE.FRAGEMENT && !effect;
  return !!record._isFragment || isPiece || FRAGMENTS.includes(kindOf(id));
}

/** Parts that stay when the icon gets another object: only the screen shows and hides them. */
const KEPT: readonly IconPart[] = ['first', 'lock1', 'faqiStars', 'change', 'chance', 'onPos', 'canActive'];
const UNKNOWN = 'icon/uncertainty';

/** The square icon of any object. It can be filled again with another one; its parts are built when first needed. */
export class c_icon extends basecomponent {
  img_bg!: Sprite;
  img_icon!: Sprite;
  img_fg!: Sprite;
  img_count!: Sprite;
  text_count!: RichText;
  node_eft!: Node;
  node_parts!: Node;
  readonly #parts: Partial<Record<IconPart, Node>> = {};
  readonly #particles: Record<string, Node | undefined> = {};
  #frameEffect: lateeffect | undefined;
  #selection: lateeffect | undefined;
  #campGlow: lateeffect | undefined;
  #record: IconRecord | null = null;
  #id = 0;
  #callback: ((record: IconRecord | null) => void) | null = null;
  /** Its object is in no table. */
  #isAnomaly = false;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.node, this.#tap);
  }

  // --- filling

  setItemId(id: number): IconRecord | null {
    const record = recordOf(id);
    if (!record) console.warn(`icon: no object ${id}`);
    this.#fill(record, id);
    return record;
  }

  setItem(record: IconRecord | null | undefined): void {
    this.#fill(record ?? null);
  }

  getData(): IconRecord | null {
    return this.#record;
  }

  #fill(record: IconRecord | null, id?: number): void {
    this.#record = record;
    const row = record?.getBase();
    this.#isAnomaly = !!record && !row;
    this.#clear();
    if (!record || !row) {
      this.#empty();
      return;
    }
    this.#id = id ?? idOf(record);
    const kind = kindOf(this.#id);
    const isEquip = kind === T_EQUIP;
    const quality = Math.max(1, (isEquip && record.getQuality?.()) || row.quality || 1);
    this.img_bg.picture = uihelper.instance.getIconBottomRes(quality);
    this.#picture(uihelper.instance.getIconResByCode(codeOf(row)));
    this.show('fragment', isFragment(record, this.#id));
    this.#glow(quality, row.frameType > 0);
    if (kind === T_PET || kind === T_SPIRITE) this.#showHero(row);
    else if (isEquip) this.#showEquip(record, quality);
    else if (kind === T_ARTIFACT) this.#showArtifact(record, row.type, quality);
    if (kind === T_PET || isEquip || kind === T_HOLY) this.initStarUI();
  }

  #showHero(row: { quality: number; camp: number }): void {
    this.#frame(uihelper.instance.getPetIconFgRes(row.quality));
    const mark = this.show('type', true)!;
    replaceSpriteFrame(mark, uihelper.instance.getCampIconFgRes(row.camp));
    if (row.camp === 4) this.#campGlow ??= new lateeffect(mark, 'ui_godlight');
    this.#campGlow?.show(row.camp === 4);
  }

  #showEquip(record: IconRecord, quality: number): void {
    const tier = Math.ceil((record.soullevel ?? 0) / 10);
    this.#frame(uihelper.instance.getEquipIconFgRes(tier || quality));
    this.write('grade', record.equipGrade || 1);
    if (record.isEquipped) this.write('wornLevel', `+${record.getLevel?.() ?? 0}`);
    const suit = record.suitID ?? 0;
    if (suit > 0) this.write('suit', clientdb.instance.getData('equipsuit')?.[suit]?.suitName2 || suit);
  }

  #showArtifact(record: IconRecord, type: number, quality: number): void {
    this.#frame(uihelper.instance.getEquipIconFgRes(quality));
    replaceSpriteFrame(this.show('type', true)!, uihelper.instance.getArtifactTypeRes(type));
    this.#campGlow?.show(false);
    this.write('level', record.getEnhance?.() ?? 0);
  }

  /** Shows the stars. For treasures only the screen calls it. */
  initStarUI(): void {
    if (!this.#record?.getBase()) return;
    const { stars, quality } = starsOf(this.#record, kindOf(this.#id));
    this.light('stars', stars, uihelper.instance.getPetIconStarRes(quality));
  }

  /** Shows the advance level of equipment with three marks, which change their colour after every third level. */
  setEquipUpQuality(): void {
    const { rounds, lit } = round(this.#record?.getAdvance?.() ?? 0, 3);
    this.light('advance', lit, uihelper.instance.getEquipUpQualityByQuality(1 + rounds));
  }

  /** A number of objects, or how many the player has and how many he needs. */
  setCount(count: number | string | { owner: number; need: number } | null): void {
    const text = this.text_count;
    if (count && typeof count === 'object') {
      const { owner, need } = count;
      if (!need) return;
      text.text = stockText(owner, need, 'night');
    } else text.text = Number(count) >= 1 ? `x${commontool.instance.intToString(count ?? 0)}` : '';
    this.img_count.active = text.text !== '';
  }

  // --- what screens add

  /** Level and realm of a hero. */
  showPetBottom(level = this.#record?.getLevel?.() ?? 1): void {
    const record = this.#record;
    if (!record) return;
    this.write('heroLevel', text(203847) + level);
    const grade = record.getBigGrade?.() ?? 0;
    if (grade > 0) this.write('heroGrade', grade);
  }

  /** Shows the name under the icon. Style 1 has a background. */
  showNameBottom(
    style = 1,
    color?: number,
    outlineColor?: number,
    outlineWidth?: number,
    fontSize?: number,
    frameRes?: string,
  ): void {
    const row = this.#record?.getBase();
    if (!row) return;
    const frame = this.show('nameFrame', style === 1);
    if (frameRes) replaceSpriteFrame(frame, frameRes);
    const name = this.write('name', row.name);
    name.fontSize = fontSize || 20;
    if (color !== undefined) name.color = color;
    name.outline = outlineColor === undefined ? undefined : { color: outlineColor, width: outlineWidth || 1 };
  }

  /** Shows an empty slot with a plus sign. */
  showAdd({ bgRes, iconRes, addRes }: AddLook = {}): void {
    this.#fill(null);
    this.img_bg.picture = bgRes ?? uihelper.instance.getIconBottomRes(1);
    if (iconRes) this.#picture(iconRes);
    replaceSpriteFrame(this.show('add', true), addRes ?? 'ui/mark/plus');
  }

  showLock(text: string | number = ''): void {
    this.img_bg.picture = uihelper.instance.getIconBottomRes(1);
    this.write('lock', text);
  }

  showLock1(show = false): void {
    this.show('lock1', show);
  }

  /** Marks a reward that the player has taken. */
  showTaken(show = false): void {
    this.show('taken', show);
  }

  /** Marks a reward for the first victory. */
  showFrist(show: boolean): void {
    this.show('first', show);
  }

  /** `flag`: the field of the server's entry, which exists only for first rewards. */
  setIsFirst(flag?: unknown): void {
    this.showFrist(flag !== undefined && flag !== null);
  }

  /** Levels 1 to 18: three rounds of six stars. */
  showFaQiStar(level: number): void {
    const { rounds, lit } = round(level, 6);
    this.show('faqiStars', true)!.children.forEach((star, i) => {
      replaceSpriteFrame(star, i < lit ? `ui/star/${[7, 5, 6][rounds]}` : 'ui/star/off');
    });
  }

  /** Shows what the object was turned into. */
  showChangeItem(objectID: number, count: number): void {
    this.write('change', `x${commontool.instance.intToString(count)}`);
    replaceSpriteFrame(this.#parts.change!.find('icon'), uihelper.instance.getIconResByID(objectID));
  }

  /** Shows a chance; `weight` is in millionths. */
  showFaqiProb(weight: number): void {
    this.write('chance', `${(weight / 10000).toFixed(4)}%`);
  }

  setIconBgRes(path: string): void {
    this.img_bg.picture = path;
  }

  gray(): void {
    this.img_bg.grey = this.img_icon.grey = true;
  }
  ungray(): void {
    this.img_bg.grey = this.img_icon.grey = false;
  }

  setChecked(on: boolean): void {
    if (on) this.#selection ??= new lateeffect(this.node_eft, 'ui_select');
    this.#selection?.show(on);
  }

  // --- touch

  /** Without a callback a tap shows what the object is. */
  enableIconClick(callback: ((record: IconRecord | null) => void) | null = null): void {
    this.#callback = callback;
    this.disabledTouch(false);
  }

  /** Lets touches through to what lies beneath. */
  setNoClicking(): void {
    this.disabledTouch(true);
  }

  disabledTouch(off: boolean): void {
    this.node.getComponent(Button)!.enabled = !off;
  }

  #tap(): void {
    const record = this.#record;
    if (this.#isAnomaly) tipsmanager.instance.flyMsg('异常物品，当前版本不应出现');
    else if (this.#callback) this.#callback(record);
    else if (record) this.explain(record, this.#id);
  }

  /** What a tap does without a callback. */
  protected explain(record: IconRecord, id: number): void {
    explain(record, id);
  }

  // --- parts

  #clear(): void {
    for (const name in this.#parts) if (!KEPT.includes(name as IconPart)) this.#parts[name as IconPart]!.active = false;
    this.img_fg.node.active = false;
    this.img_count.active = false;
    this.ungray();
  }

  #empty(): void {
    this.img_bg.picture = uihelper.instance.getIconBottomRes(1);
    this.img_icon.frame = null;
    this.#glow(0, false);
  }

  /** If the picture doesn't exist, shows one for unknown objects instead of the last object's picture. */
  #picture(path: string): void {
    this.img_icon.frame = spriteFrame(path) ?? spriteFrame(UNKNOWN)!;
  }

  #frame(path: string): void {
    this.img_fg.picture = path;
    this.img_fg.node.active = true;
  }

  protected show(name: IconPart, shown: boolean): Node | undefined {
    if (shown) this.#parts[name] ??= this.node_parts.add(iconParts[name]());
    const part = this.#parts[name];
    if (part) part.active = shown;
    return part;
  }

  protected write(name: IconPart, text: string | number): TextBase {
    const part = this.show(name, true)!;
    const holder = part.getComponent(TextBase) ? part : part.children.find((child) => child.getComponent(TextBase))!;
    const label = holder.getComponent(TextBase)!;
    label.text = text;
    return label;
  }

  protected light(name: IconPart, lit: number, picture: string): void {
    this.show(name, lit > 0)?.children.forEach((mark, i) => {
      mark.active = i < lit;
      replaceSpriteFrame(mark, picture);
    });
  }

  #glow(quality: number, petals: boolean): void {
    if (quality >= 7) this.#frameEffect ??= new lateeffect(this.node_eft, 'ui_frame2');
    this.#frameEffect?.show(quality >= 7, quality >= 8 ? 'leve2' : 'leve1');
    this.#sparkle('particle/ui_frame2/pt', quality >= 8);
    this.#sparkle('particle/ui_frame3/pt3', petals);
  }

  #sparkle(path: string, shown: boolean): void {
    if (shown) this.#particles[path] ??= this.node_eft.add(this.createParticleSystem(path));
    const particles = this.#particles[path];
    if (particles) particles.active = shown;
  }
}

fieldTypes.icon = c_icon;
