/*
 * Sends thousands of damaged push frames through a `FakeServer` into a real `Net` and counts what
 * becomes of each. A frame may be reported as damaged, applied to the cache or shown as a refusal,
 * and exactly one of these must happen before `send` returns. The dice have a fixed seed, so a
 * failure can be repeated.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { CacheMgr } from '#app/net/CacheMgr';
import { ResourceMgr } from '#engine/ResourceMgr';
import { wireTables } from '#protobuf/wireTables';
import { cacheDescriptor } from '#tools/wire/descriptors';
import { Schema } from '#tools/wire/Schema';
import { FW } from '../FW';
import { encode, useTables } from './codec';
import { PUSH, writeFrame } from './frames';
import { Net } from './Net';
import { NetSocket } from './NetSocket';
import { FakeServer, message } from './testing/FakeServer';
import { makeDice, randomMessage } from './testing/randomMessage';

useTables(wireTables);

const dice = makeDice(3);
const below = (limit: number): number => Math.floor(dice() * limit);

/** A push that brings heroes, cut into several messages; more heroes make it a compressed one. */
function makeFrame(heroes: number): Uint8Array {
    const tlData = Array.from({ length: heroes }, () => encode('CmdHero', randomMessage('CmdHero', dice)));
    const cmdCacheOperaterList = {
        cacheEnum: 4 as const,
        tlCmdCacheOperater: [{ enumCacheOperaterType: 1 as const, tlData }],
    };
    // The same change travels twice, as a message of its own and inside a push, so that one frame
    // holds both forms.
    const sync = { cmdCacheOperaterList };
    return writeFrame(PUSH, [
        message('CmdHeroCacheAppMsg', sync),
        message('CmdHeroBroMsg', { cmdHeroCacheAppMsg: sync }),
    ]);
}

/**
 * Each entry leaves the frame it gets unchanged, because the same few frames are used over and
 * over.
 */
const damages: Record<string, (frame: Buffer) => Uint8Array> = {
    // At least one byte is lost, and possibly all of them.
    cut: (frame) => frame.subarray(0, below(frame.length)),
    flipped: (frame) => {
        const copy = Buffer.from(frame);
        for (let count = 1 + below(5); count; count--) copy[below(copy.length)]! ^= 1 << below(8);
        return copy;
    },
    repeated: (frame) => {
        const at = below(frame.length);
        // With `at` 100 and a second cut at 40, bytes 40 to 99 arrive twice. With `at` 0 the frame
        // goes out whole.
        return Buffer.concat([frame.subarray(0, at), frame.subarray(below(at))]);
    },
    nested: (frame) => {
        const at = below(frame.length);
        return Buffer.concat([frame.subarray(0, at), frame, frame.subarray(at)]);
    },
};

afterEach(() => {
    // The proxy belongs to the class, not to one connection, so it outlives a test.
    NetSocket.msgEventProxy.destroy();
    vi.restoreAllMocks();
});

test.each(Object.keys(damages))('a frame that was %s is reported once and changes nothing', async (damage) => {
    vi.spyOn(ResourceMgr, 'loadJson').mockResolvedValue(cacheDescriptor(new Schema()));
    const cache = new CacheMgr();
    await cache.init();
    FW.CacheMgr = cache;
    const outcomes = { reported: 0, applied: 0, refused: 0 };
    vi.spyOn(console, 'error').mockImplementation((...texts) => {
        if (texts.join().includes('damaged frame')) outcomes.reported++;
    });
    vi.spyOn(cache, 'apply').mockImplementation(() => void outcomes.applied++);
    // Damage can also turn a frame into a valid refusal, which reaches the player as a tip.
    NetSocket.msgEventProxy.addListener('errorTips', outcomes, () => outcomes.refused++);
    const server = new FakeServer();
    NetSocket.connect = server.connect;
    const net = new Net('main');
    await net.connectServer();

    const frames = [1, 4, 40].map((heroes) => Buffer.from(makeFrame(heroes)));
    for (let count = 1; count <= 25_000; count++) {
        // A damaged frame ends its line.
        if (!server.isConnected) await net.connectServer();
        // The three frames take turns, so small and compressed ones are hit equally often. The
        // check below calls `expect` only when the sum is off; comparing the object with a number
        // then fails for certain and prints the counts.
        server.send(damages[damage]!(frames[count % frames.length]!));
        // Some flipped bits make another valid frame, which nobody can tell from a sound one. It takes effect as a whole.
        if (outcomes.reported + outcomes.applied + outcomes.refused !== count) expect(outcomes).toBe(count);
    }
    // 24,750 is 99 in 100. Flipped bits often hit contents that still decode, so the bar is lower
    // there.
    expect(outcomes.reported).toBeGreaterThan(damage === 'flipped' ? 15_000 : 24_750);
    net.destroy();
});
