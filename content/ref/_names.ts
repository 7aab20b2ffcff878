import { Person } from '#app/ref/skillRules';
import nameFirst from './nameFirst';
import nameSecond from './nameSecond';

interface Named {
    name: string;
    gender: number;
}

const SURNAMES = Array.from('赵钱孙李周吴郑王冯陈沈杨朱秦许何吕张曹金魏陶姜谢苏潘范彭方');

const ofGender = (gender: Person, names: string): Named[] => names.split(' ').map((name) => ({ name, gender }));
const GIVEN = [
    ...ofGender(Person.man, '建军 国强 大川 铁生 春生 守义 开山 石头 长河 有才 德胜 满仓 小北 十七 平安 立冬 一鸣'),
    ...ofGender(Person.woman, '秀兰 桂英 美玲 小雨 春燕 南星 念安 冬梅 丽华 麦穗 知秋 双喜 小朵 玉珍 晚晴 阿云 立春'),
];
/** How neighbours call somebody; the surname stands for the star. */
const CALLED = [
    ...ofGender(Person.man, '老* *师傅 *叔 *工 大* *站长 *掌柜 *司机'),
    ...ofGender(Person.woman, '*姐 *姨 *老师 *医生 小* *大妈 *会计'),
];
const HANDLES =
    '别敲了我醒着 今晚不值班 先吃饭再说 罐头留一半 三楼亮灯的 信号只有一格 再睡五分钟 等雨停 门没锁 有事敲管子 ' +
    '钥匙在垫子下 收音机修好了 差一节电池 最后一包盐 南边有人 走廊尽头 六点半的闹钟 热水自己烧 二手月亮 半瓶汽水 ' +
    '无人接听 拖鞋战士 请勿投喂 楼下那棵树 明天一定';

/** One of each list; no two numbers share both until all have been there. */
function pair<One, Other>(n: number, some: readonly One[], others: readonly Other[]): [One, Other] {
    const [place, round] = [n % some.length, Math.floor(n / some.length)];
    return [some[place]!, others[(7 * place + round) % others.length]!];
}

function byTrait(n: number): Named {
    const [{ firstName }, { name, gender }] = pair(n, nameFirst.rows, nameSecond.rows);
    return { name: firstName + name, gender };
}
function byBirth(n: number): Named {
    const [surname, { name, gender }] = pair(n, SURNAMES, GIVEN);
    return { name: surname + name, gender };
}
function byNeighbours(n: number): Named {
    const [surname, { name, gender }] = pair(n, SURNAMES, CALLED);
    return { name: name.replace('*', surname), gender };
}

const KINDS = [byTrait, byBirth, byNeighbours];
/** Whoever stands in a list that nobody plays, by his number. Those beside each other aren't of one family. */
function anybody(id: number): Named {
    const kind = id % KINDS.length;
    return KINDS[kind]!(Math.floor(id / KINDS.length) + 11 * kind);
}
export const nameOf = (id: number): string => anybody(id).name;

/** Beyond those whom the lists name. */
const OTHERS = 1100;
/** Those who live in the world: some of them chose a name themselves. */
export const neighbours: Named[] = HANDLES.split(' ').flatMap((name, i) => [
    { name, gender: i % 2 ? Person.man : Person.woman },
    ...[0, 1, 2].map((more) => anybody(OTHERS + 3 * i + more)),
]);
