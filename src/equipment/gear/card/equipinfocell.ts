import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { getSuitInfo } from '#equipment/gear/bonuses';
import { attributeLine, type Line, type Section, showSections } from '#equipment/gear/card/section';
import type { equipdata } from '#equipment/gear/equipdata';
import { equipmanager } from '#equipment/gear/equipmanager';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { Server } from '#net/link/csdefmanager';
import { colour, darkOutline } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { powerText } from '#ui/people/powertext';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { scenemanager } from '#ui/views/scenemanager';

const db = clientdb.instance;
const equipment = equipmanager.instance;
const TIERS = [1, 2, 3, 4] as const;
/** Room for the buttons at the foot. */
const FOOT = 96;
const MARGIN = 36;

const onPaper = (quality: number) => uihelper.instance.getLabelColorByQuality(quality);

/** All about a piece of equipment, and what can be done with it. */
export class equipinfocell extends basecomponent {
  img_paper!: Sprite;
  img_ground!: Sprite;
  icon_piece!: c_icon;
  text_name!: Label;
  text_power!: Label;
  text_grade!: Label;
  text_type!: Label;
  text_level!: Label;
  node_body!: Node;
  node_buttons!: Node;
  btn_wear!: Button;
  btn_remove!: Button;
  btn_train!: Button;
  btn_lock!: Button;
  img_lock!: Sprite;
  #piece!: equipdata;
  /** The slot where it is worn or could be: its growth counts, too, so that pieces can be compared. */
  #slot: equipslotdata | undefined;

  setData(piece: equipdata, slotID = 0, worn: readonly equipslotdata[] = []): void {
    this.#piece = piece;
    this.#slot = piece.equipSlotData ?? equipment.getEquipSlotByPosIndex(slotID);
    this.#showHead();
    showSections(
      this.node_body,
      [text(411142), [{ name: piece.getBase().instruction }]],
      [text(411143), this.#basics()],
      [text(411144), piece.qualityAttr.extAttr.map(({ type, value }) => attributeLine(type, value))],
      [text(411145), this.#gems()],
      ...this.#suit(worn),
    );
    this.#offer(slotID);
    const foot = this.node_buttons.active ? FOOT : MARGIN;
    this.node.height = this.node_body.height - this.node_body.y + foot;
    this.node_buttons.y = foot / 2 - this.node.height;
    this.img_paper.node.height = this.node.height + 28;
  }

  #showHead(): void {
    const piece = this.#piece;
    const { name } = piece.getBase();
    const quality = piece.getQuality();
    this.img_ground.picture = uihelper.instance.getEquipInfoBgResByQuality(quality);
    this.icon_piece.setItem(piece);
    this.icon_piece.setNoClicking();
    this.text_name.text = name;
    this.text_name.color = uihelper.instance.getLabelColorByQuality(quality, 1);
    const power = petcalculatemanager.instance.getFightPointByAttr(piece.getAttr(this.#slot));
    this.text_power.text = powerText(power);
    this.text_grade.text = text(411150, piece.equipGrade);
    this.text_type.text = text(411151, text(411000 + piece.type));
    this.text_level.text = text(411152, piece.playerLvNeed);
    if (this.#isTooGreat) Object.assign(this.text_level, { color: colour.loss, outline: darkOutline });
  }

  get #isTooGreat(): boolean {
    return this.#piece.playerLvNeed > systemmanager.instance.playerLevel;
  }

  /** Attributes of the piece itself, and what its slot adds. */
  #basics(): Line[] {
    const { baseAttr, qualityAttr } = this.#piece;
    const [strong, star] = this.#slot?.raisesOf(this.#piece) ?? [];
    return Object.entries(baseAttr).flatMap(([id, value]) => {
      const type = Number(id);
      const grown = [[411102, strong?.[type], 2] as const, [411105, star?.[type], 5] as const];
      return [
        attributeLine(type, value + (qualityAttr.baseAttr[type] ?? 0)),
        ...grown.flatMap(([name, more = 0, quality]) =>
          more > 0 ? { name: text(name), value: `+${db.getAttrChangeStr(type, more)}`, color: onPaper(quality) } : [],
        ),
      ];
    });
  }

  /** The gems in its slot's sockets. */
  #gems(): Line[] {
    const slot = this.#piece.equipSlotData;
    if (!slot) return [];
    const sockets = this.#isOwn ? equipment.getStoneIdListBySlotID(slot.baseID) : Object.values(slot.stoneList);
    return sockets.map(slot.gemOf).flatMap((gem): Line[] => {
      if (!gem) return [{ name: text(411153), icon: '' }];
      const icon = uihelper.instance.getIconResByCode(gem.getBase().code);
      return Object.entries(gem.getAttr()).map(([type, value]) => ({
        ...attributeLine(Number(type), value, '+'),
        color: onPaper(gem.getQuality()),
        icon,
      }));
    });
  }

  /** The effects of the piece's suit; those with enough worn pieces are highlighted. */
  #suit(worn: readonly equipslotdata[]): Section[] {
    const { suitID, equipGrade } = this.#piece;
    const row = db.getData('equipsuit')?.[suitID];
    if (!row) return [];
    const group = getSuitInfo(worn)[suitID];
    const isReached = TIERS.some((tier) => row[`requestNum${tier}`] > 0 && group?.count >= row[`requestNum${tier}`]);
    const { count, grade } = isReached ? group : { count: 0, grade: equipGrade };
    const tiers = TIERS.filter((tier) => row[`requestNum${tier}`] > 0 && row[`effectValue${tier}`][grade - 1]);
    const lines = tiers.map((tier) => {
      const need = row[`requestNum${tier}`];
      const line = attributeLine(row[`effectType${tier}`][grade - 1], row[`effectValue${tier}`][grade - 1]);
      return { ...line, name: text(411154, need) + line.name, color: onPaper(count >= need ? 2 : 1) };
    });
    const most = row[`requestNum${tiers.at(-1) ?? 1}`];
    const title = `${row.suitName}·${grade}${text(411114)} ${text(411155, count, most)}`;
    return [[title, lines]];
  }

