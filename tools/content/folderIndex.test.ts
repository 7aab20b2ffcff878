/*
 * Gives folderIndex three paths and checks the name and the content of the file that comes back.
 */
import { expect, test } from 'vitest';
import { folderIndex } from './folderIndex';

test('the index lists every folder with its files, large pictures also as the game asks for them', () => {
    const [[name, content]] = [...folderIndex(['res/uiIcon/登录_背景.webp', 'ref/item.json', 'version.json'])] as [
        [string, string],
    ];
    expect(name).toBe('uiIconConfig.json');
    // One ".webp" stands twice, as ".png" and ".jpg", and the index lists itself at the root.
    expect(JSON.parse(content)).toEqual({
        'res/uiIcon': ['登录_背景.png', '登录_背景.jpg'],
        ref: ['item.json'],
        '': ['uiIconConfig.json', 'version.json'],
    });
});
