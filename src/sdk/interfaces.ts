/** Names of host functions that every adapter offers. Where it has none of its own, the host's is called. */
const table = (names: string): Record<string, () => void> =>
  Object.fromEntries(names.split(/\s+/).map(name => [name, () => {}]));

export const coreInterface = table(
  `shareAppMessage onShareAppMessage navigateToMiniProgram getSystemInfoSync getSystemInfo onHide onShow
  createUserInfoButton login request getUserInfo setUserCloudStorage removeUserCloudStorage getLaunchOptionsSync
  showShareMenu getOpenDataContext getSharedCanvas postMessage previewImage installShortcut setGameSystemUrl
  gameSystemLogin gameSystemQuery gameSystemReport pay cloudInit cloudPay getNetworkType getUserInteractiveStorage
  setUserInteractiveStorage getLocalIPAddress showLoading hideLoading checkOrderIds`,
);

export const adInterface = table('initAd rksdkCreateBannerAd rksdkCreateInterstitialAd rksdkCreateRewardedVideoAd');

/** What only some hosts have; elsewhere it does nothing. */
export const oterInterfaceList = {
  qgInterface: table('navigateToMiniGame navigateToMiniProgram'),
  qqInterface: table('createAppBox'),
  ttInterface: table('getGameRecorderManager'),
  wxInterface: table('tjOnStart tjOnRunning tjOnEnd'),
  voInterface: {},
};
