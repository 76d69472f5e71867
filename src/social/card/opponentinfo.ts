import { levelmanager } from '#battle/mainline/levelmanager';
import { ask } from '#data/ask';
import { commondefine, EQUIP_WEAPON_TYPE, SEX_TYPE } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { escapeText } from '#engine/text/richtext';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { clearCorners } from '#equipment/gear/gearslot';
import { SLOT_STATE } from '#growth/instruments/faqiaddnode';
import { faqimanager } from '#growth/instruments/faqimanager';
import { slotholder } from '#growth/instruments/plans/slotholder';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { Server } from '#net/link/csdefmanager';
import type { RoleDetail } from '#net/link/protocol';
import { heroesOf } from '#social/card/heroesof';
import { wornBy } from '#social/card/worn';
import { c_faceicon } from '#ui/icons/c_faceicon';
import { c_icon } from '#ui/icons/c_icon';
import { askedText, shutOutText } from '#ui/people/askedtext';
import { powerText } from '#ui/people/powertext';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateBeast } from '#ui/skeletons/latemodel';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/opponentinfo': opponentinfo;
  }
}

/** Players' ids begin here; lower ones are robots, who can't be friends. */
const FIRST_PLAYER = 100_000;
/** The right button of a question. */
const YES = 2;

const { ZHU, BEI } = commondefine.FAQI_TYPE;
const tips = tipsmanager.instance;

/** Comes down from a little above. */
function land(node: Node, delay = 0): void {
  const { y } = node;
  node.y += 50;
  node.opacity = 0;
  tween(node)
    .delay(0.1 + delay)
    .to(0.25, { y, opacity: 255 }, { ease: 'quadOut' })
    .start();
}

/** Another player: who he is, what he wears, who goes with him, and whether to be friends. */
export class opponentinfo extends basetip {
  btn_hero!: Button;
  node_hero!: Node;
  node_animals!: Node;
  node_gear!: Node;
  node_face!: Node;
  img_sex!: Sprite;
  text_name!: Label;
  text_fight!: Label;
  text_guild!: Label;
  text_map!: Label;
  text_id!: Label;
  node_type_1!: Node;
  node_type_2!: Node;
  btn_friend!: Button;
  btn_black!: Button;
  #roleID = 0;
  /** Escaped, for messages with rich text. */
  #name = '';

  /** `source`: where it was opened. */
  override receive(role: RoleDetail & { source?: unknown }): void {
    this.#showPerson(role);
    this.#showGear(role);
    this.#showPlans(role);
    const [hero] = heroesOf(role);
    this.btn_hero.enabled = !!hero;
    this.onPress(this.btn_hero, () => tips.showOtherPlayerInfoTip(hero));
    const isFriend = ask.isFriend(this.#roleID);
    this.btn_friend.node.active = !isFriend && role.source !== 'chatcell2' && this.#roleID >= FIRST_PLAYER;
    this.btn_black.node.active = isFriend && !ask.isPlayerInBlacklist(this.#roleID);
    this.onPress(this.btn_friend, this.#befriend);
    this.onPress(this.btn_black, this.#shutOut);
  }

  #showPerson({ baseInfo, equipType = EQUIP_WEAPON_TYPE.TYPE_1, fashion = [], animal = [] }: RoleDetail): void {
    const { roleID, name, lvl, sex, frame, power, mapMaxID = 0, alliance_id = 0, alliance_name = '' } = baseInfo;
    this.#roleID = roleID;
    this.#name = escapeText(name);
    if (baseInfo.isWanderer) this.setTitle('江湖客');
    this.node_hero.getComponent(rolemodel)!.setData(lvl, sex, equipType, fashion);
    land(this.node_hero);
    this.node_animals.children.forEach((place, i) => {
      lateBeast(place).show(clientdb.instance.getData('animalinfo')?.[animal[i]?.ID]?.code2 ?? '');
    });
    const face = this.node_face.getComponent(c_faceicon)!;
    face.setData(
      clientdb.instance.getData('face')?.[baseInfo.face] ? Number(baseInfo.face) : 1,
      false,
      roleID,
      null,
      frame,
    );
    face.setLevel(lvl);
    face.setIconTouchEnabled(false);
    this.img_sex.picture = sex === SEX_TYPE.BOY ? 'icon/item/male@cream' : 'icon/item/female@red';
    this.text_name.text = name;
    this.text_fight.text = powerText(power);
    this.text_guild.text = text(410303) + (alliance_id > 0 ? alliance_name : text(101226));
    const stage = levelmanager.instance.getMapCfgData(mapMaxID);
    this.text_map.text = `${text(410302)}${stage ? `${stage.chapterName}(${stage.chapter}-${stage.map})` : text(101226)}`;
    // A long name has room only here.
    this.text_id.text = `${name}   ID: ${roleID}`;
  }

  #showGear(role: RoleDetail): void {
    const worn = wornBy(role);
    this.node_gear.children.forEach((place, i) => {
      const slot = worn[i + 1];
      place.active = !!slot;
      if (!slot) return;
      const icon = place.getComponent(c_icon)!;
      clearCorners(icon);
      icon.setItem(slot.equip);
      icon.enableIconClick(() => tips.showEquipInfoTip([slot.equip!], slot.svrID, worn));
      land(place, 0.03 * i);
    });
  }

  #showPlans({ faqi }: RoleDetail): void {
    const grids = new Map(Object.values(faqi?.grids ?? {}).map((grid) => [grid.protoId, grid]));
    for (const [kind, places] of [
      [ZHU, this.node_type_1],
      [BEI, this.node_type_2],
    ] as const) {
      const chosen = faqi?.plan.content.find(({ type }) => type === kind)?.comb ?? [];
      for (const place of places.children) {
        const holder = place.getComponent(slotholder)!;
        const id = chosen.find(({ pos }) => pos === holder.slot)?.protoId;
        if (!id) {
          holder.free().setShowType(SLOT_STATE.EMPTY);
          continue;
        }
        const instrument = faqimanager.instance.createFaqiData(id);
        const grid = grids.get(id);
        if (grid) instrument.setGrid(grid);
        holder.hold(instrument).enableIconClick(() => {});
      }
    }
  }

  // --- friends

  #befriend(): void {
    const id = this.#roleID;
    if (ask.isFriend(id)) tips.flyMsg(text(204269, this.#name));
    else if (ask.isPlayerInBlacklist(id)) tips.flyMsg(text(204270, this.#name));
    else if (Server.Friend.askForFriend(id)) {
      this.addEvt(NET_EVT.FRIEND_ASK_FOR_FRIEND, () => {
        tips.flyMsg(askedText(this.#name, ask.isFriend(id)));
        this.btn_friend.node.active = false;
      });
    }
  }

  #shutOut(): void {
    const id = this.#roleID;
    if (ask.isPlayerInBlacklist(id)) {
      tips.flyMsg(text(111036, this.#name));
      return;
    }
    const answered = (button: number) => {
      if (button !== YES || !Server.Friend.addBlacklist(id)) return;
      this.addEvt(NET_EVT.FRIEND_ADD_BLACKLIST, () => {
        tips.flyMsg(text(111039, this.#name));
        this.btn_black.node.active = false;
      });
    };
    const question = shutOutText(this.#name, ask.isFriend(id));
    tips.showConfirm(answered, text(111032), question, text(111007), text(111033));
  }
}
