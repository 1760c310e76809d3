/** How a host answered: 0 is success, everything else a refusal with a text for the player. */
export interface PlatformResult {
  errCode: number;
  errTip: string;
}

export const success = (): PlatformResult => ({ errCode: 0, errTip: '' });
export const refusal = (errCode: number, errTip: string): PlatformResult => ({ errCode, errTip });
