/*
 * Tests Ref on tables held in memory: which edition of a table is chosen, what an id says about
 * its goods, and how loading copes with missing tables. The tests build a Ref through one helper,
 * whose function answers for a file name with its content or undefined.
 */
import { expect, test } from 'vitest';
import { FW } from '#framework/FW';
import { RefUtil } from '#framework/ref/RefUtil';
import { GoodsType } from './goodsRules';
import { Ref } from './Ref';

const refOf = (held: (file: string) => unknown) => new Ref(new RefUtil({ held }));

// The open switches are named by table and edition. With bountyLevel_2 open that edition is taken,
// with none open the last, 3. In season 2 the season's form wins even though bountyLevel_1 is
// open.
test.each<[string, season: number, open: string[], args: [any, any?], table: string]>([
    ['the first edition that is open', 1, ['bountyLevel_2'], ['bountyLevel'], 'bountyLevel_2'],
    ['the last one when none is', 1, [], ['bountyLevel'], 'bountyLevel_3'],
    ['the form of a season', 2, ['bountyLevel_1'], ['bountyLevel'], 'bountyLevel_season_2'],
    ['the newest season that has a form', 4, [], ['season'], 'season_season_2'],
    ['tables without seasons', 3, ['taskSevenDayGift_1'], ['taskSevenDayGift'], 'taskSevenDayGift_1'],
    ['another name among the switches', 1, ['auction_5'], ['auction', 'heroAuction'], 'heroAuction_5'],
    ['and its last edition', 2, [], ['auction', 'heroAuction'], 'heroAuction_6'],
])('editions: %s', async (_, serverSeasons, open, args, table) => {
    // Any file name yields one row that names the file, so the result shows which table was
    // picked.
    const ref = refOf((file) => [{ file }]);
    ref.server = { serverSeasons, getIsSeverActivityOpen: (key) => open.includes(key) };
    expect(await ref.getEditiontlRefAll(...args)).toEqual([{ file: table }]);
});

test('goods of every kind say what they are and how many there are', () => {
    const tables: Record<string, object[]> = {
        idConfig: [
            { key: 'heroFragment', fragmentFormula: 100_000 },
            { key: 'heroAwake', fragmentFormula: 1_000_000 },
        ],
        hero: [{ resId: 600001, name: '老兵', quality: 4, smallIcon: 'a', icon: 'b' }],
        building: [{ resId: 300001, name: '粮仓', icon: 'c', icon2: 'd', smallIcon2: 'e' }],
        equip: [{ resId: 1100003, name: '军刀', quality: 3, suitQuality: 5, icon: 'f' }],
        roleProperty: [{ id: 7, key: 'gold', name: '美元' }],
    };
    const ref = refOf((file) => tables[file]);
    // Keys are the type followed by the record's key; the role has an empty key, so its type
    // stands alone.
    const records: Record<string, object> = {
        CmdFragment700001: { number: 12 },
        CmdRole: { gold: '90000000000000000' },
    };
    FW.CacheMgr = { get: (type: string, key = '') => records[type + key] } as never;

    // The last two ids have no row behind them, 700002 because there is no hero 600002, and give
    // an empty name instead of an error.
    expect([600001, 700001, 1600001, 300001, 1100003, 7, 210001, 700002].map((id) => ref.getRefNameById(id))).toEqual([
        '老兵',
        '老兵碎片',
        '老兵',
        '粮仓',
        '军刀',
        '美元',
        '',
        '',
    ]);
    // Gold stays text, since this amount is beyond the integers that a number holds exactly.
    expect([700001, 210001, 7].map((id) => ref.getRefNumById(id))).toEqual([12, 0, '90000000000000000']);
    // For equipment the suit quality 5 goes before the quality 3; an awakening takes the 4 of its
    // hero.
    expect([ref.getRefQualityById(1100003), ref.getRefQualityById(1600001)]).toEqual([5, 4]);
    expect([300001, 600001, 1100003].map((id) => ref.getRefSmallIconById(id) + ref.getRefBigIconById(id))).toEqual([
        'ed',
        'ab',
        'ff',
    ]);
    // The kind follows from the id alone: 11 and 1100000 are in no table here and still get one.
    expect(
        [11, 210001, 400001, 1000001, 1100000, 1600001, 1800001].map((id) => GoodsType[ref.getGoodsType(id)]),
    ).toEqual(['playerAtt', 'item', 'buildFragment', 'tech', 'equip', 'heroAwake', 'chip']);
});

test('the game learns when a table is missing at its start, and can try again; it begins without the others', async () => {
    const files = new Map<string, unknown>();
    const ref = refOf((file) => files.get(file));
    // The same Ref is tried three times: without the config, without the first bundle, then with
    // both. A failed try must not be remembered.
    expect(await ref.initAsync()).toBe(false);
    files.set('refAllConfig', [
        { n: 'firstRefAll', fs: ['audio'] },
        { n: 'restRefAll', fs: ['title'] },
    ]);
    expect(await ref.initAsync()).toBe(false);
    files.set('firstRefAll', { audio: [] });
    expect(await ref.initAsync()).toBe(true);
    // A table still to come reads as empty until loadAll has brought the rest.
    expect(ref.RefMgrtitle.getRefAll()).toEqual([]);
    files.set('restRefAll', { title: [{ id: 1 }] }).set('guideAll', { guideConfig: [] });
    await ref.loadAll();
    expect(ref.RefMgrtitle.getRefAll()).toEqual([{ id: 1 }]);
});
