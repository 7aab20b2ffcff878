import { goodsList, int, table, text, type Goods } from '#tools/ref/table';
import { diamond, item, supplies } from './_goods';

const HERO = '[color=#52a731]{0}[/color]';

const event = (pro: number, desc: string, ...rewards: Goods[]) => ({ pro, desc, rewards });

/** What each kind of find brings on an average trip is divided among its stories. Players' records name them by place: new ones go to the end. */
const events = [
    event(80, `${HERO}一路上什么也没遇到，回来以后反而睡不着了。`),
    event(70, `${HERO}在服务区找到一台售货机，踹了三脚，掉下来的比投币还多。`, supplies(20_000)),
    event(75, `${HERO}翻进一所中学的图书馆，超期七年的书，罚款由馆长的丧尸代收。`, item('战术笔记', 5)),
    event(60, `${HERO}追着一只叼宝箱的野狗跑了四公里。狗赢了，但它不会开锁。`, item('白银宝箱', 1)),
    event(50, `${HERO}路过一家珠宝店，玻璃碎着，警报还在响。出于礼貌，顺手把警报关了。`, diamond(50)),
    event(15, `${HERO}救下一位猎头。对方没有现金，只好用老本行付账。`, item('高级招募令', 1)),
    event(80, `${HERO}看见远处有人挥手，走近了，是件晾着的衬衫。还是挥了回去。`),
    event(80, `${HERO}回了趟老家。钥匙还能开门，拖鞋还在原处。坐了一会儿，锁上门走了。`),
    event(80, `${HERO}在加油站等了半个钟头，等来一场雨。桶接满了，可惜车不喝水。`),
    event(80, `${HERO}在路口等红灯，等了很久，才想起来早就停电了。`),
    event(70, `${HERO}在一户人家的地窖里找到整墙的腌菜。坛子上写着“给孩子”，留下了一半。`, supplies(20_000)),
    event(60, `${HERO}用一双新袜子跟过路的车队换了一车土豆。双方都觉得自己赚了。`, supplies(20_000)),
    event(75, `${HERO}在空哨所里翻到一本值班日志。最后一页只有四个字：明天换我。`, item('战术笔记', 5)),
    event(60, `${HERO}从河里捞上来一只箱子，里三层外三层，一点没湿。原主人包得很仔细。`, item('白银宝箱', 1)),
    event(50, `${HERO}在婚纱店找到一对没人取的戒指。取件日期，是停电的第二天。`, diamond(50)),
    event(15, `${HERO}替走不动的老邮差送完最后三封信。有一封是给我们的，盖着三枚印章。`, item('高级招募令', 1)),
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
    standsFor: 'nothing',
    rows: events.map((one, i) => ({ id: i + 1, ...one })),
});
