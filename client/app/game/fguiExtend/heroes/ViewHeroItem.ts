/*
 * Draws one hero cell from an id or a server record. Every update ends in updateByRefId, which
 * looks the hero up, fills frame and picture through the base class and chooses between two
 * lights, that of the quality and that of the awakened. The awakened state goes on last because it
 * replaces the frame drawn before. Stars go their own way: they change only when a grade is passed
 * or updateStar is called.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GoodsType, wholeOf } from '#app/ref/goodsRules';
import { FrameLight } from '../FrameLight';
import { showGrade } from './heroStars';
import { type Count, ViewItemBase } from '../ViewItemBase';

/** From this quality on a light runs around the frame; awakened heroes have its colour. */
const RARE = 5;

/** A hero or fragments of one: his head with level, job, stars, and the sign of those who have awakened. */
export class ViewHeroItem extends ViewItemBase {
    static override readonly __cname: string = 'ViewHeroItem';

    /** False: no light runs around the frame, whatever the quality. */
    isShowEffect = true;
    private readonly awakenedLight = new FrameLight(this, '节点_觉醒特效');

    override updateByRefId(refId: number, count?: Count, level?: number, grade?: number, evolute?: boolean): void {
        const type = this.getGoodsType(refId);
        // For fragments the row is looked up by the id that wholeOf gives, while begin still gets
        // the id that was passed in. Without a row the cell is cleared.
        const hero = DI.Ref.RefMgrhero.getRef('resId', wholeOf(refId, DI.Ref));
        if (!hero) return this.resetItem();
        this.begin(refId);
        const frame = this.frameOf(hero.quality);
        const mark = this.isSmall ? frame.smallFragmentIconBg : frame.fragmentIconBg;
        if (this.isSmall) this.setItemQuick(frame.smallIconBg, hero.smallIcon, count);
        else this.setItemQuick(frame.iconBg, hero.icon, count, this.getLevelStr(level));
        this.setIconFragment(type === GoodsType.heroFragment ? mark : '');
        this.setSelectedIndex('c_type', this.isSmall ? 0 : hero.type);
        // An undefined grade leaves the strip as it was; 0 does redraw it, as grade 0.
        if (grade !== undefined) this.updateStar(undefined, grade);
        if (hero.quality >= RARE && !evolute && this.isShowEffect) void this.addItemEffect(hero.quality);
        else this.removeItemEffect();
        // Has to come after setItemQuick: an awakened hero of quality 6 first gets the frame of 6,
        // and here that of 5 over it.
        this.setIsEvolute(evolute);
    }
    updateByRefId2(refId: number, level?: number): void {
        this.updateByRefId(refId, undefined, level);
    }
    updateByRefId3(refId: number, evolute?: boolean): void {
        this.updateByRefId(refId, undefined, undefined, undefined, evolute);
    }

    /**
     * The level falls back on the record's own. The grade isn't handed on, so whoever wants the
     * record's stars calls updateStar as well.
     */
    override updateByCmdX(
        cmdHero: Pick<CmdHero, 'resId'> & Partial<CmdHero>,
        count?: Count,
        level = cmdHero.level,
    ): void {
        this.updateByRefId(cmdHero.resId, count, level, undefined, cmdHero.evolute);
    }
    updateByCmdX2(cmdHero: Pick<CmdHero, 'resId'> & Partial<CmdHero>, level?: number): void {
        this.updateByCmdX(cmdHero, undefined, level);
    }

    /**
     * Unknown qualities get the first row of the table, which therefore must not be empty.
     */
    protected override frameOf(quality: number) {
        const { RefMgrresheroquality } = DI.Ref;
        return RefMgrresheroquality.getRef('quality', quality) ?? RefMgrresheroquality.getRefAll()[0]!;
    }

    /**
     * A grade of 0 counts as not given: with 0 and a record of grade 7 the strip shows 7. Cells
     * without a strip are passed over.
     */
    updateStar(cmdHero: CmdHero | undefined, grade?: number): void {
        const strip = this.tmone<Com | undefined>('star');
        if (!strip) return;
        this.setSelectedPage('star', 'yes');
        showGrade(strip, grade || cmdHero?.grade);
    }
    hideStar(): void {
        this.setSelectedPage('star', 'no');
    }

    /** Shows the hero as one who has awakened, or not. */
    setIsEvolute(evolute?: boolean): void {
        this.setSelectedPage('神将', evolute ? '是' : '否');
        if (!evolute) return this.removeEvoluteEffect();
        this.removeItemEffect();
        const frame = this.frameOf(RARE);
        this.setIconBg(this.isSmall ? frame.smallIconBg : frame.iconBg);
        void this.addEvoluteEffect();
    }
    async addEvoluteEffect(): Promise<void> {
        await this.awakenedLight.show('ui://特效_觉醒框/组件_特效_觉醒框');
    }
    removeEvoluteEffect(): void {
        this.awakenedLight.hide();
    }

    override resetItem(): void {
        super.resetItem();
        this.removeEvoluteEffect();
    }
    override doBeforeRemoveChild(): void {
        super.doBeforeRemoveChild();
        this.removeEvoluteEffect();
    }
}
