import { existsSync } from 'node:fs';
import { readFile, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { ContentError } from './ContentError';
import { folderIndex } from './folderIndex';
import { Imports } from './Imports';
import { forgetOld } from './made';
import { Modules } from './Modules';
import type { Files, Packer } from './Packer';
import { stateOf } from './stateOf';
import { CACHE, writeWhole } from './writeWhole';

export const RESOURCES = 'build/resources';
const PAST = `${CACHE}/content.json`;

/** What a packer had read and given the last time. */
interface Past {
    state: string;
    files: string[];
}

/** Keeps the game's resources equal to their sources. */
export class ContentBuild {
    private readonly modules = new Modules();
    private readonly imports = new Imports();
    /** Packers with a changed source. Where several files change at once, one may have packed with an old module since. */
    private readonly stale = new Set<string>();
    /** What each file holds, where this build has written or read it. */
    private readonly known = new Map<string, string | Uint8Array>();

    /** `onChange` is told at once which files each packer has changed. */
    constructor(private readonly onChange: (files: string[]) => void = () => {}) {}

    /** Packs what is missing or old, or throws what is wrong with the sources. */
    async run(): Promise<void> {
        const past: Record<string, Past> = existsSync(PAST) ? JSON.parse(await readFile(PAST, 'utf8')) : {};
        const now: Record<string, Past> = {};
        const problems: string[] = [];
        for (const together of await this.packers()) {
            await Promise.all(
                together.map(async (packer) => {
                    const last = past[packer.name] ?? { state: '', files: [] };
                    now[packer.name] = last;
                    try {
                        now[packer.name] = await this.packIfOld(packer, last);
                    } catch (error) {
                        const { problems: own, stack } = error as ContentError;
                        problems.push(...(own ?? [stack]));
                    }
                }),
            );
        }
        await this.replace([], folderIndex(Object.values(now).flatMap(({ files }) => files)));
        await writeWhole(PAST, JSON.stringify(now));
        await forgetOld();
        if (problems.length) throw new ContentError(problems);
    }

    /** Packs everything without writing it: what is loaded now needn't be at the first change. Faults have been told. */
    async warmUp(): Promise<void> {
        const packers = await this.packers().catch(() => []);
        for (const packer of packers.flat()) await packer.pack().catch(() => {});
    }

    /** Takes note that a source has changed; tells whether anything is packed from it. */
    async changed(file: string): Promise<boolean> {
        await this.modules.changed(file);
        this.imports.changed(file);
        const reading = (await this.packers())
            .flat()
            .filter((packer) => this.sourcesOf(packer).some((path) => file === path || file.startsWith(`${path}/`)));
        for (const { name } of reading) this.stale.add(name);
        return reading.length > 0;
    }

    async close(): Promise<void> {
        await this.modules.close();
    }

    private async packIfOld(packer: Packer, last: Past): Promise<Past> {
        const state = stateOf(this.sourcesOf(packer));
        const isDone = state === last.state && last.files.every((file) => existsSync(join(RESOURCES, file)));
        if (isDone && !this.stale.has(packer.name)) return last;
        const files = await packer.pack();
        await this.replace(last.files, files);
        this.stale.delete(packer.name);
        return { state, files: [...files.keys()] };
    }

    private sourcesOf({ reads }: Packer): string[] {
        return [...reads, ...this.imports.behind(reads)];
    }

    private async packers(): Promise<Packer[][]> {
        return (await this.modules.import<{ packers: Packer[][] }>('tools/content/packers.ts')).packers;
    }

    /** Writes what differs and removes what is gone. */
    private async replace(before: readonly string[], files: Files): Promise<void> {
        const gone = before.filter((file) => !files.has(file));
        await Promise.all(gone.map((file) => rm(join(RESOURCES, file), { force: true })));
        const written = [...files].map(async ([file, content]) => {
            const path = join(RESOURCES, file);
            if (!existsSync(path)) this.known.delete(file);
            if (this.known.get(file) === content) return [];
            const isSame = existsSync(path) && (await readFile(path)).equals(Buffer.from(content as string));
            if (!isSame) await writeWhole(path, content);
            this.known.set(file, content);
            return isSame ? [] : [file];
        });
        const changed = [...gone, ...(await Promise.all(written)).flat()];
        if (changed.length) this.onChange(changed);
    }
}
