import { createHash } from 'node:crypto';
import { existsSync, statSync } from 'node:fs';
import { readFile, rm } from 'node:fs/promises';
import { join } from 'node:path';
import type { ContentError } from './ContentError';
import { type Errand, Errands } from './Errands';
import { folderIndex } from './folderIndex';
import { Imports } from './Imports';
import { forgetOld } from './made';
import { Modules } from './Modules';
import type { Files, Later, Packer } from './Packer';
import { stateOf } from './stateOf';
import { CACHE, writeWhole } from './writeWhole';

export const RESOURCES = 'build/resources';
const PAST = `${CACHE}/content.json`;

/** What a packer had read and given the last time. */
interface Past {
    /** Empty as long as not all of its files are made. */
    state: string;
    /** What it gives, as far as it can be named before it is made. */
    names: string[];
    files: string[];
    /** By file, how it was left: who packs the same at the same time may have had older sources. */
    stamps?: string[];
}

interface Fault {
    packer: string;
    lines: readonly string[];
}

/** Keeps the game's resources equal to their sources. */
export class ContentBuild {
    private readonly modules = new Modules();
    private readonly imports = new Imports();
    private readonly errands = new Errands((errand) => this.carryOut(errand));
    private past: Record<string, Past> = {};
    /** What packers give now, until all of it is made. */
    private readonly present = new Map<string, Past>();
    /** The state of the sources when each packer was last asked. */
    private readonly seen = new Map<string, string>();
    /** Packers with a changed source. Where several files change at once, one may have packed with an old module since. */
    private readonly stale = new Set<string>();
    /** What each file holds, where this build has written or read it, as long as nobody else writes it. */
    private readonly known = new Map<string, { content: string | Uint8Array; stamp: string }>();
    private readonly faults = new Map<string, Fault>();

    /** `onChange` is told at once which files are others now, or gone; `onProblems` whenever something else is wrong. */
    constructor(
        private readonly onChange: (files: string[]) => void = () => {},
        private readonly onProblems: (problems: string[]) => void = () => {},
    ) {}

    /** What is wrong with the sources, as far as they have been packed: a line for each fault. */
    get problems(): string[] {
        return [...new Set([...this.faults.values()].flatMap(({ lines }) => lines))];
    }

    /** Packs what is missing or old, except for what takes long: that is `waiting` then. */
    async run(): Promise<void> {
        this.past = existsSync(PAST) ? JSON.parse(await readFile(PAST, 'utf8')) : {};
        const { packers } = await this.tools();
        const named: string[] = [];
        for (const together of packers) {
            await Promise.all(together.map((packer) => this.packIfOld(packer, named)));
            named.push(...together.flatMap(({ name }) => this.past[name]?.names ?? []));
        }
        await this.write(folderIndex(named));
        await writeWhole(PAST, JSON.stringify(this.past));
    }

    /** The files that are still to be made. */
    get waiting(): string[] {
        return this.errands.files;
    }

    /** Makes a file before all others, if it is still to be made. */
    need(file: string): Promise<void> {
        return this.errands.need(file);
    }

    /** Makes all that is waiting. */
    async finish(): Promise<void> {
        await this.errands.finish();
        await forgetOld();
    }

    /** Packs everything without writing it: what is loaded now needn't be at the first change, which ends it. */
    async warmUp(isOver: () => boolean): Promise<void> {
        const { packers } = await this.tools();
        const named = Object.values(this.past).flatMap(({ names }) => names);
        for (const packer of packers.flat()) {
            const given = await packer.pack(named).catch(() => new Map<string, Later>());
            for (const content of given.values()) {
                if (isOver()) return;
                if (typeof content === 'function') await content().catch(() => {});
            }
        }
    }

    /** Takes note that a source has changed; tells whether anything is packed from it. */
    async changed(file: string): Promise<boolean> {
        await this.modules.changed(file);
        this.imports.changed(file);
        const { packers, tellOfEdit } = await this.tools();
        tellOfEdit(file);
        const reading = packers
            .flat()
            .filter((packer) => this.sourcesOf(packer).some((path) => file === path || file.startsWith(`${path}/`)));
        for (const { name } of reading) this.stale.add(name);
        return reading.length > 0;
    }

    /** Whether sources have changed since they were packed. */
    async isOld(): Promise<boolean> {
        const { packers } = await this.tools();
        return packers.flat().some((packer) => this.seen.get(packer.name) !== this.sourcesState(packer));
    }

    async close(): Promise<void> {
        await this.modules.close();
    }

