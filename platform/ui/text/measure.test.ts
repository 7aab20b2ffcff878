import { expect, test } from 'vitest';
import { breakLines, cutLine, letterEnd, setMetrics, sizeOf } from './measure';

// Chinese letters are 1 wide, all others 0.5.
setMetrics({ widths: Object.fromEntries(Array.from({ length: 95 }, (_, i) => [String.fromCharCode(32 + i), 0.5])) });

const broken = (text: string, max?: number): string[] =>
    breakLines(text, max).map(({ start, end }) => text.slice(start, end));

test.each([
    ['a text that fits', '占领城池', 4, ['占领城池']],
    ['between any two Chinese letters', '占领一座城池', 4, ['占领一座', '城池']],
    ['closing marks begin no line', '占领城池，出发', 4, ['占领城', '池，出发']],
    ['neither do several', '占领城池！”好', 4, ['占领城', '池！”好']],
    ['opening marks end no line', '占领了（城池）', 4, ['占领了', '（城池）']],
    ['words stay whole', '去call of the wild', 4, ['去call', 'of the', 'wild']],
    ['numbers too', '提升+12,880.5%吧', 5, ['提升', '+12,880.5%', '吧']],
    ['unless they are longer than the line', 'wasteland', 2, ['wast', 'elan', 'd']],
    ['a wide letter after narrow ones', 'iii占', 1, ['ii', 'i', '占']],
    ['line ends', '一\n\n二', undefined, ['一', '', '二']],
    ['a line end where it would break anyway', '占领\n城池', 2, ['占领', '城池']],
    ['less room than a letter', '占领', 0.5, ['占', '领']],
    ['blanks at the end take no room', 'ab   cd', 1, ['ab', 'cd']],
    ['no text', '', 4, ['']],
    ['the last line gets company', '城里的灯全都亮着呢', 8, ['城里的灯', '全都亮着呢']],
    ['or begins with a part of the sentence', '类型不分强弱，各有各的本领。', 12, ['类型不分强弱，', '各有各的本领。']],
    ['so does that of each paragraph', '每天二十点到二十二点。\n好', 10, ['每天二十点到', '二十二点。', '好']],
    ['but no word is torn for it', '今晚提升到level12345吧', 10, ['今晚提升到', 'level12345吧']],
])('lines break: %s', (_, text, max, lines) => {
    expect(broken(text, max)).toEqual(lines);
});

test('a line is as wide as its letters, without the blanks before a break', () => {
    expect(breakLines('ab cd占', 1.5).map((line) => line.width)).toEqual([1, 1, 1]);
});

test('a text that was measured fits into its own size', () => {
    const text = '提升机枪到10级, Level 3';
    for (const size of [18, 20, 22, 24, 28, 32, 36, 44]) {
        const { width } = sizeOf(breakLines(text), size);
        expect(breakLines(text, width / size)).toHaveLength(1);
    }
});

test.each(['e\u0301', '👍🏽', '👨‍👩‍👧', '❤️', '🇨🇳', '龘', '\ud83d'])('%s is one letter', (letter) => {
    expect(letterEnd(`a${letter}a`, 1)).toBe(1 + letter.length);
    expect(breakLines(letter)[0]!.width).toBeLessThanOrEqual(1);
});

test('what is too long ends with dots that fit', () => {
    const text = '占领一座城池';
    const line = cutLine(text, breakLines(text)[0]!, 4.2);
    expect([text.slice(line.start, line.end), line.width]).toEqual(['占领一', 4]);
});
