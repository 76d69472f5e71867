import { clientdb } from '#data/clientdb';
import { text } from '#data/text';
import { Button } from '#engine/button';
import type { Label } from '#engine/label';
import type { Node } from '#engine/node';
import { instantiate, label, node, part, sprite } from '#engine/prefab';
import type { Sprite } from '#engine/sprite';
import { guidemanager } from '#main/guidemanager';
import { basecomponent } from '#ui/basecomponent';
import { colour, nightText } from '#ui/blocks';
import { scenemanager } from '#ui/scenemanager';
import { systemmanager } from '#ui/systemmanager';
import { tipsmanager } from '#ui/tipsmanager';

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
