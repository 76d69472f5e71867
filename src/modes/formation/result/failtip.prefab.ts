import { part } from '#engine/prefab';
import { failtip } from '#modes/formation/result/failtip';
import { popup } from '#ui/popups/popup';

export default () => popup('failtip', part(failtip), { size: 'large', title: '战败' });
