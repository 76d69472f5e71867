import { type Own, takes } from '#ui/popups/named';

const tips = {
  showArtifactBattleTip: takes('prefab/artifact/artifactbattletip'),
  showArtifactExploreTip: takes('prefab/artifact/artifactexploretip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
