import { addTrial } from '#main/trials/trials';
import { addFormationMode } from '#modes/formation/formationmode';
import { formationCopy } from '#modes/zhenfacopy/zhenfacopy';
import { zhenfacopymanager } from '#modes/zhenfacopy/zhenfacopymanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const copies = zhenfacopymanager.instance;

addFormationMode(formationCopy);
addTrial(SYS_VIEW_ENUM.ZHENFA_COPY, { tries: { left: () => copies.leftToday }, next: () => copies.nextAt });
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.ZHENFA_COPY, () => copies.isRedPoint());
