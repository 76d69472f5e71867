import { exchangepage } from '#activity/exchange/exchangepage';

/** A shop of some days. */
export class activity5 extends exchangepage {}
