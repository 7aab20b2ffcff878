import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import type { Text } from '#platform/ui/text/Text';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { awakenedName } from '#app/game/uiBase/awakenedName';
import { showGrade } from './heroStars';
import type { ViewHeroImage } from './ViewHeroImage';
import { ViewItemBase } from '../ViewItemBase';

const AWAKENED = 5;
/** What stands behind the name begins here, and gives way to longer names. */
const BEHIND_NAME = 238;
const NAME_WIDTH = 124;
const GAP = 2;
const JOBS: Record<number, string> = { 1: '参谋', 2: '军事', 3: '全能' };

/** A hero in full, with name, level, job and stars. */
export class ViewHeroView extends ViewItemBase {
    static override readonly __cname = 'ViewHeroView';
    /** The hero whose picture is shown: it isn't loaded again for him. */
    private _oldResId = 0;

    override updateByRefId(heroId: number, level?: number, grade = 0, evolute?: boolean): void {
        const hero = DI.Ref.RefMgrhero.getRef('resId', heroId);
        if (!hero) return this.resetItem();
        if (heroId !== this._oldResId) this.tmone<ViewHeroImage>('组件_英雄展示').updateByRefId(heroId, true);
        this.begin(heroId);
        this._oldResId = heroId;
        this.setSelectedPage('c_type', String(hero.type));
        this.setSelectedPage('c_quality', String(hero.quality));
        this.showHeroOccupationTex(hero.type);
        this.setLevel(this.getLevelStr(level));
        const name = evolute ? awakenedName(hero.name) : hero.name;
        const color = DI.Ref.RefMgrresheroquality.getRef('quality', evolute ? AWAKENED : hero.quality)?.color;
        this.setName(name, color);
        this.makeRoomForName();
        showGrade(this.tmone<Com>('star'), grade);
    }

    override updateByCmdX(cmdHero: CmdHero): void {
        this.updateByCmdHero(cmdHero);
    }
    updateByCmdHero({ resId, level, grade }: CmdHero): void {
        this.updateByRefId(resId, level, grade);
    }

    showHeroOccupationTex(type: number): void {
        this.tmone<Text>('occupation_tex').text = FW.G_W(JOBS[type] ?? '');
    }

    private makeRoomForName(): void {
        const excess = Math.max(0, this.tmone<Text>('text_name').width - NAME_WIDTH + GAP);
        for (const name of ['按钮_克制', 'occupationinfo_group']) this.tmone<Obj>(name).x = BEHIND_NAME + excess;
    }

    /** Explains which job beats which, on the open screen of the player's heroes. */
    showOccupationInfo(): void {
        DI.CtrlMgr.CtrlHero.heroMain?.ui?.showOccupationInfo();
    }

    /** Handlers last as long as the stay in a parent. */
    override initByAddChild(): void {
        super.initByAddChild();
        this.tmone<Com>('按钮_克制').setClick(this.showOccupationInfo, this);
    }
}
