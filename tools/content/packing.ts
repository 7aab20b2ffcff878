import { ContentBuild } from './ContentBuild';
import { watchContent } from './watchdog';

/* The process behind `ContentProcess`. */

export interface Asked {
    /** A source that has been written, added or removed. */
    changed?: string;
    /** A file that somebody looks at. */
    needed?: string;
}

export interface Told {
    /** Files that are others now, or gone. */
    changed?: string[];
    /** All that is wrong with the sources. */
    problems?: string[];
    /** All is packed, except for these files. */
    waiting?: string[];
    /** The one that was needed is there, or can't be made. */
    made?: string;
}

watchContent();
const tell = (told: Told): void => void process.send!(told);

const build = new ContentBuild(
    (changed) => tell({ changed }),
    (problems) => tell({ problems }),
);
/** Files since the last time. All of them have to be known before anything is packed, or old modules would be packed as new. */
const changes = new Set<string>();

async function pack(): Promise<void> {
    await build.run();
    tell({ problems: build.problems, waiting: build.waiting });
    void build.finish();
}

async function packChanges(): Promise<void> {
    let isRead = false;
    for (const file of changes) {
        changes.delete(file);
        if (await build.changed(file)) isRead = true;
    }
    if (isRead) await pack();
}

// One after the other: what changes meanwhile is packed next.
let last = pack().then(() => (build.waiting.length ? undefined : build.warmUp(() => changes.size > 0)));
process.on('message', ({ changed, needed }: Asked) => {
    if (needed) void build.need(needed).then(() => tell({ made: needed }));
    if (!changed) return;
    changes.add(changed);
    last = last.then(packChanges);
});
process.on('disconnect', () => process.exit());
