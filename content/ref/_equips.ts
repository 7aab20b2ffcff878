/*
 * Describes the pieces of equipment, the suits they belong to and what their stars add. Short
 * tuples of name, icon and text go through `five`, which derives the id, the type and the rest
 * from the place of each tuple, so that `equips` ends up as a flat list of complete rows. A row
 * points to its suit by a number that counts from 1, and to `STARS` by its type. Order therefore
 * carries meaning in nearly all of these lists.
 */
import type { Attribute, Only } from './_bonus';
import { BLUE, GREEN, ORANGE, PURPLE, RED } from './_quality';

/**
 * Which attribute rises, and for which part of the army if not for all of it, as in `['crit']`
 * against `['attackRate', '前军']`. It holds no amount; for stars that comes from `WORTH`.
 */
type Raise = [Attribute, Only?];
type Piece = [name: string, icon: string, desc: string];

interface Suit {
    name: string;
    /** What breakthroughs take, where it isn't alloy bars. */
    part?: string;
    /** What three pieces add, and what five do. */
    three: Raise[];
    five: Raise[];
}

export interface Equip {
    /** The id of the unforged piece. */
    id: number;
    name: string;
    icon: string;
    desc: string;
    /** 1 to 5: weapon, vehicle, helmet, armour, boots. */
    type: number;
    /** The colour. */
    quality: number;
    /** 0 for none. */
    suit: number;
}

/**
 * Pieces refer to a suit by its place plus one: the 夜巡 pieces say 2 and mean `suits[1]`. A suit
 * put in between would shift the pieces of those behind it, so new ones belong at the end.
 */
export const suits: Suit[] = [
    { name: '帝王', part: '鎏金门牌', three: [['armyRate']], five: [['attackRate'], ['defenceRate']] },
    { name: '夜巡', three: [['crit']], five: [['attackRate'], ['dodge']] },
    { name: '陨铁', part: '陨铁', three: [['harm']], five: [['critHarm'], ['resistance']] },
];

/** Pieces from the weapon to the boots; `suit` counts from 1. */
const five = (firstId: number, quality: number, suit: number, pieces: Piece[]): Equip[] =>
    pieces.map(([name, icon, desc], i) => ({
        id: firstId + 10 * i,
        name,
        icon,
        desc,
        type: i + 1,
        quality,
        suit,
    }));

/**
 * Ids within a group are ten apart and groups must not overlap: the purple one takes 1110000 to
 * 1110040, and the first orange one follows at 1110050 and ends at 1110090. The type comes from
 * the place within the group, so swapping two pieces changes both their ids and their types. A
 * group may be shorter, as the green one is with its single weapon, but it has to start with the
 * weapon.
 */
export const equips: Equip[] = [
    ...five(1160000, GREEN, 0, [['撬棍', 'crowbar', '开过门，也开过瓢。']]),
    ...five(1100000, BLUE, 0, [
        ['消防斧', 'fire-axe', '写着“紧急情况下击碎玻璃”。玻璃早没了，情况还在。'],
        ['手推车', 'wheelbarrow', '比走路慢，好处是可以轮流坐。'],
        ['工地安全帽', 'mining-helmet', '印着“安全第一”，第二行被咬掉了。'],
        ['杂志护甲', 'book-pile', '十二期健身杂志，用胶带捆好。头一回真的有用。'],
        ['雨靴', 'rubber-boot', '跑不快，但溅不着。'],
    ]),
    ...five(1110000, PURPLE, 0, [
        ['钢筋弩', 'crossbow', '工地出品，射程看橡皮筋的心情。'],
        ['改装皮卡', 'truck', '后斗焊了栏杆，拉货拉人拉仇恨。'],
        ['焊工面罩', 'iron-mask', '看不清来的是谁，正好一视同仁。'],
        ['防刺背心', 'kevlar-vest', '说明书只写了防刺。防不防咬，欢迎补充。'],
        ['钢头鞋', 'steeltoe-boots', '左脚踢门，右脚踢门后面的。'],
    ]),
    ...five(1110050, ORANGE, 0, [
        ['手提打桩机', 'gear-hammer', '一下一米深，地基自己选。'],
        ['推土机', 'bulldozer', '不鸣笛，不变道，不绕行。'],
        ['夜视头盔', 'robot-helmet', '绿色的世界里，死人比活人亮。'],
        ['防爆服', 'trench-body-armor', '上一位主人只拆错过一次。'],
        ['磁力靴', 'magnet', '车顶上健步如飞，停车场里寸步难行。'],
    ]),
    ...five(1150150, ORANGE, 2, [
        ['夜巡手电', 'flashlight', '先照瞎，再开枪，流程不能反。'],
        ['夜巡摩托', 'scooter', '消音器里塞了三个枕头。'],
        ['夜巡面罩', 'gas-mask', '戴久了，会以为全城都在打呼噜。'],
        ['夜巡斗篷', 'cape-armor', '十一个口袋：十个装弹匣，一个装糖。'],
        ['夜巡猫靴', 'leather-boot', '踩过的地方只留下猫脚印。全城都在找那只猫。'],
    ]),
    ...five(1150000, RED, 1, [
        ['帝王罗马柱', 'ionic-column', '大酒店门口原有四根。少一根，顶楼的人走路都轻了。'],
        ['帝王礼宾车', 'city-car', '到门口会自动减速，方便客人上来挨撞。'],
        ['帝王水晶灯', 'crown', '大堂那盏吊灯改的头盔。走到哪，哪里蓬荜生辉。'],
        ['帝王大铜门', 'closed-doors', '一扇挡在前面，一扇背在后面，房卡还能刷。'],
        ['帝王红毯靴', 'red-carpet', '走到哪，铺到哪。'],
    ]),
    ...five(1150300, RED, 3, [
        ['陨铁重锤', 'warhammer', '第一下听个响，没有第二下。'],
        ['陨铁战车', 'battle-tank', '油耗惊人，好在加的都是别人的油。'],
        ['陨铁面甲', 'barbute', '从天上掉到现在，只多了一道划痕，是安检留的。'],
        ['陨铁胸甲', 'chest-armor', '心跳传不出去，别的也传不进来。'],
        ['陨铁战靴', 'metal-boot', '楼下的邻居搬走了。楼也是。'],
    ]),
];

/** What the stars of a piece add, from the first to the fifth, by the type of the piece. */
export const STARS: Record<number, Raise[]> = {
    1: [['attackRate', '前军'], ['attackRate', '后军'], ['crit'], ['critHarm'], ['attackRate']],
    2: [['armyRate', '前军'], ['armyRate', '后军'], ['marchSpeed'], ['armyRate'], ['harm']],
    3: [['defenceRate', '前军'], ['defenceRate', '后军'], ['block'], ['resistance'], ['defenceRate']],
    4: [['defenceRate', '前军'], ['armyRate', '前军'], ['resistance'], ['block', '前军'], ['armyRate']],
    5: [['speed'], ['dodge'], ['attackRate', '前军'], ['dodge', '后军'], ['harm']],
};

/** Thousandths that a star is worth, by colour. */
export const WORTH = [0, 15, 20, 28, 38, 50];
