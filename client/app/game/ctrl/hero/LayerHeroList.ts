/*
 * Lists the heroes of one job, or of all jobs, with the owned ones above a title and the others
 * below it. The chosen tab sets `type`, and updateView asks the model for both groups and passes
 * them as one row of entries to show. That compares them with `entries` and `looks` from the time
 * before, and redraws the whole list or just the places that differ. Changed records and a return
 * to the top run the same path. The tutorial's methods search the entries that are listed at the
 * moment.
 */
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { DI } from '#app/controller/DI';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

export class HeroList extends GameLayerProxy {
    static override readonly __cname = 'HeroList';
    getUIClass() {
        return LayerHeroList;
    }

    /** For the tutorial: a hero whom the player could have, and one with a skill to raise. */
    guide_getNotHeroCom(): Com | null {
        // Null while the layer isn't there, just as when no such hero is listed.
        return this.ui?.guide_getNotHeroCom() ?? null;
    }
    guide_getCanLevelUpSkillHeroCom(): Com | null {
        return this.ui?.guide_getCanLevelUpSkillHeroCom() ?? null;
    }
}

/** A hero, or the title of those whom the player hasn't got. */
type Entry = number | '未获得';

/**
 * The tab name becomes `type` through Number, so "0" is the value that stands for no filter, and
 * the one that `type` starts with.
 */
const ALL = { title: '全部', tabName: '0' };

/** Everybody whom the player has, and below them those whom he could have. Follows their records. */
export class LayerHeroList extends GameLayer.of('ui://英雄新/组件_英雄_列表') {
    static override readonly __cname = 'LayerHeroList';
    private type = 0;
    private entries: readonly Entry[] = [];
    /** What the entries showed when they were drawn last. */
    private looks: readonly string[] = [];

    override init(): void {
        const { com, list } = this;
        const jobs = DI.Ref.RefMgrheroJob.getRefAll().map(({ jobId, name }) => ({
            title: name,
            tabName: String(jobId),
        }));
        com.tm('组件_分页列表').init([ALL, ...jobs], ALL.tabName, this.turnTo, this);
        // The title and the heroes share one list, so the item to build is chosen by the entry: a
        // string gets the title's, a number the hero's. This has to stand before the first
        // updateView, which fills the list.
        list.initVirtualList(this, this.drawEntry, undefined, (_, entry: Entry) =>
            typeof entry === 'string' ? 'ui://英雄新/组件_英雄_列表_标题' : 'ui://英雄新/组件_英雄_列表_英雄',
        );
        followRecords(this, ['CmdHero', 'CmdFragment', 'CmdTitle', 'CmdItem', 'CmdRole'], this.updateView);
        this.updateView();
    }

    /** Much may have grown meanwhile. */
    override becomeTop(): void {
        this.updateView();
    }

    private get list(): List {
        return this.com.tm('list');
    }

    private turnTo(_: number, __: unknown, { tabName }: typeof ALL): void {
        this.type = Number(tabName);
        this.updateView();
        // Another job gives other entries, so the old scroll position would mean nothing.
        this.list.scrollTop();
    }

    private updateView(): void {
        const { com } = this;
        const { tlCmdHero, tlNotHero } = DI.ModelMgr.ModelHero.getTlHeroInfoByType(this.type);
        const own = tlCmdHero.map(({ resId }) => resId);
        // The title is there only if somebody follows it. Owned 101 and 102 with 205 still to get
        // give [101, 102, '未获得', 205]; without 205 it is [101, 102].
        this.show(tlNotHero.length ? [...own, '未获得', ...tlNotHero.map(({ resId }) => resId)] : own);
        // Both numbers count the chosen job only: in that example 2 of 3. The title isn't counted,
        // since the groups are measured and not the entries.
        com.tm('text_count')
            .setVar('own', tlCmdHero.length)
            .setVar('all', tlCmdHero.length + tlNotHero.length)
            .flushVars();
        com.tm('text_power').text = BigNum.shortNum(BigNum.sumToArray(tlCmdHero.map(({ infactPower }) => infactPower)));
    }

    /** While everybody stays in his place only those with something new are drawn. */
    private show(entries: readonly Entry[]): void {
        // The old looks are taken out here, before the field is overwritten below, or there would
        // be nothing to compare with.
        const { list, looks: before } = this;
        // Compared as joined text, so a hero who merely changes his place makes the lists differ
        // too: "101,102" isn't "102,101".
        const isSame = String(entries) === String(this.entries);
        this.entries = entries;
        this.looks = entries.map((entry) => (typeof entry === 'string' ? entry : looksOf(entry)));
        if (!isSame) {
            list.update(entries);
            return;
        }
        this.looks.forEach((looks, index) => {
            // The list is virtual and may have no item for a place out of view; such a place is
            // passed over. The title's look is its own text, so it doesn't differ here.
            const item = looks === before[index] ? undefined : list.itemOf(index);
            if (item) this.drawEntry(index, item, entries[index]!);
        });
    }

