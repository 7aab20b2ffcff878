/*
 * Picks tracks out of the loaded modules by shape, anything exported with a `steps` function, and
 * reports by name those that the index lacks.
 */
import { expect, test } from 'vitest';
import { tracks } from './rooms';
import type { Track } from './trade/tracks';

/** Whatever the server's files export. */
const modules = import.meta.glob<object>(['./*/*.ts', '!./*/*.test.ts', '!./testing/*'], { eager: true });

test('each track stands in the index of its room: nothing of another is ever paid out', () => {
    const isTrack = (one: unknown): one is Track => typeof (one as Partial<Track> | null)?.steps === 'function';
    const stated = Object.values(modules).flatMap((module) => Object.values(module).filter(isTrack));
    // A glob that matched nothing would otherwise pass the next check.
    expect(stated.length).toBeGreaterThan(10);
    expect(stated.filter((track) => !tracks.includes(track)).map(({ name }) => name)).toEqual([]);
});
