import { spoken } from '#art/sound/lines';
import type { SpokenLine } from '#kit';

/** What the guard says about each thing that is wrong, room by room. */
export const inStorage = spoken('man', {
  1: '箱子是空的，里面还是热的。',
  2: '小椅子，怎么正对着摄像头？',
  3: '墙上画的是……监控室，还有我！',
  4: '报纸说，玩偶展少了一个玩偶。',
  5: '一串小脚印，刚才还没有。',
  6: '门把手上，系着红蝴蝶结。',
});
export const inCorridor = spoken('man', {
  7: '钟停在了十二点。',
  8: '花盆里，种着一只小皮鞋？',
  9: '地上一串水印，是从窗边来的。',
  10: '画里的人，刚才不是闭着眼吗？',
  11: '灭火器也系上蝴蝶结了。',
  12: '她在窗外冲我招手。这里是三楼！',
});
export const inLift = spoken('man', {
  13: '7008楼？我们楼只有七层！',
  14: '按钮全亮了，谁按的？',
  15: '牌子上写着：电梯停用三个月。',
  16: '镜子里有她，地上没有人。',
  17: '红气球，线那头没人牵着。',
  18: '小椅子坐电梯上来了。',
});
export const atDoor = spoken('man', {
  19: '监控室？这不就是我这间吗！',
  20: '小脚印走到墙边，上墙了。',
  21: '我的外卖！被她偷吃了一口。',
  22: '摄像头被贴住了。那我在看什么？',
  23: '小椅子比我先到门口。',
  24: '墙上冒出一行字：她怕断电！',
});

export const lines = spoken('man', {
  30: '第一天值夜班。前任留了句话：谁问都说不行。',
  55: '别拔！屏幕黑了，我盯什么？',

  31: '一号屏亮了。地下室里，谁在笑？',
  32: '没人。可能是老鼠……会画画的老鼠。',

  33: '二号屏，三楼的窗帘在动。',
  34: '没有风啊，窗帘动什么？',
  35: { text: '外面好冷，我可以进来吗？', speaker: 'child' },
  36: '不行。好孩子不走窗户。',
  37: { text: '谢谢叔叔！你的椅子好暖和。', speaker: 'child' },
  38: '她走了。怎么还哼着歌？',

  39: '三号屏。停用的电梯，自己上来了。',
  40: '电梯里面，有光。',
  41: { text: '叔叔，带我去七楼，可以吗？', speaker: 'child' },
  42: '不行。七楼只有我，我在上班。',
  43: { text: '谢谢叔叔！七楼到了，你回头看看。', speaker: 'child' },
  44: '等等，监控室……就在七楼。',

  45: '四号屏。这门，怎么这么眼熟？',
  46: '有人敲门。屏幕里敲，门外也在响。',
  47: { text: '我就在门外，开开门，可以吗？', speaker: 'child' },
  48: '不行！谁问都不行！',
  49: { text: '谢谢叔叔！那我坐你旁边啦。', speaker: 'child' },
  50: '外面没声音了……她走了吗？',

  54: { text: '你不开门，我就从屏幕里出来！', speaker: 'child' },
  51: '她怕断电！快，插头！',
  52: { text: '叔叔，我自己进来啦。', speaker: 'child' },
  53: '黑了。这下你可出不来了。',
});

/** What the monitors lead to, one after the other: she comes nearer. */
export interface Visit {
  room: string;
  wrong: Record<number, SpokenLine>;
  /** At the monitor, in the room, and back again. */
  monitor: SpokenLine;
  enters?: SpokenLine;
  returns: SpokenLine;
  /** Heard as long as something there wants to be moved. */
  cue: string;
  asks?: { question: SpokenLine; no: SpokenLine; yes: SpokenLine };
}

export const visits: readonly Visit[] = [
  { room: 'storage', wrong: inStorage, monitor: lines[31], returns: lines[32], cue: 'audio_dss' },
  {
    room: 'corridor',
    wrong: inCorridor,
    monitor: lines[33],
    enters: lines[34],
    returns: lines[38],
    cue: 'audio_qch',
    asks: { question: lines[35], no: lines[36], yes: lines[37] },
  },
  {
    room: 'lift',
    wrong: inLift,
    monitor: lines[39],
    enters: lines[40],
    returns: lines[44],
    cue: 'audio_qdt',
    asks: { question: lines[41], no: lines[42], yes: lines[43] },
  },
  {
    room: 'threshold',
    wrong: atDoor,
    monitor: lines[45],
    enters: lines[46],
    returns: lines[50],
    cue: 'audio_qfm',
    asks: { question: lines[47], no: lines[48], yes: lines[49] },
  },
];
