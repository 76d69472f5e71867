import { clientdb } from '#data/tables/clientdb';
import { petmanager } from '#heroes/hero/petmanager';
import { changesBy } from '#heroes/power/changes';
import { risen } from '#heroes/training/risen';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/actor/refiningsuctips': refiningsuctips;
  }
}

/** The body has reached its next level. */
export class refiningsuctips extends risen {
  override onLoad(): void {
    super.onLoad();
    this.redraw();
  }

  override redraw(): void {
    const { bodyLv, grown } = petmanager.instance.getOnePosPet()!;
    const [before, now] = [bodyLv - 1, bodyLv].map((level) => clientdb.instance.getBodyCfgByLv(level));
    this.tell(before?.name ?? '', now?.name ?? '', changesBy(before, grown.bodyLvAttr, true));
  }
}
