/*
 * Ties component names of the shared UI package to the classes that drive them, once for the
 * running program and once for the compiler. A single table feeds both: initFguiExtend registers
 * each entry with UIPackage under its full address, and the mapped types turn the same entries
 * into an interface that maps addresses to instance types. A new widget therefore needs just one
 * more entry in the table. Several names may share a class when their layouts differ but their
 * behaviour doesn't, as the five goods components do with ViewGoods.
 */
import { UIPackage } from '#platform/ui/UIPackage';
import type { Com } from '#platform/ui/Com';
import { TacticsItem } from './heroes/TacticsItem';
import { TacticsItemSmall } from './heroes/TacticsItemSmall';
import { ViewAmount } from './ViewAmount';
import { ViewBuild } from './goods/ViewBuild';
import { ViewBuildItem } from './goods/ViewBuildItem';
import { ViewBuildItemSmall } from './goods/ViewBuildItemSmall';
import { ViewEffectHead } from './ViewEffectHead';
import { ViewEquipItem } from './goods/ViewEquipItem';
import { ViewEquipItemSmall } from './goods/ViewEquipItemSmall';
import { ViewExTabBtn } from './tabs/ViewExTabBtn';
import { ViewExTabList } from './tabs/ViewExTabList';
import { ViewForceItem } from './players/ViewForceItem';
import { ViewForceItemS } from './players/ViewForceItemS';
import { ViewForceItemSS } from './players/ViewForceItemSS';
import { ViewGoods } from './goods/ViewGoods';
import { ViewGoodsItem } from './goods/ViewGoodsItem';
import { ViewGoodsItemSmall } from './goods/ViewGoodsItemSmall';
import { ViewHeroAwakeItem } from './heroes/ViewHeroAwakeItem';
import { ViewHeroAwakeItemSmall } from './heroes/ViewHeroAwakeItemSmall';
import { ViewHeroImage } from './heroes/ViewHeroImage';
import { ViewHeroItem } from './heroes/ViewHeroItem';
import { ViewHeroItemMid } from './heroes/ViewHeroItemMid';
import { ViewHeroItemSmall } from './heroes/ViewHeroItemSmall';
import { ViewHeroKapai } from './heroes/ViewHeroKapai';
import { ViewHeroTitleItem } from './heroes/ViewHeroTitleItem';
import { ViewHeroView } from './heroes/ViewHeroView';
import { ViewItemIconSmall } from './goods/ViewItemIconSmall';
import { ViewPlayerHeadItem } from './players/ViewPlayerHeadItem';
import { ViewPlayerHeadItemSmall } from './players/ViewPlayerHeadItemSmall';
import { ViewResourceBar } from './goods/ViewResourceBar';
import { ViewSkilltem } from './goods/ViewSkilltem';
import { ViewSkilltemSmall } from './goods/ViewSkilltemSmall';
import { ViewSoldierItem } from './goods/ViewSoldierItem';
import { ViewSoldierItemSmall } from './goods/ViewSoldierItemSmall';
import { ViewTechItem } from './goods/ViewTechItem';
import { ViewZombieItem } from './goods/ViewZombieItem';

/** The class of each widget, by the name of its component in `content/ui/公用0组件`. */
const WIDGETS = {
    组件_公用_物品: ViewGoods,
    组件_公用_物品_小: ViewGoods,
    组件_公用_物品_名称: ViewGoods,
    组件_公用_物品_名称_小: ViewGoods,
    组件_公用_物品_名称_侧: ViewGoods,
    组件_公用_道具: ViewGoodsItem,
    组件_公用_道具_小: ViewGoodsItemSmall,
    组件_公用_建筑碎片: ViewBuildItem,
    组件_公用_建筑碎片_小: ViewBuildItemSmall,
    组件_公用_建筑: ViewBuild,
    组件_公用_兵种头像框: ViewSoldierItem,
    组件_公用_兵种头像框_小: ViewSoldierItemSmall,
    组件_公用_技能框: ViewSkilltem,
    组件_公用_技能框_小: ViewSkilltemSmall,
    组件_公用_装备: ViewEquipItem,
    组件_公用_装备_小: ViewEquipItemSmall,
    组件_公用_科技: ViewTechItem,
    组件_公用_丧尸: ViewZombieItem,
    组件_消耗: ViewItemIconSmall,

    组件_公用_英雄头像框: ViewHeroItem,
    组件_公用_英雄头像框_中: ViewHeroItemMid,
    组件_公用_英雄头像框_小: ViewHeroItemSmall,
    组件_公用_英雄觉醒道具: ViewHeroAwakeItem,
    组件_公用_英雄觉醒道具_小: ViewHeroAwakeItemSmall,
    组件_英雄卡牌: ViewHeroKapai,
    组件_英雄展示: ViewHeroView,
    组件_英雄立绘: ViewHeroImage,
    组件_英雄称号: ViewHeroTitleItem,
    组件_战术: TacticsItem,
    组件_战术_小: TacticsItemSmall,

    组件_玩家头像: ViewPlayerHeadItem,
    组件_玩家头像_小: ViewPlayerHeadItemSmall,
    组件_阵营标志: ViewForceItem,
    组件_阵营标志_小: ViewForceItemS,
    组件_阵营标志_微: ViewForceItemSS,
    组件_资源栏: ViewResourceBar,
    组件_资源栏_长: ViewResourceBar,
    组件_特效_标题: ViewEffectHead,
    组件_数量: ViewAmount,
    按钮_分页: ViewExTabBtn,
    按钮_分页_侧: ViewExTabBtn,
    按钮_分页_图标: ViewExTabBtn,
    组件_分页列表: ViewExTabList,
    组件_分页列表_图标: ViewExTabList,
} satisfies Record<string, new () => Com>;

/**
 * Keeps the exact names and classes, which works because the table is checked with satisfies.
 * Annotating it as a Record instead would widen the names to string, and the address types below
 * would lose their link between a name and its class.
 */
type Classes = typeof WIDGETS;
type ByAddress = { [Name in keyof Classes as `ui://公用0组件/${Name}`]: InstanceType<Classes[Name]> };

declare module '#platform/ui/layouts' {
    // Merges the addresses into the UI kit's own Widgets interface. This exists for the compiler
    // only; without the registration at run time the types would promise classes that nobody
    // builds.
    interface Widgets extends ByAddress {}
}

/** Lets the UI kit build the shared widgets as objects of their classes. */
export const FguiExtendMgr = {
    /** To be called before the first component is built. */
    initFguiExtend(): void {
        // The prefix has to match the one in ByAddress, or the types and the registered classes
        // would speak of different addresses.
        for (const [name, type] of Object.entries(WIDGETS)) UIPackage.register(`ui://公用0组件/${name}`, type);
    },
};
