/*
 * Ties each kind of button above a building to its label, optional glow, optional badge and the
 * call that opens its screen. The table's keys become the type HeadButtonKind, so headButtonOf can
 * be asked just for kinds that have an entry.
 */
import { DI } from '#app/controller/DI';
import { RedDotType } from '#app/game/redDot/RedDotType';

/** The button above a building: its look, its badge, and what a tap on it opens. */
interface HeadButton {
    type: string;
    glows?: true;
    badge?: RedDotType;
    /** It is there before the building's lot is open. */
    always?: true;
    open: (buildingId: number) => unknown;
}

/**
 * Checked with satisfies instead of being annotated: the literal keys survive for keyof, while an
 * entry that doesn't fit HeadButton still fails to compile.
 */
export const headButtons = {
    super_shop: {
        type: '商店',
        glows: true,
        badge: RedDotType.RDShopResource,
        open: () => DI.CtrlMgr.CtrlShop.openLayerShopMain(),
    },
    forging: {
        type: '锻造所',
        badge: RedDotType.RDEquipAll,
        open: () => DI.CtrlMgr.CtrlEquip.equipList.load(),
    },
    CoreBuilding: {
        type: '建筑中心',
        badge: RedDotType.RDBuildingStarUp,
        always: true,
        open: () => DI.CtrlMgr.CtrlMainCity.mainCityBuildingCore.load(),
    },
    hallBuilding: {
        type: '市政厅',
        glows: true,
        badge: RedDotType.RDHeroZhaomu,
        open: () => DI.CtrlMgr.CtrlHeroZhaomu.heroZhaomu.load(),
    },
    soldierTech: {
        type: '兵种科技',
        glows: true,
        // The one entry here that passes on which building was tapped; the others ignore the
        // argument.
        open: (buildingId) => DI.CtrlMgr.CtrlTech.soldierTech.load({ buildingId }),
    },
    tech: { type: '研究所', glows: true, open: () => DI.CtrlMgr.CtrlTech.tech.load() },
} satisfies Record<string, HeadButton>;

export type HeadButtonKind = keyof typeof headButtons;
/**
 * Widened to HeadButton so that callers can read glows, badge and always even on kinds that leave
 * them out.
 */
export const headButtonOf = (kind: HeadButtonKind): HeadButton => headButtons[kind];
