import type { Adapter } from './adapter.ts';
import { Rksdk } from './rksdk.ts';
import { realSurroundings } from './surroundings.ts';

/** The host's functions stand on the object from the start on. */
export type StartedSdk = Rksdk & Omit<Adapter, keyof Rksdk>;

/** Defines the SDK. The host's global object has to be complete by then. */
export const defineSdk = (around = realSurroundings()): StartedSdk => new Rksdk(around) as StartedSdk;
