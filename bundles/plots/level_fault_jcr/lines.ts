/** What is said about a soup, and by whom. */
import { spoken } from '#art/sound/lines';

export const lines = spoken('man', {
  xiaomei: { who: 'dad1', pose: 'shuohua', text: '小美，秘方以后就传给你！' },
  haopengy: { who: 'dad2', pose: 'jieshao', text: '这位林阿姨，是爸爸的好朋友！' },

  xiwan: { who: 'dad4', pose: 'fa', text: '来都来了，把碗洗了再走！' },
});
