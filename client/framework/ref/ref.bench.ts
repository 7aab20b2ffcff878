import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import type { Key } from './RefAssetCache';
import { RefMgrBase } from './RefMgrBase';
import { RefMgrGuideBase } from './RefMgrGuideBase';
import { RefUtil } from './RefUtil';

const FOLDER = 'build/resources/ref';
const ROUNDS = 200;
const LOOKUPS = 5000;

type Row = Record<string, Key>;

/** The median time of each work in many rounds, in milliseconds. They take turns, so that a busy machine slows all alike. */
function measure(...works: (() => void)[]): number[] {
    const times = works.map((): number[] => []);
    for (let round = 0; round < ROUNDS; round++) {
        for (const [i, work] of works.entries()) {
            const start = performance.now();
            work();
            times[i]!.push(performance.now() - start);
        }
    }
    return times.map((one) => one.toSorted((a, b) => a - b)[ROUNDS / 2]!);
}

/** What it takes to have all tables ready, beside `JSON.parse` of the same rows. */
function allTables(): number {
    const read = (file: string): string => readFileSync(`${FOLDER}/${file}.json`, 'utf8');
    const texts = new Map(
        readdirSync(FOLDER)
            .map((file) => basename(file, '.json'))
            .map((file) => [file, read(file)]),
    );
    const guide = new Set(Object.keys(JSON.parse(texts.get('guideAll')!)));
    /** The managers of all tables, as a game that starts anew has them. */
    const open = (names: Iterable<string>): RefMgrBase<Row>[] => {
        const util = new RefUtil({ held: (file) => JSON.parse(texts.get(file)!) });
        util.getAssetData('refAllConfig');
        return Array.from(names, (name) => new (guide.has(name) ? RefMgrGuideBase : RefMgrBase)<Row>(util, name));
    };
    const merged = JSON.parse(texts.get('refAllConfig')!) as { fs: string[] }[];
    const names = ['refAllConfig', ...merged.flatMap(({ fs }) => fs), ...guide];

    const tables = open(names).map((mgr) => mgr.getRefAll());
    const keys = tables.map(keyOf);
    const plain = tables.map((rows) => JSON.stringify(rows));
    const [ready, parse] = measure(
        () => open(names).forEach((mgr, i) => mgr.getRef(keys[i]!, 0)),
        () => plain.forEach((text) => JSON.parse(text)),
    );
    return ready! / parse!;
}

/** A column that tells the rows of a table apart, or else its first. */
function keyOf(rows: readonly Row[]): string {
    const columns = Object.keys(rows[0] ?? {});
    return columns.find((column) => new Set(rows.map((row) => row[column])).size === rows.length) ?? columns[0] ?? 'id';
}

/** Look-ups among 1,000 rows, beside as many among 10. */
function lookUps(by: 'id' | ['group', 'place']): number {
    const among = (count: number) => {
        const rows = Array.from({ length: count }, (_, id) => ({ id, group: id % 5, place: Math.floor(id / 5) }));
        const mgr = new RefMgrBase<(typeof rows)[number]>(new RefUtil({ held: () => rows }), 'rows');
        return () => {
            for (let i = 0; i < LOOKUPS; i++) {
                const { id, group, place } = rows[(i * 7) % count]!;
                if (by === 'id') mgr.getRef(by, id);
                else mgr.getRef(by, group, place);
            }
        };
    };
    const [many, few] = measure(among(1000), among(10));
    return many! / few!;
}

export default {
    name: 'Config tables',
    run: () => [
        {
            figure: 'all tables decoded and indexed, beside JSON.parse of the same rows',
            value: allTables(),
            limit: 1.5,
            unit: 'times',
        },
        {
            figure: 'a look-up by one key among 1,000 rows, beside one among 10',
            value: lookUps('id'),
            limit: 3,
            unit: 'times',
        },
        { figure: 'the same by two keys', value: lookUps(['group', 'place']), limit: 3, unit: 'times' },
    ],
};
