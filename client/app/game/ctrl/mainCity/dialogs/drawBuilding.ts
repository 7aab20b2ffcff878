import { ResourceMgr } from '#engine/ResourceMgr';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdBuilding } from '#protobuf/messages';
import { DI } from '#app/controller/DI';

type Shown = Pick<CmdBuilding, 'resId' | 'star'> & { level?: number };

/** Shows a building in a row, a card or a dialog: in those of the usual parts that are there. `income` is gold a second. */
export function drawBuilding(com: Com, { resId, star, level }: Shown, income = 0): void {
    const { name, icon } = DI.Ref.RefMgrbuilding.getRef('resId', resId)!;
    com.tm('btn_building')?.updateByRefId(resId, level && `Lv.${level}`);
    const picture = com.tm('icon');
    if (picture) picture.url = ResourceMgr.handlePath(icon);
    const title = com.tm('文本_名字');
    if (title) title.text = name;
    com.tm('com_star')?.setSelectedPage('星级', String(star));
    com.tm('text_income')?.setVar('income', BigNum.shortNum(income)).flushVars();
}

/** One of the player's own, or one that he could have. */
export function drawOwnBuilding(com: Com, buildingId: number): void {
    const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
    const own = DI.CacheMgr.getCmdBuilding(buildingId) ?? { resId: buildingId, star: 0 };
    drawBuilding(com, own, subBuildingProduce.getBuildingProdece(buildingId));
}