    // ---- heroes

    private drawEntry(_: number, item: Com, entry: Entry): void {
        if (typeof entry === 'string') item.tm('com_title').title = FW.G_W(entry);
        else this.drawHero(item, entry);
    }

    private drawHero(item: Com<'ui://英雄新/组件_英雄_列表_英雄'>, heroId: number): void {
        const { ModelHero } = DI.ModelMgr;
        const hero = DI.CacheMgr.getCmdHero(heroId);
        const card = item.tm('card');
        const canJoin = ModelHero.checkHeroCanActive(heroId);
        // Owning him comes first: he counts as recruitable only while the player hasn't got him.
        item.setSelectedPage('状态', hero ? '已拥有' : canJoin ? '可招募' : '未拥有');
        item.setSelectedPage('编队', ModelHero.checkIsHeroInTeam(heroId) ? '是' : '否');
        item.setSelectedPage('红点', ModelHero.checkHeroRed(heroId) ? '有' : '无');
        card.grayed = !hero && !canJoin;
        if (hero) {
            card.updateByCmdHero(hero);
            item.tm('text_power').text = BigNum.shortNum(hero.infactPower);
        } else {
            card.updateByRefId(heroId);
            // Fragments he has, out of those needed to compose him.
            const bar = item.tm('bar_fragment');
            bar.max = ModelHero.getComposeNumber(heroId);
            bar.value = ModelHero.getFragmentNumber(heroId);
        }
        if (canJoin) item.tmt('t0').play(undefined, -1);
        item.setClick(() => this.openHero(heroId), this);
    }

    /**
     * Looks up his state at the click and not at the drawing. An owned hero opens in full, one who
     * can be composed is requested at once, and anybody else opens in the details window. The
     * request isn't waited for; the list changes when the records do.
     */
    private openHero(heroId: number): void {
        const { CtrlHero } = DI.CtrlMgr;
        const { ModelHero } = DI.ModelMgr;
        if (DI.CacheMgr.getCmdHero(heroId)) CtrlHero.heroMain.load({ heroId });
        else if (ModelHero.checkHeroCanActive(heroId)) void ModelHero.requestHeroCompose(heroId);
        else CtrlHero.openLayerHeroInfo({ heroId });
    }

    // ---- for the tutorial

    /** The place of a hero, brought into view. Without an id it is one who has tactics. */
    guide_getHeroCom(heroId?: number): Com | null {
        if (heroId) return this.find((id) => id === heroId);
        // Besides having tactics he must be owned; the first such in the order of the list is
        // taken.
        return this.find((id) => {
            const hasTactics = !!DI.Ref.RefMgrhero.getRef('resId', id)?.strategys.length;
            return hasTactics && !!DI.CacheMgr.getCmdHero(id);
        });
    }
    guide_getNotHeroCom(): Com | null {
        return this.find((heroId) => !DI.CacheMgr.getCmdHero(heroId));
    }
    guide_getCanLevelUpSkillHeroCom(): Com | null {
        const { ModelHero } = DI.ModelMgr;
        return this.find((heroId) => !!DI.CacheMgr.getCmdHero(heroId) && ModelHero.checkHeroSkillRed(heroId));
    }

    /**
     * Finds the first listed hero who fits and skips the title. Heroes of other jobs aren't found
     * while a job is chosen.
     */
    private find(isMeant: (heroId: number) => boolean): Com | null {
        const index = this.entries.findIndex((entry) => typeof entry === 'number' && isMeant(entry));
        if (index < 0) return null;
        // Scrolling comes first, because a virtual list may have no item yet for a place out of
        // view.
        this.list.scrollToView(index);
        return this.list.itemOf(index) ?? null;
    }
}

/** All that a hero's place in the list shows. */
function looksOf(heroId: number): string {
    const { ModelHero } = DI.ModelMgr;
    // For a hero who isn't owned these are undefined, and join leaves their places empty.
    const { level, grade, evolute, infactPower, titleId = 0 } = DI.CacheMgr.getCmdHero(heroId) ?? {};
    // The id counts only while the title is active, so an expired one changes the look.
    const title = titleId > 0 && ModelHero.checkIsTitleActive(titleId) && titleId;
    const team = ModelHero.checkIsHeroInTeam(heroId);
    // An owned hero shows no fragments, so 0 stands for them and gaining some doesn't redraw him.
    const fragments = level ? 0 : ModelHero.getFragmentNumber(heroId);
    // Whatever drawHero comes to show has to be reflected here, or its change won't be drawn while
    // the order stays. Level 10, grade 2, power 5000, in a team, without title or badge, gives "10
    // 2 false 5000 false true 0 false".
    return [level, grade, evolute, infactPower, title, team, fragments, ModelHero.checkHeroRed(heroId)].join(' ');
}
