import { flag, gotoId, int, list, picture, table, text } from '#tools/ref/table';
import { gotoIds, type GotoKey } from './_goto';
import { BLUE, GREEN, ORANGE, PURPLE, RED } from './_quality';

/** `sign` names the icon that the picture is made of. */
function property(id: number, name: string, desc: string, quality: number, sign: string, ways: GotoKey[]) {
    const icon = `ui://图标_道具_资源/${sign}_${quality}`;
    const isbig = name === '钻石' ? 0 : 1;
    return {
        id,
        name,
        desc,
        quality,
        icon,
        smallIcon: icon,
        littleIcon: `图标_${name}`,
        isbig,
        gotokey: gotoIds(...ways),
    };
}

/** What a player has a single amount of: currencies, resources and points. Their ids are goods ids. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** The field of the role record that holds the amount. */
        key: text,
        name: text,
        desc: text,
        quality: int,
        icon: picture,
        smallIcon: picture,
        /** A picture of the UI package 公用0. */
        littleIcon: text,
        /** 1: amounts are shown in their short form. */
        isbig: flag,
        /** Where it can be had. */
        gotokey: list(gotoId),
    },
    standsFor: ['key'],
    rows: {
        diamond: property(6, '钻石', '旧世界的珍宝，新世界的硬通货。', RED, 'cut-diamond', [
            'firstRecharge',
            'chapterTask',
        ]),
        gold: property(7, '钞票', '印它的国家没了，信它的人还在。', ORANGE, 'money-stack', [
            'industry',
            'shopResource',
        ]),
        supplies: property(10, '粮食', '养活士兵，也养活希望。', GREEN, 'wheat', ['lineIncome', 'pve', 'shopResource']),
        power: property(11, '电力', '招募英雄、提升兵阶，处处要用电。', BLUE, 'electric', [
            'lineIncome',
            'pve',
            'shopResource',
        ]),
        soulGold: property(14, '英灵勋章', '为倒下的人铸造。在勋章商店换英雄碎片。', PURPLE, 'medal-skull', [
            'decompose',
        ]),
        achievement: property(16, '战功', '城墙上刻着每个人的战功。', ORANGE, 'laurel-crown', [
            'getAchievement',
            'cityWar',
        ]),
        gest: property(17, '功勋', '为阵营出力，阵营都记着。', PURPLE, 'ribbon-medal', ['force']),
        bounty: property(19, '战令币', '完成战令任务所得，可在战令商店使用。', PURPLE, 'token', ['bounty']),
        points: property(20, '积分', '完成任务所得，用来开启奖励宝箱。', BLUE, 'stars-stack', ['dailyTask']),
        competeCoin: property(23, '竞技币', '赢来的比捡来的值钱。', PURPLE, 'crossed-swords', ['compete']),
    },
});