  // --- what the player can do with it

  get #isOwn(): boolean {
    return equipment.getEquipBySvrID(this.#piece.getID()) === this.#piece;
  }

  #offer(slotID: number): void {
    const piece = this.#piece;
    const slot = piece.equipSlotData;
    const { ALTAR, EQUIP_GENIUS } = SYS_VIEW_ENUM;
    const scenes = scenemanager.instance;
    const isOwn = this.#isOwn;
    this.btn_lock.active = isOwn;
    this.btn_wear.active = !slot && slotID > 0;
    this.btn_remove.active = !slot && systemmanager.instance.isOpenSys(ALTAR);
    this.btn_train.active = !!slot && systemmanager.instance.isOpenSys(EQUIP_GENIUS);
    this.node_buttons.active = isOwn && this.node_buttons.children.some(({ active }) => active);

    this.onPress(this.btn_wear, () => this.#wear(slotID));
    this.onPress(this.btn_remove, () => scenes.changeViewBySysID(ALTAR));
    this.onPress(this.btn_train, () => scenes.changeViewBySysID(EQUIP_GENIUS, { index: slot?.svrID }));
    this.showLock();
    this.addEvt(NET_EVT.ERROR_CODE, () => this.showLock());
    this.onPress(this.btn_lock, () => {
      if (Server.Equip.lock(piece.getID())) this.showLock(!piece.isLock);
    });
  }

  #wear(slotID: number): void {
    if (this.#isTooGreat) tipsmanager.instance.flyMsg(text(203019));
    else Server.Equip.useEquip(this.#piece.getID(), slotID);
  }

  showLock(isLocked = this.#piece.isLock): void {
    this.img_lock.picture = isLocked ? 'ui/mark/lock' : 'ui/mark/unlock';
  }
}
