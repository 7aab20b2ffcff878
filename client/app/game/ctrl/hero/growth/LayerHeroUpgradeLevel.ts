/*
 * Spends experience books on a hero, chosen in one of three ways: a single book, enough for the
 * next level, or enough for the highest level allowed. All three check that no request is under
 * way and that he can still rise, then meet in levelUp, which sends the request and starts the
 * bar's run from the values it noted beforehand. Changed hero and item records redraw the panel,
 * but the level and the bar are left alone while the run lasts.
 */
import { FW } from '#framework/FW';
import type { FrameTimer } from '#framework/base/FrameTimer';
import type { Com } from '#platform/ui/Com';
import type { CmdHero, CmdHeroLevelUp } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { itemType } from '#app/generated/refGen/RefEnum';
import { RequestHeroLevelUp } from '#app/generated/requestMsg/RequestHeroMsg';
import { TimeUtil } from '#app/utils/TimeUtil';
import { highestLevel } from '#app/game/model/hero/heroRules';
import { type Book, booksForLevel, booksForLevels } from '#app/game/model/hero/levelUpRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

interface LevelUpParams {
    heroId: number;
}

const BUTTONS = [1, 2, 3, 4];
/** A button that is held down uses a book each time this has passed. */
const USE_TIME = 200;
/** The bar runs through what a hero has learned in so many frames. */
const FRAMES = 30;

/** Feeds books to a hero: one by one, for the next level, or up to the highest that the player's rank allows. */
export class LayerHeroUpgradeLevel extends GamePanel.of('ui://英雄新/组件_英雄_升级')<LevelUpParams> {
    static override readonly __cname = 'LayerHeroUpgradeLevel';
    private heroId = 0;
    private isRequesting = false;
    /**
     * Starts one interval in the past, so the first use passes even if the clock reads 0.
     */
    private lastUse = -USE_TIME;
    /**
     * Set while the bar is running; updateView takes it as the sign to leave the bar alone.
     */
    private run: FrameTimer | undefined;

    /** The hero above stays bright. */
    override getHasBackground(): boolean {
        return false;
    }

    override init({ heroId }: LevelUpParams): void {
        const { com } = this;
        this.heroId = heroId;
        com.tm('upgrade.list_item').init(this, this.renderListItem);
        for (const at of BUTTONS) com.tm(`upgrade.按钮_使用${at}`).setLongPress(() => this.onClickItem(at), this);
        com.tm('btn_upgrade').setLongPress(this.nextLevelUp, this);
        com.tm('btn_max').setClick(this.onButtonClick, this);
        followRecords(this, ['CmdHero', 'CmdItem'], this.updateView);
        this.updateView();
    }

    protected override get leastWidth(): number {
        return 1280;
    }

    private get hero(): CmdHero {
        return DI.CacheMgr.getCmdHero(this.heroId)!;
    }
    /**
     * Worked out at each read, so a change of rank counts while the panel is open.
     */
    private get cap(): number {
        return highestLevel(DI.CtrlMgr.CtrlMilitaryRank, DI.Ref);
    }
    /**
     * Built anew at each read with the numbers now in the bag. The order is that of the item
     * table, and the numbered buttons rely on it: button 1 uses the first book.
     */
    private get books(): Book[] {
        return DI.Ref.RefMgritem.getTlRef('type', itemType.heroExp)!.map(({ resId, effects }) => ({
            resId,
            exp: Number(effects[0]!.number),
            number: DI.ModelMgr.ModelBag.getBagItemNum(resId),
        }));
    }

    private updateView(): void {
        const { com, books } = this;
        // While the bar runs it tells of the change itself.
        if (!this.run) this.showLevel(this.hero.level, this.hero.exp);
        com.tm('upgrade.list_item').update(books);
        com.tm('btn_upgrade').grayed = books.every(({ number }) => !number);
    }

    private showLevel(level: number, exp: number): void {
        const upgrade = this.com.tm('upgrade');
        // Beyond the last level this is 0, and the experience text is then left blank.
        const need = expFor(level + 1);
        const bar = upgrade.tm('进度条_经验');
        bar.max = need;
        bar.value = exp;
        const light = bar.tm('bar');
        light.setSelectedPage('播放', exp > 0 ? '是' : '否');
        // During a run this method is called frame after frame; without the check for playing, the
        // motion would start over each time.
        if (exp > 0 && !light.tmt('t0').playing) light.tmt('t0').play(undefined, -1);
        upgrade.tm('level').setVar('level', level).setVar('maxLevel', this.cap).flushVars();
        upgrade.tm('文本_经验值').text = need ? `${exp}/${need}` : '';
    }

    private renderListItem(
        _: number,
        item: Com<'ui://英雄新/组件_英雄_升级_道具'>,
        { resId, exp, number }: Book,
    ): void {
        const row = DI.Ref.RefMgritem.getRef('resId', resId)!;
        const goods = item.tm('com_item');
        goods.showTips = true;
        goods.updateByRefId(resId, number);
        item.title = row.name;
        item.tm('number').text = `+${exp}`;
        item.setSelectedPage('c_quality', String(row.quality));
    }

