// Angles are degrees, counter-clockwise from the right, 0 to 360.

export const RADIANS: number = Math.PI / 180;

export const cosOf = (angle: number): number => Math.cos(angle * RADIANS);
export const sinOf = (angle: number): number => Math.sin(angle * RADIANS);

export const wrap = (angle: number): number => ((angle % 360) + 360) % 360;

/** Faster than `Math.hypot`, which also allocates memory. */
export const lengthOf = (x: number, y: number): number => Math.sqrt(x * x + y * y);

/** The direction of the vector (x, y). */
export const angleOf = (x: number, y: number): number => wrap(Math.atan2(y, x) / RADIANS);
