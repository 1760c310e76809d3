/** The ad strategy. The server's configuration is laid over it at start-up. */
export interface EventRule {
  /** Counts of the event at which an interstitial is due, rising. */
  times?: number[];
  /** Fewest and most events between interstitials, once `times` is used up. */
  interval?: [min: number, max: number];
  /** Milliseconds from the event to the interstitial. */
  delay?: number;
  adId?: number;
}

export interface TimeRule {
  switch: boolean | number;
  /** Seconds. */
  interval: [min: number, max: number];
  /** The interstitial slots to use in turn. */
  adIds: number[];
}

export interface AdStrategy {
  /** 1: a rewarded video is shown only once it is loaded; otherwise it loads when it is asked for. */
  loadType: number;
  /** What a watched video counts for when the host doesn't tell. */
  minECpm: number;
  /** How many names the list of first videos holds. */
  videoAdNum: number;
  /** By the name of a popup, fragment or scene: the global ad that it shows. */
  viewAd: Record<string, number>;
  interstitial: Record<string, EventRule>;
  operation?: TimeRule;
  unOperation?: TimeRule;
  noAdTimes: number;
  rewardIntervalTime: number;
}

export const AdConfig: AdStrategy = {
  loadType: 0,
  minECpm: 10,
  videoAdNum: 10,
  viewAd: {},
  interstitial: {},
  noAdTimes: 1000,
  rewardIntervalTime: 0,
};
