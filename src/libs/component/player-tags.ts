/** What the game server's tags say of a player, for those who sell the ads. */
import { DeviceRiskConfig } from './device-risk-config.ts';

type Tags = Record<number, unknown> | null | undefined;

const risks = [
  { tag: 34, riskLevel: 5, interval: 'aliSuperHigh' },
  { tag: 33, riskLevel: 4, interval: 'aliHigh' },
  { tag: 32, riskLevel: 3, interval: 'aliMiddle' },
  { tag: 31, riskLevel: 2, interval: 'aliLow' },
  { tag: 30, riskLevel: 1, interval: 'aliSuperLow' },
] as const;
const noRisk = { riskLevel: 0, interval: 'aliNo' } as const;

/** The first of these that is set stands for a value of 5, the last for 1. */
const valueTags = [14, 13, 12, 11, 10];

const isSet = (tags: Tags, tag: number): boolean => Number(tags?.[tag]) === 1;

export function readPlayerTags(tags: Tags) {
  const { riskLevel, interval } = risks.find(({ tag }) => isSet(tags, tag)) ?? noRisk;
  const place = valueTags.findIndex(tag => isSet(tags, tag));
  const userValue = place < 0 ? 0 : valueTags.length - place;
  return {
    customData: { riskLevel, userValue, attribute: Number(tags?.[0]) },
    /** Rewarded videos between two looks at the device; 0 is never. */
    refreshInterval: DeviceRiskConfig[interval],
  };
}
