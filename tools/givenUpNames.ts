import { readFileSync } from 'node:fs';
import { filesIn } from './content/Imports';
import { strangeTag } from './ui/openTag';

/** Names that things no longer have, what players read instead, and texts that keep the old one. */
const NAMES: readonly [was: string, is: string, ...kept: string[]][] = [
    ['长夜城', '长夜之城'],
    ['势力', '阵营', '中立势力', '该玩家不是本势力', '默认势力'],
    ['民情', '视察', '暂无可领取民情的城池'],
    ['国王赛', '领袖赛'],
    ['撤军', '撤退', '可撤军:{0}'],
    ['突进', '突击', '可突进:{0}'],
];
const COMMENT = /^\s*(?:\/\/|\/?\*)/;

/** Tags in the code's texts that players would read. */
export const strangeTags = (folder: string): string[] =>
    filesIn(folder)
        .filter((path) => path.endsWith('.ts'))
        .flatMap((file) =>
            readFileSync(file, 'utf8')
                .split('\n')
                .flatMap((line, i) => {
                    const problem = strangeTag(line);
                    return problem ? `${file}:${i + 1}: ${problem}` : [];
                }),
        );

/** Texts that call a thing by a name that it has given up. Layouts' pages and their parts may bear it. */
export function givenUpNames(...folders: string[]): string[] {
    const files = folders.flatMap(filesIn).filter((path) => /\.tsx?$/.test(path));
    return files.flatMap((file) => {
        const code = readFileSync(file, 'utf8');
        const found = NAMES.filter(([was]) => code.includes(was));
        if (!found.length) return [];
        return code.split('\n').flatMap((line, i) => {
            if (COMMENT.test(line)) return [];
            return found.flatMap(([was, is, ...kept]) => {
                const pages = [`'${was}'`, `'${was}=`, `${was}: [`];
                const text = [...kept, ...pages].reduce((rest, one) => rest.replaceAll(one, ''), line);
                return text.includes(was) ? `${file}:${i + 1}: "${was}" is called "${is}" now` : [];
            });
        });
    });
}
