import { existsSync, readdirSync, readFileSync } from 'node:fs';

/** Examples in the documentation that name their file, and don't stand there to the letter. */
export function outdatedQuotes(folder = 'docs'): string[] {
    const pages = readdirSync(folder).filter((file) => file.endsWith('.md'));
    return pages.flatMap((page) => {
        const quotes = readFileSync(`${folder}/${page}`, 'utf8').matchAll(/^```ts (\S+)\n(.*?)^```$/gms);
        return [...quotes].flatMap(([, file, code]) =>
            existsSync(file!) && readFileSync(file!, 'utf8').includes(code!)
                ? []
                : `${folder}/${page}: its example no longer stands in ${file}`,
        );
    });
}
