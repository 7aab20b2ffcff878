/*
 * Splits one string into names and numbers them from 1.
 */
import { int, table, text } from '#tools/ref/table';

/**
 * Exactly one space between names: a second one would add an empty name.
 */
const names =
    '半夜 隔壁 失眠 带刀 迷路 加班 戒烟 打呼 存粮 断网 修表 种菜 看门 拾荒 晕车 怕黑 二楼 末班 过期 散装 限量 手工 祖传 野生 退休 实习 兼职 在逃 铁皮 防水 耐磨 静音 满电 省电 备用 临时 天台 地库 城西 河边 桥下 雨天 凌晨 腊月 单身 慢热 近视 左手 不吃香菜的 没睡醒的 借过东西的 跑得最快的 走错片场的 会修水管的 不回消息的 还欠着钱的';

/** First parts of random names. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        firstName: text,
    },
    standsFor: 'nothing',
    rows: names.split(' ').map((firstName, i) => ({ id: i + 1, firstName })),
});
