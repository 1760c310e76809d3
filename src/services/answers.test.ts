/*
 * Checks how answers of the Android shell find their listeners in several services. The tests make
 * requests, play the shell with `deliver` and look at who was called and with what. Three ways of
 * matching are covered: by the action named in the answer, by one place shared by all requests of
 * a service, and by a separate callback for each kind of request. Payloads travel as base64,
 * mostly, and reach the listener decoded.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { deliver } from './pattern/answers.ts';
import { FakeShell } from './testing/fake-shell.ts';
import { base64, logged, startServices } from './testing/start.ts';

/**
 * Derived from the helper's result, so that the type follows the services it returns.
 */
type Services = Awaited<ReturnType<typeof startServices>>['Define'];

let shell: FakeShell;
let services: Services;
// The shell is put in place first, since the bridge throws when a service calls it without one.
beforeEach(async () => {
  shell = new FakeShell();
  vi.stubGlobal('nativeShell', shell);
  services = (await startServices('android')).Define;
});
afterEach(() => vi.unstubAllGlobals());

describe('answers of the shell', () => {
  // Expected success by status. The first rule accepts the text '0' alone; the second also accepts
  // '' and '00', the texts that `Number` turns into 0.
  const exactZero = { '0': true, '': false, '00': false, '1': false };
  const anyZero = { '0': true, '': true, '00': true, '1': false, x: false };

  it.each([
    ['InviteManager', 'GetInviteCallBack', 'rank', exactZero],
    ['NetCashManager', 'GetNetCashCallBack', 'guest_login', exactZero],
    ['PvpManager', 'GetPvpCallBack', 'login', exactZero],
    ['HbGroupManager', 'GetHbGroupCallBack', 'get_session', anyZero],
  ])('reach the listener of their action in %s, by its rule for success', (manager, callback, action, rule) => {
    // Asks all four services with the same listener, so that one single call also proves that the
    // three services not addressed stayed silent.
    const ask = (listener: (success: boolean, text: string) => void): void => {
      services.Invite.inviteGetRankInfo(listener);
      services.NetCash.netCashLogin(listener);
      services.Pvp.PvpLogin(listener);
      services.HbGroup.GetChatList(listener);
    };
    // Object keys are always text, so the number 0 is added by hand; it must count as success
    // under both rules.
    for (const [status, success] of [...Object.entries(rule), [0, true] as const]) {
      const [displaced, listener] = [vi.fn(), vi.fn()];
      ask(displaced);
      ask(listener);
      // An answer to another action must leave the listener waiting.
      deliver(manager, callback, status, 'another', base64('x'));
      // Blanks and line ends around the action are ignored.
      deliver(manager, callback, status, ` ${action}\n`, base64('{"apiToken":"t0p"}'));
      // The listener was used up by the answer before, so this one reaches nobody.
      deliver(manager, callback, status, action, base64('late'));
      expect(listener).toHaveBeenCalledExactlyOnceWith(success, '{"apiToken":"t0p"}');
      expect(displaced).not.toHaveBeenCalled();
    }
    expect(logged()).not.toContain('t0p');
  });

  it('reach the newest cash-out request, whatever their tag', () => {
    const [config, payout] = [vi.fn(), vi.fn()];
    services.Cash.GetCashConfig(config);
    services.Cash.CashMoney(1, 'open', 'token', '2.5' as unknown as number, 0, payout);
    expect(shell.last?.args).toEqual([1, 'open', 'token', 2.5, 0]);
    // Has no answer of its own and must not displace the waiting payout.
    services.Cash.SetDomainType(1);
    // The tag names the other request, yet the payout gets the answer; an empty status counts as
    // success.
    deliver('CashManager', 'GetCashCallBack', 'config', '', base64('done'));
    deliver('CashManager', 'GetCashCallBack', 'config', '0', base64('done'));
    expect(payout).toHaveBeenCalledExactlyOnceWith(true, 'done');
    expect(config).not.toHaveBeenCalled();
  });

  it('reach the social request of their kind', () => {
    const [login, share, customer, menu, storage] = [vi.fn(), vi.fn(), vi.fn(), vi.fn(), vi.fn()];
    services.Social.login(1, login);
    services.Social.share('text', share);
    services.Social.openWxCustomer('a', 'b', customer);
    services.Social.shareAppMessage('menu', menu);
    services.Social.getUserInteractiveStorage('[]', storage);
    // Login and share wait in one place, which the later request took over.
    deliver('SocialManager', 'GetSocialCallBack', 0, base64('{}'));
    deliver('SocialManager', 'WxConsumerCallBack', '5', base64('closed'));
    // Not every word for success is accepted: 'Success' gives false. The object is passed on as it
    // came.
    deliver('SocialManager', 'ShareCallBack', 'Success', { id: 1 });
    deliver('SocialManager', 'InteractiveCallBack', `set#-1#${base64('{}')}`);
    expect(login).not.toHaveBeenCalled();
    expect(share).toHaveBeenCalledExactlyOnceWith(true, '{}');
    expect(customer).toHaveBeenCalledExactlyOnceWith('5', 'closed');
    expect(menu).toHaveBeenCalledExactlyOnceWith(false, { id: 1 });
    expect(storage).toHaveBeenCalledExactlyOnceWith('-1', '{}');
  });
});
