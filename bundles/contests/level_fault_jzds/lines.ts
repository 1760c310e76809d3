import { spoken } from '#art/sound/lines';

export const lines = spoken('aunt', {
  pianyi: { text: '三条小鱼干，一局定输赢，喵！', speaker: 'boss', who: 'landlord' },
  shou: { text: '听着鼓点出牌，谁怕谁！', speaker: 'oldWoman', who: 'grandma' },
});

/** Called out in time, in the last beats before each phrase but the first: three signs, three beats. */
export const calls = spoken('aunt', {
  han2: { text: '好手气！', seconds: 0.85 },
  han3: { text: '猫在看！', speaker: 'oldMan', seconds: 0.85 },
  han4: { text: '茶凉啦！', seconds: 0.85 },
  han5: { text: '真厉害！', speaker: 'oldMan', seconds: 0.85 },
  han6: { text: '谁在笑！', seconds: 0.85 },
  han7: { text: '别发抖！', speaker: 'oldMan', seconds: 0.85 },
  han8: { text: '最后啦！', seconds: 0.85 },
});
