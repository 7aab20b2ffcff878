/*
 * Builds the table of city buildings from two kinds of rows. `earning` turns short tuples into
 * buildings with a cycle time and fragment costs that follow from their quality, while
 * `functional` makes single buildings that earn nothing and may train soldiers. Both give every
 * column a value, with zeros where one doesn't apply, and both take their picture paths from
 * `pictures`. Other tables find these rows by name or by `resId`, so both have to stay stable and
 * unique.
 */
import { BUILDING_TYPES, BuildingType } from '#app/ref/buildingTypes';
import { int, orNone, picture, ref, table, text } from '#tools/ref/table';

/**
 * Paths follow from the id alone, so a new building needs art named after its `resId`: 310001
 * takes 建筑_310001_0.png for its lot.
 */
function pictures(resId: number, type: BuildingType) {
    // The type picks the icon's folder, so a type without an entry in `BUILDING_TYPES` would put
    // "undefined" into the path.
    const icon = `ui://图标_建筑_${BUILDING_TYPES[type]}/${resId}`;
    // Three columns share one icon; only the picture on the lot is a file of its own.
    return { icon, icon2: icon, smallIcon2: icon, icon3: `建筑_${resId}_0.png` };
}

/** Buildings that earn gold, each with the seconds of one cycle. */
function earning(
    type: BuildingType,
    firstId: number,
    rows: [name: string, quality: 3 | 4 | 5, time: number, desc: string][],
) {
    // Ids come from the position in the list, so new buildings belong at the end: one put in the
    // middle would shift the ids of all after it. Quality decides both fragment values. 炼油厂, sixth
    // from 300001, becomes 300006, and with quality 4 it takes 20 fragments and gives 5000 gold
    // for each one left over. A list has room for 1000 ids before it runs into the next one's.
    return rows.map(([name, quality, time, desc], i) => ({
        resId: firstId + i,
        name,
        desc,
        type,
        quality,
        time,
        compose: { 3: 10, 4: 20, 5: 50 }[quality],
        fragmentOverflow: { 3: 1000, 4: 5000, 5: 20_000 }[quality],
        soldierType: 0,
        maxSoldierNum: 0,
        soldierProduce: 0,
        ...pictures(firstId + i, type),
    }));
}

/**
 * Without a soldier type, `&&` passes its 0 on, so both soldier numbers are 0 too: 步兵营 gets 10000
 * and 1000, 市政厅 gets 0 and 0. The id is given by hand here, so the order of these rows doesn't
 * matter.
 */
const functional = (resId: number, name: string, desc: string, soldierType = 0) => ({
    resId,
    name,
    desc,
    type: BuildingType.functional,
    quality: 3,
    time: 0,
    compose: 0,
    fragmentOverflow: 0,
    soldierType,
    maxSoldierNum: soldierType && 10000,
    soldierProduce: soldierType && 1000,
    ...pictures(resId, BuildingType.functional),
});

