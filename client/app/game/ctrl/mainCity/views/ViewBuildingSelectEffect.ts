import type { Com } from '#platform/ui/Com';
import { ViewExtendObjItem } from '#app/game/ctrl/viewExtend/ViewExtendObjItem';

const tlEffect = [
    'ui://主城地图/组件_特效_主城_建筑选中_01',
    'ui://主城地图/组件_特效_主城_建筑选中_02',
    'ui://主城地图/组件_特效_主城_建筑选中_03',
];

/** The light around the lot of a selected building. Its id chooses the look. */
export class ViewBuildingSelectEffect extends ViewExtendObjItem {
    static override readonly __cname = 'ViewBuildingSelectEffect';

    override async load(parent: Com): Promise<void> {
        (await this.createCom(tlEffect[this.id]!, parent))?.tmt('t0').play(undefined, -1);
    }
}
