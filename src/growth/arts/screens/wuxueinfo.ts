import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { TextBase } from '#engine/text/textbase';
import { stageOf } from '#growth/arts/screens/wuxue_cell_3';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/wuxue/wuxueinfo': wuxueinfo;
  }
}

/** What an ultimate skill does, now and on its next level. */
export class wuxueinfo extends basetip {
  text_name!: Label;
  txt_lv!: Label;
  img_icon!: Sprite;
  node_cur!: Node;
  node_next!: Node;

  override receive(id: number): void {
    const arts = wuxuemanager.instance;
    const level = arts.jueji.getLevel(id);
    const row = arts.getJueJiConfigData(id, level ?? 1)!;
    this.img_icon.picture = arts.getIconPath(row.code, 3);
    this.text_name.text = row.Name;
    this.txt_lv.text = level ? `lv.${level}` : '';
    if (level) {
      const next = arts.getJueJiConfigData(id, level + 1);
      tell(this.node_cur, 428005, row.skillDesc);
      tell(this.node_next, 428006, next?.skillDesc ?? '', next ? '' : text(428007));
    } else {
      tell(this.node_cur, 428002, '', text(428003, ...stageOf(id)));
      tell(this.node_next, 428004, row.skillDesc);
    }
  }
}

/** `condition` is shown on a background of its own. */
function tell(section: Node, title: number, description: string, condition = ''): void {
  const write = (path: string, value: string) => {
    section.find(path)!.getComponent(TextBase)!.text = value;
  };
  write('img_title/txt_title', text(title));
  write('text_describe', description);
  write('img_showother/txt_info', condition);
  section.find('img_showother')!.active = !!condition;
}
