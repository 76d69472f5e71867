import { agreed } from '#channel/login/consent';
import { lockLogin } from '#channel/login/loginbutton';
import { sdkmanager } from '#channel/sdkmanager';
import type { Button } from '#engine/touch/button';
import { basecomponent } from '#ui/nodes/basecomponent';

/** For channels with a login of their own: the button starts it again. */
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
