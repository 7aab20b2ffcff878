/*
 * Shows name, level, stars and up to two effects of the selected building. Loading hides the plate
 * and the collect bubble that share the same bag of views, and destroying this item brings them
 * back, so the two steps belong together.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { tween } from '#platform/ui/tween';
import { DI } from '#app/controller/DI';
import type { ViewExtendObj } from '#app/game/ctrl/viewExtend/ViewExtendObj';
import { ViewExtendObjItem } from '#app/game/ctrl/viewExtend/ViewExtendObjItem';
import { ViewMainHead } from './ViewMainHead';
import { ViewMainHeadOperation } from './ViewMainHeadOperation';

const EFFECTS = 2;

/** What a selected building is and whom it helps, in place of its plate and its bubble. */
export class ViewBuildingInfo extends ViewExtendObjItem {
    static override readonly __cname = 'ViewBuildingInfo';

    private view!: ViewExtendObj;

    override async load(parent: Com, view: ViewExtendObj): Promise<void> {
        this.view = view;
        // Done before the wait, so that plate and bubble are gone while the component is still
        // loading.
        this.setOtherComVisible(false);
        const com = await this.createCom('ui://新建筑弹窗/组件_产业建筑信息', parent);
        if (!com) return;
        const { name, quality } = DI.Ref.RefMgrbuilding.getRef('resId', this.id)!;
        // A building without a record is shown with level 0 and no stars.
        const { level = 0, star = 0 } = DI.CacheMgr.getCmdBuilding(this.id) ?? {};
        com.tm('文本_标题').setVar('name', name).setVar('lv', level).flushVars();
        com.tm('com_star').setSelectedPage('星级', String(star));
        const effects = DI.ModelMgr.ModelBuilding.subBuildingProduce.getTmBuildingEffectDesc(this.id, star);
        // The page must agree with the rows filled below: one effect selects page 1, five effects
        // select page 2.
        com.setSelectedPage('增益数量', String(Math.min(effects.size, EFFECTS)));
        com.setSelectedPage('品质', String(quality));
        // The rows of the component count from 1, so the effect at index 0 goes to 文本_效果1. Effects
        // past the second are dropped.
        for (const [i, [effect, { v }]] of [...effects].slice(0, EFFECTS).entries()) {
            const text = StringUtil.format('{0}：[color=#53A731]+{1}[/color]', effect, v);
            com.tm(`文本_效果${i + 1}`).text = FW.G_W(text);
        }
        com.setScale(0);
        tween(com, { scaleX: 1, scaleY: 1 }, 100, { ease: 'linear', owner: this });
    }

    setOtherComVisible(visible: boolean): void {
        // Either neighbour may be absent from the bag, and is then passed over.
        this.view.getViewWorldItem(ViewMainHead)?.setComVisible(visible);
        this.view.getViewWorldItem(ViewMainHeadOperation)?.setCollectComVisible(visible);
    }

    override destroy(): void {
        this.setOtherComVisible(true);
        super.destroy();
    }
}
