/*
 * Builds the table of items, one row for each, out of small factories and fragments of rows. A
 * call of `itemsOf` fixes the type, the icon folder and the default button; the function it
 * returns adds number, quality, sign, name and text. Helpers such as `from`, `gives` and `minutes`
 * return partial rows that are spread over those defaults, so a row states only what sets it
 * apart. All of this runs once while the module loads, so constants and factories must stand above
 * the calls that read them. Equipment materials also read `equips`, which supplies their
 * `showEquipId` and, for suit 2, whole rows.
 */
import { flag, goodsId, gotoId, int, list, optional, picture, record, ref, rowOf, table, text } from '#tools/ref/table';
import type { Row } from '#tools/ref/table';
import { equips } from './_equips';
import { gotoIds, type GotoKey } from './_goto';
import { BLACK_GOLD, BLUE, GREEN, ORANGE, PURPLE, RED } from './_quality';
import itemType from './itemType';

/**
 * Serves twice: as the schema given to `table`, and as the source of the type `Item`, so a column
 * added here without `optional` must also be filled by `itemsOf`. The fields of an effect are
 * optional because the helpers fill different ones: `gives` sets `resId` and `number`, `exp` only
 * `number`, `minutes` only `time`. Chests leave `effects` empty; how they open and what lies in
 * them is kept by `boxResId` in `itemBox` and `itemBoxPro`.
 */
const columns = {
    resId: int,
    name: text,
    desc: text,
    type: ref('itemType'),
    quality: ref('resitemquality'),
    icon: picture,
    smallIcon: picture,
    /** What the button "use" does: 1 asks how many, 4 goes to the first of `gotokey2`, 0 isn't there. */
    useType: int,
    /** What one item gives: goods, or seconds of something. */
    effects: list(record({ resId: optional(goodsId), number: optional(int), time: optional(int) })),
    /** Where it can be had. */
    gotokey: list(gotoId),
    gotokey2: optional(list(gotoId)),
    /** 1: shown with the mark of a fragment. */
    isFragment: optional(flag),
    /** The equipment that it is for. */
    showEquipId: optional(ref('equip')),
    /** The suit that it belongs to. */
    sameType: optional(int),
};

/**
 * Derived from the columns, so the partial rows passed as `more` are checked against the same
 * fields that the table declares.
 */
type Item = Row<typeof columns>;

/** A function that writes items of one type; `sign` names the icon that their picture is made of. */
function itemsOf(typeKey: (typeof itemType)['rows'][number]['key'], useType = 0) {
    // Looked up once for each factory, not for each item. The type's `name` becomes part of the
    // icon path below, so renaming a row in `itemType` also moves the pictures of its items.
    const { type, name: typeName } = rowOf(itemType, typeKey);
    // `more` comes last and is optional: a chest without it, such as 210056, keeps the factory's
    // button and has empty `effects` and `gotokey`.
    return (resId: number, quality: number, sign: string, name: string, desc: string, more?: Partial<Item>): Item => {
        // The quality is part of the file name, so one sign needs a picture for each quality it is
        // used with: `money-stack` appears in green, blue and purple. The folder follows the type,
        // not the sign: the recruiting items have the sign `ticket` but are made by `tool`, so
        // they lie in the folder for 道具.
        const icon = `ui://图标_道具_${typeName}/${sign}_${quality}`;
        const pictures = { icon, smallIcon: icon };
        // The order of the spread matters: `more` has to come after the defaults to replace them.
        // For 210012, `tool` sets `useType` 1, then `leadsTo('zhaomu')` turns it into 4 and adds
        // `gotokey2`, while `gotokey` stays empty. Arrays are replaced whole, not merged.
        return { resId, name, desc, type, quality, ...pictures, useType, effects: [], gotokey: [], ...more };
    };
}
/**
 * `USE` and `GO` must be initialised before the factories, which read them as soon as the module
 * loads.
 */
const USE = 1;
const GO = 4;
/**
 * Without a second argument the button is absent, as for `speedUp` and `coin` too. A single row
 * can still gain one: the coin 210052 gets 4 through `leadsTo('cityWar')`.
 */
