import { addFormationMode } from '#modes/formation/formationmode';
import { formationCopy } from '#modes/zhenfacopy/zhenfacopy';
import { zhenfacopymanager } from '#modes/zhenfacopy/zhenfacopymanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

addFormationMode(formationCopy);
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.ZHENFA_COPY, () => zhenfacopymanager.instance.isRedPoint());
