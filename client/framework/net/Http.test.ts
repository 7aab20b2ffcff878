/*
 * Checks how calls build their addresses, which of them listeners hear of, and what a failure
 * gives, then sends a message through ProtoHttp the same way. `Http.request` is replaced by a mock
 * for the whole run, so each test decides the reply and reads the address and options from the
 * mock's calls. Both the mock and the notes in `heard` are cleared after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { wireTables } from '#protobuf/wireTables';
import { Clock } from '../base/Clock';
import { useTables } from './codec';
import { writeError, writeFrame } from './frames';
import { Http } from './Http';
import { ProtoHttp } from './ProtoHttp';
import { message } from './testing/FakeServer';

useTables(wireTables);
// The clock stands still, so the `h5t` that is added against caches is 5 in each address below.
vi.spyOn(Clock, 'now').mockReturnValue(5);
const carry = vi.fn<typeof Http.request>();
Http.request = carry;
const heard: string[] = [];
for (const name of ['send', 'receive'])
    Http.msgEventProxy.addListener(name, null, (url) => heard.push(`${name} ${url}`));
afterEach(() => {
    // Emptied in place, because the listeners keep pushing to this same array.
    heard.length = 0;
    carry.mockReset();
});

test('calls pass by caches unless told otherwise, and are told of unless told otherwise', async () => {
    carry.mockResolvedValue({ ok: 1 });
    expect(await Http.instance.get('/a?x=1', { 名: 'a b' })).toEqual({ ok: 1 });
    // Null counts as no for the events, so `/b` is missing from `heard`.
    await Http.instance.get('/b', null, null, false, false);
    await Http.instance.post('/c', { userName: 'x' }, null, false);
    expect(carry.mock.calls.map(([url]) => url)).toEqual(['/a?x=1&%E5%90%8D=a%20b&h5t=5', '/b', '/c?h5t=5']);
    expect(carry.mock.calls.map(([, options]) => options)).toMatchObject([
        { reply: 'json' },
        { reply: 'text' },
        { form: { userName: 'x' } },
    ]);
    expect(heard).toEqual(['send /a?x=1&%E5%90%8D=a%20b&h5t=5', 'receive /a?x=1&%E5%90%8D=a%20b&h5t=5']);
});

test('a call that fails gives null', async () => {
    vi.spyOn(console, 'error').mockReturnValueOnce();
    carry.mockRejectedValue(new Error('no network'));
    expect(await Http.instance.get('/a')).toBeNull();
    expect(heard).toHaveLength(2);
});

test('a message travels by HTTP too', async () => {
    const ask = (): Promise<unknown> => new ProtoHttp().post('/a', 'CmdRemindReadReqMsg', { cmdRemindType: 3 });
    carry.mockResolvedValueOnce(writeFrame(0, [message('CmdSystemSyncTimeRspMsg', { serverTime: 7 })]));
    expect(await ask()).toEqual({ result: true, rsp: { serverTime: 7 } });
    // Field 1 as a whole number has the tag 1 * 8 + 0 = 8, then comes the value 3.
    expect(carry.mock.calls[0]![1]!.body).toEqual(new Uint8Array([8, 3]));
    carry.mockResolvedValueOnce(writeError(0, '维护中'));
    expect(await ask()).toEqual({ result: false, rsp: '维护中' });
});
