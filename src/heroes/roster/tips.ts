import { type Own, opens } from '#ui/popups/named';

const tips = {
  showGeniusHandbookTip: opens('prefab/genius/pethandbooktip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
