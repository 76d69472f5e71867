import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { DESIGN } from '#engine/engine';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import { node, part, richtext, sprite } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import { noticeText } from '#main/notices/noticetext';
import { colour, darkOutline } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

/** Units a second, and seconds before a line moves. */
const SPEED = 120;
const PAUSE = 0.1;
/** Room between two lines, and the position of a line's end at which the strip is hidden. */
const SPACE = 120;
const GONE = -20;
/** Distance from the screen's top: on the idle map, on other screens, and below the life bars of a battle. */
const [HOME, ELSEWHERE, BATTLE] = [141, 82, 152];
const battles: readonly number[] = [SYS_VIEW_ENUM.BATTLE, SYS_VIEW_ENUM.GatherView];
const HEIGHT = 34;
/** Width on the idle map, between the menus at the sides. */
const BETWEEN = 500;

/**
 * Shows the servers' notices one after another: first those of the game masters, then the newest of the others. Battles
 * show only those of the game masters.
 */
export class broadcastmanager extends basecomponent {
  node_broadcast!: Node;
  /** Waiting notices by type; type 1 has index 0. */
  readonly #waiting: string[][] = [[], []];
  #line: Node | undefined;
  #isInBattle = false;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.BROADCAST_GET_MSG, (notice) => this.#waiting[notice.typ - 1]?.push(noticeText(notice)));
    this.addEvt(UI_EVT.CHANGE_VIEW, ({ sysData }) => {
      this.#isInBattle = battles.includes(sysData.sysID);
      const isHome = sysData.sysID === SYS_VIEW_ENUM.ONHOOK;
      const widget = this.node.getComponent(Widget)!;
      widget.top = this.#isInBattle ? BATTLE : isHome ? HOME : ELSEWHERE;
      widget.apply();
      this.node_broadcast.width = isHome ? BETWEEN : DESIGN.width;
      this.node_broadcast.x = -this.node_broadcast.width / 2;
    });
  }

  override update(): void {
    const end = this.#line?.valid ? this.#line.x + this.#line.width : -Infinity;
    if (end < this.node_broadcast.width - SPACE) this.#next();
    this.node_broadcast.active = !!this.#line?.valid && this.#line.x + this.#line.width >= GONE;
  }

  #next(): void {
    const [game, masters] = this.#waiting;
    const words = masters.pop() ?? (this.#isInBattle ? undefined : game.pop());
    if (!words) return;
    const line = this.node_broadcast.add(written(words));
    line.x = this.node_broadcast.width;
    this.#line = line;
    const way = line.width + DESIGN.width + 100;
    tween(line)
      .delay(PAUSE)
      .by(way / SPEED, { x: -way })
      .call(() => line.destroy())
      .start();
  }
}

const written = (words: string): Node =>
  richtext('text_broadcast', words, {
    at: [DESIGN.width, 0],
    anchor: [0, 0.5],
    fontSize: 22,
    bold: true,
    color: colour.straw,
    outline: darkOutline,
  });

/** It takes no touches. */
export const broadcastStrip = (): Node =>
  node(
    'broadcast',
    { size: [DESIGN.width, HEIGHT], with: [part(broadcastmanager), part(Widget, { to: 'screen', top: HOME })] },
    node(
      'node_broadcast',
      { at: [-DESIGN.width / 2, 0], anchor: [0, 0.5], size: [DESIGN.width, HEIGHT], active: false, with: part(Clip) },
      sprite('', 'ui/mask/dim', { at: [DESIGN.width / 2, 0], size: [DESIGN.width, HEIGHT], opacity: 190 }),
    ),
  );
