/** Thrown to refuse a request; the client shows the text of the code. */
export class Refusal extends Error {
  constructor(readonly code: string) {
    super(code);
  }
}
