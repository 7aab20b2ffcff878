/*
 * Tests how CacheMgr turns cache messages into records and what it tells its listeners. Helpers
 * encode records, keys or single fields into bytes, as the server would send them, and wrap them
 * in a message. A test hands this to updateCacheByReceiveData together with the message name, then
 * compares the getters and the noted events. The name matters: it tells the type of the records
 * and whether the lists are complete.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ResourceMgr } from '#engine/ResourceMgr';
import type { CacheType } from '#framework/cache/GameCache';
import { encode, useTables } from '#framework/net/codec';
import type { Cached, CmdRoleCacheAppMsg, Messages } from '#protobuf/messages';
import { wireTables } from '#protobuf/wireTables';
import { cacheDescriptor } from '#tools/wire/descriptors';
import { Schema } from '#tools/wire/Schema';
import { CacheMgr } from './CacheMgr';

// The helpers call encode, which works from these tables, so they are set before the first test
// runs.
useTables(wireTables);

let cache: CacheMgr;

// A new cache for each test keeps records and listeners from leaking into the next one. The mock
// has to be in place before init, which gets its descriptor from loadJson.
beforeEach(async () => {
    vi.spyOn(ResourceMgr, 'loadJson').mockResolvedValue(cacheDescriptor(new Schema()));
    cache = new CacheMgr();
    await cache.init();
});

/** A cache-sync message of one operation. */
function sync(enumCacheOperaterType: 1 | 2 | 3, tlData: Uint8Array[]): CmdRoleCacheAppMsg {
    // The operation decides what the bytes hold: 1 whole records, 2 the keys of records to remove,
    // 3 changes of single fields. The value of cacheEnum stays 1 even for other types, since the
    // message name tells the type.
    return { cmdCacheOperaterList: { cacheEnum: 1, tlCmdCacheOperater: [{ enumCacheOperaterType, tlData }] } };
}

const update = <T extends CacheType>(type: T, ...records: Partial<Cached[T]>[]): CmdRoleCacheAppMsg =>
    sync(
        1,
        records.map((record) => encode(type, record as Partial<Messages[T]>)),
    );

/** Changes single fields of the role, each given as its number and its bytes. */
const setFields = (...fields: [number, Uint8Array][]): CmdRoleCacheAppMsg =>
    sync(3, [
        encode('CmdCacheUpdateByField', {
            tlCmdCacheFieldData: fields.map(([fieldNumber, data]) => ({ fieldNumber, data })),
        }),
    ]);

/** Notes all that is told of a type. */
function listen(type: CacheType): unknown[] {
    // The array is both the notebook and the object that the listeners are registered for. Records
    // are copied because the cache goes on changing the same object, which would alter earlier
    // notes.
    const heard: unknown[] = [];
    cache.setEventAdd(type, heard, (record, values) => heard.push(['add', { ...record }, { ...values }]));
    cache.setEventUpdate(type, heard, (record, now, before) => heard.push(['update', { ...record }, now, before]));
    cache.setEventChange(type, heard, () => heard.push('change'));
    return heard;
}

test('records come, change and go; listeners learn what differs, once everything is in place', () => {
    const heard = listen('CmdItem');
    cache.updateCacheByReceiveData(
        update('CmdItem', { resId: 7, number: 1 }, { resId: 7, number: 2 }),
        'CmdItemCacheAppMsg',
    );
    // The add already shows number 2 although the first record said 1, because listeners are
    // called after both records are stored. The update from 1 to 2 is told as well, but change
    // comes once for the whole message.
    expect(heard).toEqual([
        ['add', { resId: 7, number: 2 }, { resId: 7, number: 2 }],
        ['update', { resId: 7, number: 2 }, { number: 2 }, { number: 1 }],
        'change',
    ]);
    // Sending the same values again tells nobody anything, not even a change.
    heard.length = 0;
    const item = cache.getCmdItem(7);
    cache.updateCacheByReceiveData(update('CmdItem', { resId: 7, number: 2 }), 'CmdItemCacheAppMsg');
    expect(heard).toEqual([]);
    cache.updateCacheByReceiveData(update('CmdItem', { resId: 7, number: 5 }), 'CmdItemCacheAppMsg');
    // The record is changed in place, so an object fetched earlier stays current, and the key may
    // be a number or its text.
    expect(cache.getCmdItem('7')).toBe(item);
    heard.length = 0;
    // Removal takes an encoded key instead of a record, and listeners hear only the general
    // change.
    cache.updateCacheByReceiveData(sync(2, [encode('CmdItem_Key', { resId: 7 })]), 'CmdItemCacheAppMsg');
    expect(heard).toEqual(['change']);
    expect(cache.getTlCmdItem()).toEqual([]);
});

test('in a whole record lists always count, and an optional field that is left out keeps its value', () => {
    const march = { heroResId: 1, roleId: 2, titleId: 3, tlCityId: [4, 5] };
    cache.updateCacheByReceiveData(update('CmdMarch', march), 'CmdMarchCacheAppMsg');
    // This record leaves out titleId and tlCityId. The title stays 3, while the list goes from two
    // cities to none, since an empty list cannot be told from one left out.
    cache.updateCacheByReceiveData(update('CmdMarch', { heroResId: 1, roleId: 2 }), 'CmdMarchCacheAppMsg');
    expect(cache.getCmdMarch(1, 2)).toMatchObject({ titleId: 3, tlCityId: [] });
    // The order of the key parts counts: hero 1 of role 2 is not hero 2 of role 1.
    expect(cache.getCmdMarch(2, 1)).toBeUndefined();
});