/** The buildings of the main city. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        desc: text,
        /** A `BuildingType`, which says on which lots it may stand. */
        type: int,
        quality: ref('resbuildquality'),
        /** Seconds of one cycle of earning; 0 for buildings that earn nothing. */
        time: int,
        /** Fragments that make the building. */
        compose: int,
        /** Gold for each fragment beyond the last star. */
        fragmentOverflow: int,
        /** What a barracks trains. */
        soldierType: orNone(ref('soldier')),
        maxSoldierNum: int,
        /** The most soldiers of one training. */
        soldierProduce: int,
        icon: picture,
        /** As goods, in a frame. */
        icon2: picture,
        smallIcon2: picture,
        /** On its lot, before it has grown; the next numbers are what it looks like later. */
        icon3: picture,
    },
    standsFor: ['name'],
    rows: [
        ...earning(BuildingType.industry, 300001, [
            ['废品站', 3, 10, '按斤收，按件卖。差价就是这座城的第一笔收入。'],
            ['锯木场', 3, 10, '枯树不值钱，锯成板就能换一顿热饭。'],
            ['净水厂', 3, 15, '三道滤网，最后一道是厂长自己先喝。'],
            ['粮仓', 3, 15, '老鼠也想交租，后来换了猫来收。'],
            ['砖窑', 3, 20, '塌掉的楼送进来，新的墙运出去。'],
            ['炼油厂', 4, 20, '闻着头疼。哪天闻不到了，全城头疼。'],
            ['罐头厂', 4, 20, '保质期一栏印着“大概”，从来没有人退货。'],
            ['军工厂', 4, 30, '次品也不浪费：打不响的子弹，压纸正好。'],
            ['炼钢厂', 5, 30, '坦克进去，锅铲出来。这阵子多半反着来。'],
            ['发电厂', 5, 40, '全城最怕听见它咳嗽。'],
            ['制药厂', 5, 40, '药是苦的，价格也是。'],
        ]),
        ...earning(BuildingType.business, 301001, [
            ['露天集市', 3, 10, '天亮摆摊，天黑收摊。晚一分钟，就不用收了。'],
            ['杂货铺', 3, 10, '老板说什么都有，然后去后院翻了二十分钟。'],
            ['面馆', 3, 15, '招牌上写着牛肉面，大家很有默契，没人追问。'],
            ['加油站', 3, 15, '油价写在黑板上，粉笔比油先用完。'],
            ['酒馆', 3, 20, '消息一杯一个价，真的另外加钱。'],
            ['修车行', 4, 20, '先付一半。修不好，退你三个轮子。'],
            ['诊所', 4, 20, '进门先伸手：左手号脉，右手看牙印。'],
            ['旅店', 4, 30, '每间房都能从里面反锁，这就叫五星级。'],
            ['电影院', 4, 30, '只剩三部片子，观众已经会给每个角色配音。'],
            ['拍卖行', 5, 30, '上周的压轴是一台还会响的微波炉。'],
            ['赌场', 5, 40, '什么都能押，唯独不收“明天”。'],
            ['购物中心', 5, 40, '扶梯重新动起来那天，大家来回坐了一下午。'],
        ]),
        ...earning(BuildingType.house, 302001, [
            ['小木屋', 3, 10, '四面漏风，门却能锁。先住下再说。'],
            ['集装箱屋', 3, 10, '以前冷冻海鱼，现在住人，夏天很受欢迎。'],
            ['拖车营地', 3, 15, '轮子都在，油也满着，就是谁也不走。'],
            ['砖瓦房', 3, 15, '有了院墙，就有人隔着墙借盐。'],
            ['筒子楼', 3, 20, '谁家锅里放了肉，整层楼都知道。'],
            ['公寓楼', 4, 20, '电梯早就停了，所以越高越便宜。'],
            ['地下掩体', 4, 20, '门厚半米，收租的敲不醒里面的人。'],
            ['联排别墅', 4, 30, '邻居又开始为草坪吵架了，这是好消息。'],
            ['温室住宅', 4, 30, '推开卧室就能摘番茄，房东按颗记账。'],
            ['高层公寓', 5, 40, '从窗口望出去，没亮灯的地方都还没轮到我们。'],
            ['空中别墅', 5, 40, '门铃装在一楼。按过的人都说，值得再爬一次。'],
        ]),
        functional(310001, '步兵营', '第一课学举盾，剩下的课学别放下。', 500001),
        functional(310002, '骑兵营', '马早就没了。摩托车不吃草，也不怕黑。', 500002),
        functional(310003, '射手营', '教官只有一句话：省着打，打完捡回来。', 500003),
        functional(310004, '战车营', '报名不看力气，只看会不会倒车。', 500004),
        functional(320001, '市政厅', '招募处在一楼，投诉处在地下三层。'),
        functional(320002, '生化研究所', '白大褂还是那几件，问题换了一批。'),
        functional(320003, '超级市场', '购物车只剩一辆，货倒是天天上新。'),
        functional(320004, '建筑中心', '图纸管够，至于图章在谁手里，另说。'),
        functional(320005, '锻造所', '前三锤定形，第四锤解气。'),
        functional(320006, '芯片研究所', '旧手机别扔：这里论斤收，论纳米卖。'),
        functional(330001, '银行', '点一下，数一张。手快的人先富起来。'),
    ],
});
