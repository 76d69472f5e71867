import { ask } from '#data/ask';
import { handle } from '#net/csdefmanager';
import { ErrorCode } from '#net/ErrorCode';
import { socketmanager } from '#net/socketmanager';

handle({ ErrorCode });
ask.serverTime = () => socketmanager.instance.getNowServerTime();
