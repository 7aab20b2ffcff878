/*
 * Feeds the model settings and notices through a faked FW.Http.get and checks what it passes on.
 * Answers are queued one at a time, so the order of the queued values has to match the order of
 * the requests: the settings first, notices after them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { ModelPublicData } from './ModelPublicData';
import { ServerBackstageData, type ServerGameConfig } from './ServerBackstageData';

const get = vi.fn<(url: string) => Promise<unknown>>();
const injectServerListData = vi.fn<() => void>();

beforeEach(() => {
    for (const level of ['log', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
    FW.Http = { get } as never;
    DI.ModelMgr = { ModelServer: { serverId: 3, injectServerListData } } as never;
});

async function read(config: Partial<ServerGameConfig>): Promise<ModelPublicData> {
    // This answer is used up by requestGameInfo below. The fields of a case come last and replace
    // the defaults.
    get.mockResolvedValueOnce({
        channelCode: 'a-b-1',
        rootChannelName: 'a',
        smallChannelSimpleName: 'b',
        serverList: [],
        ...config,
    });
    const model = new ModelPublicData();
    // Set by hand instead of through init, so no edition is loaded and versionData stays
    // undefined.
    model.serverBackstageData = new ServerBackstageData();
    await model.serverBackstageData.requestGameInfo({ url: 'settings', channel: 'a-b-1' } as never);
    return model;
}

// The placeholder is filled with the channel code; an address without one stays as it is.
test.each([
    ['white/{0}.json', 'white/a-b-1.json'],
    ['white.json', 'white.json'],
    ['', undefined],
    [undefined, undefined],
])('the list for testers at %j is read from %j', async (channelUrl, expected) => {
    expect((await read({ channelUrl })).serverBackstageData!.whiteListUrl).toBe(expected);
});

test('notices: those that scroll, and the last of the server', async () => {
    const model = await read({ noticeUrl: 'notices/' });
    const notice = (type: number, title: string) => ({ type, title, content: title });
    // Type 9 is neither of the known kinds and turns up nowhere. Of the two notices of type 4 the
    // later one counts.
    const noticeList = [notice(4, 'old'), notice(1, 'a'), notice(9, '?'), notice(4, 'new'), notice(1, 'b')];
    get.mockResolvedValueOnce({ noticeList });
    expect((await model.getNoticeInfo()).map(({ title }) => title)).toEqual(['a', 'b']);
    expect(get).toHaveBeenLastCalledWith('notices/server/3/zh-CN', {}, false);
    expect(model.getServerNotice()?.title).toBe('new');
    // An empty answer also clears the notices of the request before.
    get.mockResolvedValueOnce(null);
    expect(await model.getNoticeInfo()).toEqual([]);
    expect(model.getServerNotice()).toBeUndefined();
});

test('what the channel hides', async () => {
    // The text "2" doesn't match the number 2, and JSON that can't be read hides nothing.
    const model = await read({ tlHidePayKey: ['pay'], tlTiShenServerId: '[1, "2"]', tlHideChongzhi: '[broken' });
    expect(['pay', 'bounty', undefined].map((key) => model.isFuncHide(key))).toEqual([true, false, false]);
    expect([1, 2].map((id) => model.getIsTiShenServerId(id))).toEqual([true, false]);
    expect(model.getIsHideChongzhi('goods_6')).toBe(false);
});

test('testers tap five times to be trusted, and ten to go without the tutorial', async () => {
    const model = await read({});
    model.versionData = { isNeiWang: () => true } as never;
    const states = Array.from({ length: 10 }, () => {
        model.addClickTestTime();
        return [model.isUseWhiteList, model.isCanSkipGuide()].join();
    });
    // Index 3 is the fourth tap, one short of five; index 8 is the ninth, one short of ten.
    expect([states[3], states[4], states[8], states[9]]).toEqual([
        'false,false',
        'true,false',
        'true,false',
        'true,true',
    ]);
});
