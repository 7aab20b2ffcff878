import { flag, int, table, text } from '#tools/ref/table';

/** What a post may do, in the order in which players read it. */
const RIGHTS = {
    broadcastForceOrder: '发布阵营指令',
    commissionOfficer: '任免官员',
    commissionCastellan: '任免执政官',
    modifySign: '编辑城池标记',
    modifyNotice: '修改阵营公告',
};
type Rights = { [Right in keyof typeof RIGHTS]?: number };

const post = (id: number, name: string, power: number, rights: Rights = {}) => ({
    id,
    name,
    modifyNotice: 0,
    broadcastForceOrder: 0,
    commissionCastellan: 0,
    commissionOfficer: 0,
    modifySign: 0,
    ...rights,
    power,
    powerDesc:
        Object.entries(RIGHTS)
            .filter(([right]) => rights[right as keyof Rights])
            .map(([, words]) => words)
            .join('、') || '该官职暂无功能',
});

/** The posts of a force and their rights. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        /** 1: may edit the notice of the force. */
        modifyNotice: flag,
        /** 3: may give orders to the whole force; others but 0 are named beside theirs. */
        broadcastForceOrder: int,
        /** 1: may appoint castellans. */
        commissionCastellan: flag,
        /** 1: may appoint officers. */
        commissionOfficer: flag,
        /** 1: may mark cities on the map. */
        modifySign: flag,
        /** From 10 on nobody can appoint it. */
        power: int,
        /** The rights of the post, in words. */
        powerDesc: text,
    },
    standsFor: ['name'],
    rows: [
        post(1, '总统', 10, {
            broadcastForceOrder: 3,
            commissionOfficer: 1,
            commissionCastellan: 1,
            modifySign: 1,
            modifyNotice: 1,
        }),
        post(2, '副总统', 9, { broadcastForceOrder: 3, commissionCastellan: 1, modifySign: 1, modifyNotice: 1 }),
        post(3, '参谋长', 8, { broadcastForceOrder: 3, modifySign: 1 }),
        post(4, '城防司令', 7, { broadcastForceOrder: 1, commissionCastellan: 1, modifySign: 1 }),
        post(5, '首席厨师', 1),
        post(6, '前线指挥', 6, { broadcastForceOrder: 1, modifySign: 1 }),
        post(7, '气象顾问', 1),
        post(8, '人事部长', 8, { commissionOfficer: 1 }),
        post(9, '荣誉市民', 1),
        post(10, '军需官', 5, { broadcastForceOrder: 1 }),
        post(11, '测绘员', 4, { modifySign: 1 }),
        post(12, '播音员', 4, { modifyNotice: 1 }),
        post(13, '敲钟人', 3, { broadcastForceOrder: 1 }),
    ],
});
