import { type Own, opens } from '#ui/popups/named';

const tips = {
  showSkillMsg: opens('prefab/tips/skillmsg', 'node', 'petData', 'skillData', 'needAwakeLv', 'frameType'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
