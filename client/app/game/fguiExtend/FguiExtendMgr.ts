import { UIPackage } from '#platform/ui/UIPackage';
import type { Com } from '#platform/ui/Com';
import { TacticsItem } from './TacticsItem';
import { TacticsItemSmall } from './TacticsItemSmall';
import { ViewBuild } from './ViewBuild';
import { ViewBuildItem } from './ViewBuildItem';
import { ViewBuildItemSmall } from './ViewBuildItemSmall';
import { ViewEffectHead } from './ViewEffectHead';
import { ViewEquipItem } from './ViewEquipItem';
import { ViewEquipItemSmall } from './ViewEquipItemSmall';
import { ViewExTabBtn } from './ViewExTabBtn';
import { ViewExTabList } from './ViewExTabList';
import { ViewForceItem } from './ViewForceItem';
import { ViewForceItemS } from './ViewForceItemS';
import { ViewForceItemSS } from './ViewForceItemSS';
import { ViewGoods } from './ViewGoods';
import { ViewGoodsItem } from './ViewGoodsItem';
import { ViewGoodsItemSmall } from './ViewGoodsItemSmall';
import { ViewHeroAwakeItem } from './ViewHeroAwakeItem';
import { ViewHeroAwakeItemSmall } from './ViewHeroAwakeItemSmall';
import { ViewHeroImage } from './ViewHeroImage';
import { ViewHeroItem } from './ViewHeroItem';
import { ViewHeroItemMid } from './ViewHeroItemMid';
import { ViewHeroItemSmall } from './ViewHeroItemSmall';
import { ViewHeroKapai } from './ViewHeroKapai';
import { ViewHeroTitleItem } from './ViewHeroTitleItem';
import { ViewHeroView } from './ViewHeroView';
import { ViewItemIconSmall } from './ViewItemIconSmall';
import { ViewPlayerHeadItem } from './ViewPlayerHeadItem';
import { ViewPlayerHeadItemSmall } from './ViewPlayerHeadItemSmall';
import { ViewResourceBar } from './ViewResourceBar';
import { ViewSkilltem } from './ViewSkilltem';
import { ViewSkilltemSmall } from './ViewSkilltemSmall';
import { ViewSoldierItem } from './ViewSoldierItem';
import { ViewSoldierItemSmall } from './ViewSoldierItemSmall';
import { ViewTechItem } from './ViewTechItem';
import { ViewZombieItem } from './ViewZombieItem';

/** The class of each widget, by the name of its component in `content/ui/公用0组件`. */
const WIDGETS: Record<string, new () => Com> = {
    组件_公用_物品: ViewGoods,
    组件_公用_物品_小: ViewGoods,
    组件_公用_物品_名称: ViewGoods,
    组件_公用_物品_名称_小: ViewGoods,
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
    按钮_分页: ViewExTabBtn,
    按钮_分页_侧: ViewExTabBtn,
    组件_分页列表: ViewExTabList,
};

/** Lets the UI kit build the shared widgets as objects of their classes. */
export const FguiExtendMgr = {
    /** To be called before the first component is built. */
    initFguiExtend(): void {
        for (const [name, type] of Object.entries(WIDGETS)) UIPackage.register(`ui://公用0组件/${name}`, type);
    },
};
