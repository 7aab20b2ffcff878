import { availableParallelism } from 'node:os';
import { setImmediate } from 'node:timers/promises';
import type { Later } from './Packer';
import type { Haste } from './Workers';

/** More than there are processors: some wait for others, or for the disk. */
const AT_ONCE = 2 * availableParallelism();
const TELL_EVERY = 5000;

/** Files that one call makes. */
export interface Errand {
    packer: string;
    files: string[];
    make: Later;
    haste: Haste;
    made?: Promise<void>;
}

/** The files that take long. They are made little by little, and first of all those that somebody looks at. */
export class Errands {
    private readonly open = new Map<string, Errand>();
    private readonly wanted = new Set<string>();
    private loops = 0;
    private done = 0;
    private told = 0;

    /** `run` makes the files of an errand, takes them to where they belong, and closes it. */
    constructor(private readonly run: (errand: Errand) => Promise<void>) {}

    /** The names of all files that are still to be made. */
    get files(): string[] {
        return [...this.open.keys()];
    }

    /** False when another one has taken its place. */
    isOpen(errand: Errand): boolean {
        return this.open.get(errand.files[0]!) === errand;
    }

    /** Another one that has taken its place stays open. */
    close(errand: Errand): void {
        for (const file of errand.files) if (this.open.get(file) === errand) this.open.delete(file);
        this.tell();
    }

    has(packer: string): boolean {
        return [...this.open.values()].some((errand) => errand.packer === packer);
    }

    /** These are all that there is to do for a packer now, whatever it was before. */
    replace(packer: string, files: readonly (readonly [file: string, make: Later])[]): void {
        for (const [file, errand] of this.open) if (errand.packer === packer) this.open.delete(file);
        const errands = new Map<Later, Errand>();
        for (const [file, make] of files) {
            const errand = errands.get(make) ?? { packer, files: [], make, haste: { isWanted: false } };
            errands.set(make, errand);
            errand.files.push(file);
            errand.haste.isWanted ||= this.wanted.has(file);
            this.open.set(file, errand);
        }
    }

    /** Makes a file before all others, if it is still to be made. */
    async need(file: string): Promise<void> {
        this.wanted.add(file);
        // It may have to be made once more when it is there.
        for (let errand = this.open.get(file); errand; errand = this.open.get(file)) {
            errand.haste.isWanted = true;
            await this.make(errand);
        }
    }

    /** Makes all files, also those that come to them meanwhile. */
    async finish(): Promise<void> {
        await Promise.all(Array.from({ length: AT_ONCE - this.loops }, () => this.makeAll()));
    }

    private async makeAll(): Promise<void> {
        this.loops++;
        for (let errand = this.next(); errand; errand = this.next()) {
            await this.make(errand);
            // Whoever asks for a file is heard in between.
            await setImmediate();
        }
        this.loops--;
    }

    private next(): Errand | undefined {
        const free = [...this.open.values()].filter(({ made }) => !made);
        return free.find(({ haste }) => haste.isWanted) ?? free[0];
    }

    private make(errand: Errand): Promise<void> {
        return (errand.made ??= this.run(errand));
    }

    private tell(): void {
        if (!this.open.size) this.done = 0;
        else if (!this.done++) this.told = Date.now();
        else if (Date.now() - this.told > TELL_EVERY) {
            this.told = Date.now();
            console.info(`Drawing and playing what is new: ${this.done} of ${this.done + this.open.size}`);
        }
    }
}
