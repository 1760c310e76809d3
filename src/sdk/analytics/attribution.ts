/** Which advertisement brought the player: the launch query tells, and the first report of a start keeps it for good. */
import type { Store } from '../data/store.ts';
import type { Fields } from '../host.ts';

interface Trace {
  query: string;
  /** Where the value is kept, when not under the query's own key. */
  item?: string;
  /** The advertiser's channel. These count by their mere presence, the others by a value. */
  channel?: string;
}

/** A later match outdoes an earlier one. */
const traces: Trace[] = [
  { query: 'clue_token', item: 'ptClueToken', channel: 'tt' },
  { query: 'ad_id', item: 'ptAdId' },
  { query: 'creative_id', item: 'ptCreativeId' },
  { query: 'gdt_vid', item: 'ptGdtVid', channel: 'gdt' },
  { query: 'weixinadinfo', item: 'ptWeiXinAdInfo', channel: 'gdt' },
  { query: 'ad', item: 'ptAd' },
  { query: 'createid', item: 'ptCreateId' },
  { query: 'callback', channel: 'ks' },
  ...['ksCampaignId', 'ksUnitId', 'ksCreativeId', 'ksChannel'].map(query => ({ query })),
  { query: 'trackid', item: 'trackId', channel: 'bili' },
  ...['accountid', 'campaignid', 'creativeid'].map(query => ({ query })),
];

const itemOf = ({ item, query }: Trace): string => item ?? query;

const lastChannel = (found: Trace[]): string | undefined => found.filter(({ channel }) => channel).at(-1)?.channel;

type Query = Record<string, string>;

/** The query's own channel outdoes them all. */
export const channelOf = (query: Query): string | undefined =>
  query.channel || lastChannel(traces.filter(trace => trace.query in query));

export function keepTraces(store: Store, query: Query): void {
  for (const trace of traces) {
    const value = query[trace.query];
    if (!(trace.channel ? trace.query in query : value)) continue;
    store.setItem(itemOf(trace), value);
    // The advertisement's own id comes first in this one.
    if (trace.query === 'weixinadinfo') store.setItem('ptAdId', String(value).split('.')[0]);
  }
  store.setItem('rksdkQuery', JSON.stringify(query));
  const channel = channelOf(query);
  if (channel) store.setItem('rksdkChannel', channel);
}

/** What tracking records carry of it. */
export function keptTraces(store: Store): Fields {
  const kept = traces
    .map(trace => ({ ...trace, value: store.getItem(itemOf(trace), '') }))
    .filter(({ value }) => value);
  return {
    ...Object.fromEntries(kept.map(({ query, value }) => [query, value])),
    query: store.getItem('rksdkQuery', undefined),
    channel: store.getItem('rksdkChannel', lastChannel(kept) ?? ''),
  };
}
