/*
 * Feeds small hand-made tables through Ref and compares whole sentences, down to the separators
 * and the space that join puts at the end.
 */
import { expect, test } from 'vitest';
import { RefUtil } from '#framework/ref/RefUtil';
import { Ref } from '#app/ref/Ref';
import { tacticsGradeInWords, tacticsInWords } from './tacticsInWords';

const tables: Record<string, object[]> = {
    attribute: [
        { id: 1001, name: '攻击', isRate: 0 },
        { id: 1031, name: '暴击', isRate: 1 },
        { id: 1051, name: '抢先出手', isRate: 0 },
    ],
    strategy: [{ id: 2, name: '伏击' }],
    heroJob: [{ jobId: 1, name: '参谋' }],
};
const ref = new Ref(new RefUtil({ held: (file) => tables[file] }));
/**
 * The first bonus has a type and the second has none, which shows that part 2 names the soldiers
 * once, from its first bonus.
 */
const row = {
    strategyId: 2,
    attributeBase: [],
    attributeHigh: [
        { attribute: 1001, value: 30, type: 1 },
        { attribute: 1031, value: 25 },
    ],
    attribute: [{ attribute: 1051, value: 1 }],
} as never;

test('each part of a tactic says whom it is for and what it adds', () => {
    const texts = ([1, 2, 3] as const).map((part) => tacticsInWords(row, part, ref));
    // An empty part 1 gives a fixed sentence, an empty part 2 nothing. A rate of 25 reads as 2.5%,
    // and attribute 1051 is told without its value.
    expect(texts).toEqual(['升级增加被动属性', '步兵攻击+30 , 暴击+2.5% ', '对战伏击抢先出手 ']);
    expect(tacticsInWords({ attributeHigh: [] } as never, 2, ref)).toBe('');
});

test('a grade says against whom alone it holds', () => {
    const grade = (conditions: object[]) =>
        tacticsGradeInWords({ attribute: [{ attribute: 1001, value: 30, type: 1 }], conditions } as never, ref);
    // Type 1 looks the rival up among jobs and type 2 among tactics; without a condition the
    // opening words drop out.
    expect([[{ type: 1, value: 1 }], [{ type: 2, value: 2 }], []].map(grade)).toEqual([
        '对战参谋步兵攻击+30 ',
        '对战伏击步兵攻击+30 ',
        '步兵攻击+30 ',
    ]);
});
