import { fashionPage } from '#growth/fashion/screens/layer_fashion_info.prefab';

export default () => fashionPage('layer_wing_fashion');
