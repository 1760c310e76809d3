import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { system } from '#engine';
import { adOperations } from './ad/operations.ts';
import { tjOperations } from './analytics.ts';
import { cashOperations } from './cash.ts';
import { coreOperations } from './core/operations.ts';
import { hbGroupOperations } from './hb-group.ts';
import { inviteOperations } from './invite.ts';
import { netCashOperations } from './net-cash.ts';
import { type Call, type Operations, variantOf } from './pattern/operations.ts';
import { payOperations } from './pay/operations.ts';
import { pvpOperations } from './pvp.ts';
import { socialOperations } from './social.ts';
import { FakeShell } from './testing/fake-shell.ts';
import { androidMethods, iosSelectors } from './testing/shell-contract.ts';
import { toolOperations } from './tool.ts';

const tables: object[] = [
  adOperations,
  tjOperations,
  coreOperations,
  toolOperations,
  inviteOperations,
  socialOperations,
  payOperations,
  netCashOperations,
  cashOperations,
  hbGroupOperations,
  pvpOperations,
];

const node = { worldPosition: () => ({ x: 0, y: 0 }), width: 1, height: 1, anchorX: 0, anchorY: 0 };
const values = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];

let shell: FakeShell;
beforeEach(() => {
  shell = new FakeShell();
  shell.results.getScreenSafeRect = '{}';
  vi.stubGlobal('nativeShell', shell);
  vi.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(() => {
  vi.unstubAllGlobals();
  system.platform = 'desktop-browser';
});

/** Only the shell's refusal of an unknown method, or of wrong arguments, is a fault here. */
function callAll(): void {
  for (const table of tables) {
    const variant = variantOf(table as Operations<Record<string, Call>>);
    for (const [operation, call] of Object.entries(variant)) {
      if (operation.startsWith('queryOrder')) continue;
      try {
        call(...(operation === 'checkSafeArea' ? [node] : values));
      } catch (error) {
        if ((error as Error).message !== 'Method not implemented.') throw error;
      }
    }
  }
}

describe('operation tables', () => {
  it.each([
    ['android', androidMethods],
    ['iphone', iosSelectors],
  ] as const)('reach everything that the shell on %s offers, and nothing else', (platform, offered) => {
    system.platform = platform;
    callAll();
    expect([...new Set(shell.calls.map(call => call.name))].sort()).toEqual(offered.trim().split('\n').sort());
  });

  it.each(['windows', 'desktop-browser'] as const)('need no shell on %s', platform => {
    system.platform = platform;
    callAll();
    expect(shell.calls).toEqual([]);
  });
});
