/*
 * Lets the player arrange his heroes against one rival and then fight him or sweep him aside. The
 * parameters of the challenge stay in proxy.initParams, and the methods read the rival, the places
 * and the number of open slots from there. A fight sends the line-up to the server, gathers the
 * data for the result, closes the window and starts the replay. However the window is left, exit
 * has the ladder asked for anew.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { CtrlBattle } from '#battle/CtrlBattle';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { RequestCompeteBattle, RequestCompeteSweep } from '#app/generated/requestMsg/RequestCompeteMsg';
import type { HeroChange } from '#app/game/ctrl/lineUp/LayerChangeHero';
import { LayerLineUp } from '#app/game/ctrl/lineUp/LayerLineUp';
import type { LineUpHero } from '#app/game/ctrl/lineUp/showLineUp';
import { neutralPower } from '#app/game/model/duplicateArena/ladderRules';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { ChallengeParams, ChallengeResult } from './challengeParams';
import { saveBattleList } from './lastLineUp';

/** Places that nobody has to earn. */
const FREE = 3;

/** The player's line-up for the ladder: the higher his rank, the more heroes he may send. */
export class LayerDuplicateArenaSelectHero extends LayerLineUp<ChallengeParams> {
    static override readonly __cname = 'LayerDuplicateArenaSelectHero';
    /**
     * Declares the narrower type without creating a field, so the proxy that the base class works
     * with is not overwritten.
     */
    declare proxy: DuplicateArenaSelectHero;

    override init({ tlHeroResId, isSweep }: ChallengeParams): void {
        this.com.setSelectedPage('扫荡', isSweep ? '是' : '否');
        this.com.tm('按钮_扫荡').setClick(this.sweep, this);
        // The list was saved after an earlier fight, so ids of heroes that the player does not
        // have are dropped.
        this.showLineUps(tlHeroResId.filter((id) => DI.CacheMgr.getCmdHero(id)));
    }

    protected override get open(): number {
        return this.proxy.initParams.maxSelectHeroSum;
    }

    getEnemyDataList(): LineUpHero[] {
        return this.proxy.initParams.tlEnemys.flatMap((enemy, i) => {
            // A player's heroes are cut to the places that are open here: with 4 open places and 6
            // heroes, the first 4 are shown. Neutral armies, given as numbers, are not cut.
            if (typeof enemy !== 'number') return i < this.open ? enemy : [];
            const { heroResId, heroLevel, heroGrade } = DI.Ref.RefMgrarmy.getRef('id', enemy)!;
            const infactPower = String(neutralPower([enemy], DI.Ref));
            return { resId: heroResId, level: heroLevel, grade: heroGrade, infactPower };
        });
    }

    override tipsText(index: number): string {
        if (index < this.open) return FW.G_W('上阵英雄不足');
        // The config lists the ranks for the places after the free ones, so index 3 reads entry 0
        // and index 5 entry 2. If no rank is found there, the text stays empty.
        const rank = DI.Ref.RefMgrcompeteConfig.getRef('key', 'military').value[index - FREE];
        const name = DI.Ref.RefMgrmilitaryRank.getRef('id', rank ?? 0)?.name;
        return name ? StringUtil.format(FW.G_W('军衔到达{0}解锁'), name) : '';
    }

    protected openChange(change: HeroChange): void {
        void DI.CtrlMgr.getCtrlDuplicateArena((arena) => arena.duplicateArenaChangeHero.load(change));
    }

    // ---- the fight

    protected async fight(battle: CtrlBattle): Promise<void> {
        // Empty places are falsy and drop out, so the server gets just the heroes, in their order.
        // The battle controller comes in as an argument and is therefore there before the request
        // uses up a try.
        const tlHeroResId = this.lineUp.filter(Boolean);
        const { rankIng, myRank: myRanking, rivalName, tlEnemys } = this.proxy.initParams;
        if (!tlHeroResId.length) return DI.showTip(FW.G_W('上阵英雄不能为空'));
        // Saved before the request, so the line-up is remembered even if the fight does not come
        // about.
        saveBattleList(tlHeroResId);
        // Takes the rival's list whole, not the one that getEnemyDataList cuts for display.
        // Neutral armies go by their own ids, heroes by resId.
        const tlEnemyResId = tlEnemys.map((enemy) => (typeof enemy === 'number' ? enemy : enemy.resId));
        const reply = await this.ask(RequestCompeteBattle, { tlHeroResId, rankIng, tlEnemyResId, myRanking });
        if (!reply) return;
        // The place went to somebody else meanwhile. The window closes, since its rival is out of
        // date, and exit brings the new list.
        if (reply.isChange || !reply.competeBattleInfo) {
            DI.showTip(FW.G_W('该玩家排名已发生变化！'));
            return this.unload();
        }
        // Put together before unload, because getEnemyDataList still reads the parameters of this
        // window. The result layer gets this object back after the replay.
        const result: ChallengeResult = {
            competeBattleInfo: reply.competeBattleInfo,
            tlHeroResId,
            enemyRankIng: rankIng,
            rivalName,
            heroes: tlHeroResId.map((id) => DI.CacheMgr.getCmdHero(id)!),
            enemies: this.getEnemyDataList(),
        };
        this.unload();
        battle.showBattle(enumBattleType.duplicateArena, reply.tlCmdBattleWrap, { ...result });
    }

    private async sweep(): Promise<void> {
        const reply = await this.ask(RequestCompeteSweep, { Ranking: this.proxy.initParams.rankIng });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        this.unload();
    }

    /** The list behind it shows what has changed meanwhile. */
    override exit(params: ChallengeParams): void {
        super.exit(params);
        // The ladder may be closed by now, in which case there is no ui and nothing to refresh.
        void DI.CtrlMgr.getCtrlDuplicateArena(({ duplicateArenaMain }) => void duplicateArenaMain.ui?.askAnew());
    }
}

/** The tutorial asks it for the button that begins the fight. */
export class DuplicateArenaSelectHero extends GameLayerProxy<ChallengeParams> {
    static override readonly __cname = 'DuplicateArenaSelectHero';
    getUIClass() {
        return LayerDuplicateArenaSelectHero;
    }

    guide_challenge(): Com | null {
        return this.ui?.com.tm('按钮_挑战') ?? null;
    }
}
