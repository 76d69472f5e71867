import { accountcell } from '#channel/account/accountcell';
import { agreed } from '#channel/login/consent';
import { lockLogin, returnPresses } from '#channel/login/loginbutton';
import { sdkmanager } from '#channel/sdkmanager';
import { eventmanager } from '#data/events/eventmanager';
import type { Node } from '#engine/node';
import type { EditBox } from '#engine/text/editbox';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { httpproxy } from '#net/account/httpproxy';
import { logindata } from '#net/account/logindata';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

export const ACCOUNT_HEIGHT = 76;

/** Logs a saved account in, or leads to another one and to the registration. */
export class loginandregister extends basecomponent {
  btn_login!: Button;
  btn_register!: Button;
  btn_id!: Button;
  text_id!: Label;
  node_arrow!: Node;
  edit_password!: EditBox;
  node_choose!: Node;
  lv_accounts!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_login, this.#login);
    returnPresses(this.edit_password, this.btn_login);
    this.onPress(this.btn_register, this.#register);
    this.onPress(this.btn_id, () => this.#choose(!this.node_choose.active));
  }

  override onEnable(): void {
    super.onEnable();
    this.#choose(false);
  }

  #showAccount(): void {
    const { nowid, password } = logindata.instance;
    this.text_id.text = nowid;
    this.edit_password.text = password;
    this.btn_login.active = !!nowid;
    this.edit_password.active = !!nowid;
  }

  /** Opens or closes the list of saved accounts. */
  #choose(open: boolean): void {
    this.node_choose.active = open;
    this.node_arrow.angle = open ? 180 : 0;
    this.#showAccount();
    if (!open) return;
    const login = logindata.instance;
    const rows = [...login.nowidarr, ''];
    // High enough to cover the buttons below it completely.
    this.node_choose.height = Math.max(rows.length, 3) * ACCOUNT_HEIGHT + 12;
    this.lv_accounts.show(rows, accountcell, (cell, name) => {
      const pick = () => {
        httpproxy.instance.cancelLogin();
        if (name) login.updateNowId(name);
        this.#choose(false);
        if (!name) this.#otherAccount();
      };
      cell.fill(name, pick, () => {
        httpproxy.instance.cancelLogin();
        login.deleteId(name);
        this.#choose(false);
        if (!login.nowid) eventmanager.getInstance().emit('show_loginandregister');
      });
    });
  }

  #otherAccount(): void {
    eventmanager.getInstance().emit('show_rigsterLayer');
  }

  #login(): void {
    const { text, placeholder } = this.edit_password;
    if (!text) {
      tipsmanager.instance.flyMsg(placeholder);
      return;
    }
    if (!agreed()) return;
    lockLogin(this.btn_login);
    logindata.instance.password = text;
    httpproxy.instance.loginLoginServer();
  }

  #register(): void {
    if (!sdkmanager.instance.getIsBusiness()) {
      this.#otherAccount();
      return;
    }
    tipsmanager.instance.showRegisterTip((form: Record<string, string>) => {
      const login = logindata.instance;
      login.useAccount(form.aname, form.passwd);
      login.setRegisterParam(form);
      httpproxy.instance.loginLoginServer();
      this.#showAccount();
    });
  }
}
