import { int, optional, picture, table, text } from '#tools/ref/table';

/** Activity entry buttons of the main screen's left column. */
export default table({
    key: ['key'],
    columns: {
        key: int,
        name: text,
        icon: picture,
        textIcon: optional(picture),
    },
    standsFor: 'nothing',
    rows: [
        { key: 1, name: '默认', icon: '20220704-180042.png' },
        { key: 2, name: '帝王', icon: 'img_icon_dwhz_s.png', textIcon: '主界面_图标_活动_文字_帝王套装.png' },
        { key: 3, name: '掠夺', icon: 'img_icon_ldzhz_s.png', textIcon: '主界面_图标_活动_文字_掠夺套装.png' },
        { key: 4, name: '征服者', icon: 'img_icon_zfzas_s.png' },
        { key: 5, name: '强化石', icon: '主界面_图标_活动_强化.png', textIcon: '主界面_图标_活动_文字_精品强化.png' },
        { key: 6, name: '技能', icon: '主界面_图标_活动_技能.png' },
    ],
});
