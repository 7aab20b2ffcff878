/*
 * Runs both searches over small files in a temporary folder and compares the full messages, line
 * numbers included.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { tempFolder } from '#tests/tempFolder';
import { givenUpNames, strangeTags } from './givenUpNames';

test('tags that players would read', () => {
    const folder = tempFolder();
    // The first line has a known tag with its closing one and must stay unreported.
    const lines = ['`[color=#ffa34f]${level}[/color]`', '`[colour=${red}]${level}`', "row[key] = '9[/b]'"];
    writeFileSync(join(folder, 'texts.ts'), lines.join('\n'));
    expect(strangeTags(folder)).toEqual([
        `${folder}/texts.ts:2: there is no tag [colour=\${red}]`,
        `${folder}/texts.ts:3: there is no tag [/b]`,
    ]);
});

test('names that were given up, but for pages and the texts that keep them', () => {
    const folder = tempFolder();
    const lines = [
        '/** 势力 */',
        "<com pages={{ 势力: ['1', '2'], 默认势力: ['1'] }} on={[['势力=1', {}]]}>",
        "com.setSelectedPage('势力', '1');",
        "hasForce: '请选择势力',",
        "notOfForce: '该玩家不是本势力',",
        "desc: '中立势力也是势力',",
    ];
    writeFileSync(join(folder, 'texts.tsx'), lines.join('\n'));
    expect(givenUpNames(folder)).toEqual(
        [4, 6].map((line) => `${folder}/texts.tsx:${line}: "势力" is called "阵营" now`),
    );
});
