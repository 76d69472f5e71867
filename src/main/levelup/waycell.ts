import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { instantiate, label, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { guidemanager } from '#main/guide/guidemanager';
import { colour, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { scenemanager } from '#ui/views/scenemanager';

/** A feature to go to, or to look forward to. */
class waycell extends basecomponent {
  img_ground!: Sprite;
  img_icon!: Sprite;
  img_lock!: Sprite;
  text_name!: Label;
  text_lock!: Label;

  setData(id: number): void {
    const way = clientdb.instance.getData('obtainway')![id]!;
    const locked = way.openLevel > systemmanager.instance.playerLevel;
    this.img_icon.picture = `icon/${way.folder}/${way.code}`;
    this.img_ground.grey = locked;
    this.img_icon.grey = locked;
    this.img_lock.node.active = locked;
    this.text_name.text = way.name;
    this.text_lock.text = text(200014, way.openLevel);
    this.node.getComponent(Button)!.onClick(() => {
      if (!guidemanager.instance.isFinished()) tipsmanager.instance.flyMsg(text(203829));
      else if (locked) tipsmanager.instance.flyMsg(text(104043, way.openLevel));
      else {
        const pageIdx = systemmanager.instance.getPageIndex(way.jump, way.jumpParam[0] ?? 0);
        scenemanager.instance.changeViewBySysID(way.jump, { pageIdx });
      }
    }, this);
  }
}

/** The cell of a row of `obtainway`. */
export function createWayCell(id: number): Node {
  const made = instantiate(() =>
    node(
      'waycell',
      { size: [120, 128], with: [part(Button), part(waycell)] },
      sprite('img_ground', 'ui/ground/5', { at: [0, 16], size: [88, 88] }),
      sprite('img_icon', '', { at: [0, 16], size: [66, 66] }),
      sprite(
        'img_lock',
        'ui/mask/cover',
        { at: [0, 16], size: [88, 88] },
        nightText('text_lock', '', { fontSize: 20, bold: true }),
      ),
      label('text_name', '', { at: [0, -46], size: [120, 30], fontSize: 22, color: colour.cream }),
    ),
  );
  made.getComponent(waycell)!.setData(id);
  return made;
}