    private async packIfOld(packer: Packer, named: readonly string[]): Promise<void> {
        const { name } = packer;
        const last = this.past[name] ?? { state: '', names: [], files: [] };
        const others = createHash('sha1').update(named.join()).digest('hex');
        const sources = this.sourcesState(packer);
        this.seen.set(name, sources);
        const state = `${sources} ${others}`;
        const isUnderWay = !!this.past[name] && state === this.present.get(name)?.state;
        const isDone = state === last.state && last.files.every((file, i) => stampOf(file) === last.stamps?.[i]);
        if ((isUnderWay || isDone) && !this.stale.has(name)) return;
        try {
            await this.take(packer, state, await packer.pack(named));
        } catch (error) {
            this.blame(name, name, error as Error);
        }
    }

    /** Writes what a packer has given, and leaves the rest for later. */
    private async take(
        { name }: Packer,
        state: string,
        given: Map<string, string | Uint8Array | Later>,
    ): Promise<void> {
        const files: Files = new Map();
        const later: [string, Later][] = [];
        for (const [file, content] of given) {
            if (typeof content === 'function') later.push([file, content]);
            else files.set(file, content);
        }
        this.stale.delete(name);
        this.forgive(name);
        const names = [...given.keys()];
        const before = this.past[name]?.files ?? [];
        this.past[name] = { state: '', names, files: [...new Set([...before, ...files.keys()])] };
        this.present.set(name, { state, names, files: [...files.keys()] });
        this.errands.replace(name, later);
        await this.write(files);
        await this.settle(name);
    }

    private async carryOut(errand: Errand): Promise<void> {
        const { packer, files: names, haste, make } = errand;
        const { workers } = await this.tools();
        let files: Files | undefined;
        let fault: Error | undefined;
        try {
            files = await workers.hasten(haste, make);
        } catch (error) {
            fault = error as Error;
        }
        if (!this.errands.isOpen(errand)) return;
        if (files) {
            this.present.get(packer)!.files.push(...files.keys());
            await this.write(files);
        }
        this.errands.close(errand);
        if (fault) this.blame(packer, names[0]!, fault);
        await this.settle(packer);
    }

    /** Once all that a packer gives is there, what it gives no longer goes. */
    private async settle(name: string): Promise<void> {
        const now = this.present.get(name);
        const hasFailed = [...this.faults.values()].some(({ packer }) => packer === name);
        if (!now || hasFailed || this.errands.has(name)) return;
        this.present.delete(name);
        const gone = (this.past[name]?.files ?? []).filter((file) => !now.files.includes(file));
        await Promise.all(gone.map((file) => rm(join(RESOURCES, file), { force: true })));
        this.past[name] = { ...now, stamps: now.files.map((file) => this.known.get(file)?.stamp ?? '') };
        await writeWhole(PAST, JSON.stringify(this.past));
        if (gone.length) this.onChange(gone);
    }

    private forgive(name: string): void {
        const before = this.faults.size;
        for (const [what, { packer }] of this.faults) if (packer === name) this.faults.delete(what);
        if (this.faults.size < before) this.onProblems(this.problems);
    }

    private blame(packer: string, what: string, error: Error): void {
        const { problems: lines = [error.stack ?? error.message] } = error as Partial<ContentError>;
        this.faults.set(what, { packer, lines });
        this.onProblems(this.problems);
    }

    private sourcesOf({ reads }: Packer): string[] {
        return [...reads, ...this.imports.behind(reads)];
    }

    private sourcesState(packer: Packer): string {
        return stateOf(this.sourcesOf(packer));
    }

    private tools(): Promise<typeof import('./packers')> {
        return this.modules.import('tools/content/packers.ts');
    }

    /** Writes what differs. */
    private async write(files: Files): Promise<void> {
        const written = [...files].map(async ([file, content]) => {
            const path = join(RESOURCES, file);
            const known = this.known.get(file);
            if (known?.content === content && known.stamp === stampOf(file)) return [];
            const before = await readFile(path).catch(() => undefined);
            const isSame = before?.equals(Buffer.from(content as string));
            if (!isSame) await writeWhole(path, content);
            this.known.set(file, { content, stamp: stampOf(file) });
            return isSame ? [] : [file];
        });
        const changed = (await Promise.all(written)).flat();
        if (changed.length) this.onChange(changed);
    }
}

/** Another one once somebody has written the file anew, or removed it. */
function stampOf(file: string): string {
    const { size, mtimeMs } = statSync(join(RESOURCES, file), { throwIfNoEntry: false }) ?? {};
    return `${size} ${mtimeMs}`;
}
