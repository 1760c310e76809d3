/*
 * Checks the core service against a fake Android shell and, in the last test, against a fake
 * publisher SDK on a host. The tests call the service, then either deliver an answer in the
 * shell's name or set beforehand what the shell returns, and look at the listeners, the arguments
 * sent and the log. Configuration, account and survey answers come through separate callbacks, and
 * success is judged differently in each.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { deliver } from '../pattern/answers.ts';
import { FakeShell } from '../testing/fake-shell.ts';
import { installSdkStandIn } from '../testing/sdk-stand-in.ts';
import { base64, logged, startServices } from '../testing/start.ts';

afterEach(() => vi.unstubAllGlobals());

/**
 * `shell.last` holds the latest call with its converted arguments, and `shell.results` sets what a
 * Java method returns, by its name.
 */
async function onAndroid() {
  const shell = new FakeShell();
  vi.stubGlobal('nativeShell', shell);
  const services = await startServices('android');
  return { shell, services, core: services.CoreManager.Instance };
}

describe('core service', () => {
  // Only the exact text '0' is success here; the number 0, which other services accept, is not.
  it.each([
    ['0', true],
    ['1', false],
    [0, false],
    ['0 ', false],
  ])('takes the configuration status %j for %s, once', async (status, success) => {
    const { core } = await onAndroid();
    const listener = vi.fn();
    core.SetOnNewConfigFectched(listener);
    deliver('CoreManager', 'GetGameConfigCallBack', status);
    // A second answer, which would bring true, shows that the listener is gone after the first.
    deliver('CoreManager', 'GetGameConfigCallBack', '0');
    expect(listener).toHaveBeenCalledExactlyOnceWith(success);
  });

  // Login and query both wait for the action 'login', so the later query displaces the login. The
  // mail request made between them has an action of its own and keeps its place.
  it('gives an account answer to the newest listener of its action', async () => {
    const { core } = await onAndroid();
    const login = vi.fn();
    const query = vi.fn();
    const mail = vi.fn();
    core.gameSystemLogin('L', 'e', 'u', 1, 2, 3, 4, 'i', 'w', 'n', 'h', login);
    core.getMailConfig('7', mail);
    core.gameSystemQuery('L', query);
    deliver('CoreManager', 'ReportUserDataCallBack', ' login\n', 'true', base64('{"token":"t0p"}'));
    deliver('CoreManager', 'ReportUserDataCallBack', 'login', 'true', base64('late'));
    expect(query).toHaveBeenCalledExactlyOnceWith(true, '{"token":"t0p"}');
    expect(login).not.toHaveBeenCalled();
    expect(logged()).not.toContain('t0p');

    // The status must be exactly 'true'. In another case it means failure, though the payload is
    // still handed over.
    deliver('CoreManager', 'ReportUserDataCallBack', 'mail', 'TRUE', base64('[]'));
    expect(mail).toHaveBeenCalledExactlyOnceWith(false, '[]');
  });

  // The status says 'true', but '***' is no base64, so the listener hears false with an empty
  // text.
  it('never takes a payload that cannot be read for success', async () => {
    const { core } = await onAndroid();
    const report = vi.fn();
    const bind = vi.fn();
    core.gameSystemReport('L', 1, 2, 3, 'items', report);
    core.gameSystemBind('L', 2, 'A', 'V', 'H', 'N', bind);
    deliver('CoreManager', 'ReportUserDataCallBack', 'report', 'true', '***');
    // A callback without any arguments must neither throw nor use up the waiting bind request.
    deliver('CoreManager', 'ReportUserDataCallBack', undefined, undefined, undefined);
    expect(report).toHaveBeenCalledExactlyOnceWith(false, '');
    expect(bind).not.toHaveBeenCalled();
  });

  // Survey answers carry no status, so success is read from the text, by action: '1' is success
  // for 'close' but failure for 'queryPopList', where '[]' succeeds.
  it.each([
    ['close', '0', false],
    ['close', '1', true],
    ['queryPopList', '1', false],
    ['queryPopList', '[]', true],
  ])('judges the survey answer %s %j as %s', async (action, text, success) => {
    const { core } = await onAndroid();
    const listener = vi.fn();
    // One listener waits under both actions; a single call shows that only the named action was
    // answered.
    core.openSurveyH5('1', listener);
    core.getSurveyWinConfig(listener);
    deliver('CoreManager', 'GetSurveyDataCallBack', action, base64(text));
    expect(listener).toHaveBeenCalledExactlyOnceWith(success, text);
  });

  // The game's order differs from the shell's: the 2 moves to the end in bind, report gains two
  // empty texts, and the client center a last `true`.
  it('puts the arguments into the order that the shell expects', async () => {
    const { core, shell } = await onAndroid();
    core.gameSystemBind('L', 2, 'A', 'V', 'H', 'N', () => {});
    expect(shell.last?.args).toEqual(['L', 'A', 'V', 'H', 'N', 2]);
    core.gameSystemReport('L', 1, 2, 3, 'items', () => {});
    expect(shell.last?.args).toEqual(['L', 1, 2, 3, 'items', '', '']);
    core.openClientCenter('a', 'b');
    expect(shell.last?.args).toEqual(['a', 'b', true]);
  });

  // The number 1 and the text '1' both count. 2 does not, so a plain test for truthiness would be
  // wrong.
  it('opens a link only when the shell says 1', async () => {
    const { core, shell } = await onAndroid();
    const opened = [1, '1', 0, 2].map(result => {
      shell.results.openDeepLink = result;
      return core.openDeepLink('app://x');
    });
    expect(opened).toEqual([true, true, false, false]);
  });

  it('keeps device ids out of the log', async () => {
    const { core, shell } = await onAndroid();
    Object.assign(shell.results, { getImei: 'id-1', getImsi: 'id-2', getAndroidId: 'id-3', getAppKey: 'id-4' });
    // The ids have to be fetched, or there would be nothing that could reach the log. Their common
    // start 'id-' lets one check cover all four.
    expect([core.getImei(), core.getImsi(), core.getAndroidId(), core.getAppKey()]).toHaveLength(4);
    expect(logged()).not.toContain('id-');
  });

  it.each([
    [100, 100, true],
    [100, 0, false],
    [-1, 100, false],
    [100, 1250, false],
  ])('tells whether a node at %i, %i is in the safe area: %s', async (x, y, inside) => {
    const { core, shell } = await onAndroid();
    shell.results.getScreenSafeRect = '{"left":0,"top":80,"right":750,"bottom":1334}';
    // With the anchor at 0, 0 the position is the corner with the smallest x and y, and the node
    // reaches 100 further in x and 10 in y. At x = -1 it therefore sticks out past `left: 0`.
    const node = { worldPosition: () => ({ x, y }), width: 100, height: 10, anchorX: 0, anchorY: 0 };
    expect(core.checkSafeArea(node)).toBe(inside);
  });

  // The SDK's login takes fewer arguments: the first three, the 7 and the listener are left out.
  // Of the two slashes at the end of the address one remains.
  it('passes on what the publisher SDK takes on the hosts', async () => {
    const { calls } = installSdkStandIn();
    const { CoreManager } = await startServices('wechat');
    const core = CoreManager.Instance;
    core.miniGameInit('p', 'k', 'o', 'c');
    core.setGameSystemUrl('https://a.example//');
    core.gameSystemLogin('1', '2', '3', 4, 5, 6, 7, '8', '9', '10', '11', () => {});
    expect(calls).toEqual([
      ['init', 'p', 'k', 'o', 'c'],
      ['setGameSystemUrl', 'https://a.example/'],
      ['gameSystemLogin', 4, 5, 6, '8', '9', '10', '11'],
    ]);
    // What the hosts lack shows in two ways: a configuration value comes back as its own name,
    // while the privacy policy throws at once, hence the arrow function around the call.
    expect(core.getConfigLumoraValue('Email')).toBe('Email');
    expect(() => core.openPrivacyPolicy()).toThrow('Method not implemented.');
  });
});
