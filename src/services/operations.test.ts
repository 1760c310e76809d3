import { readFileSync } from 'node:fs';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { BACK_KEY, system } from '#engine';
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
import { type Service, type ShellRequest, shellTable } from './testing/shell-page.ts';
import { startServices } from './testing/start.ts';
import { toolOperations } from './tool.ts';

const requests = vi.hoisted((): ShellRequest[] => []);
vi.mock('./bridge/index.ts', () => ({
  callAndroid: (name: string, signature: string, args: unknown[]) => {
    requests.push({ name, signature, args });
    return signature.endsWith('Z') ? true : '';
  },
  callIos: (_class: string, name: string, args: unknown[]) => void requests.push({ name, args }),
}));

const services: Service[] = [
  { manager: 'ADManager', operations: adOperations, source: '../ad/operations.ts' },
  { manager: 'CoreManager', operations: coreOperations, source: '../core/operations.ts' },
  { manager: 'TjManager', operations: tjOperations, source: '../analytics.ts' },
  { manager: 'PayManager', operations: payOperations, source: '../pay/operations.ts' },
  { manager: 'ToolManager', operations: toolOperations, source: '../tool.ts' },
  { manager: 'SocialManager', operations: socialOperations, source: '../social.ts' },
  { manager: 'InviteManager', operations: inviteOperations, source: '../invite.ts' },
  { manager: 'NetCashManager', operations: netCashOperations, source: '../net-cash.ts' },
  { manager: 'CashManager', operations: cashOperations, source: '../cash.ts' },
  { manager: 'HbGroupManager', operations: hbGroupOperations, source: '../hb-group.ts' },
  { manager: 'PvpManager', operations: pvpOperations, source: '../pvp.ts' },
];

beforeEach(() => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
});
afterEach(() => {
  vi.unstubAllGlobals();
  system.platform = 'desktop-browser';
});

/** Everything that the game's own door to the shell can ask for. */
async function usedByTheGame(): Promise<Set<string>> {
  const { GameLogic } = await startServices('android');
  const node = { worldPosition: () => ({ x: 0, y: 0 }), width: 0, height: 0, anchorX: 0, anchorY: 0 };
  requests.length = 0;
  GameLogic.init();
  GameLogic.setInfo();
  GameLogic.showVideo();
  GameLogic.hideBanner();
  GameLogic.showCustom({ node });
  GameLogic.track('plain');
  GameLogic.track('map', {});
  GameLogic.isMoreGameBtn();
  GameLogic.openMoreGame();
  GameLogic.openPrivate();
  GameLogic.openUser();
  GameLogic.onKeyDown(BACK_KEY);
  return new Set(requests.map(({ name, signature }) => name + signature));
}

/** `npx vitest run src/services/operations -u` prints the tables anew. */
it('the page for writers of shells tells what goes out and how it is answered', async () => {
  const used = await usedByTheGame();
  const page = '../../docs/shell.md';
  const [text] = readFileSync(new URL(page, import.meta.url), 'utf8').split('### ');
  const tables = services.map(service => shellTable(service, requests, used));
  await expect(`${text}${tables.join('\n')}`).toMatchFileSnapshot(page);
});

it.each(['windows', 'desktop-browser'] as const)('nothing needs a shell on %s', platform => {
  system.platform = platform;
  requests.length = 0;
  for (const { operations } of services) {
    const variant = variantOf(operations as Operations<Record<string, Call>>);
    for (const [operation, call] of Object.entries(variant)) {
      if (operation !== 'setLoginId' && !/^queryOrder|^(get)?[iI]nvite/.test(operation)) call();
    }
  }
  expect(requests).toEqual([]);
});
