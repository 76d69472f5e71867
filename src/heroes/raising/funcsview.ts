import { NET_EVT } from '#data/events/eventdef';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { TextBase } from '#engine/text/textbase';
import type { Button } from '#engine/touch/button';
import { canAwaken } from '#heroes/awakening/awakening';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import type { powerplate } from '#heroes/power/powerplate';
import { rolemodel } from '#main/rolemodel/rolemodel';
import type { pedestal } from '#ui/growth/pedestal';
import { c_icon } from '#ui/icons/c_icon';
import type { pxlistview } from '#ui/lists/pxlistview';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { latemodel } from '#ui/skeletons/latemodel';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM, TABS } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { scenemanager } from '#ui/views/scenemanager';
import { tabview } from '#ui/views/tabview';

interface Opening {
  /** Place of the hero to begin with, and the page, which counts from 1. */
  idex?: number;
  pageIdx?: number;
  /** The heroes to page through; by default all companions. */
  petList?: readonly petdata[];
  /** The opener's own, handed back to it. With a team, `idex` counts its places, the empty ones too. */
  params?: { formations?: readonly { petID: number }[] };
}

const { PET_GENIUS, PET_AWAKE_CONTENT, PET_DESTINY, PET_ARTIFACT_CONTENT, ARTIFACT_GNIUS } = SYS_VIEW_ENUM;
const { PET_UPGRADE, PET_ADVANCE_GRADE, PET_AWAKE } = NET_EVT;
const tips = tipsmanager.instance;

/** The screen where heroes grow, one at a time: the companions, and the protagonist with his war souls. */
export class funcsview extends tabview {
  pedestal_pet!: pedestal;
  node_pet!: Node;
  /** The protagonist, as he is dressed. */
  node_player!: Node;
  text_topname!: Label;
  text_grade!: Label;
  img_job!: Sprite;
  text_job!: Label;
  node_saying!: Node;
  power_hero!: powerplate;
  btn_left!: Button;
  btn_right!: Button;
  lv_petIcon!: pxlistview;
  override sysID = PET_GENIUS;
  heroList: readonly petdata[] = [];
  #index = 0;
  #opener: object | undefined;
  #model!: latemodel;

  override onLoad(): void {
    super.onLoad();
    this.#model = new latemodel(this.node_pet, (code, created) =>
      spinemanager.instance.createSpine(code, (made) => created([made, null])),
    );
    this.node_player.getComponent(rolemodel)!.showPlayer();
    this.onPress(this.btn_left, () => this.setIdex((this.#index || this.heroList.length) - 1));
    this.onPress(this.btn_right, () => this.setIdex((this.#index + 1) % this.heroList.length));
    this.top_bar.setReturnClick(() =>
      scenemanager.instance.returnToRecordPreview({ slotIdx: this.#index + 1, opponent: this.#opener }),
    );
    this.addEvt(PET_UPGRADE, () => {
      this.pedestal_pet.grow();
      tips.flyMsg(text(101138) + text(102078));
    });
    for (const event of [PET_ADVANCE_GRADE, PET_AWAKE]) this.addEvt(event, () => this.pedestal_pet.grow());
  }

  override receive({ idex = 0, pageIdx = 1, petList = [], params }: Opening, sysID?: number): void {
    const heroes = petmanager.instance;
    const souls = sysID === ARTIFACT_GNIUS;
    if (souls) this.top_bar.setHelpCfg(ARTIFACT_GNIUS);
    const usual = souls ? [heroes.getOnePosPet()!] : heroes.getRoster();
    const empty = petList.length ? (params?.formations?.slice(0, idex).filter(({ petID }) => !petID).length ?? 0) : 0;
    this.#opener = params;
    this.#open(petList.length ? petList : usual, idex - empty, pageIdx - 1);
  }

  #open(heroes: readonly petdata[], index: number, page: number): void {
    this.heroList = heroes;
    this.#index = Math.max(0, Math.min(index, heroes.length - 1));
    const isAlone = heroes.length < 2;
    this.btn_left.node.active = this.btn_right.node.active = this.lv_petIcon.active = !isAlone;
    if (heroes.length) this.#showHero(page);
    else {
      tips.flyMsg(text(101291));
      scenemanager.instance.returnToRecordPreview();
    }
  }

  /** Shows another hero, on the same page if he has it. */
  setIdex(index: number): void {
    if (index === this.#index) return;
    this.#index = index;
    this.#showHero(this.tabs_pages.getCurTabIdx());
  }

  /** Removes heroes whom the player no longer has. */
  override renew(): void {
    const isHere = (hero: petdata) => petmanager.instance.getPetBySvrID(hero.getID()) === hero;
    this.#open(this.heroList.filter(isHere), this.#index, this.tabs_pages.getCurTabIdx());
  }

  protected override isMarked(page: number): boolean {
    const hero = this.heroList[this.#index];
    return page === PET_AWAKE_CONTENT && !!hero?.hasJoined && canAwaken(hero);
  }

  protected override subject(): petdata {
    return this.heroList[this.#index];
  }

  #showHero(page: number): void {
    const hero = this.subject();
    const { spineCode, instruction, deviation, baseQuality } = hero.getBase();
    this.#model.show(hero.hasJoined ? spineCode : '');
    this.node_player.active = !hero.hasJoined;
    this.img_job.picture = `ui/tag/${baseQuality}`;
    this.text_job.text = deviation;
    const lines = instruction.split(/[，。]/);
    for (const [i, line] of this.node_saying.parts(TextBase).entries()) line.text = lines[i] ?? '';
    this.#showStrength();
    this.onPress(this.power_hero.btn_info, () =>
      tips.showAttrFullTip({ getBase: () => hero.getBase(), getAttr: () => hero.getSumAttr() }),
    );
    this.#showTabs();
    const { tabs_pages: strip } = this;
    strip.gotoTab(strip.getTabButton(page) && !strip.getBtnTabIsGray(page) ? page : 0, true);
  }

  /** The awakening page is grey until the hero has the grade for it; the page itself tells why. */
  #showTabs(): void {
    const hero = this.subject();
    const pages = pagesOf(hero);
    this.setTabs(pages);
    const isEarly = hero.hasJoined && hero.getBigGrade() < setting('lock_pet_star_lv');
    if (isEarly) this.tabs_pages.setBtnTabShowGray(pages.indexOf(PET_AWAKE_CONTENT), true);
  }

  #showStrength(): void {
    const hero = this.subject();
    const { name, quality } = hero.getBase();
    this.text_topname.text = name;
    this.text_topname.color = uihelper.instance.getLabelColorByQuality(quality, 1);
    this.text_grade.text = hero.getBigGrade() ? `+${hero.getBigGrade()}` : '';
    this.power_hero.show(hero.getSumAttr());
    this.lv_petIcon.show(this.heroList, c_icon, (icon, one, i) => {
      icon.setItem(one);
      icon.showPetBottom();
      icon.setChecked(one === hero);
      icon.enableIconClick(() => this.setIdex(i));
    });
  }

  override redraw(): void {
    if (!this.heroList.length) return;
    this.#showStrength();
    this.#showTabs();
  }
}

/** The protagonist only has the page of the war souls. Companions have the others; their bonds come with awakenings. */
function pagesOf(hero: petdata): number[] {
  const hasBonds = hero.getAwake() >= setting('lock_pet_destiny_lv');
  return Object.keys(TABS[PET_GENIUS])
    .map(Number)
    .filter((id) => systemmanager.instance.isThere(id) && hero.hasJoined === (id !== PET_ARTIFACT_CONTENT))
    .filter((id) => id !== PET_DESTINY || hasBonds);
}
