import { TechEffect } from '#app/game/model/tech/techRules';

interface Technology {
    name: string;
    icon: string;
    levels: number;
    /** What each level adds. New equipment raises the level of soldiers instead. */
    effect?: { type: TechEffect; subType: number; number: number };
    desc: string;
    /** Gold and seconds for the first level. */
    gold: number;
    time: number;
    needs: { resId: number; level: number }[];
}

const id = (place: number) => 1_001_000 + place;
/** Needs others, by their places among all technologies, at a level. */
const after = (level: number, ...places: number[]) => places.map((place) => ({ resId: id(place), level }));

const growing = (
    name: string,
    icon: string,
    desc: string,
    [type, subType, number]: [type: TechEffect, subType: number, number: number],
    gold: number,
    needs: Technology['needs'] = [],
): Technology => ({ name, icon, levels: 40, effect: { type, subType, number }, desc, gold, time: 300, needs });

const equipment = (
    name: string,
    icon: string,
    desc: string,
    gold: number,
    hours: number,
    needs: Technology['needs'],
): Technology => ({ name, icon, levels: 1, desc, gold, time: hours * 3600, needs });

const army: Technology[] = [
    growing('盾墙反击', 'round-shield', '步兵攻击', [TechEffect.attack, 500001, 20], 50_000),
    growing('双缸改装', 'full-motorcycle-helmet', '骑兵攻击', [TechEffect.attack, 500002, 20], 50_000),
    growing('风偏校正', 'crosshair', '射手攻击', [TechEffect.attack, 500003, 20], 50_000),
    growing('加长炮管', 'field-gun', '战车攻击', [TechEffect.attack, 500004, 20], 50_000),
    equipment('二型装备', 'armor-upgrade', '四个兵种全部升到2级', 50_000_000, 2, after(10, 1, 2, 3, 4)),
    growing('轮胎护甲', 'kevlar-vest', '全部兵种防御', [TechEffect.defence, 0, 20], 1_000_000, after(1, 5)),
    equipment('三型装备', 'battle-gear', '四个兵种全部升到3级', 50_000_000_000, 12, [
        ...after(25, 1, 2, 3, 4),
        ...after(15, 6),
    ]),
];

const city: Technology[] = [
    growing('复式记账', 'abacus', '全城建筑收入', [TechEffect.income, 0, 20], 100_000),
    growing('点钞机', 'banknote', '银行每次取款', [TechEffect.bank, 0, 50], 50_000),
    growing('防潮谷仓', 'granary', '防线粮食收益', [TechEffect.supplies, 0, 25], 200_000, after(5, 8)),
    growing('天台光伏', 'solar-power', '防线电力收益', [TechEffect.power, 0, 25], 200_000, after(5, 9)),
    growing('夜班咖啡', 'coffee-mug', '科技研究速度', [TechEffect.research, 0, 10], 500_000, after(5, 10, 11)),
];

/** In the order of ids: what is new goes to the end. */
const later: Technology[] = [
    {
        name: '夜校',
        icon: 'graduate-cap',
        levels: 1,
        desc: '每名英雄多开放一个英雄技能栏位',
        effect: {
            type: TechEffect.skillSlot,
            subType: 0,
            number: 1,
        },
        gold: 2e7,
        time: 4 * 3600,
        needs: after(1, 5),
    },
];

/** The pages of the tree. */
const CITY = 1;
const ARMY = 2;

export const technologies = [
    ...army.map((one) => ({ ...one, page: ARMY })),
    ...city.map((one) => ({ ...one, page: CITY })),
    ...later.map((one) => ({ ...one, page: ARMY })),
].map((one, i) => ({ ...one, resId: id(i + 1) }));

/** The research that raises all soldiers by a level. */
export const newEquipment = technologies.filter(({ effect }) => !effect).map(({ resId }) => resId);
