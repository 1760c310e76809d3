import type { PropName } from '#art';
import type { ToolId } from './manager.ts';

/** What each tool looks like. */
export const toolArt: Record<ToolId, PropName> = {
  tool_dp_A: 'light-bulb',
  tool_znz_A: 'compass',
  tool_ct_A: 'magnet',
};

export const toolIds = Object.keys(toolArt) as ToolId[];
