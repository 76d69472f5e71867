/** A fault in one listener or component must not stop the others: it is logged, and thrown in tests. */
export function report(error: unknown): void {
  if (import.meta.env?.MODE === 'test') throw error;
  console.error(error);
}
