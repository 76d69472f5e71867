import { NET_EVT, TEAM_MSG, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { equipmanager } from '#equipment/gear/equipmanager';
import { holymanager } from '#equipment/gems/holymanager';
import { artifactmanager } from '#growth/souls/artifactmanager';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import type { PetAdded } from '#heroes/picker/selectpettip';
import { copyOf, keysOf, onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { refusePlace, showPlace } from '#modes/onlinebattle/teamplace';
import { gearcolumn } from '#modes/teamsetup/gearcolumn';
import { soulplace } from '#modes/teamsetup/soulplace';
import { Server } from '#net/link/csdefmanager';
import type { Formation, FormationSlot } from '#net/link/protocol';
import { c_icon } from '#ui/icons/c_icon';
import { dragToSwap } from '#ui/nodes/dragswap';
import { powerText } from '#ui/people/powertext';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/setteaminfotip': setteaminfotip;
  }
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** A team of the online battle was saved. */
    OB_UPDATE_FORMATION: [{ index: number }];
  }
}

/** Pieces of equipment in a set, and gems. */
const [PIECES, GEMS] = [4, 2];
const online = onlinebattlemanager.instance;
const equipment = equipmanager.instance;

/** A team: who stands in its six places, and which equipment, gems and war souls he has there. */
export class setteaminfotip extends basetip {
  text_num!: Label;
  text_power!: Label;
  node_peticons!: Node;
  node_equips!: Node;
  node_holys!: Node;
  node_artifacts!: Node;
  img_equips!: Sprite;
  img_holys!: Sprite;
  btn_save!: Button;
  /** The caller's formation, and the copy on which the player works until he saves it. */
  #given: Formation = {};
  #formation = copyOf({});
  #index = 1;
  #campType = 0;
  #sysID = 0;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.onPress(this.btn_save, this.#save);
    this.addEvt(NET_EVT.TOWER_JUSTFORMATION, this.hide);
    this.addEvt(TEAM_MSG.PETADDTOTEAM, this.#requestJoinFormation);
    this.#letSwap(this.node_equips, this.img_equips, 'equipSlot');
    this.#letSwap(this.node_holys, this.img_holys, 'holySlot');
  }

  /** `index`: which team of the formation; `campType`: the tower whose only team it is, 0 for the online battle. */
  setData(
    formationDB: Formation,
    { index = 1, campType = 0 }: { index?: number; campType?: number },
    sysID: number,
  ): void {
    this.#given = formationDB;
    this.#formation = copyOf(formationDB, campType ? [index] : undefined);
    this.#index = index;
    this.#campType = campType;
    this.#sysID = sysID;
    this.text_num.text = campType ? '' : text(204108, index);
    this.redraw();
  }

  override redraw(): void {
    const power = online.calculatePowerByFormation(this.#index, this.#formation);
    this.text_power.text = powerText(power);
    for (const [i, { petID, equipSlot, holySlot }] of this.#slots.entries()) {
      const hero = petID > 0 ? petmanager.instance.getPetBySvrID(petID) : undefined;
      this.#showHero(i, hero);
      columnOf(this.node_equips, i).show(equipSlot, wornPieces(), !!hero);
      columnOf(this.node_holys, i).show(holySlot, gemsOf(holySlot), !!hero);
      const souls = hero ? artifactmanager.instance.getArtifactByPetID(hero.getID()).data : [];
      this.node_artifacts.children[i].getComponent(soulplace)!.show(souls, !!hero);
    }
  }

  get #slots(): FormationSlot[] {
    return keysOf(this.#index).map((key) => this.#formation[key]);
  }

  // --- the hero

  #showHero(at: number, hero: petdata | undefined): void {
    const key = keysOf(this.#index)[at];
    const isLocked = this.#sysID === SYS_VIEW_ENUM.ARENA_ONLINE && !online.isOpen(key);
    const icon = this.node_peticons.children[at].getComponent(c_icon)!;
    showPlace(icon, key, hero, !isLocked);
    icon.enableIconClick(() => {
      if (isLocked) refusePlace(key);
      // Companions are no fighters.
      else
        tipsmanager.instance.showTip('prefab/team/selectpettip', {
          idx: at + 1,
          oldpet: hero,
          list: [petmanager.instance.getOnePosPet()!],
        });
    });
  }

  /** A hero can't stand in a team twice: he leaves the place that he had. */
  #requestJoinFormation({ petData, slotIdx }: PetAdded): void {
    const slots = this.#slots;
    const id = petData.getID();
    for (const slot of slots) if (slot.petID === id) slot.petID = 0;
    slots[slotIdx - 1].petID = id;
    this.redraw();
  }

  // --- what he wears

  #letSwap(columns: Node, ground: Sprite, field: 'equipSlot' | 'holySlot'): void {
    const all = columns.children.map((_, i) => columnOf(columns, i));
    dragToSwap(
      all.map(({ node }) => node),
      {
        held: (index, over) => {
          ground.active = index >= 0;
          for (const [i, { img_check: check }] of all.entries()) check.active = i === index || i === over;
        },
        swap: (index, other) => {
          const slots = this.#slots;
          [slots[index][field], slots[other][field]] = [slots[other][field], slots[index][field]];
          this.redraw();
        },
      },
    );
  }

  /** A tower's team is sent at once; those of the online battle are sent when its own screen closes. */
  #save(): void {
    // A fight may begin before the answer.
    Object.assign(this.#given, structuredClone(this.#formation));
    if (this.#sysID === SYS_VIEW_ENUM.TOWER) {
      Server.Tower.justFormation(this.#campType, this.#formation);
      return;
    }
    eventmanager.getInstance().emit(UI_EVT.OB_UPDATE_FORMATION, { index: this.#index });
    this.hide();
  }
}

const columnOf = (columns: Node, at: number) => columns.children[at].getComponent(gearcolumn)!;

/** The player has one set of equipment: it is the same under every number. */
const wornPieces = () => Array.from({ length: PIECES }, (_, i) => equipment.getEquipSlotByPosIndex(i + 1)?.equip);

/** A set of gems: the first ones in the piece of equipment with the set's number. */
const gemsOf = (set: number) =>
  equipment
    .getStoneIdListBySlotID(set)
    .slice(0, GEMS)
    .map((id) => holymanager.instance.getHoly(id));
