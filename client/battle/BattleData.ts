import { BattleDataBase } from '#app/game/battle/data/BattleDataBase';
import { DI } from '#app/controller/DI';
import { BattleBatchType, BattleFightType } from '#app/game/model/battle/battleRules';
import type { BattleActionData } from '#app/game/battle/data/battleActions';
import type { CmdBattleBatch, CmdBattleEffect, CmdBattleField, CmdBattleWrap, CmdGoods } from '#protobuf/messages';
import { BattleDataRound } from './BattleDataRound';
import { BattleHeroData } from './BattleHeroData';
import { BattleSoldierData } from './BattleSoldierData';

const { atk, def } = BattleFightType;

/** One side of a battle. */
export interface BattleForceData {
    readonly fightType: BattleFightType;
    /** Its faction; 4 for whoever belongs to none. */
    readonly fightForce: number;
    /** What the head counts: heroes who are still to fight, or bouts won. */
    armyNum: number;
    readonly tlCmdBattleEffect: readonly CmdBattleEffect[];
}

/** How somebody has come out of his fights. */
export interface HeroState {
    life: number;
    initLife: number;
    isBeaten: boolean;
    /** Pairs that he has won. */
    wins: number;
}

const FRESH: HeroState = { life: 0, initLife: 0, isBeaten: false, wins: 0 };

/** A battle as its report tells it: one pair of heroes after the other, and at last who has won. */
export class BattleData extends BattleDataBase<BattleHeroData, BattleSoldierData> {
    static override readonly __cname = 'BattleData';

    readonly tmBattleForce = new Map<BattleFightType, BattleForceData>();
    /** The player's own heroes in this battle, also those who have fought already. */
    readonly tlMyBattleHero: BattleHeroData[] = [];
    /** How heroes have come out of their last fight. */
    private readonly after = new Map<string, HeroState>();
    /** Everybody who was seen in it, with as many soldiers as he had then. */
    private readonly seen = new Map<string, { hero: BattleHeroData; brought: number }>();
    /** What has been told of it so far. */
    readonly wraps: CmdBattleWrap[] = [];
    /** What the two do who fight; nothing before the first pair has met. */
    battleDataRound: BattleDataRound | undefined;
    /** The wave that comes, where one follows the other. */
    levelNum: number | undefined;
    /** Ends the pair that fights, or all that is left of the battle. */
    skipThisBattle = false;
    skipBattle = false;
    private playingCmdBattleBatch: CmdBattleBatch | undefined;
    private isBeatDrum = false;
    private _battleWinFightType: BattleFightType | undefined;
    private _tlCmdGoods: readonly CmdGoods[] = [];

    // ---- reading

    /** Takes over the next pair. Whoever a report names first on his side is the one who fights. */
    read(wrap: CmdBattleWrap): void {
        const { cmdBattleBatch, tlCmdBattleForce, levelNum } = wrap;
        this.remember();
        this.forget();
        this.wraps.push(wrap);
        this.levelNum = levelNum;
        this.playingCmdBattleBatch = cmdBattleBatch;
        this.battleDataRound = cmdBattleBatch && new BattleDataRound(cmdBattleBatch);
        this.isBeatDrum = cmdBattleBatch?.battleType === BattleBatchType.beatDrum;
        for (const { fightType, force, armyNum, tlCmdBattleHero, tlCmdBattleEffect } of tlCmdBattleForce) {
            this.tmBattleForce.set(fightType, { fightType, fightForce: force, armyNum, tlCmdBattleEffect });
            const list = fightType === atk ? this.tlAtkBattleHero : this.tlDefBattleHero;
            for (const cmd of tlCmdBattleHero) {
                const hero = new BattleHeroData(cmd, fightType, list.length + 1);
                list.push(hero);
                this.tmBattleHero.set(hero.key, hero);
                for (const soldier of cmd.tlCmdBattleHeroSoldier) {
                    const { roleId, heroResId, npc = false, index } = cmd;
                    const group = BattleSoldierData.pool.getFromPool(soldier, fightType, roleId, heroResId, index, npc);
                    this.tmBattleSoldier.set(group.key, group);
                }
            }
        }
        this.atkBattleHero = this.firstOf(atk) ?? this.tlAtkBattleHero[0];
        this.defBattleHero = this.firstOf(def) ?? this.tlDefBattleHero[0];
        this.updateHeroes();
    }

