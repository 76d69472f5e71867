/*
 * Builds the shared attribute popup, driven by the addattrtipforpet part.
 */
import { part } from '#engine/prefab';
import { addattrtipforpet } from '#ui/addattrtipforpet';
import { attributePopup } from '#ui/attributepopup';

export default () => attributePopup('addattrtipforpet', part(addattrtipforpet));
