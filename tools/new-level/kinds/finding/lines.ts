import { spoken } from '#art/sound/lines';
import type { Clues } from '#kit';

export const things: Clues = {
  1: { name: '旱地鲨鱼' },
  2: { name: '跳跳鸭', remark: '嘎！你也看见了？' },
  3: { name: '停住的钟' },
};

export const lines = spoken('girl', {
  kaitou: '这里有三处不对劲！',
  chuanghu: '外面什么也没有……',
});
