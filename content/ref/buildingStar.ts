import { goodsList, int, list, orNone, picture, record, ref, table, text } from '#tools/ref/table';
import { buildingNamed, fragments } from './_buildings';
import { range } from './_curves';
import { ORANGE, PURPLE, RED } from './_quality';

/** Gold a second at level 1 for each star, the first of which a building has from the start. */
const PRODUCE: Record<number, number> = { [PURPLE]: 5, [ORANGE]: 8, [RED]: 12 };
const FRAGMENTS = [0, 50, 100, 150, 200, 300];

/** Whom a building helps to earn more: the first from its first star on, the second from its third. */
const neighbours: Record<string, [first: string, second: string]> = {
    废品站: ['小木屋', '修车行'],
    锯木场: ['旅店', '砖瓦房'],
    净水厂: ['面馆', '空中别墅'],
    粮仓: ['面馆', '筒子楼'],
    砖窑: ['砖瓦房', '旅店'],
    炼油厂: ['加油站', '拖车营地'],
    罐头厂: ['杂货铺', '地下掩体'],
    军工厂: ['地下掩体', '拍卖行'],
    炼钢厂: ['修车行', '高层公寓'],
    发电厂: ['电影院', '赌场'],
    制药厂: ['诊所', '温室住宅'],

    露天集市: ['小木屋', '粮仓'],
    杂货铺: ['集装箱屋', '罐头厂'],
    面馆: ['筒子楼', '温室住宅'],
    加油站: ['拖车营地', '炼油厂'],
    酒馆: ['锯木场', '联排别墅'],
    修车行: ['废品站', '炼钢厂'],
    诊所: ['制药厂', '公寓楼'],
    旅店: ['净水厂', '集装箱屋'],
    电影院: ['公寓楼', '发电厂'],
    拍卖行: ['军工厂', '联排别墅'],
    赌场: ['空中别墅', '炼钢厂'],
    购物中心: ['高层公寓', '罐头厂'],

    小木屋: ['锯木场', '露天集市'],
    集装箱屋: ['废品站', '杂货铺'],
    拖车营地: ['加油站', '炼油厂'],
    砖瓦房: ['砖窑', '购物中心'],
    筒子楼: ['露天集市', '酒馆'],
    公寓楼: ['电影院', '净水厂'],
    地下掩体: ['军工厂', '酒馆'],
    联排别墅: ['购物中心', '砖窑'],
    温室住宅: ['粮仓', '诊所'],
    高层公寓: ['赌场', '发电厂'],
    空中别墅: ['拍卖行', '制药厂'],
};

/** What the stars of a building cost and bring. */
export default table({
    key: ['resId', 'star'],
    columns: {
        resId: ref('building'),
        star: int,
        /** What `effect` does, in words. */
        desc: orNone(text),
        /** Gold a second at level 1. */
        produce: int,
        icon: picture,
        /** Fragments for this star. */
        consume: goodsList,
        /** Buildings that earn more while this one stands in the city, in thousandths. */
        effect: list(record({ resId: ref('building'), number: int })),
    },
    rows: Object.entries(neighbours).flatMap(([name, [first, second]]) => {
        const { resId, quality, icon } = buildingNamed(name);
        return range(0, 5).map((star) => {
            const helped = [
                { name: first, number: 250 * star },
                { name: second, number: 200 * Math.max(star - 2, 0) },
            ].filter(({ number }) => number > 0);
            return {
                resId,
                star,
                desc: helped.map((one) => `${one.name}收入+${one.number / 10}%`).join('，'),
                produce: PRODUCE[quality]! * (star + 1),
                icon,
                consume: star ? [fragments(name, FRAGMENTS[star]!)] : [],
                effect: helped.map((one) => ({ resId: buildingNamed(one.name).resId, number: one.number })),
            };
        });
    }),
});
