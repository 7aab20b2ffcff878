/*
 * Joins the two lists into one table, each name with its gender, and numbers them from 1 straight
 * through.
 */
import { int, table, text } from '#tools/ref/table';
import { Person } from '#app/ref/skillRules';

/**
 * The keys end up as `gender`, turned back from text to numbers. A name added to the first list
 * shifts the ids of the second.
 */
const names = {
    [Person.man]:
        '老猫 木匠 船长 邮差 厨子 教练 保安 老周 小武 阿强 电工 裁缝 棋手 鼓手 哥哥 舅舅 房东 校工 司炉 焊工 渔夫 门卫 队长 老板 相声演员 快递员 理发师 修锁的 养蜂人 守塔人',
    [Person.woman]:
        '护士 姑姑 阿姨 会计 学姐 花匠 琴师 店长 阿秀 小满 姐姐 医生 掌柜 园丁 邻居 主播 画家 缝纫工 老板娘 班主任 图书管理员 售票员 饲养员 调酒师 养猫的 配音员 灯塔看守 面包师 织毛衣的 摄影师',
};

/** Second parts of random names. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        /** 1 for men, 2 for women. */
        gender: int,
    },
    standsFor: 'nothing',
    rows: Object.entries(names)
        .flatMap(([gender, list]) => list.split(' ').map((name) => ({ name, gender: Number(gender) })))
        .map((row, i) => ({ id: i + 1, ...row })),
});
