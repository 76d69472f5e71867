/** The words of a text, 999 at most. Between them is a blank, or a line break with blanks after it. */
export type Words<Text extends string, Found = never> = Text extends `${infer Word} ${infer Rest}`
  ? Words<Rest, Found | Bare<Word>>
  : Exclude<Found | Bare<Text>, ''>;
type Bare<Word extends string> = Word extends `${infer Name}\n` ? Name : Word;

export function words<const Text extends string>(text: Text): Words<Text>[] {
  return text.trim().split(/\s+/) as Words<Text>[];
}
