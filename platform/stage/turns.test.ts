/*
 * Lets several builders run against a fake clock that only the test moves; the frame numbers they
 * note show how `turns` shares out the frames.
 */
import { expect, test, vi } from 'vitest';
import { headlessHost } from './headlessHost';
import { Stage } from './Stage';
import { turns } from './turns';

test('pieces are built one after another, and as many in a frame as it has time for', async () => {
    const stage = await Stage.start(headlessHost());
    let now = 0;
    vi.spyOn(performance, 'now').mockImplementation(() => now);
    const built: string[] = [];
    const build = async (name: string): Promise<void> => {
        for (let piece = 0; piece < 3; piece++) {
            await turns.next();
            built.push(name + stage.frame);
            now += 3;
        }
    };
    void build('a');
    void build('b');
    for (let frame = 0; frame < 4; frame++) {
        // What takes a frame's time besides doesn't keep the builders from theirs.
        now += 10;
        // A quarter of 16 ms is 4: the second piece starts after 3 ms, the third would after 6 and
        // waits for the next frame.
        stage.step(16);
        await new Promise(setImmediate);
    }
    expect(built.splice(0)).toEqual(['a1', 'b1', 'a2', 'b2', 'a3', 'b3']);

    // A phone that draws slowly doesn't build slowly, too.
    void build('c');
    stage.step(100);
    await new Promise(setImmediate);
    expect(built).toEqual(['c5', 'c5', 'c5']);
});
