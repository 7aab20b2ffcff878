import { faint, lit } from '#content/art/color';
import { goods } from '#content/art/goods';
import { embossed, iconPath } from '#content/art/icon';
import { resized } from '#content/art/resized';
import { around, blur, down, ellipse, group, path, rect, type Stop } from '#content/art/svg';
import type { Drawing, Pictures } from '#tools/ui/drawing';

/** In the menu at the lower edge. */
const MENU = 88;
const thing = (icon: string, color: string) => (): Drawing => resized(goods({ kind: 'thing', icon, color }), MENU);

/** Flat: on glass in the colour of bone, with a soft shadow; on amber dark. */
const flat = (icon: string, color: string, shadow = '') => ({
    width: 42,
    height: 42,
    body: group('transform="translate(1.3 1.3) scale(.077)"', shadow, path(iconPath(icon), { fill: color })),
});
const sign = (icon: string) => (): Drawing =>
    flat(
        icon,
        '#d6dade',
        blur(14, path(iconPath(icon), { fill: '#05080c', opacity: 0.7, more: 'transform="translate(0 20)"' })),
    );
const ready = (icon: string) => (): Drawing => flat(icon, '#241804');

/** A sign of the season on a coin. */
const season = (icon: string, color: string) => (): Drawing =>
    resized(
        {
            width: 64,
            height: 64,
            body: [
                ellipse(32, 33, 31, 31, { fill: '#0b0d10' }),
                ellipse(32, 32, 29, 29, { fill: down(lit(color, 0.6), lit(color, -0.3)) }),
                ellipse(32, 32, 25, 25, { fill: around(0.4, 0.3, 0.8, lit(color, -0.25), lit(color, -0.7)) }),
                group(
                    'transform="translate(11 10.5) scale(.082)"',
                    embossed(iconPath(icon), '#fffaf0', lit(color, 0.35)),
                ),
            ].join(''),
        },
        42,
    );

/** Around the way to the other map. */
const ring = (): Drawing => ({
    width: 112,
    height: 112,
    body: ellipse(56, 56, 54.7, 54.7, {
        fill: around(0.5, 0.5, 0.5, '#3a2f1ed9', '#10141ae0'),
        stroke: down('#ffd98c', '#a06a22'),
        width: 2.5,
    }),
});

const night = (percent: number): string => faint('#060a10', percent / 100);
/** It darkens the map along an edge. */
const dusk = (height: number, ...stops: [place: number, percent: number][]): Drawing => ({
    width: 16,
    height,
    insets: [4, 0, 4, 0],
    body: rect(0, 0, 16, height, { fill: down(...stops.map(([place, percent]): Stop => [place, night(percent)])) }),
});

/** What the buttons of the main screen show. */
export default {
    功能_战令: sign('token'),
    功能_富可敌国: sign('crown-coin'),
    功能_铸宝: sign('anvil-impact'),
    功能_战功: sign('laurel-crown'),
    功能_七日: sign('calendar'),
    功能_英雄: thing('police-officer-head', '#c9a06a'),
    功能_背包: thing('knapsack', '#b08450'),
    功能_阵营: thing('black-flag', '#c8503a'),
    功能_宝箱: thing('locked-chest', '#e0a23a'),
    功能_征战: thing('crossed-swords', '#b9c4cc'),
    功能_副本: thing('sentry-gun', '#8fa06a'),
    功能_世界: thing('earth-asia-oceania', '#5f9fc4'),
    功能_主城: thing('modern-city', '#e0a23a'),
    功能_军衔: sign('rank-3'),
    功能_邮件: sign('envelope'),
    功能_排行: sign('podium'),
    功能_更多: sign('hamburger-menu'),
    功能_训练: sign('barracks-tent'),
    功能_征收: thing('receive-money', '#7fb45c'),
    功能_城建: sign('coins'),
    功能_探险: sign('jeep'),
    功能_城市: sign('castle'),
    功能_攻城: sign('siege-tower'),
    功能_尸潮: sign('shambling-zombie'),
    功能_双倍战功: sign('laurel-crown'),
    功能_国王争霸: sign('throne-king'),
    功能_阵营增益: sign('upgrade'),
    功能_国战: sign('battle-gear'),
    功能_首府争夺战: sign('capitol'),
    功能_王者争霸: sign('trophy-cup'),
    功能_擂台: sign('boxing-ring'),
    功能_互助: sign('shaking-hands'),
    功能_休眠仓: sign('cryo-chamber'),
    功能_拍卖: sign('gavel'),
    功能_福利: sign('present'),
    功能_限时礼包: sign('swap-bag'),
    功能_活动: sign('party-flags'),
    功能_首充: sign('cut-diamond'),
    功能_英雄登场: sign('throne-king'),
    功能_帝王套餐: sign('ionic-column'),
    功能_招募: sign('id-card'),
    功能_聊天: sign('chat-bubble'),
    功能_篇章: sign('notebook'),

    功能_补兵: sign('guards'),
    功能_加速: sign('fast-forward-button'),

    收入_征收: ready('receive-money'),
    收入_防线: ready('sentry-gun'),
    收入_城建: ready('coins'),
    完成: ready('check-mark'),

    地图_底: ring,
    阴影_上: dusk(270, [0, 40], [0.36, 56], [0.64, 57], [0.79, 38], [0.91, 10], [1, 0]),
    阴影_下: dusk(310, [0, 0], [0.12, 12], [0.28, 42], [0.45, 58], [0.78, 60], [1, 45]),
    阴影_角: {
        width: 256,
        height: 128,
        body: ellipse(128, 64, 128, 64, {
            fill: around(0.5, 0.5, 0.5, [0, night(62)], [0.5, night(56)], [0.8, night(20)], [1, night(0)]),
        }),
    },

    季节_春: season('linden-leaf', '#6fae4a'),
    季节_夏: season('sun', '#e8a52c'),
    季节_秋: season('maple-leaf', '#d2692a'),
    季节_冬: season('snowflake-1', '#5aa7d6'),
} satisfies Pictures;
