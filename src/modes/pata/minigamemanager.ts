import { localstoragemanager } from '#data/records/localstoragemanager';

const kept = localstoragemanager.instance;
/** The keys under which the device stores each role's progress. */
const [MAP, SCENE] = ['pata_map', 'pata_scene'];
const MAPS = 2;
export const SCENES = 4;

/** How far the player is in the game of the two towers; no server knows of it. */
export class minigamemanager {
  static readonly instance = new minigamemanager();

  getPataCurMap(): number {
    return Number(kept.getItem(MAP)) || 1;
  }
  getPataCurScene(): number {
    return Number(kept.getItem(SCENE)) || 1;
  }

  /** After the last scene the next map begins, or the last map again. */
  setPataCurScene(scene: number): void {
    const map = this.getPataCurMap();
    if (scene > SCENES && map < MAPS) kept.setItem(MAP, `${map + 1}`);
    kept.setItem(SCENE, `${scene > SCENES ? 1 : scene}`);
  }
}
