import type { Setting } from '#data/tables/rows';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { grid } from '#engine/build';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { instantiate, node } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { ScrollView } from '#engine/touch/scrollview';
import { CAMPS } from '#heroes/hero/camps';
import { companions } from '#heroes/hero/jades';
import { petmanager } from '#heroes/hero/petmanager';
import { heroCard, herocard } from '#heroes/roster/herocard';
import { playerdata } from '#main/player/playerdata';
import { paperText, sheet } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';
import type { c_uitablist } from '#ui/views/c_uitablist';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/genius/pethandbooktip': pethandbooktip;
  }
}

/** The camps in the order of the tabs, with their names. */
const PAGES = [[4, 204120] as const, ...CAMPS.map((name, i) => [i + 1, name] as const)];

/** Player levels from which the book shows the highest qualities. */
const OPENING: Record<number, Setting | undefined> = { 6: 'pet_picture_open1', 7: 'pet_picture_open2' };

/** All heroes of a camp by quality; those who haven't joined yet are grey. */
export class pethandbooktip extends basetip {
  tabs_pages!: c_uitablist;
  text_progress!: Label;
  bar_progress!: ProgressBar;
  sv_groups!: ScrollView;
  /** Camps without heroes have no page. */
  #camps = PAGES.filter(([camp]) => heroesOf(camp).length);

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.tabs_pages.setTabTitleList(this.#camps.map(([, name]) => name));
    this.tabs_pages.setTabClickFunc((index) => this.#turn(index));
    this.tabs_pages.gotoTab(0);
  }

  #turn(index: number): void {
    const [camp, name] = this.#camps[index];
    const listed = heroesOf(camp);
    const collected = new Set(petmanager.instance.getRoster().map((hero) => hero.getBase().ID));
    const countOf = (heroes: readonly Row<'pet'>[]) =>
      `(${heroes.filter(({ ID }) => collected.has(ID)).length}/${heroes.length})`;
    this.text_progress.text = text(204282, text(name)) + countOf(listed);
    this.bar_progress.progress = listed.filter(({ ID }) => collected.has(ID)).length / listed.length;

    const { content } = this.sv_groups;
    content.destroyChildren();
    const qualities = [...new Set(listed.map(({ quality }) => quality))].sort((a, b) => b - a);
    for (const quality of qualities) {
      const group = listed.filter((hero) => hero.quality === quality);
      const title = text(204281, uihelper.instance.getWordByQuality(quality)) + countOf(group);
      const cards = group.map((hero) => this.#card(hero, collected.has(hero.ID)));
      content.add(shelf(title, uihelper.instance.getLabelColorByQuality(quality), cards));
    }
    content.getComponent(Layout)!.apply();
    this.sv_groups.scrollToTop();
  }

  #card(hero: Row<'pet'>, isCollected: boolean): Node {
    const card = instantiate(heroCard);
    card.getComponent(herocard)!.portray(hero, !isCollected);
    this.onPress(card, () => tipsmanager.instance.showGeniusHandbookInfoTip(hero.ID));
    return card;
  }
}

const COLUMNS = 4;
const SIZE = [152, 212] as const;
const HEAD = 44;

/** Heroes of one quality, under its name. */
function shelf(title: string, color: number, cards: readonly Node[]): Node {
  const places = cards.map((card) => node('', { size: SIZE }, Object.assign(card, { scale: SIZE[0] / card.width })));
  const columns = Math.min(COLUMNS, cards.length);
  const height = HEAD + Math.ceil(cards.length / COLUMNS) * (SIZE[1] + 10);
  return sheet(
    '',
    [636, height],
    {},
    paperText('', title, { at: [0, height / 2 - 24], fontSize: 26, bold: true, color }),
    grid(
      '',
      { at: [0, height / 2 - HEAD], anchor: [0.5, 1], size: [columns * SIZE[0], 0], count: columns, spacingY: 10 },
      ...places,
    ),
  );
}

function heroesOf(camp: number): Row<'pet'>[] {
  const level = playerdata.instance.getLevel();
  const isTold = ({ quality }: Row<'pet'>) => level >= (OPENING[quality] ? setting(OPENING[quality]) : 0);
  return companions().filter((hero) => hero.camp === camp && isTold(hero));
}
