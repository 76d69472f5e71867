import { owned } from '#data/records/owned';
import { clientdb } from '#data/tables/clientdb';
import { artifactcopydata } from '#growth/souls/artifactcopydata';
import { artifactdata } from '#growth/souls/artifactdata';
import { petmanager } from '#heroes/hero/petmanager';
import type { ArtifactRecord } from '#net/link/protocol';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

/** The artifacts that a hero wears, by type from 1 on. */
export interface Worn {
  data: (artifactdata | undefined)[];
  count: number;
}

/** The player's war-soul artifacts. They count in formation battles, but not for the hero's attributes. */
export class artifactmanager extends artifactcopydata {
  static readonly instance = new artifactmanager();

  readonly #artifacts = new owned<artifactdata, ArtifactRecord>((record, id, known) => {
    const artifact =
      known ?? (clientdb.instance.getData('artifact')?.[record.id] && this.createArtifactByID(record.id));
    artifact?.setData(id, record);
    return artifact;
  });

  setArtifact(artifacts: Record<string, ArtifactRecord>): void {
    this.#artifacts.set(artifacts);
  }
  updateArtifact(artifacts: Record<string, ArtifactRecord>): void {
    this.#artifacts.update(artifacts);
  }
  delArtifact(ids: readonly number[]): void {
    this.#artifacts.remove(ids);
  }

  /** An artifact to look at, which the player doesn't own. */
  createArtifactByID(artifactID: number): artifactdata {
    return new artifactdata(artifactID);
  }
  /** By the server's id. */
  getMyArtifactByTypeID(id: number): artifactdata | null {
    return this.#artifacts.get(id) ?? null;
  }

  // --- lists, the best first

  getArtifactList(): artifactdata[] {
    return this.sortArtifact(this.#artifacts.all);
  }
  /** Those that nobody wears. */
  getNorArtifactList(): artifactdata[] {
    return this.getArtifactList().filter((one) => !one.getPetID());
  }
  getArtifactBySuit(suitID: number, type = 0): artifactdata[] {
    return this.getArtifactList().filter((one) => {
      const base = one.getBase();
      return base.suitId === suitID && (!type || base.type === type);
    });
  }
  /** Sorts a list in place: the best first or, with `ascending`, the best last. */
  sortArtifact(list: artifactdata[], ascending = false): artifactdata[] {
    const by = ascending ? 1 : -1;
    return list.sort(
      (a, b) =>
        by * (a.getBase().quality - b.getBase().quality) ||
        by * (a.getEnhance() - b.getEnhance()) ||
        a.getID() - b.getID(),
    );
  }

  // --- worn: at most one of each type

  getArtifactByPetID(heroID: number, type = 0): Worn {
    return this.#wornBy((one) => one.getPetID() === heroID, type);
  }
  getArtifactBySlot(teamPos: number, type = 0): Worn {
    return this.#wornBy((one) => one.getPetData()?.getData().formation === teamPos, type);
  }
  #wornBy(isWorn: (one: artifactdata) => boolean, type: number): Worn {
    const data: Worn['data'] = [];
    const worn = this.#artifacts.all.filter((one) => one.getPetID() > 0 && isWorn(one));
    for (const one of worn) if (!type || one.getBase().type === type) data[one.getBase().type] = one;
    return { data, count: Object.keys(data).length };
  }

  /** The hero has an empty place for which there is a free artifact. Without `heroID` the protagonist is meant. */
  isRedPoint(heroID = petmanager.instance.getOnePosPet()?.getID() ?? 0): boolean {
    if (!systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.ARTIFACT_GNIUS)) return false;
    const { data } = this.getArtifactByPetID(heroID);
    return this.getNorArtifactList().some((one) => !data[one.getBase().type]);
  }
}
