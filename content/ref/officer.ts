import { flag, int, table, text } from '#tools/ref/table';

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
        power: int,
        /** The rights of the post, in words. */
        powerDesc: text,
    },
    rows: [],
});
