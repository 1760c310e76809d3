/*
 * Drives the ad manager on faked platforms and checks which listener gets which answer. The first
 * group runs as the Android app: a fake shell records the requests, and the tests play its part by
 * calling the global `VideoCallBack` with text joined by "#". The second group runs on the
 * mini-game hosts, where a fake publisher SDK answers from a script of results by position. The
 * globals must be in place before a test opens an ad, as the bridge and the operation table look
 * them up at the call.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { FakeShell } from '../testing/fake-shell.ts';
import { installSdkStandIn } from '../testing/sdk-stand-in.ts';
import { logged, startServices } from '../testing/start.ts';

afterEach(() => vi.unstubAllGlobals());

/**
 * `answer` goes through the global ADManager and not through `ads`, so the tests also depend on
 * the manager being published under that name.
 */
async function onAndroid() {
  const shell = new FakeShell();
  vi.stubGlobal('nativeShell', shell);
  const { ADManager } = await startServices('android');
  return { shell, ads: ADManager.Instance, answer: (text: string) => globalThis.ADManager.VideoCallBack(text) };
}

/**
 * It has to be `var`: a `let` or `const` would not become a property of `globalThis`.
 */
declare global {
  var ADManager: { VideoCallBack(text: string): void };
}

describe('ads of the native shell', () => {
  // 'pause' is a key of its own where nobody waits, so its answer must not use up a 'level_win'
  // listener. The next two answers take 'first' and 'second' off the queue, and the last one finds
  // it empty.
  it('pair answers with requests in their order, position by position', async () => {
    const { ads, answer } = await onAndroid();
    const answers: unknown[] = [];
    ads.openAd('level_win', watched => answers.push(['first', watched]));
    ads.openAd('level_win', watched => answers.push(['second', watched]));
    answer('pause#true');
    answer('level_win#true#0.5#s#agent#type#trade#more');
    answer('level_win#false');
    answer('level_win#true');
    expect(answers).toEqual([
      ['first', true],
      ['second', false],
    ]);
  });

  // Fields get their names by place and stay text, even 'true' and '0.5'. Nine parts arrive but
  // only seven have names, so '8' and '9' are dropped; a short answer yields just the names it has
  // fields for.
  it('hand on the fields that the shell sent', async () => {
    const { ads, answer } = await onAndroid();
    const listener = vi.fn();
    ads.openAd('home_mfzs', listener);
    ads.openAd('home_mfzs', listener);
    answer('home_mfzs#true#0.5#s1#agent#type#t1#8#9');
    answer('home_mfzs#false');
    expect(listener.mock.calls).toEqual([
      [
        true,
        {
          positionName: 'home_mfzs',
          result: 'true',
          ecpm: '0.5',
          sid: 's1',
          agentName: 'agent',
          openType: 'type',
          tradeId: 't1',
        },
      ],
      [false, { positionName: 'home_mfzs', result: 'false' }],
    ]);
  });

  // The queue drops a listener before calling it, so a request made during the call stands in line
  // for the following answer. The thrown error goes to the reporter and does not stop later
  // answers.
  it('keep a request that a listener makes while it is called, and go on after one that fails', async () => {
    const { ads, answer } = await onAndroid();
    const errors: unknown[] = [];
    const { setErrorReporter: report } = await import('#engine/events');
    report(error => errors.push(error));
    const next = vi.fn();
    ads.openAd('back', () => {
      ads.openAd('back', next);
      throw new Error('listener');
    });
    answer('back#true');
    expect(next).not.toHaveBeenCalled();
    answer('back#false');
    expect(next).toHaveBeenCalledWith(false, expect.anything());
    expect(errors).toHaveLength(1);
  });

  // The Java signature declares whole numbers, so 720.5 is cut to 720. The last 1 comes from the
  // operation table, not from the caller.
  it('send the frame of a feed ad as whole numbers and a last 1', async () => {
    const { ads, shell } = await onAndroid();
    ads.openYsAd('load_msg', 720.5, 300, 0, 900, () => {});
    expect(shell.last?.args).toEqual(['load_msg', 720, 300, 0, 900, 1]);
  });
});

describe('ads on the hosts', () => {
  it.each(['wechat', 'oppo', 'qq'] as const)('reward a watched video on %s', async platform => {
    installSdkStandIn({ ads: { home_mfzs: 0 } });
    const { ADManager } = await startServices(platform);
    // The promise's `resolve` serves as the listener and keeps its first argument, `watched`.
    const watched = await new Promise(resolve => ADManager.Instance.openAd('home_mfzs', resolve));
    expect(watched).toBe(true);
  });

  // Left in the queue, the refused listener would take the answer 'watched', and the third request
  // would wait for ever.
  it('answer a refused opening at once, so that the next video rewards its own request', async () => {
    const { script } = installSdkStandIn({ ads: { home_mfzs: 1 } });
    const { ADManager } = await startServices('wechat');
    const answers: string[] = [];
    // Makes a new listener for every request, since the queue finds the refused one by identity.
    const open = (name: string) =>
      new Promise<void>(resolve =>
        ADManager.Instance.openAd('home_mfzs', watched => {
          answers.push(`${name} ${watched}`);
          resolve();
        }),
      );
    // Not awaited, because this request must still be waiting when the next one is refused.
    const early = open('closed early');
    script.ads.home_mfzs = 'refused';
    await open('refused');
    script.ads.home_mfzs = 0;
    await Promise.all([early, open('watched')]);
    expect(answers).toEqual(['refused false', 'closed early false', 'watched true']);
  });

  it('answer a feed ad at once, since there is none', async () => {
    installSdkStandIn({ ads: { load_msg: 0 } });
    const { ADManager } = await startServices('wechat');
    const feed = vi.fn();
    ADManager.Instance.openYsAd('load_msg', 1, 1, 0, 0, feed);
    expect(feed).toHaveBeenCalledExactlyOnceWith(false, { adResult: 2 });
  });

  // The table's call throws without `rksdk`. The manager catches that, reports it and treats the
  // opening as refused, hence adResult 2.
  it('answer false when the SDK is missing', async () => {
    vi.stubGlobal('rksdk', undefined);
    const { ADManager } = await startServices('vivo');
    const { setErrorReporter: report } = await import('#engine/events');
    report(() => {});
    const listener = vi.fn();
    ADManager.Instance.openAd('home_mfzs', listener);
    expect(listener).toHaveBeenCalledExactlyOnceWith(false, { adResult: 2 });
  });

  // The leading "{" sends the text down the JSON branch, but unreadable JSON names no position, so
  // the listener stays in its queue and the log gets a masked text.
  it('drop an answer that is no JSON without showing it', async () => {
    installSdkStandIn({ ads: { home_mfzs: 0 } });
    const { ADManager } = await startServices('wechat');
    const listener = vi.fn();
    ADManager.Instance.openAd('home_mfzs', listener);
    globalThis.ADManager.VideoCallBack('{"adName":"home_mfzs", secret');
    expect(listener).not.toHaveBeenCalled();
    expect(logged()).not.toContain('secret');
  });
});
