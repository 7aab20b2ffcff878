import { goodsList, int, table, text, type Goods } from '#tools/ref/table';
import { diamond, item, supplies } from './_goods';

const HERO = '[color=#52a731]{0}[/color]';

const event = (pro: number, desc: string, ...rewards: Goods[]) => ({ pro, desc, rewards });

const events = [
    event(400, `${HERO}一路上什么也没遇到，回来以后反而睡不着了。`),
    event(200, `${HERO}在服务区找到一台售货机，踹了三脚，掉下来的比投币还多。`, supplies(20_000)),
    event(150, `${HERO}翻进一所中学的图书馆，超期七年的书，罚款由馆长的丧尸代收。`, item('战术笔记', 5)),
    event(120, `${HERO}追着一只叼宝箱的野狗跑了四公里。狗赢了，但它不会开锁。`, item('白银宝箱', 1)),
    event(100, `${HERO}路过一家珠宝店，玻璃碎着，警报还在响。出于礼貌，顺手把警报关了。`, diamond(50)),
    event(30, `${HERO}救下一位猎头。对方没有现金，只好用老本行付账。`, item('高级招募令', 1)),
];

/** What can happen while exploring. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** Told afterwards; {0} is the hero. */
        desc: text,
        /** The chance, against those of the other events. */
        pro: int,
        rewards: goodsList,
    },
    rows: events.map((one, i) => ({ id: i + 1, ...one })),
});
