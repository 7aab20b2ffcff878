import { int, orNone, picture, ref, table, text } from '#tools/ref/table';

const INDUSTRY = 1;
const BUSINESS = 2;
const HOUSE = 3;
const FUNCTIONAL = 4;

const pictures = (resId: number) => ({
    icon: `ui://图标_建筑/${resId}`,
    icon2: `ui://图标_建筑/${resId}`,
    smallIcon2: `ui://图标_建筑/${resId}_小`,
    icon3: `ui://图标_建筑/${resId}_地块`,
});

/** Buildings that earn gold, each with the seconds of one cycle. */
function earning(
    type: number,
    firstId: number,
    rows: [name: string, quality: 3 | 4 | 5, time: number, desc: string][],
) {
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
        ...pictures(firstId + i),
    }));
}

const functional = (resId: number, name: string, desc: string, soldierType = 0) => ({
    resId,
    name,
    desc,
    type: FUNCTIONAL,
    quality: 3,
    time: 0,
    compose: 0,
    fragmentOverflow: 0,
    soldierType,
    maxSoldierNum: soldierType && 10000,
    soldierProduce: soldierType && 1000,
    ...pictures(resId),
});

/** The buildings of the main city. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        desc: text,
        /** The group, which says on which lots it may stand. */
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
        /** On its lot. */
        icon3: picture,
    },
    rows: [
        ...earning(INDUSTRY, 300001, [
            ['废品站', 3, 10, '旧世界的残骸在这里拆开、称重，再换成活下去的本钱。'],
            ['锯木场', 3, 10, '城外的枯林一棵棵运进来，墙和屋顶就一寸寸长出来。'],
            ['净水厂', 3, 15, '一滴干净的水，比一箱子弹更能留住人。'],
            ['粮仓', 3, 15, '仓里有粮，夜里才敢关灯。'],
            ['砖窑', 3, 20, '窑火从不熄灭，城墙缺的每一块砖都出自这里。'],
            ['炼油厂', 4, 20, '从地底抽上来的黑油，让最后的引擎继续轰鸣。'],
            ['罐头厂', 4, 20, '封进铁皮的，是能撑过整个冬天的希望。'],
            ['军工厂', 4, 30, '流水线昼夜不停，每一颗子弹都有它的去处。'],
            ['炼钢厂', 5, 30, '把坦克的残骸熔掉，铸成下一道防线。'],
            ['发电厂', 5, 40, '它亮着，整座城就还活着。'],
            ['制药厂', 5, 40, '干净的针剂只够给最勇敢的人，所以人人都想当勇敢的人。'],
        ]),
        ...earning(BUSINESS, 301001, [
            ['露天集市', 3, 10, '一块帆布，几只木箱，买卖就开张了。'],
            ['杂货铺', 3, 10, '从电池到蜡烛，老板总能从柜台底下摸出来。'],
            ['面馆', 3, 15, '一碗热面下肚，谁都愿意多守一夜岗。'],
            ['加油站', 3, 15, '油价写在黑板上，每天擦，每天涨。'],
            ['酒馆', 3, 20, '城里的消息都从这里传出去，真假各一半。'],
            ['修车行', 4, 20, '只要还有四个轮子，这里就能让它再跑起来。'],
            ['诊所', 4, 20, '医生只问伤在哪里，从不问怎么伤的。'],
            ['旅店', 4, 30, '一张有门锁的床，是商队愿意绕路的理由。'],
            ['电影院', 4, 30, '只剩三部片子，却场场满座。'],
            ['拍卖行', 5, 30, '槌子落下之前，没有人知道旧世界还值多少钱。'],
            ['赌场', 5, 40, '敢在末日里下注的人，从不嫌筹码太小。'],
            ['购物中心', 5, 40, '霓虹重新亮起的那一夜，许多人站在门口哭了。'],
        ]),
        ...earning(HOUSE, 302001, [
            ['小木屋', 3, 10, '四面木墙，一只火炉，新家就从这里开始。'],
            ['集装箱屋', 3, 10, '铁皮隔得开风雪，也隔得开夜里的抓挠声。'],
            ['拖车营地', 3, 15, '随时能走的人，往往最后留了下来。'],
            ['砖瓦房', 3, 15, '有了院墙，就有人开始种花。'],
            ['筒子楼', 3, 20, '一层楼共用一个灶台，也共用一份胆量。'],
            ['公寓楼', 4, 20, '窗口一格一格亮起来，像一面写满名字的墙。'],
            ['地下掩体', 4, 20, '门有半米厚，住过的人都说睡得最香。'],
            ['联排别墅', 4, 30, '邻居之间又开始为草坪拌嘴，这是好兆头。'],
            ['温室住宅', 4, 30, '推开卧室的门，就能摘到番茄。'],
            ['高层公寓', 5, 40, '站在顶楼，看得见城墙外到底有多黑。'],
            ['空中别墅', 5, 40, '末日之上，仍有人为自己留了一盏落地灯。'],
        ]),
        functional(310001, '步兵营', '训练步兵。盾牌举起来的时候，身后就是整座城。', 500001),
        functional(310002, '骑兵营', '训练骑兵。引擎声先到，胜利随后就到。', 500002),
        functional(310003, '射手营', '训练射手。他们说，能看见的都算近。', 500003),
        functional(310004, '战车营', '训练战车兵。一辆战车，抵得上一段城墙。', 500004),
        functional(320001, '市政厅', '全城的灯火与账本，都归这里管。'),
        functional(320002, '生化研究所', '研究科技。这里的人相信，末日也只是一道题。'),
        functional(320003, '超级市场', '货架重新摆满，什么都能换到一点。'),
        functional(320004, '建筑中心', '图纸、图章和没完没了的争吵，城市由此长大。'),
        functional(320005, '锻造所', '锻造与强化装备。好甲是一锤一锤敲出来的。'),
        functional(320006, '芯片研究所', '把旧世界的头脑，装进新世界的盔甲。'),
        functional(330001, '银行', '把钱存在这里，比埋在床底下踏实。'),
    ],
});
