import { DESIGN, engine } from '#engine/engine';
import { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { escapeText } from '#engine/text/richtext';
import { confirmtip as question } from '#ui/popups/questions/confirmtip';
import confirmtip from '#ui/popups/questions/confirmtip.prefab';

export interface Question {
  title: string;
  text: string;
  /** One or two; the first is the recommended one. */
  buttons: readonly { label: string; press: () => void }[];
}

/** Above all scenes. The popup is part of the first script, so that it opens without the network too. */
const layer = new Node('dialogs');
layer.setPosition(DESIGN.width / 2, DESIGN.height / 2);

const shown = new WeakMap<Question, question>();

/** Limits texts of the server, so that the buttons below them stay on the screen. */
const shortened = (text: string) => text.slice(0, 300).split('\n', 8).join('\n');

/** Questions about connection and login. They stay open when view or scene change, until a button is pressed. */
export const dialogs = {
  ask(asked: Question): void {
    const { title, text, buttons } = asked;
    if (!layer.parent) engine.root.add(layer);
    const root = layer.add(instantiate(confirmtip));
    root.find('tip_frame/btn_close')!.active = false;
    const tip = root.getComponent(question)!;
    shown.set(asked, tip);
    tip.show();
    // The popup's right button is the golden one, and the only one that always shows.
    const [main, other = main] = buttons;
    tip.receive({
      title,
      tips: escapeText(shortened(text)),
      text1: other.label,
      text2: main.label,
      showMode: buttons.length > 1 ? 1 : 2,
      canTouchMask: false,
      callback: (button: number) => (button === 2 ? main : other).press(),
    });
  },

  /** Closes a question that needs no answer any more. */
  takeBack(asked: Question): void {
    shown.get(asked)?.hide();
  },
};
