import { sdkmanager } from '#channel/sdkmanager';
import { DIAMOND } from '#data/goods';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Sprite } from '#engine/picture/sprite';
import type { EditBox } from '#engine/text/editbox';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { EVERYBODY, joinText } from '#social/guild/guildjoin';
import { guildNameFault } from '#social/guild/guildname';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/guild/guildcreatetip': guildcreatetip;
  }
}

const tips = tipsmanager.instance;
const SYMBOLS = [1, 2, 3] as const;
/** The right button of a question. */
const YES = 2;

/** Asks for a new guild's name, its badge and who may join, and for its price. */
export class guildcreatetip extends basetip {
  input_name!: EditBox;
  btn_symbol_1!: Button;
  btn_symbol_2!: Button;
  btn_symbol_3!: Button;
  text_condition!: Label;
  btn_condition!: Button;
  img_diamond!: Sprite;
  text_cost!: Label;
  btn_cancel!: Button;
  btn_create!: Button;
  #symbol = 1;
  #condition = EVERYBODY;
  readonly #price = setting('guild_create_price_diamond');

  override onLoad(): void {
    super.onLoad();
    this.img_diamond.picture = uihelper.instance.getIconResByID(DIAMOND);
    this.text_cost.text = String(this.#price);
    for (const symbol of SYMBOLS) this.onPress(this[`btn_symbol_${symbol}`], () => this.#choose(symbol));
    this.#choose(this.#symbol);
    this.onPress(this.btn_cancel, this.hide);
    this.onPress(this.btn_create, this.#create);
    this.onPress(this.btn_condition, () =>
      tips.showGuildJoinConditionTip(this.#condition, (condition) => {
        this.#condition = condition;
        this.text_condition.text = joinText(condition);
      }),
    );
  }

  #choose(chosen: number): void {
    this.#symbol = chosen;
    for (const symbol of SYMBOLS) this[`btn_symbol_${symbol}`].node.find('chosen')!.active = symbol === chosen;
  }

  #create(): void {
    const name = this.input_name.text.replace(/[& ]/g, '');
    const fault = guildNameFault(name);
    if (fault) {
      tips.refuse(text(fault));
      return;
    }
    judge(name, (isAllowed) => {
      if (!this.valid) return;
      if (!isAllowed) tips.flyMsg(text(204024));
      else tips.showConfirm((button) => button === YES && this.#pay(name), text(200057), text(116048, this.#price));
    });
  }

  #pay(name: string): void {
    if (playerdata.instance.getDiamond() < this.#price) tips.showRechargeView();
    else Server.Alliance.create(encodeURIComponent(name), this.#symbol, this.#condition);
  }
}

/** Whether the channel allows a name, or the client's own list of words. */
function judge(name: string, answer: (isAllowed: boolean) => void): void {
  const sdk = sdkmanager.instance;
  if (sdk.getIsMsgCheck()) sdk.checkMsgBySdk(name, answer);
  else if (!sdk.checkSensitiveWordsInClient()) answer(true);
  else commontool.instance.checkSensitiveWords(name, ({ isOk }) => answer(isOk));
}
