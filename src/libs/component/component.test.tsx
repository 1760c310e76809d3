import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Button, clock, director, Node, Prefab, register, system, view, Widget } from '#engine';
import { find, run, settle, takeControl, tap } from '#engine/play';
import { AdConfig, AdEvent, AdManager, ViewAdType } from '../ad/index.ts';
import { AppBase, AppEvent, EventManager } from '../core/index.ts';
import { vq } from '../facade/index.ts';
import { LoginEvent, LoginModel } from '../model/index.ts';
import { VQHttp } from '../net/index.ts';
import { PopupManager } from '../popup/index.ts';
import { ReportManager } from '../report/index.ts';
import { SceneBase } from '../scene/index.ts';
import {
  AuthorizeUserInfoButton,
  BannerAdComponent,
  CustomButton,
  CustomWidget,
  CustomWidgetEx,
  GameComponent,
} from './index.ts';
import { mayNotPlayNow } from './play-time.ts';

class Page extends SceneBase {}
register({ Page });

const source = { frame: () => null, skeleton: () => null, data: () => null, clip: () => null };
const build = (tree: ConstructorParameters<typeof Prefab>[1]) => new Prefab('test', tree, source).instantiate();
const show = (tree: Parameters<typeof build>[0]) => director.runScene('test', build(<Node>{tree}</Node>));
const shownPopups = vi.fn();

beforeAll(() => {
  takeControl();
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  AppBase.init();
  PopupManager.instance.init();
  vi.spyOn(PopupManager.instance, 'show').mockImplementation(shownPopups);
});
beforeEach(() => shownPopups.mockClear());

test('a click is heard by the statistics, the report and the sound', async () => {
  const onEvent = vi.spyOn(vq, 'onEvent');
  const sound = vi.fn();
  EventManager.instance.on(AppEvent.AUDIO_CLICK, sound);
  const record = {};
  ReportManager.instance.initData(record);
  show(
    <Node name="btn_buy" size={[100, 50]} at={[300, 300]}>
      <Button />
      <CustomButton />
    </Node>,
  );
  await tap('btn_buy');
  expect(onEvent.mock.calls).toEqual([['button', { name: 'btn_buy' }]]);
  expect(sound).toHaveBeenCalledOnce();
  expect(record).toMatchObject({ reportlastEvent: 'btn_buy' });
});

test.each([
  [{ v_targetNode: 'target' }, [100, 340]],
  [{ v_targetNode: 'target', v_dir: 4, v_distance: 5 }, [100, 265]],
  [{ h_targetNode: 'target', h_dir: 2 }, [140, 100]],
  [{ h_targetNode: 'target', h_distance: 5 }, [255, 100]],
] as const)('beside its target with %o', (props, place) => {
  const scene = show(
    <Node name="room">
      <Node name="target" size={[80, 40]} at={[200, 300]} />
      <Node name="label" size={[40, 40]} at={[100, 100]}>
        <CustomWidgetEx {...props} />
      </Node>
    </Node>,
  );
  const { x, y } = scene.find('label')!;
  expect([x, y]).toEqual(place);
  scene.find('target')!.x += 10;
  expect(scene.find('label')!.x).toBe('h_targetNode' in props ? place[0] + 10 : place[0]);
});

test.each([
  [[1080, 2340], 20 + (80 / 2340) * 1625],
  [[1080, 1920], 20],
])('on a screen of %o a top bar keeps clear of the notch', ([width, height], top) => {
  vi.spyOn(vq, 'getSystemInfoSync').mockReturnValue({ ...vq.getSystemInfoSync(), statusBarHeight: 80 });
  view.setFrame(width!, height!);
  const scene = show(
    <Node name="bar" size={[100, 50]}>
      <Widget top={20} />
      <CustomWidget bar />
    </Node>,
  );
  view.setFrame(750, 1334);
  expect(scene.find('bar')!.getComponent(Widget)!.top).toBeCloseTo(top);
});

test('a banner as wide as the view is exactly as wide as the window', () => {
  vi.spyOn(vq, 'getSystemInfoSync').mockReturnValue({ ...vq.getSystemInfoSync(), windowWidth: 377, windowHeight: 667 });
  const scene = show(
    <Node name="strip" size={[750, 100]} at={[375, 50]}>
      <BannerAdComponent />
    </Node>,
  );
  const style = scene.find('strip')!.getComponent(BannerAdComponent)!.getStyle();
  expect(style).toEqual({ left: 0, top: 617, width: 377, height: 50 });
});

const day = (date: number, hour: number, minute = 0) => new Date(2024, 2, date, hour, minute).getTime();

test.each([
  ['Thursday evening', true, day(7, 20, 30)],
  ['Friday evening', false, day(8, 20, 30)],
  ['Saturday, too late', true, day(9, 21)],
  ['Sunday evening', false, day(10, 20)],
])('on a %s a minor is kept out: %s', (_day, keptOut, time) => {
  vi.spyOn(LoginModel.instance, 'needAuthentication', 'get').mockReturnValue(true);
  vi.spyOn(clock, 'now').mockReturnValue(time);
  expect(mayNotPlayNow()).toBe(keptOut);
  vi.spyOn(LoginModel.instance, 'isAdult', 'get').mockReturnValue(true);
  expect(mayNotPlayNow()).toBe(false);
  vi.restoreAllMocks();
});

