import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { openFor } from '#data/tools/calendar';
import { button } from '#engine/build';
import type { Node } from '#engine/node';
import { node, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { landWindow, type landwindow } from '#main/landscape/landwindow';
import { landOf } from '#modes/artifactcopy/artifactcopy';
import { colour, heading, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';
import { type clock, clockPill } from '#ui/rewards/clock';
import { closingTime, shortTime } from '#ui/rewards/timeleft';
import { uihelper } from '#ui/uihelper';

const [WIDTH, HEIGHT] = [340, 196];
const LEFT = 18 - WIDTH / 2;

const realms = artifactmanager.instance;

/** One of the secret realms: how far the player is there, and who keeps guard for him. */
export class artifactcopyitem extends basecomponent {
  window_land!: landwindow;
  text_name!: Label;
  text_stage!: Label;
  text_open!: Label;
  node_explore!: Node;
  clock_explore!: clock;

  setData({ id, name, weekday, openDesc }: Row<'artifactmap'>, enter: () => void): void {
    const stage = realms.stageShown(id);
    const isOpen = openFor(weekday, ask.serverTime()) > 0;
    this.window_land.show(landOf(stage), clientdb.instance.getData('pet')![stage.petId].spineCode, isOpen);
    this.text_name.text = name;
    this.text_stage.text = text(203659, stage.difficulty);
    this.text_stage.color = uihelper.instance.getLabelColorByQuality(stage.quality, 1);
    this.text_open.text = isOpen ? closingTime(weekday) : openDesc;
    const until = realms.guardedUntil(id);
    this.node_explore.active = until > 0;
    this.clock_explore.show(() => (until > ask.serverTime() ? `${text(204072)} ${shortTime(until)}` : text(190028)));
    showRedPoint(this.node, [WIDTH / 2 - 10, HEIGHT / 2 - 10], until > 0 && until <= ask.serverTime());
    this.onPress(this.node, enter);
  }
}

export const realmWindow = (): Node =>
  button(
    'artifactcopyitem',
    { size: [WIDTH, HEIGHT], zoom: 1.03, with: part(artifactcopyitem) },
    landWindow('window_land', { size: [WIDTH, HEIGHT] }, { at: [92, -72], scale: 0.62 }),
    heading('text_name', '', { at: [LEFT, 58], anchor: [0, 0.5], size: [210, 44], fontSize: 34 }),
    nightText('text_stage', '', { at: [LEFT, 20], anchor: [0, 0.5], fontSize: 26, bold: true }),
    nightText('text_open', '', { at: [LEFT, -14], anchor: [0, 0.5], fontSize: 20, bold: true, color: colour.straw }),
    node('node_explore', { at: [-38, -72] }, clockPill('clock_explore', { width: 250 })),
  );
