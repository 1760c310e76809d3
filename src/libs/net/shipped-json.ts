import { bundles } from '#engine/assets/bundles';

/** A record that the app brings along in its account bundle; an empty one when it isn't there. */
export async function shippedJson(path: string): Promise<Record<string, unknown>> {
  const bundle = await bundles.load('VQC').catch(() => null);
  return (bundle?.data(path) ?? {}) as Record<string, unknown>;
}
