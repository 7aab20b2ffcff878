import { readFileSync } from 'node:fs';
import { filesIn } from './content/Imports';

/** A class; the name that one gives itself; a proxy with both. */
const NAMES =
    /^\s*(?:export )?(?:abstract )?class (\w+)|\b__cname(?:: string)? = '(\w+)'|\bconst (\w+) = \w*Proxy\.of\(\s*'(\w+)'/gm;

/** Classes are found by names that a copied file easily keeps: those that aren't their own, or that two have. */
export function copiedNames(folder = 'client'): string[] {
    const problems: string[] = [];
    const known = new Map<string, string>();
    for (const file of filesIn(folder).filter((path) => /(?<!\.test)\.ts$/.test(path))) {
        const code = readFileSync(file, 'utf8');
        let declared = '';
        for (const { 1: cls, 2: cname, 3: proxy, 4: proxyName, index } of code.matchAll(NAMES)) {
            declared = cls ?? proxy ?? declared;
            const name = cname ?? proxyName;
            if (!name) continue;
            const place = `${file}:${code.slice(0, index).split('\n').length}`;
            if (!declared.endsWith(name)) problems.push(`${place}: ${declared} calls itself "${name}"`);
            else if (known.has(name)) problems.push(`${place}: "${name}" is the name of ${known.get(name)}, too`);
            else known.set(name, place);
        }
    }
    return problems;
}
