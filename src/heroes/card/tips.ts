import { type Own, takes } from '#ui/popups/named';

const tips = {
  showGeniusHandbookInfoTip: takes('prefab/genius/pethandbookinfotip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
