import { part } from '#engine/prefab';
import { addattrtipforpet } from '#ui/attributes/addattrtipforpet';
import { attributePopup } from '#ui/attributes/attributepopup';

export default () => attributePopup('addattrtipforpet', part(addattrtipforpet));
