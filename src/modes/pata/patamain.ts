import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Button } from '#engine/touch/button';
import type { landscape } from '#main/landscape/landscape';
import { playerdata } from '#main/player/playerdata';
import { minigamemanager } from '#modes/pata/minigamemanager';
import { patadoor } from '#modes/pata/patadoor';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

/** The chapters whose land is shown: at dusk for the first map, at night for the second. */
const LANDS = [2, 5];

/** The sections of the present map, from the ground up. */
export class patamain extends baseview {
  land_place!: landscape;
  node_doors!: Node;
  override covers = true;

  override onLoad(): void {
    super.onLoad();
    this.redraw();
  }

  override redraw(): void {
    const progress = minigamemanager.instance;
    const [map, now] = [progress.getPataCurMap(), progress.getPataCurScene()];
    this.land_place.show(LANDS[map - 1]);
    this.node_doors.children.forEach((node, i) => {
      const scene = i + 1;
      const row = clientdb.instance.getMiniGamePataData(map, scene);
      node.active = !!row;
      if (!row) return;
      const lock = playerdata.instance.getLevel() < row.needLevel ? row.needLevel : 0;
      node.getComponent(patadoor)!.show(row, scene < now ? 'done' : scene === now ? 'now' : 'later', lock);
      node.getComponent(Button)!.interactable = scene >= now || lock > 0;
      this.onPress(node, () => {
        if (lock) tipsmanager.instance.refuse(text(104043, lock));
        else if (scene > now) tipsmanager.instance.flyMsg('请先完成当前小节');
        else scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.MINIGAME_PATA_BATTLE);
      });
    });
  }
}
