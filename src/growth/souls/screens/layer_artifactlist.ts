import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { choicebutton } from '#equipment/altar/choicebutton';
import type { artifactdata } from '#growth/souls/artifactdata';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { layer_artifactlistcell } from '#growth/souls/screens/layer_artifactlistcell';
import { soulcell } from '#growth/souls/screens/soulcell';
import { suitOf, typeNames } from '#growth/souls/screens/soultexts';
import type { petdata } from '#heroes/hero/petdata';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

const db = clientdb.instance;
const artifacts = artifactmanager.instance;
const raises = (artifact: artifactdata) => artifact.getAttr().mainAttr?.type ?? 0;

/** What a hero could wear in a place: the suits, then the pieces of one of them. */
export class layer_artifactlist extends basecomponent {
  text_type!: Label;
  text_num!: Label;
  btn_back!: Button;
  choice_attribute!: choicebutton;
  lv_suit!: pxlistview;
  lv_souls!: pxlistview;
  /** Called when the player leaves the list. */
  left = (): void => {};
  #hero!: petdata;
  #type = 1;
  #suit: Row<'artifactsuit'> | null = null;

  override onLoad(): void {
    super.onLoad();
    this.choice_attribute.changed = () => this.redraw();
    this.onPress(this.btn_back, () => {
      if (this.#suit) this.#choose(null);
      else this.left();
    });
  }

  /** Opens the suit of the war soul that the hero wears in this place. */
  setData(hero: petdata, type: number): void {
    this.#hero = hero;
    this.#type = type;
    const worn = artifacts.getArtifactByPetID(hero.getID(), type).data[type];
    this.#choose(worn ? suitOf(worn.getBase().suitId) : null);
  }

  #choose(suit: Row<'artifactsuit'> | null): void {
    this.#suit = suit;
    this.choice_attribute.chosen = 0;
    this.redraw();
    this.lv_souls.scrollToTop();
  }

  override redraw(): void {
    const suit = this.#suit;
    this.text_type.text = suit?.suitName ?? typeNames()[this.#type];
    this.lv_suit.active = !suit;
    this.lv_souls.active = this.choice_attribute.active = this.text_num.active = !!suit;
    if (suit) this.#showSouls(suit.suitId);
    else {
      this.lv_suit.show(db.rows('artifactsuit'), layer_artifactlistcell, (cell, row) =>
        cell.setData(row, this.#type, () => this.#choose(row)),
      );
    }
  }

  /** Sorted by the attribute that they raise, then the best first. */
  #showSouls(suitId: number): void {
    const all = artifacts.getArtifactBySuit(suitId, this.#type).sort((a, b) => raises(a) - raises(b));
    const types = [...new Set(all.map(raises))];
    const { choice_attribute: filter } = this;
    filter.show([text(204216), ...types.map((type) => db.getEffectTypeStr(type))], filter.chosen);
    const shown = filter.chosen ? all.filter((one) => raises(one) === types[filter.chosen - 1]) : all;
    this.text_num.text = `${text(204274)}${shown.length}`;
    this.lv_souls.show(shown, soulcell, (cell, artifact) =>
      cell.setData(artifact, () => {
        tipsmanager.instance.showTip('prefab/team/artifactinfotip', { artifact, hero: this.#hero });
      }),
    );
  }
}
