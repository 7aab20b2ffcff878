import { ResourceMgr } from '#engine/ResourceMgr';
import { ViewExtend } from '#framework/fgui/ViewExtend';
import type { Color } from '#platform/ui/color';
import type { Loader } from '#platform/ui/Loader';
import type { Text } from '#platform/ui/text/Text';
import { DI } from '#app/controller/DI';
import { GoodsType, wholeOf } from '#app/ref/goodsRules';
import { FguiExtendUtil } from './FguiExtendUtil';
import { FrameLight } from './FrameLight';

export type Count = number | string | null | undefined;

const BLACK_GOLD = 6;

/**
 * The slot of one piece of goods: its picture in a frame of its quality, how many there are, and on a tap what it is.
 * Subclasses know what else their kind of goods shows.
 */
export class ViewItemBase extends ViewExtend {
    static override readonly __cname: string = 'ViewItemBase';

    /** The goods shown last; of a fragment or an awakening their own id. */
    refId = 0;
    /** It shows the small pictures of the tables. */
    protected readonly isSmall: boolean = false;
    private hasTips = false;
    private readonly light = new FrameLight(this, '节点_品质特效');

    getGoodsType(refId: number): GoodsType {
        return DI.Ref.getGoodsType(refId);
    }

    /** Shows goods of any kind as their table describes them. */
    updateByRefId(refId: number, count?: Count, quality = DI.Ref.getRefQualityById(refId)): void {
        this.begin(refId);
        const frame = this.frameOf(quality);
        const icon = this.isSmall ? DI.Ref.getRefSmallIconById(refId) : DI.Ref.getRefBigIconById(refId);
        const mark = this.isSmall ? frame.smallFragmentIconBg : frame.fragmentIconBg;
        this.setItemQuick(this.isSmall ? frame.smallIconBg : frame.iconBg, icon, count);
        this.setIconFragment(this.isFragment() ? mark : '');
    }

    /** The number of a record stands for the count unless another is given. */
    updateByCmdX(record: { resId: number; number?: number | string }, count: Count = record.number): void {
        this.updateByRefId(record.resId, count);
    }

    /** Qualities without a row of their own look like the plainest. */
    protected frameOf(quality: number) {
        const { RefMgrresitemquality } = DI.Ref;
        return RefMgrresitemquality.getRef('quality', quality) ?? RefMgrresitemquality.getRefAll()[0]!;
    }

    private isFragment(): boolean {
        const type = this.getGoodsType(this.refId);
        if (type === GoodsType.item) return !!DI.Ref.RefMgritem.getRef('resId', this.refId)?.isFragment;
        return type === GoodsType.buildFragment || type === GoodsType.skillFragment;
    }

    // ---- its parts

    /** Undoes what only some goods, or some owners, do to a slot. Each update sets the pictures and texts itself. */
    protected begin(refId: number): void {
        this.refId = refId;
        for (const controller of this.controllers) controller.restore();
        const label = this.getNumText();
        if (label) label.visible = true;
    }

    /** Forgets all that it showed. */
    override resetItem(): void {
        this.begin(0);
        this.setItemQuick('', '');
        this.setIconFragment('');
        this.removeItemEffect();
    }

    setItemQuick(backgroundPath: string, iconPath: string, count?: Count, levelText = ''): void {
        this.setIconBg(backgroundPath);
        this.setIcon(iconPath);
        this.setCount(count);
        this.setLevel(levelText);
    }

    setIconBg(path: string): void {
        this.setPicture('icon_quality', path);
    }
    setIcon(path: string): void {
        this.setPicture('icon', path);
    }
    /** The mark that lies over fragments. */
    setIconFragment(path: string): void {
        this.setPicture('icon_fragment', path);
    }
    private setPicture(name: string, path: string): void {
        const loader = this.tmone<Loader | undefined>(name);
        if (loader) loader.url = ResourceMgr.handlePath(path);
    }

    protected setCount(count: Count): void {
        const label = this.getNumText();
        if (label) label.text = String(count ?? '');
    }
    hideCount(): void {
        const label = this.getNumText();
        if (label) label.visible = false;
    }
    private getNumText(): Text | undefined {
        return this.tmone('text_num') ?? this.tmone('text_num_imgfont');
    }

    getLevelStr(level?: number): string {
        return level ? `LV.${level}` : '';
    }
    setLevel(text: string): void {
        const label = this.tmone<Text | undefined>('text_level');
        if (label) label.text = text;
    }
    hideLv(): void {
        this.setLevel('');
    }

    setName(text?: string | null, color?: Color): void {
        FguiExtendUtil.setName(this, text, color);
    }
    setNameColor(color?: Color): void {
        FguiExtendUtil.setNameColor(this, color);
    }

    // ---- tips

    /** Whether a tap tells what the goods are. */
    get showTips(): boolean {
        return this.hasTips;
    }
    set showTips(on: boolean) {
        this.hasTips = on;
        if (on) this.setClick(this.onShowPanelItemUse, this);
        else this.removeClick();
    }

    onShowPanelItemUse(): void {
        const { refId } = this;
        if (!refId) return;
        const { CtrlHero, CtrlEquip, CtrlBag } = DI.CtrlMgr;
        const numStr = this.getNumText()?.text ?? '';
        const equipId = DI.Ref.RefMgritem.getRef('resId', refId)?.showEquipId;
        switch (this.getGoodsType(refId)) {
            case GoodsType.heroAwake:
                return CtrlHero.openLayerHeroInfo({ heroId: wholeOf(refId, DI.Ref), evolute: true });
            case GoodsType.hero:
                return CtrlHero.openLayerHeroInfo({ heroId: refId });
            case GoodsType.equip:
                return CtrlEquip.openLayerEquipInfo(refId);
            case GoodsType.skill:
            case GoodsType.skillFragment:
                return CtrlBag.showSkillInfo({ resId: refId, numStr });
            default:
                if (equipId) return CtrlEquip.openLayerEquipInfo(equipId);
                return CtrlBag.showItmeTips({ resId: refId, number: Number(numStr) || 0, numStr });
        }
    }

    // ---- the light around rare goods

    isRedHero(refId: number): boolean {
        return DI.ModelMgr.ModelHero.isPayHero(refId);
    }

    /** Puts a light around the frame; `isCard`: around the card of a hero. */
    async addItemEffect(quality?: number, isCard = false): Promise<void> {
        await this.light.show(lightOf(this.isRedHero(this.refId), quality, isCard));
    }
    removeItemEffect(): void {
        this.light.hide();
    }

    override doBeforeRemoveChild(): void {
        super.doBeforeRemoveChild();
        this.removeItemEffect();
    }
}

function lightOf(isLimited: boolean, quality: number | undefined, isCard: boolean): string {
    if (isLimited) return `ui://特效_限定英雄框/组件_特效_限定英雄框${isCard ? '' : '_头像'}`;
    if (quality !== BLACK_GOLD) return 'ui://特效_道具框_红/组件_特效_道具框_红';
    return isCard ? 'ui://特效_卡牌框_黑金/组件_特效_卡牌框_黑金' : 'ui://特效_道具框_黑金/组件_特效_道具框_黑金';
}
