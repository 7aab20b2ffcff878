import { goodsList, int, table, text } from '#tools/ref/table';
import { achievement } from './_goods';

/** Orders that the officers of a force can give. */
export default table({
    key: ['type'],
    columns: {
        type: int,
        desc: text,
        /** Thousandths. */
        effect: int,
        /** Seconds. */
        time: int,
        /** Diamonds. */
        consume: int,
        reward: goodsList,
    },
    standsFor: ['desc'],
    rows: [
        {
            type: 1,
            desc: '本国参与进攻目标城市的成员可额外获得{0}%战功',
            effect: 2000,
            time: 7200,
            consume: 100,
            reward: [achievement(5000)],
        },
        {
            type: 2,
            desc: '本国参与防守目标城市的成员可额外获得{0}%战功',
            effect: 2000,
            time: 7200,
            consume: 100,
            reward: [achievement(5000)],
        },
        {
            type: 3,
            desc: '本国所有成员建设任意城市，可额外获得{0}建设值，持续{1}小时',
            effect: 500,
            time: 10800,
            consume: 100,
            reward: [achievement(5000)],
        },
        {
            type: 4,
            desc: '本国所有成员在建设s%时，可额外获得{0}建设值，持续{1}小时',
            effect: 500,
            time: 21600,
            consume: 200,
            reward: [achievement(5000)],
        },
        {
            type: 5,
            desc: '本国所有成员在训练士兵时，时间减少50%，持续{0}小时',
            effect: 500,
            time: 21600,
            consume: 200,
            reward: [achievement(5000)],
        },
        { type: 6, desc: '攻城标记', effect: 0, time: 7200, consume: 0, reward: [] },
        { type: 7, desc: '守城标记', effect: 0, time: 7200, consume: 0, reward: [] },
    ],
});
