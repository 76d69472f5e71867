import { NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';

handle({ GodWill: { onChallenge: rewards(NET_EVT.GODWILL_CHALLENGE) } });
