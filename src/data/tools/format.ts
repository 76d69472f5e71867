/** Replaces "{0}", "{1}" ... by the values in the list, and "%d", "%s", "%.1f" ... in their order; "%%" becomes "%". */
export function format(text: string | number | undefined, list: readonly unknown[] = []): string {
  return places(text).replace(/\{(\d+)\}/g, (place, at) => {
    const value = list[at];
    return value === undefined || value === null ? place : String(value);
  });
}

/** Replaces "%d", "%s" ... by "{0}", "{1}" ... */
export function places(text: string | number | undefined): string {
  let count = 0;
  return String(text ?? '').replace(/%%|%[ds]|%[0.].{0,2}/gs, (found) => (found === '%%' ? '%' : `{${count++}}`));
}

/** 10 is 十, 15 is 一十五, 105 is 一百零五. */
export function chineseNumeral(value: number, textOf: (id: number) => string): string {
  const digit = (n: number) => textOf(140000 + n);
  if (value === 10) return textOf(140010);
  const group = (n: number) => {
    let out = '';
    let gap = false;
    for (const [unit, size] of [1000, 100, 10, 1].entries()) {
      const figure = Math.floor(n / size) % 10;
      if (figure) out += (gap ? digit(0) : '') + digit(figure) + (size > 1 ? textOf(140012 - unit) : '');
      gap = !figure && out !== '';
    }
    return out;
  };
  const groups: [number, string][] = [
    [Math.floor(value / 1e8), textOf(140014)],
    [Math.floor((value % 1e8) / 1e4), textOf(140013)],
    [Math.floor(value % 1e4), ''],
  ];
  return groups.map(([n, unit]) => (n > 0 ? group(n) + unit : '')).join('');
}

/** 7 becomes "07"; longer numbers stay as they are. */
export const twoDigits = (value: number): string => String(value).padStart(2, '0');