    private firstOf(side: BattleFightType): BattleHeroData | undefined {
        const [first] =
            this.playingCmdBattleBatch?.tlCmdBattleForce.find(({ fightType }) => fightType === side)?.tlCmdBattleHero ??
            [];
        return first && this.getBattleHero(first.roleId, first.heroResId);
    }

    private updateHeroes(): void {
        const myId = DI.CacheMgr.getCmdRole()?.id;
        for (const hero of this.tmBattleHero.values()) {
            if (!this.seen.has(hero.key)) this.seen.set(hero.key, { hero, brought: this.soldiersOf(hero).life });
            if (hero.roleId !== myId) continue;
            const place = this.tlMyBattleHero.findIndex(({ key }) => key === hero.key);
            if (place < 0) this.tlMyBattleHero.push(hero);
            else this.tlMyBattleHero[place] = hero;
        }
    }

    private remember(): void {
        this.finishBatch();
        const loser = this.getBatchLoser();
        if (!loser) return;
        for (const hero of this.playingHeroes) {
            const isBeaten = hero === loser;
            const wins = this.getStateOf(hero).wins + (isBeaten ? 0 : 1);
            this.after.set(hero.key, { ...this.soldiersOf(hero), isBeaten, wins });
        }
    }

    private soldiersOf({ roleId, heroResId }: BattleHeroData) {
        return { life: this.getHeroHP(roleId, heroResId), initLife: this.getHeroInitHP(roleId, heroResId) };
    }

    /** What is left of somebody's soldiers. Who has won keeps them in sight, also when he won't fight again. */
    getStateOf(hero: BattleHeroData): HeroState {
        const after = this.after.get(hero.key) ?? FRESH;
        if (!this.tmBattleHero.has(hero.key)) return after;
        const now = this.soldiersOf(hero);
        return { ...after, ...now, isBeaten: after.isBeaten || now.life <= 0 };
    }

    /** The player's heroes who have met somebody. */
    get myFighters(): BattleHeroData[] {
        return this.tlMyBattleHero.filter(({ key }) => this.after.has(key));
    }

    /** How many soldiers the player has lost. */
    get mySoldiersLost(): number {
        const { brought, left } = this.tollOf(({ key }) => this.tlMyBattleHero.some((own) => own.key === key));
        return brought - left;
    }

    /** With how many soldiers some heroes have come, and how many of them still stand. */
    tollOf(isCounted: (hero: BattleHeroData) => boolean): { brought: number; left: number } {
        const counted = [...this.seen.values()].filter(({ hero }) => isCounted(hero));
        return {
            brought: counted.reduce((sum, { brought }) => sum + brought, 0),
            left: counted.reduce((sum, { hero }) => sum + this.getStateOf(hero).life, 0),
        };
    }

    private forget(): void {
        for (const group of this.tmBattleSoldier.values()) BattleSoldierData.pool.returnToPool(group);
        this.tmBattleSoldier.clear();
        this.tmBattleHero.clear();
        this.tlAtkBattleHero.length = this.tlDefBattleHero.length = 0;
        this.skipThisBattle = false;
    }

    override destroy(): void {
        this.forget();
        super.destroy();
    }

    // ---- the pair that fights

    get batchIndex(): number {
        return this.playingCmdBattleBatch?.batchIndex ?? 0;
    }
    get endTime(): number | undefined {
        return this.playingCmdBattleBatch?.endTime;
    }

    setBattleTypeBeatDrum(): void {
        this.isBeatDrum = true;
    }
    isBattleTypeBeatDrum(): boolean {
        return this.isBeatDrum;
    }

    /** Everybody has as many soldiers left as when the pair has fought to its end. */
    finishBatch(): void {
        this.finish(this.battleDataRound?.actions ?? []);
    }

    /** What some actions cost, without showing them. */
    finish(actions: readonly BattleActionData[]): void {
        for (const { tlBattleAttack } of actions) {
            for (const { roleId, heroResId, targetType, life } of tlBattleAttack) {
                this.getBattleSoldier(roleId, heroResId, targetType)?.setLift(life);
            }
        }
    }

