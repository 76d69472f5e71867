import { exchangepage } from '#activity/exchange/exchangepage';

/** What a theme's tickets buy. */
export class themedisstore extends exchangepage {
  protected override readonly goneStand = 1;
}
