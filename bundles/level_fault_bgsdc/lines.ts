/** What is said in the office, by whom, and for how long the words stay. */
import type { Speaker } from '#art/sound/cast';

/** By the names of their speech bubbles. */
export const voices = { role_boss: 'boss', mengnan: 'man', nv: 'woman' } satisfies Record<string, Speaker>;
export type TalkType = keyof typeof voices;

export interface Speech {
  who: TalkType;
  text: string;
  seconds: number;
  /** Of the speaker's own pace, so that it fits. */
  speed?: number;
}

/** By the names of their sounds. */
export const speeches = {
  boss_1: { who: 'role_boss', text: '今天搬砖不狠,明天地位不稳!', seconds: 3, speed: 1.12 },
  boss_2: { who: 'role_boss', text: '点我干嘛,我又不干活', seconds: 1.5, speed: 1.4 },
  boss_3: { who: 'role_boss', text: '只要好好干,月入上百万!', seconds: 2.7 },
  boss_4: { who: 'role_boss', text: '干不好都卷铺盖走人!', seconds: 1.6, speed: 1.35 },
  man: { who: 'mengnan', text: '不吃饭不睡觉,下月业绩定达标!', seconds: 3, speed: 1.06 },
  wm: { who: 'nv', text: '这群男的食不食油饼', seconds: 4, speed: 0.8 },

  dan: { who: 'role_boss', text: '咳咳,老板不用考核!', seconds: 2.2 },
  yu: { who: 'role_boss', text: '上班摸鱼?鱼也要打卡!', seconds: 2.4 },
  juan: { who: 'mengnan', text: '才做一千个,我可不卷!', seconds: 2.4 },
} satisfies Record<string, Speech>;

/** About what is found by a mere tap. */
export const remarks: Record<number, keyof typeof speeches> = { 1: 'dan', 2: 'yu', 3: 'juan' };

export const customer = '咕咕咕,下次一定!';
