import { int, picture, table, text } from '#tools/ref/table';

/** Who leads the corpses in each period. */
export default table({
    key: ['periods'],
    columns: {
        periods: int,
        name: text,
        headIcon: picture,
    },
    standsFor: 'nothing',
    rows: [
        { periods: 1, name: '[color=#8bff5e]丧尸精英 lv.50[/color]', headIcon: 'img_icon_hero_half_30.png' },
        { periods: 2, name: '[color=#8bff5e]丧尸精英 lv.55[/color]', headIcon: 'img_icon_hero_half_29.png' },
        { periods: 3, name: '[color=#72abff]丧尸队长 lv.60[/color]', headIcon: 'img_icon_hero_half_39.png' },
        { periods: 4, name: '[color=#72abff]丧尸队长 lv.65[/color]', headIcon: 'img_icon_hero_half_46.png' },
        { periods: 5, name: '[color=#e889ff]丧尸大将 lv.70[/color]', headIcon: 'img_icon_hero_half_30.png' },
        { periods: 6, name: '[color=#e889ff]丧尸大将 lv.75[/color]', headIcon: 'img_icon_hero_half_29.png' },
        { periods: 7, name: '[color=#ffa34f]丧尸头目 lv.75[/color]', headIcon: 'img_icon_hero_half_39.png' },
        { periods: 8, name: '[color=#ffa34f]丧尸头目 lv.80[/color]', headIcon: 'img_icon_hero_half_46.png' },
        { periods: 9, name: '[color=#fe4444]丧尸头目 lv.85[/color]', headIcon: 'img_icon_hero_half_30.png' },
        { periods: 10, name: '[color=#fe4444]丧尸头目 lv.90[/color]', headIcon: 'img_icon_hero_half_29.png' },
        { periods: 11, name: '[color=#fe4444]丧尸头目 lv.95[/color]', headIcon: 'img_icon_hero_half_39.png' },
        { periods: 12, name: '[color=#fe4444]丧尸头目 lv.100[/color]', headIcon: 'img_icon_hero_half_46.png' },
        { periods: 13, name: '[color=#fe4444]丧尸头目 lv.105[/color]', headIcon: 'img_icon_hero_half_30.png' },
        { periods: 14, name: '[color=#fe4444]丧尸头目 lv.110[/color]', headIcon: 'img_icon_hero_half_29.png' },
        { periods: 15, name: '[color=#fe4444]丧尸头目 lv.115[/color]', headIcon: 'img_icon_hero_half_39.png' },
    ],
});