const material = itemsOf('material');
const chest = itemsOf('chest', USE);
const heroExp = itemsOf('heroExp', GO);
const speedUp = itemsOf('speedUp');
const resource = itemsOf('resource', USE);
const tool = itemsOf('tool', USE);
const coin = itemsOf('coin');

const from = (...keys: GotoKey[]) => ({ gotokey: gotoIds(...keys) });
/**
 * Sets both fields together, because button 4 needs a target in `gotokey2`. It overrides the
 * factory's own button, so a `tool` that leads somewhere no longer asks how many.
 */
const leadsTo = (...keys: GotoKey[]) => ({ useType: GO, gotokey2: gotoIds(...keys) });
/** Started from the tip of the item, not by using it up. */
const firesFor = (count: number) => ({ ...minutes(count), ...from('pve'), useType: 0 });
/**
 * Leaves `useType` alone, so the button comes from the factory: with `resource` it is 1.
 * `gives(GOLD, 10_000, 'shopResource')` yields the single effect `{ resId: 7, number: 10000 }`.
 */
const gives = (resId: number, number: number, ...ways: GotoKey[]) => ({
    effects: [{ resId, number }],
    ...from(...ways),
});
/**
 * The effect carries no `resId`, only the amount. `from` and `leadsTo` fill different fields, so
 * both survive: `gotokey` from 'pve' and `gotokey2` from 'hero'.
 */
const exp = (number: number) => ({ effects: [{ number }], ...from('pve'), ...leadsTo('hero') });
/**
 * Takes minutes but stores seconds: `minutes(5)` gives `time` 300. `firesFor` spreads this result
 * first and then replaces its `gotokey`, so `firesFor(10)` keeps `time` 600 but comes from 'pve'.
 */
const minutes = (count: number) => ({ effects: [{ time: count * 60 }], ...from('shopResource') });

/**
 * Keeps the order of `equips`. The rows for suit 2 number themselves from 213022 by that order, so
 * reordering its pieces there gives existing ids to other plans. More than nine pieces would run
 * into 213031, which is taken by a fixed row.
 */
const piecesOf = (suit: number) => equips.filter((piece) => piece.suit === suit);
/**
 * Points to the first piece of the suit only, while `sameType` names the whole suit. The suit must
 * have at least one piece in `equips`; otherwise reading `id` throws while the module loads.
 */
const partOf = (suit: number) => ({ ...from('superGift'), showEquipId: piecesOf(suit)[0]!.id, sameType: suit });

/**
 * Ids of goods, not of rows in this table; `gives` writes them into `effects`.
 */
const GOLD = 7;
const SUPPLIES = 10;
const POWER = 11;

