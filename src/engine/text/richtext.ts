import { TextBase } from '#engine/text/textbase';
import type { Span } from '#engine/text/textlayout';

/** Makes text from outside harmless inside rich text. */
export function escapeText(text: string): string {
  return text.replace(/[&<>]/g, (char) => (char === '&' ? '&amp;' : char === '<' ? '&lt;' : '&gt;'));
}

const ENTITIES: Record<string, string> = { '&lt;': '<', '&gt;': '>', '&amp;': '&', '&quot;': '"', '&apos;': "'" };

/** Text with `<color=#rrggbb>`, `<outline color=#rrggbb width=n>`, `<b>` and `<br/>`; other tags stay as text. */
export class RichText extends TextBase {
  protected spans(): Span[] {
    const look: Omit<Span, 'text'>[] = [{ color: this.color, bold: this.bold, outline: this.outline }];
    const spans: Span[] = [];
    const parts = this.text.split(/(<\/?(?:color|outline|b|br)(?:[ =][^<>]*|\/)?>)/i);
    parts.forEach((part, i) => {
      const now = look[look.length - 1];
      if (i % 2 === 0) {
        const text = part.replace(/&(?:lt|gt|amp|quot|apos);/g, (entity) => ENTITIES[entity]);
        if (text) spans.push({ ...now, text });
        return;
      }
      const tag = part.toLowerCase();
      if (tag.startsWith('<br')) spans.push({ ...now, text: '\n' });
      else if (tag.startsWith('</')) {
        if (look.length > 1) look.pop();
      } else if (tag.startsWith('<b>')) look.push({ ...now, bold: true });
      else {
        const hex = /color\s*=\s*["']?#?([0-9a-f]{6})/.exec(tag)?.[1];
        const color = hex ? Number.parseInt(hex, 16) : undefined;
        if (tag.startsWith('<color')) look.push({ ...now, color: color ?? now.color });
        else {
          const width = Number(/width\s*=\s*["']?([\d.]+)/.exec(tag)?.[1] ?? 1);
          look.push({ ...now, outline: { color: color ?? 0, width } });
        }
      }
    });
    return spans;
  }

  /** Lines break at this width; 0 leaves them whole. */
  get maxWidth(): number {
    return this.overflow === 'wrap' ? this.node.width : 0;
  }
  set maxWidth(value: number) {
    if (value > 0) this.node.width = value;
    this.overflow = value > 0 ? 'wrap' : 'none';
  }
}
