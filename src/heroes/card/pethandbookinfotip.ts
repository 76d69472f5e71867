import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { AWAKENING, c_skillicon } from '#ui/icons/kinds/c_skillicon';
import { basetip } from '#ui/popups/basetip';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/genius/pethandbookinfotip': pethandbookinfotip;
  }
}

/** Looks of the card by camp. */
const GROUNDS = [3, 2, 6, 4] as const;

/** Presents a hero: portrait, trade, story and skills. He speaks a line of his own. */
export class pethandbookinfotip extends basetip {
  img_bg!: Sprite;
  img_fg!: Sprite;
  img_quality!: Sprite;
  img_camp!: Sprite;
  node_spine!: Node;
  text_quality!: Label;
  text_name!: Label;
  text_profession!: Label;
  text_desc!: Label;
  panel_info!: Node;
  node_skills!: Node;

  override receive(heroID: number): void {
    const row = clientdb.instance.getData('pet')![heroID];
    const { camp, quality } = row;
    const ui = uihelper.instance;
    this.img_bg.picture = ui.getBanShengBgRes(GROUNDS[camp - 1]);
    this.img_fg.picture = ui.getBanShengFgRes(quality);
    this.img_quality.picture = `ui/tag/${quality}`;
    this.text_quality.text = ui.getWordByQuality(quality);
    this.img_camp.picture = ui.getCampIconFgRes(camp);
    this.text_name.text = row.name;
    this.text_name.color = ui.getLabelColorByQuality(quality, 1);
    this.text_profession.text = row.petJob;
    this.text_desc.text = row.instruction;
    this.#appear(row);
    this.#showSkills(row);
    ui.playPetSay(this.node, row);
  }

  override hideOver(): void {
    uihelper.instance.stopPetSay(this.node);
  }

  #appear({ drawCode }: Row<'pet'>): void {
    spinemanager.instance.createSpine(drawCode, (made) => {
      if (!made || !this.valid) return;
      this.node_spine.add(made).setAnimation(0, 'effect01', true);
      Object.assign(made, { opacity: 0, scale: 0 });
      tween(made).to(0.3, { opacity: 255, scale: 0.7 }, { ease: 'backOut' }).start();
    });
  }

  #showSkills(row: Row<'pet'>): void {
    const skills = clientdb.instance.getNeedShowSkillByPetID(row).filter(({ skillData }) => skillData);
    this.panel_info.active = skills.length > 0;
    for (const [i, icon] of this.node_skills.children.entries()) {
      const shown = skills[i];
      icon.active = !!shown;
      const awake = shown?.awakeData?.awake;
      icon.getComponent(c_skillicon)!.setData(row, shown?.skillData, awake, awake ? AWAKENING : undefined);
    }
  }
}