/** Everything that can lie in the bag. */
export default table({
    key: ['resId'],
    columns,
    standsFor: ['name'],
    rows: [
        resource(
            210001,
            GREEN,
            'canned-fish',
            '罐头',
            '保质期早已过了，味道却出奇地好。',
            gives(SUPPLIES, 1000, 'chest'),
        ),
        resource(210002, GREEN, 'money-stack', '零钱袋', '银行倒了，钱还认得人。', gives(GOLD, 10_000, 'shopResource')),
        resource(
            210003,
            BLUE,
            'money-stack',
            '现金箱',
            '编号连着，没有人问从哪来。',
            gives(GOLD, 100_000, 'shopResource'),
        ),
        resource(
            210004,
            PURPLE,
            'money-stack',
            '运钞箱',
            '押运员早就跑了，箱子还在。',
            gives(GOLD, 10_000_000, 'chest'),
        ),
        resource(210005, BLUE, 'wheat', '军粮', '咬不动是正常的，说明没受潮。', gives(SUPPLIES, 10_000, 'chest')),
        resource(210006, BLUE, 'battery-pack', '蓄电池', '接上它，一整条街的灯就亮了。', gives(POWER, 5000, 'chest')),
        resource(
            210007,
            PURPLE,
            'battery-pack',
            '卡车电瓶',
            '卡车没说话，我们就当它同意了。',
            gives(POWER, 50_000, 'chest'),
        ),
        material(210018, BLUE, 'round-shield', '步兵徽章', '举盾的人才配戴。用来提升步兵兵阶。', from('pve')),
        material(210019, BLUE, 'jeep', '骑兵徽章', '跑得最远的人才配戴。用来提升骑兵兵阶。', from('pve')),
        material(210020, BLUE, 'crosshair', '射手徽章', '从不浪费子弹的人才配戴。用来提升射手兵阶。', from('pve')),
        material(210021, BLUE, 'tank', '战车徽章', '听得懂引擎的人才配戴。用来提升战车兵阶。', from('pve')),
        resource(210029, PURPLE, 'fangs', '异兽獠牙', '还带着余温。锻造所愿意出高价。', gives(GOLD, 500_000, 'world')),
        tool(
            210012,
            PURPLE,
            'ticket',
            '高级招募令',
            '盖着三枚印章，谁见了都得让路。招募用，签到、竞技场商店里有。',
            leadsTo('zhaomu'),
        ),
        tool(
            210013,
            ORANGE,
            'ticket',
            '特别招募令',
            '上面只有一个名字，和一句“速来”。招募用，竞技场商店里有。',
            leadsTo('zhaomu'),
        ),
        tool(210034, GREEN, 'ticket', '招募令', '城门口贴着同样的一张。招募用，签到、任务里常有。', leadsTo('zhaomu')),

        chest(210042, GREEN, 'locked-chest', '破旧宝箱', '锁锈死了，得用撬棍。', from('chest')),
        chest(210043, BLUE, 'locked-chest', '青铜宝箱', '锁还完好，说明没人碰过。', from('chest')),
        chest(210044, PURPLE, 'locked-chest', '白银宝箱', '摇一摇，里面的东西很沉。', from('chest')),
        chest(210045, ORANGE, 'locked-chest', '黄金宝箱', '它的上一位主人至死没有松手。', from('chest')),
        chest(210046, RED, 'locked-chest', '王者宝箱', '打开之前，先把门关好。', from('chest')),
        chest(210056, PURPLE, 'open-chest', '月度补给箱', '每天一箱，风雨无阻。'),
        chest(210104, BLUE, 'rolled-cloth', '图纸筒', '塞满了图纸，只来得及带走一种。'),
        chest(210105, PURPLE, 'secret-book', '人事档案', '桌上摊着几份，自选一份带走。'),
        chest(210106, RED, 'secret-book', '绝密档案', '涂黑的地方比字多。自选一份，别问剩下的。'),
        chest(
            210107,
            BLACK_GOLD,
            'secret-book',
            '传奇档案',
            '四个名字，四种传说。自选一份，其余的当没看见。',
            from('blackGlodHero'),
        ),

        coin(210052, PURPLE, 'medal', '荣誉勋章', '战场上擂一通鼓，就花掉一枚。', leadsTo('cityWar')),
        resource(210062, BLUE, 'shambling-zombie', '丧尸样本', '研究所照单全收，不问来历。', gives(POWER, 1000)),
        coin(210063, GREEN, 'two-coins', '紫铜币', '在自选豪礼中兑换奖励。', from('zixuanhaoli')),
        coin(210064, BLUE, 'two-coins', '黄铜币', '在自选豪礼中兑换奖励。', from('zixuanhaoli')),
        coin(210065, PURPLE, 'two-coins', '白银币', '在自选豪礼中兑换奖励。', from('zixuanhaoli')),
        coin(210066, ORANGE, 'two-coins', '赤金币', '在自选豪礼中兑换奖励。', from('zixuanhaoli')),
        coin(210067, RED, 'coins', '黑金币', '在自选豪礼中兑换奖励。', from('zixuanhaoli')),
        resource(
            210068,
            PURPLE,
            'laurels-trophy',
            '擂台奖章',
            '站到最后的人才有，按枚领奖金。',
            gives(GOLD, 200_000, 'arena'),
        ),

        speedUp(211001, GREEN, 'stopwatch', '5分钟加速', '刚好够泡一碗面。', minutes(5)),
        speedUp(211002, GREEN, 'pocket-watch', '30分钟加速', '午休取消，大家都理解。', minutes(30)),
        speedUp(211005, BLUE, 'alarm-clock', '1小时加速', '把时针往前拨一格，反正没人对表。', minutes(60)),
        speedUp(211008, PURPLE, 'sands-of-time', '8小时加速', '整整一个夜班，还不用付加班费。', minutes(480)),

        heroExp(212001, GREEN, 'white-book', '新兵手册', '第一页只写着一句话：活着回来。', exp(100)),
        heroExp(212002, BLUE, 'white-book', '战术笔记', '页边的血迹，正是最好的批注。', exp(500)),
        heroExp(212003, PURPLE, 'white-book', '将军回忆录', '他没写胜仗，只写了每一次犯的错。', exp(2000)),
        heroExp(212004, ORANGE, 'white-book', '半封遗书', '写到一半，他决定不死了。', exp(10_000)),
        tool(
            212005,
            PURPLE,
            'medicine-pills',
            '抗体药剂',
            '救治秘书时使用。她说苦，却一滴没剩。',
            leadsTo('cureSecretary'),
        ),
        tool(212006, BLUE, 'mechanical-arm', '自动扳机', '防线的机枪自动开火10分钟。', firesFor(10)),
        tool(212007, PURPLE, 'turret', '伺服炮架', '防线的机枪自动开火20分钟。', firesFor(20)),
        tool(212008, ORANGE, 'processor', '火控电脑', '防线的机枪自动开火30分钟。', firesFor(30)),
        tool(212009, BLUE, 'brandy-bottle', '断片酒', '喝完睡一觉，学过什么全忘了。遗忘技能时使用。', leadsTo('hero')),
        tool(212010, PURPLE, 'id-card', '空白履历', '名字留着，其余的重写。重生英雄时使用。', leadsTo('hero')),

        material(
            212022,
            PURPLE,
            'empty-chessboard',
            '战术沙盘',
            '沙子是真的，城墙是饼干做的。用来升级战术。',
            from('cityWar'),
        ),

        material(
            213006,
            PURPLE,
            'metal-bar',
            '合金锭',
            '上辈子是电梯，这辈子想当盔甲。用来锻造装备。',
            from('chest', 'chapterTask'),
        ),
        material(
            213016,
            RED,
            'door-ring-handle',
            '鎏金门牌',
            '大酒店的房号牌。金是假的，住过的人是真的多。',
            partOf(1),
        ),
        ...piecesOf(2).map(({ id, icon, name }, i) =>
            material(213022 + i, ORANGE, `plan-${icon}`, `${name}图纸`, '边角写着“试过，能活”。', {
                ...from('zixuanhaoli'),
                showEquipId: id,
                sameType: 2,
            }),
        ),
        material(213031, RED, 'burning-meteor', '陨铁', '砸下来的时候，城里少了一条街，多了一门生意。', partOf(3)),
        material(214001, BLUE, 'stone-block', '突破石', '装备突破时使用，敲开时会发光。', from('chest', 'chapterTask')),
        material(
            214101,
            GREEN,
            'cut-diamond',
            '粗制强化石',
            '能用。有多少杂质，大家心里有数。用来强化装备。',
            from('chest', 'chapterTask'),
        ),
        material(
            214102,
            BLUE,
            'cut-diamond',
            '精制强化石',
            '洗了三遍，总算看得出是块石头。用来强化装备。',
            from('chest', 'chapterTask'),
        ),
        material(
            214103,
            PURPLE,
            'cut-diamond',
            '完美强化石',
            '灯下看不出瑕疵，关了灯更看不出。用来强化装备。',
            from('chest', 'chapterTask'),
        ),
        material(
            214104,
            ORANGE,
            'cut-diamond',
            '王者强化石',
            '敲下去，先裂的是锤子。用来强化装备。',
            from('chest', 'chapterTask'),
        ),
    ],
});
