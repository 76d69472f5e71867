import { agreed } from '#channel/login/consent';
import { lockLogin, returnPresses } from '#channel/login/loginbutton';
import { sdkmanager } from '#channel/sdkmanager';
import { eventmanager } from '#data/events/eventmanager';
import type { EditBox } from '#engine/text/editbox';
import type { Button } from '#engine/touch/button';
import { httpproxy } from '#net/account/httpproxy';
import { logindata } from '#net/account/logindata';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** Login with name and password; an unknown name creates a new account. */
export class loginwithpassword extends basecomponent {
  edit_name!: EditBox;
  edit_password!: EditBox;
  btn_login!: Button;
  btn_close!: Button;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_login, this.#login);
    this.edit_name.node.on('returned', () => this.edit_password.focus());
    returnPresses(this.edit_password, this.btn_login);
    this.onPress(this.btn_close, () => eventmanager.getInstance().emit('show_loginandregister'));
  }

  override onEnable(): void {
    super.onEnable();
    this.btn_close.active = !!logindata.instance.nowid || sdkmanager.instance.getIsBusiness();
  }

  override onDisable(): void {
    this.edit_name.text = '';
    this.edit_password.text = '';
  }

  #login(): void {
    const missing = [this.edit_name, this.edit_password].find(({ text }) => !text.trim());
    if (missing) {
      tipsmanager.instance.flyMsg(missing.placeholder);
      return;
    }
    if (!agreed()) return;
    lockLogin(this.btn_login);
    logindata.instance.useAccount(this.edit_name.text.trim(), this.edit_password.text);
    httpproxy.instance.loginLoginServer();
  }
}
