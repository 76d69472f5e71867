/** The words of a text, at most 999, parted by a blank or a line break with blanks. */
export type Words<Text extends string, Found = never> = Text extends `${infer Word} ${infer Rest}`
  ? Words<Rest, Found | Bare<Word>>
  : Exclude<Found | Bare<Text>, ''>;
type Bare<Word extends string> = Word extends `${infer Name}\n` ? Name : Word;

export function words<const Text extends string>(text: Text): Words<Text>[] {
  return text.trim().split(/\s+/) as Words<Text>[];
}
