import { at, filled, flat, INK, join, line, oval, type Shape } from './pens';

/** How far the lid cuts into the eye, at its outer and its inner end: that makes the mood. */
const LIDS = { grim: [-0.75, 0], sly: [-0.2, -0.1], sad: [0.05, -0.75], kind: [-1, -1] } as const;

interface Eyes {
  mood?: keyof typeof LIDS;
  radius?: number;
  gap?: number;
  white?: string;
  pupil?: string;
  brow?: string | false;
  browWidth?: number;
}

/** Two eyes that look to the right. */
export function eyes(x: number, y: number, look: Eyes = {}): Shape {
  const { mood = 'grim', radius = 15, gap = 42, white = '#fff6e2', pupil = INK, brow = INK, browWidth = 8 } = look;
  const [outer, inner] = LIDS[mood];
  const eye = (side: -1 | 1, r: number) => {
    const [left, right] = side < 0 ? [outer * r, inner * r] : [inner * r, outer * r];
    const lid = `M${-r} ${left}L${r} ${right}Q${r * 1.15} ${r} 0 ${r}Q${r * -1.15} ${r} ${-r} ${left}Z`;
    const shapes = [
      filled(mood === 'kind' ? oval(0, 0, r, r * 1.1) : lid, white, 4.5),
      flat(oval(r * 0.22, r * 0.36, r * 0.42, r * 0.5), pupil),
      flat(oval(r * 0.4, r * 0.16, r * 0.17), '#fff'),
    ];
    if (brow && mood !== 'kind') shapes.push(line(`M${r * -1.2} ${left - 2}L${r * 1.2} ${right - 2}`, brow, browWidth));
    return at(x + (side * gap) / 2, y, join(...shapes));
  };
  return join(eye(-1, radius * 0.94), eye(1, radius));
}

interface Mouth {
  /** How far the jaw hangs. */
  open?: number;
  /** Teeth that rise from the lower jaw. */
  tusks?: boolean;
  teeth?: number;
}

export function mouth(x: number, y: number, width: number, { open = 0, tusks, teeth = 2 }: Mouth = {}): Shape {
  const depth = width * 0.2;
  const tooth = (_: unknown, i: number) => {
    const at = x + (teeth === 1 ? width * 0.4 : width * (-0.62 + (1.24 * i) / (teeth - 1)));
    const root = y + depth * 0.4;
    return filled(`M${at - 5} ${root}L${at} ${root + (tusks ? -13 : 13)}L${at + 5} ${root}Z`, '#fff6e2', 3.5);
  };
  const jaw = `M${x - width} ${y}Q${x} ${y + 4} ${x + width} ${y}Q${x + width * 0.8} ${y + open} ${x} ${y + open}Q${x - width * 0.8} ${y + open} ${x - width} ${y}Z`;
  const lips = open ? filled(jaw, '#5a2438', 5) : line(`M${x - width} ${y}Q${x} ${y + depth} ${x + width} ${y}`);
  return join(lips, ...Array.from({ length: teeth }, tooth));
}

/** The hero's eyes and warm cheeks, for friendly figures. */
export function friend(x: number, y: number, gap = 44, cheeks = '#ff9d85'): Shape {
  const eye = (at: number) => [
    flat(oval(at, y, 9.5, 14), INK),
    flat(oval(at + 3, y - 5, 4), '#fff'),
    flat(oval(at - 2, y + 6, 2.6), '#8fd9ff'),
  ];
  const [left, right] = [x - gap / 2, x + gap / 2];
  return join(
    flat(oval(left - 4, y + 20, 7.5, 5) + oval(right + 4, y + 20, 7.5, 5), cheeks, 0.65),
    ...eye(left),
    ...eye(right),
  );
}
