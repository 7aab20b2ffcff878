import { readFileSync } from 'node:fs';
import type { PackedCom } from '#platform/ui/packed';
import { filesIn } from '#tools/content/Imports';

/** A class with its layout, the name that it gives itself, the view that it opens; and a proxy in one line. */
const SIGNS =
    /\bclass (\w+) extends (\w+)(?:\.of\('(ui:[^']+)'\))?|\b__cname(?:: string)? = '(\w+)'|\bgetUIClass\(\)[^{]*\{\s*return (\w+)|\w+Proxy\.of\(\s*'(\w+)',\s*(\w+)/g;
const GUIDE = 'client/app/game/ctrl/guide/';
/** A step or a condition of the tutorial. */
const STEP = /^ {4}(?:async )?\*?(\w+)\(/gm;

/** What steps say of a screen, and of a part in it, as far as it is written out. */
const SAID =
    /\b(?:isOpen|(?:at|this)\.(?:child|enter|leave|leaveAll|letPass))\('(\w+)'((?:, (?:'[^']+'|\d+)(?=[,)]))*)/g;

/** The names by which tables speak of the client's code: screens, the parts in them, steps of the tutorial. */
export class ClientNames {
    /** Views by the names of their proxies, and their layouts. */
    private readonly views = new Map<string, string>();
    private readonly bases = new Map<string, string>();
    private readonly addresses = new Map<string, string>();
    private readonly steps = new Set<string>();
    /** What the code of the tutorial says of screens: where, the screen, and the path in it. */
    private readonly said: [place: string, screen: string, path: string[]][] = [];
    /** To be given before parts are looked for. */
    layouts: ReadonlyMap<string, { readonly com: PackedCom }> = new Map();

    constructor() {
        for (const file of filesIn('client').filter((path) => /(?<!\.test)\.ts$/.test(path))) {
            const code = readFileSync(file, 'utf8');
            let [cls, name] = ['', ''];
            for (const [, declared, base, address, cname, view, proxy, its] of code.matchAll(SIGNS)) {
                cls = declared ?? cls;
                if (base) this.bases.set(cls, base);
                if (address) this.addresses.set(cls, address);
                name = cname ?? name;
                if (view) this.views.set(name, view);
                if (proxy) this.views.set(proxy, its!);
            }
            if (!file.startsWith(GUIDE)) continue;
            for (const [, step] of code.matchAll(STEP)) this.steps.add(step!);
            for (const { 1: screen, 2: rest, index } of code.matchAll(SAID)) {
                const line = code.slice(0, index).split('\n').length;
                this.said.push([`${file}:${line}`, screen!, rest!.match(/[^', ]+/g) ?? []]);
            }
        }
    }

    /** The same as long as no name has changed. */
    get state(): string {
        return JSON.stringify([...this.views, ...this.bases, ...this.addresses, ...this.steps, ...this.said]);
    }

    missingScreen = (name: string): string | undefined => (this.viewOf(name) ? undefined : `no screen "${name}"`);
    missingStep = (name: string): string | undefined => (this.steps.has(name) ? undefined : `no step "${name}"`);

    /** A proxy may have its view from the one that it extends. */
    private viewOf(proxy: string | undefined): string | undefined {
        return proxy && (this.views.get(proxy) ?? this.viewOf(this.bases.get(proxy)));
    }

    /** Where the tutorial looks for a screen, or something in it, that isn't there. */
    problems(): string[] {
        return this.said.flatMap(([place, screen, path]) => {
            const problem = this.missingScreen(screen) ?? (path.length ? this.missingPart(screen, path) : undefined);
            return problem ? `${place}: ${problem}` : [];
        });
    }

    /** A child of a screen; its path may end in rows, which only the game knows. */
    missingPart(screen: string, path: readonly (string | number)[]): string | undefined {
        let com = this.layouts.get(this.addresses.get(this.viewOf(screen)!) ?? '')?.com;
        for (const name of path.join('.').split('.')) {
            if (!com) return undefined;
            const kid = com.kids.find(({ n }) => n === name);
            if (!kid) return `no "${name}" in the screen ${screen}`;
            com = kid.t === 'use' ? this.layouts.get(kid.of)?.com : undefined;
        }
        return undefined;
    }
}
