/*
 * Builds the table that leads from a sound's key to its file and its kind. Each row is made by one
 * of five small helpers, and the choice of helper alone sets the kind. Key and file name are
 * separate: bgm_pvebattle shares bgm_battle.mp3 with bgm_battle, and dianji1 and dianji2 both lead
 * to click1.mp3. So a renamed file changes only the argument in its rows, while a key must stay as
 * the code that plays it spells it.
 */
import { oneOf, sound, table, text } from '#tools/ref/table';

/**
 * The first call fixes the kind, the second takes a file name without its ending:
 * as('tap')('click1') gives { path: 'click1.mp3', kind: 'tap' }. Kind is inferred as the literal,
 * not as string, so a row keeps its exact kind for the column below.
 */
const as =
    <const Kind extends string>(kind: Kind) =>
    (name: string) => ({ path: `${name}.mp3`, kind });
/**
 * Names and calls are matched by place, so both lists must keep the same order: a swap would still
 * compile, but give rows the wrong kind.
 */
const [music, tune, news, tap, blow] = [as('music'), as('tune'), as('news'), as('tap'), as('blow')];

/** Music and sounds by the names under which code plays them. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        path: sound,
        /**
         * "music" goes on and on, and goes down for a "tune". "news" tell how something has come out. A "tap" and a "blow"
         * belong to their moment: when their file comes late, they are left out.
         */
        kind: oneOf('music', 'tune', 'news', 'tap', 'blow'),
    },
    rows: {
        bgm_battle: music('bgm_battle'),
        bgm_cityearly: music('bgm_cityearly'),
        bgm_citylate: music('bgm_citylate'),
        bgm_login: music('bgm_login'),
        bgm_pvebattle: music('bgm_battle'),
        bgm_world: music('bgm_world'),
        bgm_worldbattle: music('bgm_worldbattle'),

        Fail: tune('Fail'),
        chapter: tune('chapter'),
        promotion: tune('promotion'),
        awaken: tune('awaken'),
        firstCity: tune('firstCity'),
        champion: tune('champion'),
        victory: tune('victory'),

        bingying01: news('bingying01'),
        bingying02: news('bingying02'),
        bingying03: news('bingying03'),
        bingying04: news('bingying04'),
        build: news('build'),
        equip: news('equip'),
        hero: news('hero'),
        item: news('item'),
        money: news('money'),
        recruit: news('recruit'),
        star: news('star'),
        train: news('train'),
        upgrade: news('upgrade'),
        wear: news('wear'),
        reward: news('reward'),
        buy: news('buy'),
        refuse: news('refuse'),
        mail: news('mail'),
        taken: news('taken'),
        level: news('level'),
        research: news('research'),

        close: tap('close'),
        dianji1: tap('click1'),
        dianji2: tap('click1'),

        fire: blow('fire'),
        skill_baozha: blow('skill_baozha'),
        skill_duwu: blow('skill_duwu'),
        skill_leiji: blow('skill_leiji'),
        skill_zhiliao: blow('skill_zhiliao'),
        skill_bubing: blow('skill_bubing'),
        skill_chuanjiadan: blow('skill_chuanjiadan'),
        skill_danyu: blow('skill_danyu'),
        skill_ganrao: blow('skill_ganrao'),
        skill_guwu: blow('skill_guwu'),
        skill_huoliyazhi: blow('skill_huoliyazhi'),
        skill_pojipao: blow('skill_pojipao'),
        skill_qibing: blow('skill_qibing'),
        skill_qixi: blow('skill_qixi'),
        skill_ranshaodan: blow('skill_ranshaodan'),
        skill_shandianzhan: blow('skill_shandianzhan'),
        skill_sheshou: blow('skill_sheshou'),
        skill_tuji: blow('skill_tuji'),
        skill_zhanchangzhangkong: blow('skill_zhanchangzhangkong'),
        skill_zhanche: blow('skill_zhanche'),
        skill_zhanshou: blow('skill_zhanshou'),
        skill_zhimingdaji: blow('skill_zhimingdaji'),
        skill_zhuangjiabudui: blow('skill_zhuangjiabudui'),
    },
});
