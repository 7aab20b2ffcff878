/*
 * Holds the texts and effects for the end of each of the fourteen chapters and for four special
 * events. The chapters go through `chapter`, which gives them all the same headline and sound, so
 * they differ in picture and words alone; the events spell out every field, and their sentences
 * have a {0} to fill. Headlines are looked up while the table is being built, which is why
 * `effectHead` is imported as a value. `audio` serves only to check the names of sounds and is
 * imported as a type.
 */
import { keyOf, picture, ref, rowOf, table, text } from '#tools/ref/table';
import type audio from './audio';
import effectHead from './effectHead';

/**
 * Headlines are written by key but stored by id, as the `head` column refers to rows of
 * `effectHead`. The parameter type comes from those rows, so an unknown key does not compile.
 */
const head = (key: (typeof effectHead.rows)[number]['key']): number => rowOf(effectHead, key).id;

/** Each chapter ends with its own sentence; a few pictures serve them all. */
const chapter = (picture: string, words: string) => ({
    head: head('wancheng'),
    picture: `时刻_${picture}.png`,
    sound: 'chapter' as const,
    words,
});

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
        chapter_1: chapter('锁着的门', '墙还在，人也还在。研究所亮着灯，有人在里面念日程。'),
        chapter_2: chapter('清晨', '天亮了。点名的时候一个不少，没人肯先去睡。'),
        chapter_3: chapter('城门', '来的是一家四口。从今晚起，敲三下的都算自己人。'),
        chapter_4: chapter('路灯', '那盏灯没有灭。第二天晚上，隔壁也点了一盏。'),
        chapter_5: chapter('面馆', '扳机自己响着。老蔡下了墙，吃上了那碗面。'),
        chapter_6: chapter('薄雾', '欠费交清了。市政厅的门牌上，“代理”两个字被人刮掉了。'),
        chapter_7: chapter('面馆', '擂台散了，碗一个没摔。输的洗碗，赢的擦桌子。'),
        chapter_8: chapter('梯子', '东墙补好了。河对岸的火光，比昨晚又近了一排。'),
        chapter_9: chapter('城门', '第一支队伍回来了。城门等最后一个人进完，才关上。'),
        // He is lost in the night that follows.
        chapter_10: chapter('梯子', '墙外的梯子扎好了。老蔡说东墙他熟，今晚他去守。'),
        chapter_11: chapter('路灯', '三百人都住下了。东门的灯一直亮着，给一个人留的。'),
        chapter_12: chapter('朝霞', '合影挂起来了。韩川看了很久，第二天带人过了河。'),
        chapter_13: chapter('开着的门', '研究所的门再没锁过。日程第一项，活到天亮：已办。'),
        chapter_14: chapter('炉子', '炉子没有熄过。东门换了新门闩，外面敲三下，里面就开。'),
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
