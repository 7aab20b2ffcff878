/*
 * Gives the visitors' lines numbers counted from 1 by their order in the list, so a line put in
 * the middle moves the type of those after it.
 */
import { int, table, text } from '#tools/ref/table';

const lines = [
    '你们城里居然有路灯。开着的那种。',
    '我排了四十分钟队，才发现前面是个丧尸。它比我有耐心。',
    '面馆的汤比上个月咸了，说明盐又有了。好事。',
    '城门口的安检很认真，连我的假牙都登记了。',
    '听说这里缺人。我会倒车，也会往前开。',
    '我隔壁城来的。我们那儿也有墙，就是矮了半截，另外半截在丧尸手里。',
    '银行那个台阶上，怎么有那么多手指印？',
    '昨晚谁在唱歌？跑调了，但是大家都没关窗。',
    '我想租一间能看见日出的房子。能看见就行，日出我自己等。',
    '你们的机枪手打呼噜，隔着三条街我都觉得安全。',
];

/** What visitors of the city say. */
export default table({
    columns: {
        desc: text,
        type: int,
    },
    rows: lines.map((desc, i) => ({ desc, type: i + 1 })),
    plain: true,
});
