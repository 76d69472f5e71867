import { ask } from '#data/ask';
import { handle } from '#net/link/csdefmanager';
import { ErrorCode } from '#net/link/ErrorCode';
import { socketmanager } from '#net/link/socketmanager';

handle({ ErrorCode });
ask.serverTime = () => socketmanager.instance.getNowServerTime();
