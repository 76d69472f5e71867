import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import { nested, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import type { animaldata } from '#growth/beasts/animaldata';
import { animalmanager } from '#growth/beasts/animalmanager';
import { isCanActive } from '#growth/beasts/nextstep';
import { isCanTrain } from '#growth/beasts/waiting';
import { bar, nightText, paperText } from '#ui/blocks';
import type { c_animalsicon } from '#ui/icons/kinds/c_animalsicon';
import prefab from '#ui/icons/kinds/c_animalsicon.prefab';
import { basecomponent } from '#ui/nodes/basecomponent';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { scenemanager } from '#ui/views/scenemanager';

/** A beast in the bag, and how many pieces the player has for its activation or its next star. */
export class animalsbagcell extends basecomponent {
  icon_beast!: c_animalsicon;
  txt_name!: Label;
  txt_percent!: Label;
  bar_pieces!: ProgressBar;
  /** Shown when the beast can be activated or improved. */
  img_arrow!: Sprite;

  override onLoad(): void {
    super.onLoad();
    const { node: arrow } = this.img_arrow;
    tween(arrow).by(0.5, { y: -5 }).by(0.5, { y: 5 }).forever().start();
  }

  setData(beast: animaldata): void {
    const { icon_beast: icon, txt_name: name } = this;
    const { isActive, isMaxStar, picesNum: owned } = beast;
    icon.setSvrData(beast);
    icon.showOnPos(beast.pos > 0);
    icon.showCanActive(isCanActive(beast));
    if (isActive) icon.ungray();
    else icon.gray();
    name.text = beast.name;
    name.color = uihelper.instance.getLabelColorByQuality(beast.quality);
    const next = clientdb.instance.getAnlStarById(beast.baseID, beast.star + 1);
    const need = isActive ? next?.costNum : beast.getBase().piecesNum;
    this.bar_pieces.progress = need ? Math.min(1, owned / need) : 1;
    this.txt_percent.text = isActive && isMaxStar ? owned : `${owned}/${need}`;
    this.img_arrow.active = isCanActive(beast) || isCanTrain(beast);
    const open = () => {
      animalmanager.instance.selAnimal = beast;
      scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ANIMAL_TRAIN_VIEW);
    };
    icon.enableIconClick(open);
    this.onPress(this.node, open);
  }
}

export const beastCell = (): Node =>
  node(
    'animalsbagcell',
    { size: [160, 181], with: [part(Button, { zoom: 1.03 }), part(animalsbagcell)] },
    sprite('', 'ui/row/light', { size: [152, 176] }),
    nested('icon_beast', prefab, { at: [0, 32] }),
    paperText('txt_name', '', { at: [0, -34], size: [140, 30], fontSize: 22, bold: true }),
    bar(
      'bar_pieces',
      'gold',
      { at: [0, -64], width: 130, height: 26 },
      nightText('txt_percent', '', { fontSize: 20, bold: true }),
    ),
    sprite('img_arrow', 'ui/mark/rise', { at: [56, 66], size: [36, 36] }),
  );
