export const names = { ajie: '阿杰', xiaobai: '小白', chen: '陈医生', dingding: '丁丁', laoe: '老鄂' };

export type Suspect = keyof typeof names;

/** Whom the others vote for, each time. */
export const firstVotes: Partial<Record<Suspect, Suspect>> = {
  ajie: 'laoe',
  xiaobai: 'laoe',
  chen: 'laoe',
  dingding: 'ajie',
  laoe: 'xiaobai',
};
export const lastVotes: Partial<Record<Suspect, Suspect>> = { ajie: 'chen', chen: 'dingding', dingding: 'ajie' };
