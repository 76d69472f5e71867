export interface Question {
  title: string;
  text: string;
  /** One or two buttons. */
  buttons: readonly { label: string; press: () => void }[];
}

/** The login screens show these questions above all views, where no view change ends them before their button does. */
export const dialogs = {
  ask(question: Question): void {
    console.warn(`nobody shows: ${question.text}`);
  },
};
