import { exchangepage } from '#activity/exchange/exchangepage';

/** A shop that is open for some days. */
export class activity5 extends exchangepage {}
