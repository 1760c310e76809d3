/** Which ads there are and where they may show: fetched at each start, with the last good copy as the fallback. */
import { parseJson } from '#libs/utils/json';
import { isObject } from '#libs/utils/type-util';
import type { Fields } from '../host.ts';
import { log } from '../log.ts';
import { encoded, isServed, json, sendValue, textOf } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';

/** An ad unit of the host, as the configuration describes it. */
export interface AdPlacement extends Fields {
  sid?: string | number;
  /** The unit's id on the host. */
  code?: string;
  /** Expected revenue of a thousand shows. */
  ecpm?: number;
  type?: string;
  loadmax?: number;
}

export interface AdStrategy {
  placements: AdPlacement[];
  /** Weights in percent, one for each placement. */
  rates: number[];
  name: string;
  /** Least seconds between two shows, or of a banner's life; -1 when unset. */
  interval: number;
  model: unknown;
  loadmax: number;
}

export interface AdPositionRule {
  strategy: string;
  startLv: number;
  intervalLv: number;
  endLv: number;
}

/** By name, in the order of the configuration. */
export type StrategyTable = Map<string, AdStrategy>;

type StrategyRecord = Partial<Omit<AdStrategy, 'placements'>> & { sids?: unknown[] };

export interface AdConfig extends Fields {
  adSource?: AdPlacement[];
  strategys?: StrategyRecord[];
  adPositions?: { name: string; strategy?: string; extraparam?: Partial<Record<string, number>> }[];
  /** Seconds. */
  limit?: { banner?: number; plaqueInterval?: number; videoInterval?: number };
}

const STORED = 'adConfig';
export const UNSET = -1;

/** What is no list counts as an empty one: the configuration comes from outside. */
const listOf = <T>(value: T[] | undefined): T[] => (Array.isArray(value) ? value : []);
const recordsOf = <T>(value: T[] | undefined): T[] => listOf(value).filter(isObject) as T[];

export const adConfiguration = (sdk: Rksdk) => ({
  /** The configuration in use. Before the start it may hold one as JSON text, for a first start without a connection. */
  adConfig: undefined as AdConfig | string | undefined,
  /** The strategies of the host that the game runs on. */
  adData: undefined as Record<string, StrategyTable> | undefined,
  adPositions: {} as Record<string, AdPositionRule>,
  /** When the last ad closed, in milliseconds of whole seconds. */
  videoInterval: 0,
  plaqueInterval: 0,

  getAdConfig(appid: string, then: () => void): void {
    const { data, tj, pt } = sdk;
    const request = {
      appid: textOf(appid),
      cha_id: tj.channel,
      provider: textOf(pt?.channel),
      platform: textOf(pt?.getSystemInfoSync()?.platform),
    };
    log(`adlog = ${json(request)}`);
    sendValue(sdk, data.adConfigUrl, encoded(request), undefined, (ok, reply) => {
      const config = ok && isServed(reply) ? acceptConfig(sdk, reply as AdConfig) : earlierConfig(sdk);
      data.adConfig = config;
      if (config && pt) {
        const table = data.loadAdConfig(config);
        data.sortWaterfallPlacements(table);
        data.adData = { [pt.channel]: table };
      }
      then();
    });
  },

  loadAdConfig(config: AdConfig): StrategyTable {
    sdk.data.initPositionConfig(config);
    const sources = new Map(recordsOf(config.adSource).map(source => [String(source.sid), source]));
    const strategies = recordsOf(config.strategys).map(record => strategyFrom(record, sources));
    return new Map(strategies.map(strategy => [strategy.name, strategy]));
  },

  initPositionConfig(config: AdConfig): void {
    sdk.data.adPositions = Object.fromEntries(
      recordsOf(config.adPositions).map(({ name, strategy, extraparam }) => [
        name,
        {
          strategy: textOf(strategy),
          startLv: extraparam?.startLv || 0,
          intervalLv: extraparam?.lvInterval || UNSET,
          endLv: extraparam?.endLv || 0,
        },
      ]),
    );
  },

  /** The best paid come first, where the strategy's name says so. */
  sortWaterfallPlacements(table: StrategyTable): void {
    for (const { name, placements } of table.values())
      if (name.includes('waterfall')) placements.sort((one, other) => (other.ecpm ?? 0) - (one.ecpm ?? 0));
  },

  isEmptyData: (): boolean => sdk.data.adData === undefined,
});

function strategyFrom(record: StrategyRecord, sources: Map<string, AdPlacement>): AdStrategy {
  const { name, sids, rates, interval, model, loadmax } = record;
  return {
    placements: listOf(sids)
      .map(sid => sources.get(String(sid)))
      .filter(source => source !== undefined),
    rates: listOf(rates),
    name: textOf(name),
    interval: interval ?? UNSET,
    model,
    loadmax: loadmax || 1,
  };
}

function acceptConfig(sdk: Rksdk, config: AdConfig): AdConfig {
  const text = json(config);
  log(`adConfig 成功 = ${text}`);
  sdk.data.setItem(STORED, text);
  return config;
}

function earlierConfig(sdk: Rksdk): AdConfig | undefined {
  const stored = sdk.data.getItem(STORED, '');
  const config = parseJson(stored);
  if (isObject(config)) {
    log(`adConfig 请求失败使用本地数据 = ${json(stored)}`);
    return config;
  }
  const preset = sdk.data.adConfig;
  const given = typeof preset === 'string' ? parseJson(preset) : preset;
  if (isObject(given)) {
    log(`adConfig 没有本地数据可使用，使用初始化时的广告数据 = ${json(given)}`);
    return given;
  }
  log('无广告配置，请检查！！！');
  return undefined;
}
