import { type Own, takes } from '#ui/popups/named';

const tips = {
  showRandomskillstip: takes('prefab/tips/randomskillstip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
