import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { Platform } from '#engine';
import { deliver } from './pattern/answers.ts';
import { FakeShell } from './testing/fake-shell.ts';
import { installSdkStandIn } from './testing/sdk-stand-in.ts';
import { logged, startServices } from './testing/start.ts';

// The fake clock has to be there before `start`, so that timers and times taken during the start
// are already under control.
beforeEach(() => {
  vi.useFakeTimers();
});
// Gives back the real clock and the globals, so that a shell or an undefined SDK from one test
// doesn't reach the next.
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/**
 * The fake shell becomes global before the services start, so calls made on the way are recorded
 * too. The engine is imported afterwards; the import at the top brings in its type only.
 */
async function start(platform: Platform) {
  const shell = new FakeShell();
  vi.stubGlobal('nativeShell', shell);
  const services = await startServices(platform);
  const engine = await import('#engine');
  return { shell, engine, ...services };
}

/**
 * Cuts a Java name at its signature, so 'openRank()V' would become 'openRank'. Selectors have no
 * bracket and keep their colon, as in 'IsAdReady:'.
 */
const callNames = (shell: FakeShell) => shell.calls.map(call => call.name.replace(/\(.*/, ''));

describe('the game facade in a browser', () => {
  // The video counts as watched at once, and the final check on `shell.calls` covers everything
  // before it, the back key included.
  it('answers by itself and calls no service', async () => {
    const { GameLogic, shell, engine } = await start('mobile-browser');
    GameLogic.init();
    const video = vi.fn();
    GameLogic.showVideo(video);
    expect(video).toHaveBeenCalledExactlyOnceWith(true);
    expect(GameLogic.getConfigValue('tzcp')).toBe('60');
    expect(GameLogic.isMoreGameBtn()).toBe(true);
    GameLogic.showBanner();
    GameLogic.showInsert(6);
    GameLogic.track('level', { id: 1 });
    engine.system.events.emit('keyup', engine.BACK_KEY);
    expect(shell.calls).toEqual([]);
  });
});

describe('the game facade in the native apps', () => {
  // The text holds the ad position and the outcome, parted by '#'.
  it.each([
    ['home_mfzs#true', true],
    ['home_mfzs#false', false],
  ])('tells the game what came of a video: %s', async (answer, result) => {
    const { GameLogic, ADManager, shell } = await start('android');
    shell.results.isAdReady = true;
    const video = vi.fn();
    GameLogic.showVideo(video);
    // Showing the video must not yet answer; the reward may only follow the callback.
    expect(video).not.toHaveBeenCalled();
    ADManager.Instance.VideoCallBack(answer);
    expect(video).toHaveBeenCalledExactlyOnceWith(result);
  });

  // Answers carry the position but not the request, so the newest waiting listener gets them. The
  // first answer goes to `second`, the next to `third`, and only the one after that to `first`,
  // which had been waiting longest.
  it('pays the video that is on, however many before it are still without an answer', async () => {
    const { GameLogic, ADManager, shell } = await start('android');
    shell.results.isAdReady = true;
    const [first, second, third] = [vi.fn(), vi.fn(), vi.fn()];
    const answer = () => ADManager.Instance.VideoCallBack('home_mfzs#true');
    GameLogic.showVideo(first);
    GameLogic.showVideo(second);
    answer();
    expect([first.mock.calls, second.mock.calls]).toEqual([[], [[true]]]);
    GameLogic.showVideo(third);
    answer();
    expect(third).toHaveBeenCalledExactlyOnceWith(true);
    answer();
    expect(first).toHaveBeenCalledExactlyOnceWith(true);
  });

  // No result is set for readiness, so the fake reports no ad. The recorded names prove that the
  // shell was asked and that nothing was shown.
  it('says at once when there is no video', async () => {
    const { GameLogic, shell } = await start('iphone');
    const video = vi.fn();
    GameLogic.showVideo(video);
    expect(video).toHaveBeenCalledExactlyOnceWith('noVideo');
    expect(callNames(shell)).toEqual(['IsAdReady:']);
  });

  it('takes its switches and the first start from the arrived configuration', async () => {
    const { GameLogic, shell, engine } = await start('android');
    const { MemoryStore, storage } = engine;
    storage.use(new MemoryStore());
    shell.results.getConfigLumoraValue = 'help@a.example';
    shell.results.getConfigValue = '90';
    vi.setSystemTime(1_700_000_000_000);
    GameLogic.init();
    // The mail address is there right after `init`, but the switch still has its default of 60
    // although the shell would answer '90'.
    expect([GameLogic.email, GameLogic.tzcp]).toEqual(['help@a.example', 60]);
    // Status '0' is the success of `initGameConfig`; only then are the switches read and the first
    // start noted.
    deliver('CoreManager', 'GetGameConfigCallBack', '0');
    expect([GameLogic.tzcp, GameLogic.ndcp, GameLogic.loginTime]).toEqual([90, 90, 1_700_000_000_000]);

    // An empty value must not wipe out the 90 already held, and a later clock must not move the
    // first start, even when `setInfo` runs again.
    shell.results.getConfigValue = '';
    vi.setSystemTime(1_800_000_000_000);
    GameLogic.setInfo();
    expect([GameLogic.tzcp, GameLogic.loginTime]).toEqual([90, 1_700_000_000_000]);
  });

  it('shows timed interstitials until it is stopped, on one timer, and none from the background', async () => {
    const { GameLogic, shell, engine } = await start('android');
    // Zero, NaN and a negative interval start no timer.
    for (const seconds of [0, Number.NaN, -5]) GameLogic.startInsert(seconds, 3);
    // The ten seconds are replaced by the sixty of the next line. Were both timers running, calls
    // would already be there after 59,999 ms.
    GameLogic.startInsert(10, 3);
    GameLogic.startInsert(60, 4);
    vi.advanceTimersByTime(59_999);
    expect(shell.calls).toEqual([]);
    // Brings the clock to 120,000 ms in total, so the timer of sixty seconds has fired exactly
    // twice.
    vi.advanceTimersByTime(60_001);
    expect(shell.calls.map(call => call.args)).toEqual([['active_plaqueB'], ['active_plaqueB']]);
    // Ten minutes in the background would be ten more ads. None may be added, and none after
    // `stopInsert` either, so the count stays at two.
    engine.system.tellHidden(true);
    vi.advanceTimersByTime(600_000);
    engine.system.tellHidden(false);
    GameLogic.stopInsert();
    vi.advanceTimersByTime(600_000);
    expect(shell.calls).toHaveLength(2);
  });

  it('says that the game is interrupted until the interstitial has ended, or for half a minute', async () => {
    const { GameLogic, ADManager } = await start('android');
    GameLogic.showInsert(3);
    expect(GameLogic.isInterrupted).toBe(true);
    ADManager.Instance.VideoCallBack('active_plaqueA#true');
    expect(GameLogic.isInterrupted).toBe(false);
    GameLogic.showInsert(3);
    // No answer comes for the second interstitial; the time limit alone has to end the
    // interruption.
    vi.advanceTimersByTime(31_000);
    expect(GameLogic.isInterrupted).toBe(false);
  });

  it('sends events with and without data', async () => {
    const { GameLogic, shell } = await start('android');
    GameLogic.track('plain');
    GameLogic.track('zero', 0);
    GameLogic.track('map', { id: 1 });
    // Without data only the name is sent. Zero is data and goes out as '0', an object goes out as
    // JSON, and both are followed by -1.
    expect(shell.calls.map(call => call.args)).toEqual([['plain'], ['zero', '0', -1], ['map', '{"id":1}', -1]]);
  });

  it('opens the pages of the shell', async () => {
    const { GameLogic, shell, engine } = await start('android');
    GameLogic.init();
    // Drops what `init` has called, so that the list below holds the pages alone.
    shell.calls = [];
    GameLogic.openPrivate();
    GameLogic.openUser();
    GameLogic.openMoreGame();
    // Key 30 must do nothing. The two `openExitGame` calls expected come from the back key and
    // from `HomeMain.exitApp`.
    engine.system.events.emit('keyup', 30);
    engine.system.events.emit('keyup', engine.BACK_KEY);
    (globalThis as unknown as { HomeMain: { exitApp(): void } }).HomeMain.exitApp();
    expect(callNames(shell)).toEqual([
      'openPrivacyPolicy',
      'openUserAgreement',
      'openMoreGame',
      'openExitGame',
      'openExitGame',
    ]);
  });

  it.each([
    [720, 1280, 1, -15, 853],
    [750, 1500, 1, 0, 1000],
    [720, 1600, 1.5, 165, 1844],
    [720, 1600, 2, 345, 2644],
  ])(
    'puts a feed ad below the middle of a screen, %i x %i with %d pixels for one',
    async (width, height, fine, x, y) => {
      // In the rows, x is half of what the screen's width in pixels leaves beside 750: (720 × 1.5
      // − 750) / 2 = 165. It turns negative when the screen is narrower, as in (720 − 750) / 2 =
      // −15.
      const { GameLogic, shell, engine } = await start('android');
      engine.view.setFrame(width, height, undefined, fine);
      const node = { worldPosition: () => ({ x: 375, y: 0 }), width: 0, height: 0, anchorX: 0, anchorY: 0 };
      GameLogic.showCustom({ node });
      expect(shell.last?.args.slice(0, 5)).toEqual(['load_msg', 750, expect.any(Number), x, y]);
    },
  );
});

describe('the game facade on the hosts', () => {
  it('starts the publisher SDK first, with the ids of the settings', async () => {
    const { calls, script } = installSdkStandIn({ ads: { home_mfzs: 0 }, config: { tzcp: '30' } });
    const { GameLogic, settings } = await start('wechat');
    // The ids are set after the services have started but before `init`, which has to read them at
    // that moment.
    Object.assign(settings, { projectId: 'p', appKey: 'k3y', offerId: 'o', cloudEnvironment: 'c' });
    GameLogic.init();
    GameLogic.track('start');
    expect(calls).toEqual([
      ['init', 'p', 'k3y', 'o', 'c'],
      ['tjSendCustomEvent', 'start', ''],
    ]);
    // The asynchronous form also lets promises settle between timers, which the arrival of the
    // configuration needs.
    await vi.advanceTimersByTimeAsync(10);
    // '30' arrives as text and becomes a number; `ndcp` isn't in the configuration and keeps its
    // default of 60.
    expect([GameLogic.tzcp, GameLogic.ndcp]).toEqual([30, 60]);
    // The app key has been passed to the SDK, yet it must not turn up in the log.
    expect(logged()).not.toContain('k3y');

    script.ads.home_mfzs = 'refused';
    const video = vi.fn();
    GameLogic.showVideo(video);
    expect(video).toHaveBeenCalledExactlyOnceWith('noVideo');
    expect(GameLogic.email).toBe('');
  });

  it("opens the game's own pages, and offers more games only when there are some", async () => {
    installSdkStandIn();
    const { GameLogic, ownPages, engine } = await start('douyin');
    GameLogic.init();
    GameLogic.openPrivate();
    expect(GameLogic.isMoreGameBtn()).toBe(false);
    // The page is added after `init`, so the button must depend on what is there when it is asked
    // for.
    ownPages.openMoreGame = vi.fn();
    ownPages.openExitGame = vi.fn();
    expect(GameLogic.isMoreGameBtn()).toBe(true);
    GameLogic.openMoreGame();
    engine.system.events.emit('keyup', engine.BACK_KEY);
    expect(ownPages.openMoreGame).toHaveBeenCalledOnce();
    expect(ownPages.openExitGame).toHaveBeenCalledOnce();
  });
});

describe('what lies outside and fails', () => {
  it.each(['wechat', 'android'] as const)('ends the one call alone on %s', async platform => {
    const { GameLogic, adRoom, engine, ownPages } = await start(platform);
    // Both globals are taken away only after the start, so that it is the later calls that fail.
    vi.stubGlobal('rksdk', undefined);
    vi.stubGlobal('nativeShell', undefined);
    // A page of the game's own that throws must be contained as well.
    ownPages.openPrivacyPolicy = () => {
      throw new Error('no page');
    };
    const report = vi.fn();
    engine.setErrorReporter(report);
    const [video, node] = [vi.fn(), { worldPosition: () => ({ x: 0, y: 0 }), width: 0, height: 0 }];
    // An error escaping from one of these calls would end the test here, so getting past them is
    // itself part of the check.
    GameLogic.init();
    GameLogic.showVideo(video);
    GameLogic.showBanner();
    GameLogic.hideBanner();
    GameLogic.showInsert(1);
    GameLogic.showCustom({ node: { ...node, anchorX: 0, anchorY: 0 } });
    GameLogic.closeCustom();
    GameLogic.track('level', { id: 1 });
    GameLogic.openPrivate();
    // Calls with a result must still give something usable: false, an empty text, and 160 for the
    // banner.
    expect(GameLogic.isMoreGameBtn()).toBe(false);
    expect(GameLogic.getConfigValue('tzcp')).toBe('');
    expect(adRoom.banner()).toBe(160);
    expect(video).toHaveBeenCalledExactlyOnceWith('noVideo');
    // The failures are kept from the game but not lost; they go to the engine's error reporter.
    expect(report).toHaveBeenCalled();
  });
});

describe('isToday', () => {
  it('compares the day of the month, up to a whole day back', async () => {
    const { GameLogic } = await start('desktop-browser');
    // Months count from 0, so this is noon on 10 May, local time. Eleven hours back is 01:00 on
    // the same day, thirteen is 23:00 on the 9th.
    const now = new Date(2024, 4, 10, 12).getTime();
    vi.setSystemTime(now);
    const hour = 3_600_000;
    expect(GameLogic.isToday(now - 11 * hour)).toBe(true);
    expect(GameLogic.isToday(now - 13 * hour)).toBe(false);
    // 10 April has the same day of the month; only the limit of one day tells it from today.
    expect(GameLogic.isToday(new Date(2024, 3, 10, 12).getTime())).toBe(false);
    // With `true` as second argument the time is taken in seconds, hence the division by 1000.
    expect(GameLogic.isToday((now - hour) / 1000, true)).toBe(true);
  });
});
