/*
 * Plays the defence line for seven spans of ten minutes, tapping and stepping the stage as time
 * goes on, and reads the heap after a forced garbage collection at the end of each span. It runs
 * only when the benchmark names a result file, which receives the readings as a JSON array.
 */
import { writeFileSync } from 'node:fs';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import type { Container } from 'pixi.js';
import { test } from 'vitest';
import { DI } from '#app/controller/DI';
import { TestGame } from './TestGame';

/** Set by the benchmark, which reads there how many bytes were used each ten minutes. */
const { BENCH_RESULT } = process.env;
const TEN_MINUTES = 600_000;
const FRAME = 100;

test.runIf(BENCH_RESULT)('an hour at the defence line', { timeout: TEN_MINUTES }, async () => {
    // The flag reaches only contexts made after it, so gc is fetched from a new one.
    setFlagsFromString('--expose_gc');
    const collectGarbage = runInNewContext('gc') as () => void;
    const game = await TestGame.enter('city');
    DI.CtrlMgr.CtrlGoto.gotoFunction('pve');
    const field = await game.screen('BattlePVE');
    const used: number[] = [];
    // Seven spans give seven readings; the last minus the first covers sixty minutes.
    for (let span = 0; span < 7; span++) {
        for (let time = 0; time < TEN_MINUTES; time += FRAME) {
            // True at 0, 200, 400 and so on: five taps a second.
            if (time % (2 * FRAME) === 0) field.tap('stageCom.moveCom.rootCom');
            await game.sleep(FRAME);
            game.stage.step(FRAME);
        }
        // Has to come before the collection, or the noted changes would keep their objects in the
        // reading.
        forgetChanges(game.stage.root.node);
        collectGarbage();
        used.push(process.memoryUsage().heapUsed);
    }
    writeFileSync(BENCH_RESULT!, JSON.stringify(used));
});

/** The renderer notes what has changed until it draws, and here nobody draws. */
function forgetChanges(node: Container): void {
    const changes = node.renderGroup?.childrenToUpdate ?? {};
    for (const depth of Object.values(changes)) Object.assign(depth, { list: [], index: 0 });
    for (const child of node.children) forgetChanges(child);
}
