/** Syllables of Mandarin as the voice model writes them. */

const initials: Record<string, string> = {
  ...{ b: 'p', p: 'pʰ', m: 'm', f: 'f', d: 't', t: 'tʰ', n: 'n', l: 'l', g: 'k', k: 'kʰ', h: 'x' },
  ...{ j: 'ʨ', q: 'ʨʰ', x: 'ɕ', zh: 'ꭧ', ch: 'ꭧʰ', sh: 'ʂ', r: 'ɻ', z: 'ʦ', c: 'ʦʰ', s: 's' },
};

/** A dash keeps the place of the tone: after the vowels, before n and ŋ. */
const finals: Record<string, string> = {
  ...{ a: 'a-', ai: 'ai-', an: 'a-n', ang: 'a-ŋ', ao: 'au-' },
  ...{ e: 'ɤ-', ei: 'ei-', en: 'ə-n', eng: 'ə-ŋ', er: 'ɚ-' },
  ...{ i: 'i-', ia: 'ja-', ian: 'jɛ-n', iang: 'ja-ŋ', iao: 'jau-', ie: 'je-', in: 'i-n', ing: 'i-ŋ', iong: 'jʊ-ŋ' },
  ...{ iu: 'jou-', io: 'jɔ-', o: 'wo-', ong: 'ʊ-ŋ', ou: 'ou-' },
  ...{ u: 'u-', ua: 'wa-', uai: 'wai-', uan: 'wa-n', uang: 'wa-ŋ', ueng: 'wə-ŋ', ui: 'wei-', un: 'wə-n', uo: 'wo-' },
  ...{ ü: 'y-', üan: 'ɥɛ-n', üe: 'ɥe-', ün: 'y-n' },
};

/** Calls and murmurs, which are no syllables of words. */
const calls: Record<string, string> = { o: 'ɔ-', ê: 'ɛ-', m: 'm-', n: 'n-', ng: 'ŋ-', hm: 'hm-', hng: 'hŋ-' };

/** How a final is written where no initial stands before it. */
const alone: Record<string, string> = {
  ...{ yi: 'i', ya: 'ia', yan: 'ian', yang: 'iang', yao: 'iao', ye: 'ie', yin: 'in', ying: 'ing', yong: 'iong' },
  ...{ you: 'iu', yo: 'io', yu: 'ü', yuan: 'üan', yue: 'üe', yun: 'ün' },
  ...{ wu: 'u', wa: 'ua', wai: 'uai', wan: 'uan', wang: 'uang', weng: 'ueng', wei: 'ui', wen: 'un', wo: 'uo' },
};

const tones = ['', '→', '↗', '↓', '↘'];

/** `syllable('jian4')` is `ʨjɛ↘n`; 0 or nothing is the neutral tone. */
export function syllable(pinyin: string): string {
  const [, letters, tone] = /^(\D+)([0-4]?)$/.exec(pinyin)!;
  const sound = calls[letters] ?? inWord(letters);
  if (!sound) throw new Error(`"${pinyin}" is no syllable`);
  return sound.replace('-', tones[Number(tone)]);
}

function inWord(letters: string): string | undefined {
  const [, initial, final] = /^([zcs]h|[bpmfdtnlgkhjqxrzcs]?)(.+)$/.exec(letters)!;
  if (!initial) return finals[alone[final] ?? final];
  if (final === 'i' && /^[zcsr]/.test(initial)) return `${initials[initial]}ɨ-`;
  const sound = finals[/[jqx]/.test(initial) ? final.replace(/^u/, 'ü') : final];
  return sound && initials[initial] + sound;
}
