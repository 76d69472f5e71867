import { fashionPage } from '#growth/wardrobe/layer_fashion_info.prefab';

export default () => fashionPage('layer_wing_fashion');
