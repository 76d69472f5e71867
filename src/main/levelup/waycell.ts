import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { instantiate, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { guidemanager } from '#main/guide/guidemanager';
import { paperText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { scenemanager } from '#ui/views/scenemanager';

/** A feature to go to. */
class waycell extends basecomponent {
  img_icon!: Sprite;
  text_name!: Label;

  setData(way: Row<'obtainway'>): void {
    this.img_icon.picture = `icon/${way.folder}/${way.code}`;
    this.text_name.text = way.name;
    this.node.getComponent(Button)!.onClick(() => {
      if (!guidemanager.instance.isFinished()) {
        tipsmanager.instance.flyMsg(text(203829));
        return;
      }
      scenemanager.instance.changeViewBySysID(way.jump, { pageIdx: obtainmanager.instance.pageOf(way) });
    }, this);
  }
}

export function createWayCell(way: Row<'obtainway'>): Node {
  const made = instantiate(() =>
    node(
      'waycell',
      { size: [120, 128], with: [part(Button), part(waycell)] },
      sprite('', 'ui/ground/5', { at: [0, 16], size: [88, 88] }),
      sprite('img_icon', '', { at: [0, 16], size: [66, 66] }),
      paperText('text_name', '', { at: [0, -46], size: [120, 30], fontSize: 22 }),
    ),
  );
  made.getComponent(waycell)!.setData(way);
  return made;
}