test('the resident component outlives scenes and serves them', async () => {
  vi.spyOn(PopupManager.instance, 'show').mockImplementation(shownPopups);
  system.platform = 'android';
  const banner = {
    style: { left: 0, top: 0, width: 0, height: 0 },
    show: vi.fn(),
    hide: vi.fn(),
    onError() {},
    onResize() {},
  };
  const createBannerAd = vi.spyOn(vq, 'createBannerAd').mockReturnValue(banner);
  show(
    <Node name="resident" at={[375, 667]}>
      <GameComponent banner="banner" />
      <Node name="banner" size={[750, 100]} at={[0, -617]} active={false}>
        <BannerAdComponent />
      </Node>
    </Node>,
  );
  show(
    <Node name="home" size={[750, 1334]}>
      <Page viewAdType={ViewAdType.FULL_NATIVE_OR_BANNER} bannerPosition={{ x: 0, y: -600 }} />
    </Node>,
  );
  await run(0.1);
  expect([find('banner')!.isActive, find('banner')!.y, AdConfig.viewAd.home]).toEqual([true, -600, ViewAdType.BANNER]);
  expect(createBannerAd.mock.calls[0]![0].style).toEqual({ left: 0, top: 1217, width: 750, height: 100 });
  expect(banner.show).toHaveBeenCalledOnce();
  find('banner')!.y = -500;
  expect(banner.style.top).toBe(1117);
  show(<Node name="empty" />);
  EventManager.instance.emit(AdEvent.UPDATE);
  expect([find('banner')!.isActive, banner.hide.mock.calls.length]).toEqual([false, 1]);

  for (const text of ['一', '二']) EventManager.instance.emit(AppEvent.SHOW_TIP, text);
  const [first, second] = shownPopups.mock.calls.map(([options]) => options);
  expect(first.name).not.toBe(second.name);

  for (let count = 0; count < 10; count++) await tap({ x: 300, y: 1300 });
  await settle();
  expect(find('toast')).not.toBeNull();
});

test.each([
  ['plays on', () => clock.advance(15 * 60_000)],
  [
    'puts the phone away until midnight',
    () => {
      system.tellHidden(true);
      clock.freeze(day(8, 23, 59));
      system.tellHidden(false);
    },
  ],
])('a minor who starts in time and %s is stopped', (_what, passTime) => {
  vi.spyOn(PopupManager.instance, 'show').mockImplementation(shownPopups);
  vi.spyOn(LoginModel.instance, 'needAuthentication', 'get').mockReturnValue(true);
  clock.freeze(day(8, 20, 50));
  EventManager.instance.emit(AppEvent.ENTER_GAME);
  expect(shownPopups).not.toHaveBeenCalled();
  passTime();
  expect(shownPopups.mock.lastCall![0]).toMatchObject({ path: 'popups/VQAntiAddictionPopup' });
  vi.restoreAllMocks();
});

test('tags set what ads know of the player, and how often the device is looked at', () => {
  const setCustomData = vi.spyOn(AdManager.instance, 'setCustomData');
  const lookAtDevice = vi.spyOn(VQHttp.instance, 'authDeviceToken').mockImplementation(() => {});
  const payEvent = vi.spyOn(vq, 'payEvent');
  EventManager.instance.emit(LoginEvent.USER_TAGS, { 0: '7', 12: 1, 31: '1', 30: 1 });
  expect(setCustomData.mock.calls).toEqual([[{ riskLevel: 2, userValue: 3, attribute: 7 }]]);
  for (let video = 0; video < 10; video++) LoginModel.instance.addAd({ ecpm: 5 });
  expect([payEvent.mock.calls.length, lookAtDevice.mock.calls.length]).toEqual([10, 2]);
});

class Shop extends SceneBase {
  opened = 0;
  open(): void {
    this.opened += 1;
  }
}
register({ Shop });

test.each([
  ['that asks nothing', {}, -1, 1],
  ['on a host without the question', { nativeIgnore: false, force: true }, -200, 1],
  ['that may be refused', { nativeIgnore: false }, -1, 1],
  ['that has become a plain one', { nativeIgnore: false, force: true, skipAuthorize: true }, -1, 1],
  ['that may not be refused', { nativeIgnore: false, force: true }, -1, 0],
])('a profile button %s', async (_kind, props, errCode, opened) => {
  vi.spyOn(vq, 'authorize').mockImplementation(({ fail }) => fail!({ errCode }));
  const openSetting = vi.spyOn(vq, 'openSetting');
  const scene = show(
    <Node name="shop">
      <Shop />
      <Node name="btn_profile" size={[100, 100]} at={[200, 500]}>
        <Button />
        <AuthorizeUserInfoButton {...props} clickEvents={{ call: 'open', on: 'shop' }} />
      </Node>
    </Node>,
  );
  await run(0.1);
  const shop = scene.child('shop')!.getComponent(Shop)!;
  await tap('btn_profile');
  expect(shop.opened).toBe(0);
  await run(0.2);
  await tap('btn_profile');
  expect([shop.opened, openSetting.mock.calls.length]).toEqual([opened, 1 - opened]);
});
