/** The publisher SDK's global object, which serves the mini-game hosts and answers like the native shell. */
export interface PublisherSdk {
  adManager: {
    /** Whether the opening was accepted; only then does an answer follow. */
    openAd(position: string): boolean;
    closeAd(position: string): void;
    isAdReady(position: string): boolean;
    isAdBeOpenInLevel(position: string, level: number): boolean;
  };
  ad: {
    /** What part of the screen's height a banner takes at the lower edge; undefined as long as nobody knows. */
    bannerReach(): number | undefined;
    /** Called whenever that has changed. */
    onBannerReach(): void;
  };
  core: {
    initGameConfig(version: number): void;
    getConfigValue(key: string): string;
    useCDKey(code: string): void;
    setUserDataUrl(address: string): void;
    reportUserData(openId: string, userInfo: string): void;
    getUserData(openId: string): void;
    getOpenCode(): string;
    getUserCode(): string;
    setServeTimeUrl(address: string): void;
    getServerTime(): void;
    getMiniPushConfig(): void;
    getMailConfig(userId: string): void;
    getBlackConfig(userId: string): void;
    shareAppMessage(placement: string): void;
    onShareAppMessage(placement: string): void;
    /** Not every release has it. */
    openClientCenter?(first: string, second: string, third: boolean, appId: string, release: string): void;
  };
  pay: {
    getTradeOrder(payId: number, price: number, description: string): void;
    consumeOrder(orderId: string): void;
    queryOrder(orderId: string): void;
    getLostOrder(): void;
    getLostTradeInfoList(): string;
    clearTradeInfoList(orderId: string): void;
    orderPay(
      payId: number,
      price: number,
      description: string,
      giftId: string,
      giftType: string,
      levelId: string,
      tokenType: string,
      userData: string,
    ): void;
  };
  init(projectId: string, appKey: string, offerId: string, cloudEnvironment: string): void;

  // These stand on the object only once `init` has run.
  tjSendCustomEvent(eventId: string, data: string): void;
  tjSendLevelEvent(eventId: string, data: string): void;
  tjSendTrackingEvent(eventId: string, data: unknown): void;
  setSubscribe(templateId: string, noticeTime: string): void;
  setGameSystemUrl(address: string): void;
  gameSystemLogin(...values: unknown[]): void;
  gameSystemQuery(loginId: string): void;
  gameSystemReport(...values: unknown[]): void;
  getUserInteractiveStorage(keyList: string): void;
  setUserInteractiveStorage(keyValueList: string): void;
}

declare global {
  var rksdk: PublisherSdk;
}
