/*
 * Gives the cities of the beginning their names in three rounds: fixed ones by id, lists for
 * certain types, and for all others a made-up sound with an ending that suits homeland and type.
 * Each round leaves its names in one map, and the last skips ids already there. Names depend on
 * the seed and on the order of `places`.
 */
import { random } from '#content/art/random';
import { CAPITAL, CityType, GATES, MAIN_CITIES } from '#app/game/model/world/cityRules';
import type { Force, Place } from './placeCities';

const SINGLE = new Map([
    [CAPITAL, '旧都'],
    [GATES.east, '东门'],
    [GATES.north, '北门'],
    [GATES.west, '西门'],
    [GATES.south, '南门'],
    ...['青禾城', '灯塔城', '赤炉城'].map((name, i) => [MAIN_CITIES[i]!, name] as const),
]);

/** What was worth most before is still fought for, out of habit. */
const FAMOUS: Partial<Record<CityType, string>> = {
    [CityType.diamonds]: '首饰街 彩票大厦 银行巷 古董街 保险库 免税城 典当行 珠宝学院 金店广场',
    [CityType.depot]: '罐头仓库 种子库 大冷库 面粉厂 药品库 油料库 被服厂 自来水厂 货运站 邮政总局 电池厂 盐业公司',
    [CityType.fort]:
        '断桥关 收费站 铁轨关 探照灯塔 沙袋岭 三岔口 夜哨关 狼狗坡 检疫站 铁丝网 油桶关 红灯路口 隧道口 ' +
        '高架桥 瞭望塔 拒马坡 限高杆 哑炮台 雷区牌 卡车墙 石墩子 旧碉堡 岗亭 斑马线 慢行关 单行道',
};

/** The beginnings and the ends of names in each homeland. */
const SOUNDS: Record<Force, readonly [string, string]> = {
    1: ['麦稻柳桑梨豆荷槐枣杏菱葵', '田坪河坡岗塘沟岭桥店屯湾'],
    2: ['潮帆鸥雾浪鲸贝蓝白浮渡珠', '湾礁滩岛岸港石沙洲口桥角'],
    3: ['钢炭焦铜砂烟炉石锈红煤岩', '谷沟岭坑坎崖坪窑峰关洼坡'],
};
/**
 * The first is there twice, so it ends half of the names in each round of four.
 */
const TOWN = ['镇', '镇', '县', '集'];
/** What a stronghold was before people had to hold it. */
const BEFORE: Record<Force, string> = {
    1: '粮站 农机站 果园 养鸡场 苗圃 加油站 小学 菜市场 水塔 兽医站',
    2: '码头 船厂 鱼市 气象站 盐场 浴场 加油站 水厂 冷库 渡口',
    3: '矿场 砖厂 变电站 锅炉房 料场 车间 加油站 道班 采石场 电厂',
};

/** A name for each city, by id; no two are alike. */
export function nameCities(places: readonly Place[], seed: number): Map<number, string> {
    const names = new Map<number, string>(SINGLE);
    for (const [type, words] of Object.entries(FAMOUS)) {
        const own = places.filter((place) => place.type === Number(type));
        // Words go out in the order of the places, so a list needs at least as many words as its
        // type has cities.
        for (const [i, { id }] of own.entries()) names.set(id, words.split(' ')[i]!);
    }
    for (const force of [1, 2, 3] as const) {
        // 12 beginnings times 12 ends give 144 sounds for each homeland. Each is used once, so
        // more cities than that would run out.
        const sounds = shuffled(soundsOf(force), seed + force);
        const before = BEFORE[force].split(' ');
        const own = places.filter(({ id, homeland }) => homeland === force && !names.has(id));
        for (const [i, { id, type }] of own.entries()) {
            const ends = type === CityType.town ? TOWN : before;
            names.set(id, sounds[i]! + ends[i % ends.length]!);
        }
    }
    return names;
}

const soundsOf = (force: Force): string[] => {
    const [first, last] = SOUNDS[force];
    return Array.from(first).flatMap((a) => Array.from(last, (b) => a + b));
};

function shuffled<T>(values: readonly T[], seed: number): T[] {
    const chance = random(seed);
    // Each value draws its key once, before sorting; drawing inside the comparison would make the
    // order inconsistent.
    return values
        .map((value) => [chance(), value] as const)
        .toSorted(([a], [b]) => a - b)
        .map(([, value]) => value);
}
