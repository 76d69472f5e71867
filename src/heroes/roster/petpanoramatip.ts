import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { petmanager } from '#heroes/hero/petmanager';
import type { campfilter } from '#heroes/roster/campfilter';
import { placard } from '#main/landscape/placard';
import { attributeRows } from '#ui/attributes/addattrtip';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/genius/petpanoramatip': petpanoramatip;
  }
}

const heroes = petmanager.instance;
const tips = tipsmanager.instance;
const HELP = 2100;

/** Chapters whose landscapes are the backgrounds of the camps. */
const PLACES = [6, 1, 4, 10] as const;
export const PICTURE = [624, 420] as const;
const PIECE = [176, 216] as const;

/** The heroes of a camp in one picture, in colour once they have joined, and what they add to the protagonist. */
export class petpanoramatip extends basetip {
  img_ground!: Sprite;
  node_pet!: Node;
  camps_pieces!: campfilter;
  text_count!: Label;
  text_lv!: Label;
  text_noattr!: Label;
  node_attributes!: Node;
  btn_help!: Button;
  btn_attr!: Button;
  /** The camp whose heroes are in the picture. */
  #shown = 0;

  override onLoad(): void {
    super.onLoad();
    this.camps_pieces.chosen = () => this.redraw();
    this.onPress(this.btn_help, () => tips.showHelpTip(HELP));
    this.onPress(this.btn_attr, () => tips.showAddAttrTip(heroes.getPetPanoramaAttr()));
    this.redraw();
  }

  override redraw(): void {
    const { camp } = this.camps_pieces;
    const rows = clientdb.instance.rows('petpanorama').filter((row) => row.camp === camp);
    rows.sort((a, b) => a.layer - b.layer);
    const joined = heroes.getRoster().filter((hero) => rows.some(({ petnumber }) => petnumber === hero.getBase().ID));
    const isLit = (id: number, needawake: number) =>
      joined.some((hero) => hero.getBase().ID === id && hero.getAwake() >= needawake);

    this.img_ground.picture = placard(PLACES[camp - 1], 300, ...PICTURE);
    if (camp !== this.#shown) {
      this.#shown = camp;
      this.node_pet.destroyChildren();
      for (const { code, posX, posY } of rows) {
        const picture = uihelper.instance.getIconResByCode(`${code}_bs`, 4);
        this.node_pet.add(sprite('', picture, { at: [posX, posY], size: PIECE }));
      }
    }
    for (const [i, piece] of this.node_pet.parts(Sprite).entries()) {
      piece.grey = !isLit(rows[i].petnumber, rows[i].needawake);
    }
    this.text_count.text = `${text(206001)}${joined.length}/${rows.length}`;
    this.text_lv.text = `${text(206002)}+${joined.reduce((sum, hero) => sum + 1 + hero.getAwake(), 0)}`;
    this.#showBonus(camp);
  }

  #showBonus(camp: number): void {
    const bonus = Object.entries(heroes.getPetPanoramaAttr(camp));
    const lines = attributeRows(bonus.map(([key, value]) => [Number(key.slice(5)), value]));
    this.text_noattr.node.active = !lines.length;
    this.node_attributes.children.forEach((row, i) => {
      row.active = i < lines.length;
      if (!row.active) return;
      const [title, value] = lines[i];
      row.find('text_title')!.getComponent(Label)!.text = title;
      row.find('text_value')!.getComponent(Label)!.text = `+${value}`;
    });
  }
}
