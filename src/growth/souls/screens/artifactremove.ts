import { commondefine } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import { SOUL_EXPERIENCE } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { choicebutton } from '#equipment/altar/choicebutton';
import type { artifactdata } from '#growth/souls/artifactdata';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { layer_artifactinfo } from '#growth/souls/screens/layer_artifactinfo';
import { soulcell } from '#growth/souls/screens/soulcell';
import { typeNames } from '#growth/souls/screens/soultexts';
import { Server } from '#net/link/csdefmanager';
import { countOf, recordOf } from '#ui/icons/recordof';
import type { pxlistview } from '#ui/lists/pxlistview';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { uihelper } from '#ui/uihelper';
import { basepagecontent } from '#ui/views/basepagecontent';

const { ARTIFACT_EXP_1, ARTIFACT_EXP_4 } = commondefine;
const db = clientdb.instance;
const tips = tipsmanager.instance;
/** Filter for stones; 1 and 2 are the types of war souls. */
const STONES = 3;
const QUALITIES = [3, 4, 5, 6] as const;
/** From this quality on the player has to confirm. */
const RARE = 5;

interface Entry {
  /** A war soul's server id, or a stone's item id. */
  id: number;
  kind: number;
  quality: number;
  /** Experience that it brings, a stone's whole stack. */
  worth: number;
  soul?: artifactdata;
}

/** Turns war souls that nobody wears, and stones that hold experience, into experience. */
export class artifactremove extends basepagecontent {
  choice_kind!: choicebutton;
  choice_quality!: choicebutton;
  lv_souls!: pxlistview;
  text_getnum!: Label;
  text_artifactnum!: Label;
  btn_onekey!: Button;
  btn_comp!: Button;
  /** A war soul's card, with its lock. */
  node_look!: Node;
  node_card!: Node;
  btn_away!: Button;
  #entries: Entry[] = [];
  readonly #chosen = new Set<number>();

  override onLoad(): void {
    super.onLoad();
    const begin = () => {
      this.#chosen.clear();
      this.#look();
      this.updatePage();
    };
    this.choice_kind.changed = begin;
    this.choice_quality.changed = () => this.#choose(({ quality }) => quality <= this.#most);
    this.onPress(this.btn_onekey, () => this.#choose(() => true));
    this.btn_comp.onClick(() => this.#decompose());
    this.btn_away.onClick(() => this.#look());
    this.addEvt(NET_EVT.ARTIFACT_DECOMPOSE, () => {
      tips.flyMsg(text(204066));
      begin();
    });
  }

  override redraw(): void {
    const all = [...stones(), ...souls()];
    this.choice_kind.show([text(204216), ...typeNames().slice(1), text(204086)], this.choice_kind.chosen);
    const { getWordByQuality } = uihelper.instance;
    const upTo = QUALITIES.map((quality) => `${getWordByQuality(quality)}${text(411508)}`);
    this.choice_quality.show([text(411506), ...upTo], this.choice_quality.chosen);
    const { chosen: kind } = this.choice_kind;
    this.#entries = all.filter((entry) => !kind || entry.kind === kind);
    for (const { id, soul } of all) if (soul?.isLocked) this.#chosen.delete(id);
    this.#draw();
  }

  /** The highest quality that the button chooses; 0: none. */
  get #most(): number {
    const { chosen } = this.choice_quality;
    return chosen ? QUALITIES[chosen - 1] : 0;
  }

  #choose(isWanted: (entry: Entry) => boolean): void {
    this.#chosen.clear();
    for (const entry of this.#entries) {
      if (!entry.soul?.isLocked && isWanted(entry)) this.#chosen.add(entry.id);
    }
    this.#look();
    this.#draw();
  }

  #draw(): void {
    this.lv_souls.show(this.#entries, soulcell, (cell, entry) => {
      const { id, soul } = entry;
      const isChosen = this.#chosen.has(id);
      if (soul) cell.setData(soul, () => this.#touch(entry), isChosen);
      else cell.setThing(recordOf(id)!, countOf(id), () => this.#touch(entry), isChosen);
    });
    const chosen = this.#entries.filter(({ id }) => this.#chosen.has(id));
    const gain = chosen.reduce((sum, { worth }) => sum + worth, 0);
    const { name } = db.getData('item')![SOUL_EXPERIENCE];
    this.text_getnum.text = `${name}: +${commontool.instance.intToString(gain)}`;
    this.text_artifactnum.text = `${text(204052)}: ${chosen.length}/${this.#entries.length}`;
  }

  /** A tap chooses a war soul and shows its card, where the player can lock or unlock it. */
  #touch({ id, soul }: Entry): void {
    if (!soul?.isLocked && !this.#chosen.delete(id)) this.#chosen.add(id);
    this.#look(soul?.isLocked || this.#chosen.size ? soul : undefined);
    this.#draw();
  }

  #look(soul?: artifactdata): void {
    this.node_look.active = !!soul;
    if (soul) this.node_card.getComponent(layer_artifactinfo)!.setData(soul);
  }

  #decompose(): void {
    const shown = this.#entries.filter(({ id }) => this.#chosen.has(id));
    const send = () => {
      audiomanager.instance.playEffect(AudioConfig.UI_DIANJI_2);
      Server.Artifact.decompose(shown.map(({ id }) => String(id)));
    };
    const rare = shown.filter(({ soul, quality }) => soul && quality >= RARE).length;
    if (!shown.length) tips.refuse(text(204096));
    else if (!rare) send();
    else {
      const go = (button: number) => button === 2 && send();
      tips.showConfirm(go, null, `所选之中有${rare}件橙色或更高品质的战魂，分解后无法找回。是否继续？`);
    }
  }
}

function stones(): Entry[] {
  const ids = Array.from({ length: ARTIFACT_EXP_4 - ARTIFACT_EXP_1 + 1 }, (_, i) => ARTIFACT_EXP_1 + i);
  return ids
    .filter((id) => countOf(id) > 0)
    .map((id) => {
      const { quality, effect } = db.getData('item')![id];
      return { id, quality, kind: STONES, worth: effect * countOf(id) };
    });
}

/** The lowest quality first. */
function souls(): Entry[] {
  const free = artifactmanager.instance.getNorArtifactList();
  return artifactmanager.instance.sortArtifact(free, true).map((soul) => {
    const { quality, type: kind } = soul.getBase();
    return { id: soul.getID(), kind, quality, worth: soul.worth, soul };
  });
}
