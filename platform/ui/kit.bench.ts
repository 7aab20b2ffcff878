/*
 * Measures how long 2000 packed rows of eight children take to build and how much heap they hold,
 * without a screen. The stage and the package come first, then a warm-up, then the timed build
 * between two collections, so that garbage doesn't count as row memory.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import type { Benchmark } from '#tools/Benchmark';
import type { PackedCom } from './packed';
import { TestStage } from './testing/TestStage';
import { UIPackage } from './UIPackage';

const ROWS = 2000;
setFlagsFromString('--expose-gc');
/**
 * A context made after the flag is set has gc as a global, which is taken from there.
 */
const collect = runInNewContext('gc') as () => void;
const row: PackedCom = {
    as: 'com',
    w: 700,
    h: 100,
    kids: Array.from({ length: 8 }, (_, i) =>
        i % 2
            ? { t: 'text', n: `t${i}`, x: i * 80, y: 10, w: 48, h: 31, text: '金币', size: 24, auto: 1 }
            : { t: 'image', n: `i${i}`, x: i * 80, y: 10, w: 48, h: 48, src: '' },
    ),
};

export default {
    name: 'UI kit without a screen',
    async run() {
        await TestStage.start();
        UIPackage.add({
            id: 'benchrow',
            name: 'rows',
            items: [{ id: 'xrow', name: 'row', type: 'component', com: row }],
        });
        // Warms up the code, so that first-time work stays out of the figures.
        for (let i = 0; i < 200; i++) UIPackage.create('ui://rows/row')!.destroy();
        collect();
        const memory = process.memoryUsage().heapUsed;
        const begin = performance.now();
        const rows = Array.from({ length: ROWS }, () => UIPackage.create('ui://rows/row')!);
        const seconds = (performance.now() - begin) / 1000;
        collect();
        // Reading rows here also keeps them reachable through the collection above.
        const bytes = (process.memoryUsage().heapUsed - memory) / rows.length;
        return [
            { figure: `${ROWS} rows with 8 children are built in`, value: seconds, limit: 0.4, unit: 's' },
            { figure: 'and take, each', value: bytes / 1024, limit: 20, unit: 'KB' },
        ];
    },
} satisfies Benchmark;
