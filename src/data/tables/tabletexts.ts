import { tablestore } from '#data/tables/tablestore';
import { chineseNumeral, format } from '#data/tools/format';

/** Interface texts, texts of the tables, and the names and values of attributes. */
export class tabletexts extends tablestore {
  /** An interface text with `args` in its places; the id itself if there is no such text. */
  getTextByID(id: number | string, ...args: unknown[]): string {
    const texts = this.getData('textnode');
    if (!texts) console.log('no textnode:', id);
    const row = texts?.[Number(id)];
    return row ? format(withBreaks(row.value), args) : String(id);
  }

  /** A text of the tables; the id itself, unchanged, if there is no such text. */
  getConfigTextByID<Id extends number | string>(id: Id, args?: readonly unknown[]): string | Id {
    const row = this.getData('configtextnode')?.[Number(id)];
    if (!row) return id;
    return args?.length ? format(withBreaks(row.value), args) : withBreaks(row.value);
  }

  /** "700001+700002" becomes the two texts, joined. */
  splitConfigText(text: string): string {
    const ids = text.split('+').filter(Number);
    const texts = ids.map((id) => this.getConfigTextByID(id)).filter((found, i) => found !== ids[i]);
    return texts.join('') || text;
  }

  /** The title of a realm: 筑基中期四重. */
  getState(phase: number, stageBig: number, stageSmall: number): string {
    const text = (id: number) => this.getTextByID(id);
    const word = text(160000 + (phase >= 1 && phase <= 12 ? phase - 1 : 0));
    const stage = stageBig >= 1 && stageBig <= 5 ? text(160100 + stageBig - 1) : '';
    return word + stage + (stageSmall > 0 ? chineseNumeral(stageSmall, text) + text(170000) : '');
  }

  getEffectTypeStr(attrId: number): string {
    return this.getData('effecttype')?.[attrId]?.name || String(attrId);
  }

  /** The value as players read it: 150 is "1.5%" for an attribute in percent. */
  getAttrChangeStr(attrId: number, value: number): string {
    return this.getData('effecttype')?.[attrId]?.descPercent === 1 ? `${value / 100}%` : String(value);
  }

  getAttrStr(attrId: number, value: number, separator = '  + '): string {
    return this.getEffectTypeStr(attrId) + separator + this.getAttrChangeStr(attrId, value);
  }

  getAttrFactor(attrId: number): number {
    return this.getData('effecttype')?.[attrId]?.factor || 0;
  }
}

/** A cell with nothing but digits may have become a number. */
const withBreaks = (text: string | number) => String(text).replace(/\\n/g, '\n');
