const PATIENCE = 5000;

/** Lets real connections and promises work until the condition holds; `step` runs before each further look. */
export async function until(condition: () => unknown, step?: () => void): Promise<void> {
  const end = performance.now() + PATIENCE;
  while (!condition()) {
    if (performance.now() > end) throw new Error(`still waiting for ${condition}`);
    step?.();
    await new Promise(resolve => setImmediate(resolve));
  }
}
