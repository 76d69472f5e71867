import { text } from '#data/text';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { features } from '#main/features';
import { type FightData, playerdata } from '#main/player/playerdata';
import { duelcard } from '#modes/duels/duelcard';
import { seasons } from '#modes/duels/season';
import { Server } from '#net/link/csdefmanager';
import { powerText } from '#ui/people/powertext';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM as ID } from '#ui/systems/systems';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';
import { DOORS, TOP_BAR } from '#ui/views/topbar';

const systems = systemmanager.instance;

/** The battles against players: the player's place there, and the season. */
const battles = [
  { system: ID.ARENA_BASE, placeIn: ({ arenaRank }: FightData) => arenaRank },
  { system: ID.ARENA_BREAK, placeIn: ({ breakData }: FightData) => breakData?.myRank, season: seasons.break.tell },
  {
    system: ID.ARENA_ONLINE,
    placeIn: ({ onlineData }: FightData) => onlineData?.onlineRank,
    season: seasons.online.tell,
  },
];

/** What a `type` given to this view shows: the online battle alone, or the others. */
const PARTS: Record<number, readonly number[]> = { 1: [ID.ARENA_ONLINE], 2: [ID.ARENA_BASE, ID.ARENA_BREAK] };

/** A window into the place of each battle against players. */
export class arenamainview extends baseview {
  node_cards!: Node;
  override covers = true;

  override onLoad(): void {
    super.onLoad();
    for (const { system } of battles) {
      this.onPress(this.#card(system), () => scenemanager.instance.changeViewBySysID(system));
    }
    this.#seat();
    this.redrawSoon();
    this.renewAfter(seasons.online.end);
    Server.Player.getArenaInfo();
  }

  override receive({ type = 0 }: { type?: number }): void {
    this.#seat(PARTS[type]);
  }

  override renew(): void {
    Server.Player.getArenaInfo();
  }

  override updateRedPoint(): void {
    this.redrawSoon();
  }

  override redraw(): void {
    const data = playerdata.instance.getFightData();
    for (const { system, placeIn, season } of battles) {
      const place = placeIn(data);
      const card = this.#card(system);
      card
        .getComponent(duelcard)!
        .show(
          systems.lockOf(system),
          text(204111) + (place ? text(121061, place) : text(106015)),
          powerText(features.fightPoint()),
          season,
        );
      card.find('c_redpoint')!.active = systems.isRedPoint(system);
    }
  }

  #card(system: number): Node {
    return this.node_cards.find(`btn_${system}`)!;
  }

  /** Spreads the shown cards from the top, as far apart as the screen allows. */
  #seat(shown: readonly number[] = battles.map(({ system }) => system)): void {
    const { top, height } = engine.free;
    const room = (height - TOP_BAR - DOORS) / battles.length;
    for (const { system } of battles) {
      const card = this.#card(system);
      card.active = shown.includes(system);
      card.y = top - TOP_BAR - (shown.indexOf(system) + 0.5) * room;
    }
  }
}
