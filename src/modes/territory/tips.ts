import { type Own, opens } from '#ui/popups/named';

const tips = {
  showTerritoryProduceTip: opens('prefab/territory/territoryproducetip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
