import { NET_EVT } from '#data/events/eventdef';
import { GOLD, SOUL_EXPERIENCE } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { TextBase } from '#engine/text/textbase';
import type { Button } from '#engine/touch/button';
import { type artifactdata, MINOR } from '#growth/souls/artifactdata';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { lineOf, minorLines, openLevels } from '#growth/souls/screens/soultexts';
import { Server } from '#net/link/csdefmanager';
import type { eftchangecell } from '#ui/attributes/eftchangecell';
import { colour } from '#ui/blocks';
import { burst } from '#ui/growth/burst';
import type { costlist } from '#ui/growth/costlist';
import { lacking, spendOn } from '#ui/growth/spend';
import type { c_icon } from '#ui/icons/c_icon';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/artifactuplvtip': artifactuplvtip;
  }
}

const db = clientdb.instance;
const tips = tipsmanager.instance;
const { ALTAR, ARTIFACT_COPY, ALTAR_SOULS } = SYS_VIEW_ENUM;

/** Raises a war soul's level for gold and experience; at some levels a minor attribute opens. */
export class artifactuplvtip extends basetip {
  icon_soul!: c_icon;
  text_name!: Label;
  text_lv!: Label;
  img_state!: Sprite;
  eft_main!: eftchangecell;
  node_minor!: Node;
  node_cost!: Node;
  costs_step!: costlist;
  btn_up!: Button;
  text_max!: Label;
  #artifact!: artifactdata;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    spendOn(this.btn_up, {
      allowed: () => !this.#lacksExperience(),
      costs: () => this.#price(),
      send: () => Server.Artifact.enhance(this.#artifact.getID()),
      repeats: true,
    });
    this.addEvt(NET_EVT.ARTIFACT_UPLV, () => this.#rose());
  }

  /** By the server's id. */
  override receive(id: number): void {
    this.#artifact = artifactmanager.instance.getMyArtifactByTypeID(id)!;
    this.redraw();
  }

  override redraw(): void {
    this.#draw(false);
  }

  /** Gold and experience for the next level; nothing at the highest one. */
  #price(): Cost[] {
    const quality = this.#artifact.getBase().quality as 3;
    const row = db.find('artifactlevel', { level: this.#artifact.getEnhance() + 1 });
    if (!row) return [];
    return [
      { itemId: GOLD, need: row[`useGold${quality}`] },
      { itemId: SOUL_EXPERIENCE, need: row[`useExp${quality}`] },
    ];
  }

  /** If experience is missing, the player can go and take war souls apart, or find new ones. */
  #lacksExperience(): boolean {
    if (!lacking(this.#price().slice(1))) return false;
    const go = (button: number) => {
      const scenes = scenemanager.instance;
      if (button === 1)
        scenes.changeViewBySysID(ALTAR, { pageIdx: systemmanager.instance.getPageIndex(ALTAR, ALTAR_SOULS) });
      else if (button === 2) scenes.changeViewBySysID(ARTIFACT_COPY);
    };
    tips.showConfirm(go, null, text(105030), text(102092), text(113021));
    return true;
  }

  #rose(): void {
    const artifact = this.#artifact;
    this.#draw(true);
    burst(this.icon_soul.node, 220);
    const opened = openLevels().indexOf(artifact.getEnhance());
    const attribute = opened < 0 ? undefined : artifact.getAttr()[MINOR[opened]];
    if (!attribute) return;
    this.btn_up.release();
    const { name, value } = lineOf(attribute);
    tips.flyMsg(`${text(204076)} ${name}${value}`);
    burst(this.node_minor.children[opened], 300);
  }

  #draw(grew: boolean): void {
    const artifact = this.#artifact;
    const { name } = artifact.getBase();
    const price = this.#price();
    const isLast = !price.length;
    this.icon_soul.setItem(artifact);
    this.icon_soul.setNoClicking();
    this.text_name.text = name;
    this.text_lv.text = `Lv.${artifact.getEnhance()}`;
    this.img_state.active = artifact.getPetID() > 0;
    const { mainAttr } = artifact.getAttr();
    if (mainAttr) {
      const next = isLast ? undefined : artifact.getAttr(artifact.getEnhance() + 1).mainAttr?.value;
      this.eft_main.setType(isLast ? 3 : 0);
      this.eft_main.setData({ type: mainAttr.type, cur: mainAttr.value, next }, grew);
    }
    for (const [i, line] of minorLines(artifact).entries()) {
      const label = this.node_minor.children[i].find('text_line')!.getComponent(TextBase)!;
      Object.assign(label, { text: line.name + (line.value ?? ''), color: line.color ?? colour.brown });
    }
    this.node_cost.active = !isLast;
    this.text_max.active = isLast;
    this.costs_step.show(price);
  }
}
