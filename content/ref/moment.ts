import { keyOf, picture, ref, rowOf, table, text } from '#tools/ref/table';
import type audio from './audio';
import effectHead from './effectHead';

const head = (key: (typeof effectHead.rows)[number]['key']): number => rowOf(effectHead, key).id;

/** What the game makes much of: each has its headline, picture, sound and sentence, in which {0} is what it is about. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        head: ref('effectHead'),
        picture,
        sound: keyOf<(typeof audio.rows)[number]['key']>('audio'),
        words: text,
    },
    rows: {
        chapter: {
            head: head('wancheng'),
            picture: '时刻_篇章.png',
            sound: 'chapter',
            words: '“{0}”写完了。天亮的时候，城里又多了一排灯。',
        },
        promotion: {
            head: head('jinsheng'),
            picture: '时刻_晋升.png',
            sound: 'promotion',
            words: '从今晚起，城墙上的哨兵要向{0}敬礼了。',
        },
        awakening: {
            head: head('juexing'),
            picture: '时刻_觉醒.png',
            sound: 'awaken',
            words: '{0}睁开了眼睛，长夜往后退了一步。',
        },
        firstCity: {
            head: head('qikai'),
            picture: '时刻_首城.png',
            sound: 'firstCity',
            words: '{0}是你攻下的第一座城。今晚，那里也有灯了。',
        },
        champion: {
            head: head('wangzhe'),
            picture: '时刻_冠军.png',
            sound: 'champion',
            words: '最后站着的人是{0}。整座体育场都在喊这个名字。',
        },
    },
});
