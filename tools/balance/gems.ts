import { clientdb } from '#data/tables/clientdb';
import { effectsOf, initAttr, sumByID } from '#heroes/power/attributes';
import type { Player, System } from './player';

const db = clientdb.instance;
/** Slots that take gems of the same kind. */
const SLOTS = 2;

/** Gems of each kind: the best sit in the sockets, three of what is left make one of the next level. */
export class Gems implements System {
  readonly #kinds: number[][] = Object.values(db.getData('stonetypebaseid')!).map(() => []);
  #sockets = 0;
  /** Levels of those that still lie in the bag. */
  readonly #found: number[] = [];

  find(level: number): void {
    this.#found.push(level);
  }

  grow(player: Player): boolean {
    const levels = db.getCtrlCfgValueByName('equip_stone_Open_PlayerLv').split(';');
    this.#sockets = SLOTS * levels.filter((level) => player.level >= Number(level)).length;
    const found = this.#found.splice(0);
    for (const level of found) this.#set(player, level);
    return found.length > 0;
  }

  #set(player: Player, found: number): void {
    const gems = player.draw(this.#kinds);
    gems.push(found);
    gems.sort((a, b) => b - a);
    player.steps++;
    player.did(704);
    for (let spare = gems.slice(this.#sockets); spare.length; spare = spare.slice(1)) {
      const level = gems.findLast((one) => gems.filter((other) => other === one).length >= 3);
      if (!level) return;
      player.did(702);
      gems.splice(gems.indexOf(level), 3, level + 1);
      gems.sort((a, b) => b - a);
    }
  }

  attributes() {
    const rows = this.#kinds.flatMap((levels, kind) =>
      levels
        .slice(0, this.#sockets)
        .map((level) => db.getData('gongfa')![db.getData('stonetypebaseid')![kind + 1][level - 1]]),
    );
    return initAttr(sumByID(...rows.map((row) => effectsOf(row))));
  }
}
