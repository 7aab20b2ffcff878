import { int, optional, picture, table, text } from '#tools/ref/table';

/** The ways into the campaign. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        name: text,
        order: int,
        imgUrl: picture,
        /** Of the one that has a line for itself where the others stand side by side. */
        wideImgUrl: optional(picture),
    },
    rows: {
        fangxian: { name: '防线', order: 1, imgUrl: '征战_背景_防线.png' },
        jingjichang: { name: '竞技场', order: 2, imgUrl: '征战_背景_竞技场.png' },
        shichaoruqin: { name: '尸潮入侵', order: 3, imgUrl: '征战_背景_尸潮入侵.png' },
        yingxiongyiji: { name: '英雄遗迹', order: 4, imgUrl: '征战_背景_遗迹.png' },
        wangzhezhengba: {
            name: '王者争霸',
            order: 5,
            imgUrl: '征战_背景_王者争霸.png',
            wideImgUrl: '征战_背景_王者争霸_宽.png',
        },
    },
});
