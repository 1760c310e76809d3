/** Text as the speech synthesiser reads it well. */

/** Syllables that its dictionary lacks; it would say them in English. Written as it writes sounds itself. */
const missing: Record<string, string> = {
  凶兄胸匈汹: "S;j'ong55",
  雄熊: "S;j'ong35",
  穷琼: "tS;hj'ong35",
  炯窘: "tS;j'ong214",
};

const soundOf = new Map(Object.entries(missing).flatMap(([characters, sound]) => [...characters].map(c => [c, sound])));

export function readable(text: string): string {
  return text
    .replace(/(\d[\d.]*)%/g, '百分之$1')
    .replace(/[^\p{Letter}\p{Number}，。！？、；：,.!?:…—\s]+/gu, ' ')
    .replace(/[—…]+/g, '，')
    .replace(/./gu, character => (soundOf.has(character) ? `[[${soundOf.get(character)}]]` : character))
    .trim();
}
