import { expect, test } from 'vitest';
import { talk as onStage } from '../../../contests/level_full_drds/talk.ts';
import { talk as atTable } from '../../../contests/level_full_drds2/talk.ts';
import levels from '../../../Res/Config/json/ConfigFightLevel.json';
import texts from '../../../Res/Config/json/ConfigFightLevelAudio.json';
import { spokenWith, type TalkTable } from './talk.ts';

const quizzes: Record<string, TalkTable> = { level_full_drds: onStage, level_full_drds2: atTable };

const repeated = (list: readonly string[]) => list.filter((item, index) => list.indexOf(item) !== index);

test.each(Object.entries(quizzes))(
  '%s: each question has one right reply, and a hint that spoils nothing',
  (id, talk) => {
    const texted = new Map(texts.filter(({ levelId }) => levelId === id).map(({ typeId, txt }) => [typeId, txt]));
    const rows = Object.values(talk.opponents).flatMap(({ rows }) => rows);
    const hints = levels.find(({ levelId }) => levelId === id)!.videoTip!.split('||');
    // Five questions for each opponent, and every text of the table has its place.
    expect(rows.flat().sort((one, other) => one - other)).toEqual(Array.from({ length: 60 }, (_, index) => index + 1));
    expect(rows.flat().filter(line => !texted.get(`${line}`))).toEqual([]);
    expect(repeated(rows.flatMap(([, ...replies]) => replies.map(line => texted.get(`${line}`)!)))).toEqual([]);
    const spoilt = rows.filter(([question, right]) => {
      const hint = hints[(question + 1) / 2 - 1];
      return !hint || hint.includes(texted.get(`${right}`)!);
    });
    expect(spoilt).toEqual([]);
    expect(Object.keys(talk.opponents).flatMap(who => spokenWith(talk, Number(who), line => line))).toHaveLength(15);
  },
);
