/*
 * Gives each headline a number and a picture, under the key by which its row is named.
 */
import { int, picture, table, text } from '#tools/ref/table';

/**
 * The name is the last part of the picture's address, so it has to match a picture in the package
 * 图标_标题. Ids are written by hand and must stay unique, being the table's key.
 */
const head = (id: number, name: string) => ({ id, icon: `ui://图标_标题/${name}` });

/** The headlines over pop-ups that show a result. */
export default table({
    key: ['id'],
    columns: { id: int, key: text, icon: picture },
    standsFor: 'nothing',
    rows: {
        duanzao: head(1, '锻造成功'),
        fangzhi: head(2, '放置成功'),
        genghuan: head(3, '更换成功'),
        goumai: head(4, '购买成功'),
        huode: head(5, '恭喜获得'),
        miandan: head(6, '恭喜免单'),
        paimai: head(7, '拍卖成功'),
        qianghua: head(8, '强化成功'),
        shengxing: head(9, '升星成功'),
        tupo: head(10, '突破成功'),
        zhouka: head(11, '周卡激活'),
        wancheng: head(12, '篇章完成'),
        jinsheng: head(13, '军衔晋升'),
        juexing: head(14, '觉醒成功'),
        qikai: head(15, '旗开得胜'),
        wangzhe: head(16, '长夜之王'),
    },
});