test('single fields change; one that cannot be read keeps its value', () => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    cache.updateCacheByReceiveData(update('CmdRole', { id: 1, gold: '5', sex: 2 }), 'CmdRoleCacheAppMsg');
    const heard = listen('CmdRole');
    // Field numbers are looked up by name in the loaded descriptor, so the test holds when the
    // schema numbers them differently.
    const fields = Object.values(CacheMgr.protoCacheMessage!.CmdRole.tmField);
    const [sex, gold] = ['sex', 'gold'].map((name) => fields.find((field) => field.name === name)!.fieldNumber);
    const minus = encode('CmdInt32', { value: -5 });
    cache.updateCacheByReceiveData(
        setFields([gold!, new TextEncoder().encode('9')], [sex!, minus], [99, minus]),
        'CmdRoleCacheAppMsg',
    );
    // Gold and sex change in a single update, and the one logged error belongs to field 99. An
    // unreadable entry thus does not hold up the others.
    expect(heard.slice(0, 1)).toMatchObject([['update', { id: 1 }, { gold: '9', sex: -5 }, { gold: '5', sex: 2 }]]);
    expect(log).toHaveBeenCalledOnce();
});

test('a response carries the changes of any types, one or several; what entering lacks is gone', () => {
    // A type may come as an array of messages or as one message, as further down, and a list that
    // is no cache message is passed over.
    cache.updateCacheByReceiveData(
        {
            cmdItemCacheAppMsg: [
                update('CmdItem', { resId: 1, number: 1 }),
                update('CmdItem', { resId: 2, number: 1 }),
            ],
            tlCmdGoods: [],
        },
        'CmdItemUseAllRspMsg',
    );
    cache.updateCacheByReceiveData(update('CmdTech', { resId: 1 }), 'CmdTechCacheAppMsg');
    expect(cache.getTlCmdItem()).toHaveLength(2);
    const heard = listen('CmdItem');
    cache.updateCacheByReceiveData(
        { cmdItemCacheAppMsg: update('CmdItem', { resId: 2, number: 1 }) },
        'CmdRoleEnterRspMsg',
    );
    expect(cache.getTlCmdItem()).toEqual([{ resId: 2, number: 1 }]);
    // Item 1 is gone and item 2 is unchanged, so only the general change is heard. Tech keeps its
    // record because the response carries no list of that type.
    expect(heard).toEqual(['change']);
    expect(cache.getTlCmdTech()).toHaveLength(1);
});

test('a complete list puts right what has changed, gone or come since it came the last time', () => {
    const enter = (): void =>
        cache.updateCacheByReceiveData(
            {
                cmdItemCacheAppMsg: update('CmdItem', ...[1, 2, 3, 4].map((resId) => ({ resId, number: 10 * resId }))),
            },
            'CmdRoleEnterRspMsg',
        );
    enter();
    // Between the two equal lists item 2 drops from 20 to 5, item 3 is removed and item 9 is
    // added.
    cache.updateCacheByReceiveData(update('CmdItem', { resId: 2, number: 5 }), 'CmdItemCacheAppMsg');
    cache.updateCacheByReceiveData(sync(2, [encode('CmdItem_Key', { resId: 3 })]), 'CmdItemCacheAppMsg');
    cache.updateCacheByReceiveData(update('CmdItem', { resId: 9, number: 1 }), 'CmdItemCacheAppMsg');
    const heard = listen('CmdItem');
    enter();
    // Only the differences are told: item 2 goes back to 20 and item 3 returns. Items 1 and 4 stay
    // silent, and the loss of item 9 shows in the change alone.
    expect(heard).toEqual([
        ['update', { resId: 2, number: 20 }, { number: 20 }, { number: 5 }],
        ['add', { resId: 3, number: 30 }, { resId: 3, number: 30 }],
        'change',
    ]);
    // Item 3 was stored anew but stands in its old place, so the order follows the list that was
    // received.
    expect(cache.getTlCmdItem().map(({ number }) => number)).toEqual([10, 20, 30, 40]);
    // After clearing, an identical list must bring back all four records; what was remembered of
    // the earlier list may not suppress it.
    cache.clearAll();
    enter();
    expect(cache.getTlCmdItem()).toHaveLength(4);
});

test('what is used up is hidden', () => {
    cache.updateCacheByReceiveData(
        update('CmdItem', { resId: 1, number: 0 }, { resId: 2, number: 3 }),
        'CmdItemCacheAppMsg',
    );
    // The single getter and the New list leave out item 1 with its number 0, while the plain list
    // still counts both.
    expect([cache.getCmdItem(1), cache.getTlCmdItem().length, cache.getTlCmdItemNew()]).toEqual([
        undefined,
        2,
        [{ resId: 2, number: 3 }],
    ]);
    cache.clearAll();
    expect(cache.getTlCmdItem()).toEqual([]);
});
