import { vq } from '../facade/vq.ts';
import { LoginModel } from '../model/login-model.ts';
import { isTestChannel } from '../utils/vq-util.ts';

/** Testers on test channels see no ads; a rewarded video spares every tester. */
export const inTestMode = (): boolean => LoginModel.instance.isTest && isTestChannel(vq.getChannel());
