import { clientdb } from '#data/tables/clientdb';
import { petmanager } from '#heroes/hero/petmanager';
import { SLOTS } from '#heroes/refining/slots';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** Opens the training screen with this body level and filled elements, of which the servers don't know. */
function body(bodyId: number, share: number): void {
  const hero = petmanager.instance.getOnePosPet()!;
  const rows = clientdb.instance.getPointByLv(bodyId)!;
  const point = Object.fromEntries(SLOTS.map((slot) => [slot, Math.floor(rows[slot].times * share ** (slot - 1))]));
  const record = { ...hero.getData(), body: { bodyId, point, willPower: 40, curpercent: 5200 } };
  petmanager.instance.updatePet({ [hero.getID()]: record });
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PET_TRAIN_VIEW, { pageIdx: 1 });
}

export default {
  'refining/elements': () => body(4, 0.6),
  'refining/quench': () => body(4, 1),
  'refining/last': () => body(13, 1),
  'prefab/actor/refiningsuctips': () => {
    body(5, 0);
    tipsmanager.instance.showTip('prefab/actor/refiningsuctips');
  },
} satisfies Samples;
