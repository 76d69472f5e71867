import { type Own, takes } from '#ui/popups/named';

const tips = {
  showGradeSuccessTip: takes('prefab/tips/gradesuccesstip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
