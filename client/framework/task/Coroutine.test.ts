/*
 * Drives coroutines by hand, one update a frame, and reads from `notes` in which order steps,
 * endings and clean-up happen. travel waits for pass, and pass waits for the door, so a single
 * update of the top reaches down the chain. Notes and door are reset before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { Coroutine, type Steps } from './Coroutine';
import { YieldUntil } from './YieldUntil';

const door = { isOpen: false };
let notes: string[] = [];
beforeEach(() => {
    door.isOpen = false;
    notes = [];
});

function start(name: string, steps: Steps): Coroutine {
    return Coroutine.getOrCreate(steps, notes, () => notes.push(`${name} ended`)).start();
}

function* pass(): Steps {
    notes.push('at the door');
    yield YieldUntil.getOrCreate(door, (key) => door.isOpen && key === 7, 7);
    notes.push('through');
}

function* travel(): Steps {
    yield start('pass', pass());
    notes.push('on the road');
    yield YieldUntil.getOrCreate(door, () => false);
}

test('a chain of coroutines advances with its top', () => {
    const top = start('travel', travel());
    expect(notes).toEqual([]);
    // The first update only starts pass and waits for it; the second brings pass to the door, and
    // the rest change nothing while it is shut.
    for (let frame = 0; frame < 5; frame++) top.update();
    expect(notes).toEqual(['at the door']);
    door.isOpen = true;
    top.update();
    expect(notes).toEqual(['at the door', 'through', 'pass ended', 'on the road']);
});

test('giving up ends the whole chain, each part once', () => {
    const top = start('travel', travel());
    top.update();
    top.update();
    // What is waited for ends first, so pass is noted before travel. The second call finds both
    // onEnd callbacks already cleared.
    top.recover();
    top.recover();
    door.isOpen = true;
    top.update();
    expect(notes).toEqual(['at the door', 'pass ended', 'travel ended']);
});

test('a step may give itself up', () => {
    function* quit(): Steps {
        // The body first runs in update, when top is already set. The generator can't be closed
        // while it runs, so it goes on to its yield; pass is then given up before its first step.
        top.recover();
        yield start('pass', pass());
    }
    const top = start('top', quit());
    top.update();
    top.update();
    expect(notes).toEqual(['top ended', 'pass ended']);
});

test('whoever is given up tidies up behind himself, even when he does it himself', () => {
    function* work(quits: boolean): Steps {
        try {
            if (quits) top.recover();
            yield YieldUntil.getOrCreate(door, () => false);
        } finally {
            notes.push('tidy');
        }
    }
    let top = start('top', work(false));
    top.update();
    top.recover();
    top = start('quitter', work(true));
    top.update();
    // Given up from outside, the generator is closed before onEnd, so 'tidy' comes first. The
    // quitter is still running when it ends, so its `finally` waits until the yield.
    expect(notes).toEqual(['tidy', 'top ended', 'quitter ended', 'tidy']);
});
