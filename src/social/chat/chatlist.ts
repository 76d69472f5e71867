import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { stopTweens, tween } from '#engine/time/tween';
import { chatCell, chatcell } from '#social/chat/chatcell';
import { type ChatMessage, chatmanager } from '#social/chat/chatmanager';
import { DelegateType, type ListDelegate, pxlistview } from '#ui/lists/pxlistview';

const chat = chatmanager.instance;

/** How many of the last lines count as the end: if one of them is in view, the player reads along. */
const LAST = 3;
/** How far a new line rises, and in how many seconds. */
const [RISE, RISING] = [20, 0.15];

/** The first line in view of each channel that wasn't read to its end, for as long as the game runs. */
const places = new Map<number, ChatMessage>();

/** What was said in a channel. New lines come into view only where the player reads along; elsewhere he keeps his place. */
export class chatlist extends pxlistview {
  channel = 0;
  #count = 0;
  #follows = false;

  get #messages(): readonly ChatMessage[] {
    return chat.getMessages(this.channel);
  }

  /** Whether the player reads along. */
  get isAtEnd(): boolean {
    return this.getBottomItemIdx() >= this.#count - LAST;
  }

  /** Shows the line where the player has stopped reading, or the newest one. */
  open(): void {
    const place = places.get(this.channel);
    const row = place ? this.#messages.indexOf(place) : -1;
    this.#count = this.#messages.length;
    this.setDelegate(this.#rows);
    this.reload();
    this.scrollToItem(row < 0 ? this.#count - 1 : row);
  }

  /** Keeps so much room free above the first line. */
  setBefore(room: number): void {
    if (room === this.before) return;
    const { isAtEnd } = this;
    this.before = room;
    this.fit();
    if (isAtEnd) this.toEnd();
  }

  leave(): void {
    const first = this.#messages[this.getTopItemIdx()];
    if (first && !this.isAtEnd) places.set(this.channel, first);
    else places.delete(this.channel);
  }

  /** The channel has one more line. */
  add(isOwn: boolean): void {
    this.#follows ||= isOwn || this.isAtEnd;
    // The list was full: its oldest line is gone.
    if (this.#messages.length === this.#count) this.dropRows(1);
    this.#count = this.#messages.length;
  }

  /** Shows all lines that were added since the last call. */
  showAdded(): void {
    if (this.#follows) this.toEnd();
    else this.updateAllItems();
    const newest = this.getItemByIdx(this.#count - 1)?.content;
    if (newest && this.#follows) rise(newest);
    this.#follows = false;
  }

  toEnd(): void {
    this.scrollToItem(this.#count - 1);
  }

  readonly #rows: ListDelegate = (_, tag, row, item) => {
    if (tag === DelegateType.COUNT_TAG) return this.#messages.length;
    if (!item.content) item.content = instantiate(chatCell);
    const cell = item.content!;
    stopTweens(cell);
    cell.y = 0;
    cell.getComponent(chatcell)!.setData(this.#messages[row]);
    item.itemSize = cell;
    return item;
  };
}

function rise(line: Node): void {
  line.y = -RISE;
  tween(line).to(RISING, { y: 0 }, { ease: 'quadOut' }).start();
}
