import { type Own, takes } from '#ui/popups/named';

const tips = {
  showArtifactUpLvTip: takes('prefab/tips/artifactuplvtip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
