import { lit } from '#content/art/color';
import { goods } from '#content/art/goods';
import { embossed, iconPath } from '#content/art/icon';
import { resized } from '#content/art/resized';
import { cutRect } from '#content/art/skin/plate';
import { around, down, ellipse, group, path } from '#content/art/svg';
import type { Drawing, Pictures } from '#tools/ui/drawing';

/** On round buttons, and in the bar at the lower edge. */
const [ROUND, BAR] = [64, 88];

const thing =
    (icon: string, color: string, size = ROUND) =>
    (): Drawing =>
        resized(goods({ kind: 'thing', icon, color }), size);

/** A sign of the season on a coin. */
const season = (icon: string, color: string) => (): Drawing => ({
    width: 64,
    height: 64,
    body: [
        ellipse(32, 33, 31, 31, { fill: '#0b0d10' }),
        ellipse(32, 32, 29, 29, { fill: down(lit(color, 0.6), lit(color, -0.3)) }),
        ellipse(32, 32, 25, 25, { fill: around(0.4, 0.3, 0.8, lit(color, -0.25), lit(color, -0.7)) }),
        group('transform="translate(11 10.5) scale(.082)"', embossed(iconPath(icon), '#fffaf0', lit(color, 0.35))),
    ].join(''),
});

/** The plate of the button that changes the map: it stands higher than the bar and shines. */
const gate = (): Drawing => {
    const outline = (inset: number): string => cutRect(inset, inset, 148 - 2 * inset, 132 - inset, [30, 30, 0, 0]);
    return {
        width: 148,
        height: 132,
        body: [
            path(outline(0), { fill: '#0b0d10' }),
            path(outline(2), { fill: down('#ffe0a0', '#c98a2c', '#6d4a1c') }),
            path(outline(6), { fill: down('#8a6427', '#4c3820', '#2a2116') }),
            ellipse(74, 58, 66, 56, { fill: around(0.5, 0.5, 0.5, '#ffc45a90', '#ffb84a00') }),
        ].join(''),
    };
};

/** What the buttons of the main screen show. */
export default {
    功能_战令: thing('token', '#c08cf0'),
    功能_富可敌国: thing('crown-coin', '#f0b43c'),
    功能_铸宝: thing('anvil-impact', '#e8705c'),
    功能_战功: thing('laurel-crown', '#e0a23a'),
    功能_七日: thing('calendar', '#6fb4e8'),
    功能_英雄: thing('police-officer-head', '#c9a06a', BAR),
    功能_背包: thing('knapsack', '#b08450', BAR),
    功能_阵营: thing('black-flag', '#c8503a', BAR),
    功能_宝箱: thing('locked-chest', '#e0a23a', BAR),
    功能_征战: thing('crossed-swords', '#b9c4cc', BAR),
    功能_副本: thing('sentry-gun', '#8fa06a', BAR),
    功能_世界: thing('earth-asia-oceania', '#5f9fc4', BAR),
    功能_主城: thing('modern-city', '#e0a23a', BAR),
    功能_军衔: thing('rank-3', '#e0a23a'),
    功能_邮件: thing('envelope', '#d9b98a'),
    功能_排行: thing('podium', '#c9a06a'),
    功能_更多: thing('hamburger-menu', '#9fb0bd'),
    功能_训练: thing('barracks-tent', '#8fa06a'),
    功能_征收: thing('receive-money', '#7fb45c', BAR),
    功能_城建: thing('coins', '#f0b43c'),
    功能_探险: thing('jeep', '#b9a06a'),
    功能_城市: thing('castle', '#c9a06a'),
    功能_攻城: thing('siege-tower', '#c8503a'),
    功能_尸潮: thing('shambling-zombie', '#7fb45c'),
    功能_双倍战功: thing('laurel-crown', '#e0a23a'),
    功能_国王争霸: thing('throne-king', '#e0a23a'),
    功能_阵营增益: thing('upgrade', '#7fb45c'),
    功能_国战: thing('battle-gear', '#6f9fd0'),
    功能_首府争夺战: thing('capitol', '#e0a23a'),
    功能_王者争霸: thing('trophy-cup', '#b565c9'),
    功能_擂台: thing('boxing-ring', '#d98a3a'),
    功能_互助: thing('shaking-hands', '#d9b08a'),
    功能_休眠仓: thing('cryo-chamber', '#6fd3e8'),
    功能_拍卖: thing('gavel', '#d99a5a'),
    功能_福利: thing('present', '#e8705c'),
    功能_限时礼包: thing('swap-bag', '#f0b43c'),
    功能_活动: thing('party-flags', '#f0b43c'),
    功能_首充: thing('cut-diamond', '#e0483a'),
    功能_英雄登场: thing('throne-king', '#f0b43c'),
    功能_帝王套餐: thing('ionic-column', '#f0b43c'),
    功能_招募: thing('id-card', '#c08cf0'),
    功能_聊天: thing('chat-bubble', '#9fb0bd'),
    功能_篇章: thing('notebook', '#d9a441'),

    地图_底: gate,

    季节_春: season('linden-leaf', '#6fae4a'),
    季节_夏: season('sun', '#e8a52c'),
    季节_秋: season('maple-leaf', '#d2692a'),
    季节_冬: season('snowflake-1', '#5aa7d6'),
} satisfies Pictures;
