/*
 * Drives fresh models through milestones and reads what they passed to a mocked `FW.Http.get`, so
 * no request leaves the test. The stored finish mark, the service address and the `DI` stubs are
 * set anew before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FW } from '#framework/FW';
import { headlessHost } from '#platform/stage/headlessHost';
import { Stage } from '#platform/stage/Stage';
import { storage } from '#platform/storage/Storage';
import { DI } from '#app/controller/DI';
import { ModelCollect } from './ModelCollect';

const get = vi.fn(async (_url: string, _report: Record<string, unknown>, ..._flags: boolean[]) => null);

beforeEach(async () => {
    await Stage.start(headlessHost());
    get.mockClear();
    // `collectFinish` leaves this mark in storage, and `collectStart` silences a model that finds
    // it.
    storage.remove('end');
    vi.stubEnv('VITE_TRACK_URL', 'https://track.example');
    FW.Http = { get } as never;
    DI.SDKMgr = { getDeviceId: () => 'device' } as never;
    DI.ModelMgr = {
        ModelPublicData: { versionData: { channel: '7' } },
        ModelServer: { serverId: 3 },
        ModelAccount: { getUserInfo: () => undefined },
    } as never;
});

const milestones = (): unknown[] => get.mock.calls.map(([, { kingdom }]) => kingdom);

test('a device reports until its player has reached the city once', () => {
    const first = new ModelCollect();
    first.collectStart();
    first.submitCollect('start_game');
    first.collectFinish();
    first.submitCollect('start_game');
    // A new model starts with `_isClose` false, so only the stored mark can keep it quiet.
    const later = new ModelCollect();
    later.collectStart();
    later.submitCollect('start_game');
    expect(milestones()).toEqual(['setup', 'start_game', 'end']);
});

test('what a report says', () => {
    new ModelCollect().collect('start_game', 'fail');
    const [[url, report, ...flags]] = get.mock.calls as [[string, object, ...boolean[]]];
    expect(url).toBe('https://track.example/bridge/track/add');
    expect(flags).toEqual([false, false, false]);
    // `serverId` is empty although the stub has server 3, because `getUserInfo` returns undefined.
    expect(report).toMatchObject({
        udId: 'device',
        serverId: '',
        status: 'fail',
        creative: '7',
        ratio: '750*1334',
        extra: 'error:errorLog',
    });
});

test.each([undefined, '', 'http://track.example'])('nothing is reported to %j', (url) => {
    vi.stubEnv('VITE_TRACK_URL', url);
    new ModelCollect().submitCollect('start_game');
    expect(get).not.toHaveBeenCalled();
});
