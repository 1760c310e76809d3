import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['{src,art,bundles,tools,test}/**/*.test.{ts,tsx}'],
    testTimeout: 20_000,
  },
});
