import { sdkmanager } from '#channel/sdkmanager';
import { ask } from '#data/ask';
import { CHAT_MSG, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import type { EditBox } from '#engine/text/editbox';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { chatlist } from '#social/chat/chatlist';
import { type ChatMessage, chatmanager, kChatMsgTypeSystem } from '#social/chat/chatmanager';
import { caption } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { c_uitablist } from '#ui/views/c_uitablist';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/chat/chattip': chattip;
  }
}

/** Seconds between two lines of a player. */
const PAUSE = 8;

const chat = chatmanager.instance;
const tips = tipsmanager.instance;

/** What players say in the world and on their server, and a field to say something. */
export class chattip extends basetip {
  tabs_title!: c_uitablist;
  node_notice!: Node;
  text_notice!: Label;
  node_lists!: Node;
  btn_newest!: Button;
  edit_msg!: EditBox;
  btn_send!: Button;
  #lists: chatlist[] = [];
  #tab = 0;
  /** Seconds until the player may speak again. */
  #wait = 0;

  override onLoad(): void {
    super.onLoad();
    this.#lists = this.node_lists.parts(chatlist);
    for (const { node } of this.#lists) node.on('scrolling', this.#hint, this);
    this.tabs_title.setTabTitleList([204291, 204290]);
    this.tabs_title.setTabClickFunc((tab) => this.#open(tab));
    this.edit_msg.text = chat.draft;
    this.edit_msg.node.on('text-changed', (draft) => (chat.draft = draft), this);
    this.onPress(this.btn_newest, () => this.#list.toEnd());
    this.onPress(this.btn_send, this.#submit);
    this.addEvt(CHAT_MSG.MESSAGE, this.#add);
    this.addEvt(CHAT_MSG.DRAFT, () => (this.edit_msg.text = chat.draft));
    this.addEvt(UI_EVT.ON_ENTER_BACKGROUND, this.hide);
    chat.isWatched = true;
    this.tabs_title.gotoTab(0);
  }

  override hide(): void {
    if (this.valid) this.#list.leave();
    super.hide();
  }

  override onDestroy(): void {
    chat.isWatched = false;
    super.onDestroy();
  }

  override update(dt: number): void {
    if (!this.#wait) return;
    this.#wait = Math.max(0, this.#wait - dt);
    if (this.#wait) caption(this.btn_send, this.#wait.toFixed(1));
    else this.#letSend(true);
  }

  // --- reading

  get #list(): chatlist {
    return this.#lists[this.#tab];
  }

  #open(tab: number): void {
    if (this.#list.node.active) this.#list.leave();
    this.#tab = tab;
    for (const list of this.#lists) list.node.active = list === this.#list;
    this.#list.open();
    this.#showNotice();
    this.#noteRead();
  }

  #add({ data: { msgType, senderID } }: { data: ChatMessage }): void {
    if (msgType === this.#list.channel) this.#list.add(senderID === ask.roleID());
    this.redrawSoon();
  }

  override redraw(): void {
    this.#showNotice();
    this.#list.showAdded();
    this.#noteRead();
  }

  /** Shows the newest message of the servers themselves above the lines; without one the lines have its room. */
  #showNotice(): void {
    const notice = chat.getMessages(kChatMsgTypeSystem).at(-1);
    this.node_notice.active = !!notice;
    this.text_notice.text = notice?.message ?? '';
    this.#list.setBefore(notice ? this.node_notice.height + 6 : 0);
  }

  #noteRead(): void {
    this.#hint();
    for (const type of [this.#list.channel, kChatMsgTypeSystem]) chat.markRead(type);
    for (const [i, { channel }] of this.#lists.entries()) {
      this.tabs_title.redPointActive(i, chat.isMsgUnread(channel));
    }
    eventmanager.getInstance().emit(CHAT_MSG.READ_STATUS);
  }

  /** Shows the button to the newest line while that is out of view. */
  #hint(): void {
    this.btn_newest.node.active = !this.#list.isAtEnd;
  }

  // --- speaking

  #submit(): void {
    const line = this.edit_msg.text;
    if (!line.trim()) {
      tips.flyMsg(text(200035));
      return;
    }
    this.#letSend(false);
    judge(line, (isAllowed) => {
      if (!this.valid) return;
      if (!isAllowed) tips.flyMsg(text(204024));
      if (isAllowed && this.#send(line)) this.#wait = PAUSE;
      else this.#letSend(true);
    });
  }

  /** Without a link the line stays in the field. */
  #send(line: string): boolean {
    const isSent = chat.send(this.#list.channel, line);
    if (isSent) this.edit_msg.text = chat.draft = '';
    else tips.flyMsg(text(100073));
    return isSent;
  }

  #letSend(can: boolean): void {
    this.btn_send.interactable = can;
    this.btn_send.node.getComponent(Sprite)!.grey = !can;
    if (can) caption(this.btn_send, text(200089));
  }
}

/** Whether a line may be said: the channel decides, or the client by the characters that count. */
function judge(line: string, answer: (isAllowed: boolean) => void): void {
  const sdk = sdkmanager.instance;
  const { checkSensitiveWords, filterWords } = commontool.instance;
  if (sdk.getIsMsgCheck()) sdk.checkMsgBySdk(line, answer);
  // A line of signs alone, like emoji, is always allowed.
  else if (!sdk.checkSensitiveWordsInClient() || !filterWords(line, 1)) answer(true);
  else checkSensitiveWords(line, ({ isOk }) => answer(isOk));
}
