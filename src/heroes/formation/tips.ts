import { type Own, takes } from '#ui/popups/named';

const tips = {
  showFormationTip: takes('prefab/team/formationtip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
