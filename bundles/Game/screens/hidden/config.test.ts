import { expect, test } from 'vitest';
import { G_Playinfo, property } from '#core';
import { loadTables } from '#core/testing/load-tables';
import { LoginModel } from '#libs';
import { Config_Vomtra } from './config.ts';

const { tool_dp_A_vomtra, tool_ct_A_vomtra, tool_znz_A_vomtra } = property;

test.each([
  { who: 'a newcomer has them beside the one he holds', isNew: true, bulbs: 1, tools: [4, 2, 1] },
  { who: 'whoever closed the game before he had them gets them now', isNew: false, bulbs: 0, tools: [3, 2, 1] },
])('the first tools come once: $who', async ({ isNew, bulbs, tools }) => {
  await loadTables({ vomtraCfg: { gameCfg: { tool_inti: '3;2;1' } } });
  G_Playinfo.initData();
  G_Playinfo.setData(tool_dp_A_vomtra, bulbs);
  for (const none of [tool_ct_A_vomtra, tool_znz_A_vomtra]) G_Playinfo.setData(none, 0);
  for (const login of [{ isNew }, { isNew: false }]) {
    LoginModel.instance.initData(login);
    Config_Vomtra.getInstance().loadLoaclCfg();
    expect(G_Playinfo.getData(tool_dp_A_vomtra, tool_ct_A_vomtra, tool_znz_A_vomtra)).toEqual(tools);
  }
});
