/*
 * Draws a hero as a card. Every update runs into updateByRefId, which needs both the hero's row
 * and a quality row and otherwise clears the card. Awakened heroes borrow the row of quality 5 for
 * background and name colour. The title isn't among the arguments: it is read from the cached hero
 * of the same id.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { awakenedName } from '#app/game/uiBase/awakenedName';
import { showGrade } from './heroStars';
import { ViewItemBase } from '../ViewItemBase';
import type { ViewHeroTitleItem } from './ViewHeroTitleItem';

const AWAKENED = 5;
const BLACK_GOLD = 6;
/** Names are written on paper. */
const INK = '#000000';

/** A hero as a card. */
export class ViewHeroKapai extends ViewItemBase {
    static override readonly __cname = 'ViewHeroKapai';

    /**
     * The second argument is the level here, not a count as in ViewHeroItem, so calls can't be
     * carried over from one to the other.
     */
    override updateByRefId(heroId: number, level?: number, grade = 0, evolute?: boolean): void {
        const hero = DI.Ref.RefMgrhero.getRef('resId', heroId);
        const quality = DI.Ref.RefMgrresheroquality.getRef('quality', evolute ? AWAKENED : (hero?.quality ?? 0));
        if (!hero || !quality) return this.resetItem();
        this.begin(heroId);
        this.setItemQuick(quality.kapaiIconBg, hero.iconKapai, '', this.getLevelStr(level));
        if (evolute) this.setName(awakenedName(hero.name), quality.color);
        else this.setName(hero.name, INK);
        this.setSelectedPage('c_type', String(hero.type));
        showGrade(this.tmone<Com>('star'), grade);
        this.showTitle(heroId);
        this.isShowLimit(heroId);
        // The row chosen above decides, so an awakened hero of quality 6 counts as 5 here and is
        // lit only if isRedHero says so. The light is that of 6 in either case.
        if (quality.quality === BLACK_GOLD || this.isRedHero(heroId)) void this.addItemEffect(BLACK_GOLD, true);
        else this.removeItemEffect();
    }

    override updateByCmdX(cmdHero: CmdHero): void {
        this.updateByCmdHero(cmdHero);
    }
    updateByCmdHero(cmdHero: CmdHero): void {
        this.updateByCmdHeroEvo(cmdHero, cmdHero.evolute);
    }
    /**
     * The evolute passed in wins over the record's own, so a card can show the hero in the other
     * state.
     */
    updateByCmdHeroEvo({ resId, level, grade }: CmdHero, evolute: boolean): void {
        this.updateByRefId(resId, level, grade, evolute);
    }

    /** The title that the player's own hero wears. */
    private showTitle(heroId: number): void {
        const titleId = DI.CacheMgr.getCmdHero(heroId)?.titleId ?? 0;
        if (titleId <= 0 || !DI.ModelMgr.ModelHero.checkIsTitleActive(titleId)) return;
        this.setSelectedPage('称号', '有');
        this.tmone<ViewHeroTitleItem>('组件_英雄称号').updateByRefId(titleId);
    }
    hideTitle(): void {
        this.setSelectedPage('称号', '无');
    }

    isShowLimit(heroId: number): void {
        this.setSelectedPage('限定', DI.ModelMgr.ModelHero.isPayHero(heroId) ? '是' : '否');
    }

    override resetItem(): void {
        super.resetItem();
        this.setName('');
        showGrade(this.tmone<Com>('star'));
    }
}