    /** Who of the two has won; of one faction, whoever has kept more of his soldiers. */
    getBatchLoser(): BattleHeroData | undefined {
        const { atkBattleHero, defBattleHero, playingCmdBattleBatch } = this;
        if (!atkBattleHero || !defBattleHero) return undefined;
        if (!playingCmdBattleBatch) {
            // Only the last pair is told of without its fight.
            return this._battleWinFightType && (this._battleWinFightType === atk ? defBattleHero : atkBattleHero);
        }
        const { winForce } = playingCmdBattleBatch;
        const [atkForce, defForce] = [atk, def].map((side) => this.tmBattleForce.get(side)?.fightForce);
        if (atkForce !== defForce) return winForce === atkForce ? defBattleHero : atkBattleHero;
        return this.share(atkBattleHero) > this.share(defBattleHero) ? defBattleHero : atkBattleHero;
    }

    private share({ roleId, heroResId }: BattleHeroData): number {
        return this.getHeroHP(roleId, heroResId) / (this.getHeroInitHP(roleId, heroResId) || 1);
    }

    // ---- the result

    /** Takes the result from the last wrap of a battle; false when it has none. */
    readResult({ battleWinFightType, battleWinForce, tlCmdGoods }: CmdBattleField): boolean {
        const winner = battleWinFightType ?? (battleWinForce === undefined ? undefined : this.sideOf(battleWinForce));
        if (winner === undefined) {
            this.error('没有战斗数据,也没有战斗结束数据');
            return false;
        }
        this.setBattleWinForce(winner, tlCmdGoods);
        return true;
    }

    /** A pair ends for one of its two, so that fewer are left with each. */
    hasMissedPairs({ tlCmdBattleForce }: CmdBattleWrap): boolean {
        return tlCmdBattleForce.some(
            ({ fightType, armyNum }) => this.tmBattleForce.get(fightType)?.armyNum !== armyNum,
        );
    }

    /** Whoever defends has won when his faction has. */
    private sideOf(winForce: number): BattleFightType {
        const { defBattleHero } = this;
        return defBattleHero?.force === winForce && defBattleHero.fightType === def ? def : atk;
    }

    setBattleWinForce(fightType: BattleFightType | undefined, goods: readonly CmdGoods[] = []): void {
        this._battleWinFightType = fightType;
        this._tlCmdGoods = goods;
        if (fightType !== undefined && !goods.length) this.log('有结束数据,没有奖励数据');
    }

    get battleWinFightType(): BattleFightType | undefined {
        return this._battleWinFightType;
    }
    get tlCmdGoods(): readonly CmdGoods[] {
        return this._tlCmdGoods;
    }

    hasNextHeroBattle(): boolean {
        return this._battleWinFightType === undefined;
    }

    isMyHeroOnBattle(): boolean {
        return this.tlMyBattleHero.length > 0;
    }

    /** Whether the player has won: with his own heroes, else with his faction. Of battles between others, whoever came has won. */
    isShowWin(): boolean {
        if (this._battleWinFightType === undefined) {
            this.error('isShowWin还没有最终结果,还不能显示结束界面');
            return false;
        }
        const myForce = DI.CacheMgr.getCmdRole()?.force;
        const sides = [...this.tmBattleForce.values()].toSorted((a, b) => a.fightType - b.fightType);
        const side = this.tlMyBattleHero[0] ?? sides.find(({ fightForce }) => fightForce === myForce);
        return this._battleWinFightType === (side?.fightType ?? atk);
    }

    /** Waves that the player has held out against: he is overrun in the end, and has still won something. */
    get wavesBeaten(): number {
        const { levelNum = 0 } = this;
        return this._battleWinFightType === atk ? levelNum : Math.max(levelNum - 1, 0);
    }

    /** The last fight counts, too: for its winner, or whoever has lost it is one hero less. */
    updateForceDataByWinForce(countsWins: boolean): void {
        this.remember();
        const loser = this.getBatchLoser();
        const counted = countsWins ? loser && this.getRival(loser) : loser;
        const side = counted && this.tmBattleForce.get(counted.fightType);
        if (side) side.armyNum = Math.max(0, side.armyNum + (countsWins ? 1 : -1));
    }
}
