import { features } from '#main/features';
import { addTrial } from '#main/trials/trials';
import { bountymanager } from '#modes/bounty/bountymanager';
import { out } from '#modes/errands/people';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const bounties = bountymanager.instance;

out.push(() => bounties.getDispatchPet());
features.waiting.push(({ bountyIsHasAward = 0 }) => bounties.setBountyIsHasAward(bountyIsHasAward));
addTrial(SYS_VIEW_ENUM.BOUNTY, { next: () => bounties.nextBack });
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.BOUNTY, () => bounties.isRedPoint());
