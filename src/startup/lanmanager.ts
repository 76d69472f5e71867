import { device } from '#engine/platform/device';
import { storage } from '#engine/platform/storage';
import { LanCfg, LanCode } from '#startup/lancfg';
import { configEnum } from '#startup/urlconfig';

const KEY = 'lanCode';

/** The language of this run. */
export class lanmanager {
  static readonly instance = new lanmanager();
  #code = LanCode.zhcn;

  get lanCode(): LanCode {
    return this.#code;
  }

  get curLanCfg() {
    return LanCfg[this.#code];
  }

  /** The stored language while the channel offers it, else the default one. */
  init(): void {
    const stored = storage.get(KEY) as LanCode | null;
    this.#code = stored && this.#offered.includes(stored) ? stored : this.getDefaultLan();
    storage.set(KEY, this.#code);
  }

  /** The channel's first language, unless the device's own one is offered too. */
  getDefaultLan(): LanCode {
    const offered = this.#offered;
    const { languageCode, language } = device;
    const wished = { 'zh-cn': LanCode.zhcn, 'zh-tw': LanCode.zhtw }[languageCode] ?? LanCode[language as LanCode];
    return offered.includes(wished) ? wished : (offered[0] ?? LanCode.zhcn);
  }

  changeLan(code: LanCode): void {
    if (code === this.#code) return;
    storage.set(KEY, code);
    device.restart();
  }

  get #offered(): LanCode[] {
    return (configEnum.getGameConfig()?.lan ?? []).filter((code) => code in LanCfg);
  }
}
