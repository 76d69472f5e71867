import { agreed } from '#channel/login/consent';
import { lockLogin } from '#channel/login/loginbutton';
import { sdkmanager } from '#channel/sdkmanager';
import type { Button } from '#engine/touch/button';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Where the channel asks for the account: lets it ask again. */
export class channellogin extends basecomponent {
  btn_login!: Button;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_login, () => {
      if (!agreed()) return;
      lockLogin(this.btn_login);
      sdkmanager.instance.sdkClassLogin();
    });
  }
}
