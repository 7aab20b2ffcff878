import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { RequestCompeteBattle, RequestCompeteSweep } from '#app/generated/requestMsg/RequestCompeteMsg';
import { letDrag, type LineUpHero, type LineUpRow, showPlace } from '#app/game/ctrl/lineUp/showLineUp';
import { neutralPower } from '#app/game/model/duplicateArena/ladderRules';
import { inLineUpOrder } from '#app/game/model/hero/lineUpRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { ChallengeParams, ChallengeResult } from './challengeParams';
import { saveBattleList } from './lastLineUp';

const PLACES = 5;
/** Places that nobody has to earn. */
const FREE = 3;

/** The player's line-up against his rival's. He moves his heroes with the finger, changes them, and begins. */
export class LayerDuplicateArenaSelectHero extends GameLayer.of('ui://竞技场/组件_竞技场_布阵')<ChallengeParams> {
    static override readonly __cname = 'LayerDuplicateArenaSelectHero';
    declare proxy: DuplicateArenaSelectHero;
    /** Hero ids by place; 0 where nobody stands. */
    private lineUp: number[] = [];

    override init({ tlHeroResId, maxSelectHeroSum, isSweep }: ChallengeParams): void {
        const { com } = this;
        const last = tlHeroResId.filter((id) => DI.CacheMgr.getCmdHero(id));
        // Whoever has never chosen sends his strongest.
        const heroes = last.length ? last : this.strongest();
        this.lineUp = Array.from({ length: PLACES }, (_, i) => (i < maxSelectHeroSum ? (heroes[i] ?? 0) : 0));
        com.tm('list_left').init(this, this.renderListItem_left, this.change);
        com.tm('list_right').init(this, this.renderListItem_right);
        com.setSelectedPage('扫荡', isSweep ? '是' : '否');
        com.tm('按钮_挑战').setClick(this.fight, this);
        com.tm('按钮_扫荡').setClick(this.sweep, this);
        this.updateLeftList();
        this.updateRightList();
    }

    private readonly strongest = (): number[] =>
        inLineUpOrder(DI.CacheMgr.getTlCmdHero(), []).map(({ resId }) => resId);

    private get heroes(): number[] {
        return this.lineUp.filter(Boolean);
    }

    private updateLeftList(): void {
        const text = FW.G_W('我方部队{0}/{1}');
        const { maxSelectHeroSum } = this.proxy.initParams;
        this.com.tm('文本_我方部队').text = StringUtil.format(text, this.heroes.length, maxSelectHeroSum);
        this.com.tm('list_left').update(this.lineUp);
    }

    updateRightList(): void {
        const enemies = this.getEnemyDataList();
        const text = FW.G_W('敌方部队{0}/{1}');
        this.com.tm('文本_敌方部队').text = StringUtil.format(text, enemies.length, enemies.length);
        this.com.tm('list_right').update(enemies);
    }

    getEnemyDataList(): LineUpHero[] {
        const { tlEnemys, maxSelectHeroSum } = this.proxy.initParams;
        return tlEnemys.flatMap((enemy, i) => {
            if (typeof enemy !== 'number') return i < maxSelectHeroSum ? enemy : [];
            const { heroResId, heroLevel, heroGrade } = DI.Ref.RefMgrarmy.getRef('id', enemy)!;
            const infactPower = String(neutralPower([enemy], DI.Ref));
            return { resId: heroResId, level: heroLevel, grade: heroGrade, infactPower };
        });
    }

    private renderListItem_left(index: number, item: LineUpRow, heroId: number): void {
        showPlace(item, heroId ? DI.CacheMgr.getCmdHero(heroId) : undefined, this.tipsText(index));
        letDrag(this.com.tm('list_left'), item, index, !!heroId, (to) => this.move(index, to));
    }

    private renderListItem_right(_: number, item: LineUpRow, hero: LineUpHero): void {
        showPlace(item, hero);
    }

    /** Why nobody stands on a place. */
    tipsText(index: number): string {
        if (index < this.proxy.initParams.maxSelectHeroSum) return FW.G_W('上阵英雄不足');
        const rank = DI.Ref.RefMgrcompeteConfig.getRef('key', 'military').value[index - FREE];
        const name = DI.Ref.RefMgrmilitaryRank.getRef('id', rank ?? 0)?.name;
        return name ? StringUtil.format(FW.G_W('军衔到达{0}解锁'), name) : '';
    }

    private move(from: number, to: number): void {
        const { lineUp } = this;
        if (to < this.proxy.initParams.maxSelectHeroSum) {
            [lineUp[from], lineUp[to]] = [lineUp[to]!, lineUp[from]!];
        } else DI.showTip(this.tipsText(to));
        this.updateLeftList();
    }

    private async change(index: number): Promise<void> {
        const { maxSelectHeroSum } = this.proxy.initParams;
        if (index >= maxSelectHeroSum) return DI.showTip(this.tipsText(index));
        const arena = await DI.CtrlMgr.getCtrlDuplicateArena();
        arena.duplicateArenaChangeHero.load({
            index,
            heroList: this.lineUp.slice(0, maxSelectHeroSum),
            callBack: (list) => {
                if (!this.isValid) return;
                this.lineUp = Array.from({ length: PLACES }, (_, i) => list[i] ?? 0);
                this.updateLeftList();
            },
        });
    }

    // ---- the fight

    private async fight(): Promise<void> {
        const { heroes: tlHeroResId } = this;
        const { rankIng, myRank: myRanking, rivalName, tlEnemys } = this.proxy.initParams;
        if (!tlHeroResId.length) return DI.showTip(FW.G_W('上阵英雄不能为空'));
        saveBattleList(tlHeroResId);
        const tlEnemyResId = tlEnemys.map((enemy) => (typeof enemy === 'number' ? enemy : enemy.resId));
        const reply = await this.ask(RequestCompeteBattle, { tlHeroResId, rankIng, tlEnemyResId, myRanking });
        if (!reply) return;
        if (reply.isChange || !reply.competeBattleInfo) {
            DI.showTip(FW.G_W('该玩家排名已发生变化！'));
            return this.unload();
        }
        const result: ChallengeResult = {
            ...{ competeBattleInfo: reply.competeBattleInfo, tlHeroResId, enemyRankIng: rankIng, rivalName },
            heroes: tlHeroResId.map((id) => DI.CacheMgr.getCmdHero(id)!),
            enemies: this.getEnemyDataList(),
        };
        this.unload();
        const battle = await DI.CtrlMgr.getCtrlBattle();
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
        void DI.CtrlMgr.getCtrlDuplicateArena(({ duplicateArenaMain }) => void duplicateArenaMain.ui?.indexRequst());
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