    // ---- books

    private onClickItem(at: number): void {
        const now = TimeUtil.LocalNow();
        // With a use at 1000, a call at 1150 is dropped and one at 1200 goes through, unless a
        // request is still open.
        if (this.isRequesting || now - this.lastUse < USE_TIME) return;
        // Noted before canRise is asked, so a button held down at the highest level does not bring
        // up the tip faster than USE_TIME allows.
        this.lastUse = now;
        const book = this.books[at - 1];
        if (this.canRise() && book?.number) void this.levelUp([{ itemResId: book.resId, itemNumber: 1 }]);
    }

    /** One more level. */
    private nextLevelUp(): void {
        if (this.isRequesting || !this.canRise()) return;
        const { level, exp } = this.hero;
        // What he has already learned is taken off: with 120 of 500, books for 380 are looked for.
        const chosen = booksForLevel(this.books, expFor(level + 1) - exp);
        if (chosen.length) void this.levelUp(chosen);
        else DI.showTip(FW.G_W('道具不足！'));
    }

    /** As high as it goes. */
    private onButtonClick(): void {
        if (this.isRequesting || !this.canRise()) return;
        // Starts below zero by what he has, then adds the price of the levels up to the cap. At
        // level 3 with 50, a cap of 5 and prices of 100 and 200, the need is 250.
        let need = -this.hero.exp;
        for (let level = this.hero.level + 1; level <= this.cap; level++) need += expFor(level);
        const chosen = booksForLevels(this.books, need);
        if (chosen.length) void this.levelUp(chosen);
        else DI.showTip(FW.G_W('道具不足！'));
    }

    /**
     * Shows the reason itself when he cannot rise, so a caller just stops.
     */
    private canRise(): boolean {
        if (this.hero.level < this.cap) return true;
        const isHighest = DI.ModelMgr.ModelRole.checkIsMilitaryRankMax();
        DI.showTip(FW.G_W(isHighest ? '已经满级' : '解锁军衔特权可提升等级上限'));
        return false;
    }

    private async levelUp(cmdHeroLevelUp: CmdHeroLevelUp[]): Promise<void> {
        const { heroId, books } = this;
        // Noted before the request, since the cached hero may have changed by the time the reply
        // is here and the bar has to start from the old values.
        const { level, exp } = this.hero;
        this.isRequesting = true;
        const reply = await this.ask(RequestHeroLevelUp, { heroId, cmdHeroLevelUp });
        this.isRequesting = false;
        if (!reply) return;
        FW.playSound('upgrade');
        // Two books of 100 and one of 500 make 700. The list must not be empty, because the sum
        // below has no starting value; the callers see to that.
        const learned = cmdHeroLevelUp.map(
            ({ itemResId, itemNumber }) => itemNumber * books.find(({ resId }) => resId === itemResId)!.exp,
        );
        this.levelUpGradeEffect(
            level,
            exp,
            learned.reduce((sum, one) => sum + one),
        );
        DI.CtrlMgr.CtrlTip.showHeroPowerAddTips(reply.infactPower ?? '');
    }

    /** The bar runs from where the hero was, level by level; what he has reached is shown when it stops. */
    private levelUpGradeEffect(from: number, exp: number, learned: number): void {
        // A second level-up may arrive while the bar is still running; the old run has to end, or
        // both would draw.
        this.stopRun();
        // Rounded down: 700 gives 23 a frame. The rest is not lost, because the last frame shows
        // the hero's real values. With less than 30 learned, the bar stands still until then.
        const step = Math.floor(learned / FRAMES);
        let [level, shown, frame] = [from, exp, 0];
        this.run = this.toolSet.addUpdateFrame(() => {
            if (++frame >= FRAMES) {
                // The run has to be cleared before updateView, which would otherwise skip the
                // level and the bar.
                this.stopRun();
                this.updateView();
                return;
            }
            shown += step;
            // A frame climbs one level at most, and the bar starts again from 0. Levels not
            // reached by the last frame are made up by updateView.
            if (shown >= expFor(level + 1) && level < this.hero.level) {
                shown = 0;
                level++;
                this.com.tm('upgrade').tmt('t0').play();
            }
            // On the level he has reached, the bar is held at his real experience and does not run
            // past it.
            this.showLevel(level, level < this.hero.level ? shown : Math.min(shown, this.hero.exp));
        });
    }
    private stopRun(): void {
        this.toolSet.stopUpdateFrame(this.run);
        this.run = undefined;
    }
}

/** The experience that leads to a level; 0 beyond the last. */
const expFor = (level: number): number => DI.Ref.RefMgrheroLevel.getRef('level', level)?.exp ?? 0;

export const HeroUpgradeLevel = GamePanelProxy.of('HeroUpgradeLevel', LayerHeroUpgradeLevel);
