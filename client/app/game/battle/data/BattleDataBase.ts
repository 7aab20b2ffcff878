/*
 * Keeps the heroes and soldier groups of a fight, looks them up by composed keys, and works out
 * from them a hero's strength and which animation packages to load. The maps, the side lists and
 * the fighting pair are separate state that this class only reads, so whoever fills them has to
 * keep them in agreement. Strength is not stored with the hero: it is added up from his groups at
 * each call.
 */
import { ScriptObject } from '#framework/base/ScriptObject';
import { BattleFightType, BattleSoldierIndex } from '#app/game/model/battle/battleRules';
import { DI } from '#app/controller/DI';
import { BattleHeroBase } from './BattleHeroBase';
import { BattleSoldierBase } from './BattleSoldierBase';

/**
 * Both the strength sums and the list of packages run over these indices, so a group under another
 * index would count in neither.
 */
const GROUPS = [BattleSoldierIndex.front, BattleSoldierIndex.back];

/** Who fights, and how many soldiers everybody has left. */
export abstract class BattleDataBase<
    Hero extends BattleHeroBase = BattleHeroBase,
    Soldier extends BattleSoldierBase = BattleSoldierBase,
> extends ScriptObject {
    static override readonly __cname: string = 'BattleDataBase';

    /**
     * Keys come from getTmHeroKey and getTmSoldierKey: hero 1001 of role 7 is under "7_1001", his
     * groups under "7_1001_" and their index. An entry stored under another key is not found.
     */
    readonly tmBattleHero = new Map<string, Hero>();
    readonly tmBattleSoldier = new Map<string, Soldier>();
    readonly tlAtkBattleHero: Hero[] = [];
    readonly tlDefBattleHero: Hero[] = [];
    /** The two who fight. */
    atkBattleHero: Hero | undefined;
    defBattleHero: Hero | undefined;

    getTlAtkBattleHero(): readonly Hero[] {
        return this.tlAtkBattleHero;
    }
    getTlDefBattleHero(): readonly Hero[] {
        return this.tlDefBattleHero;
    }
    getPlayingAtkBattleHero(): Hero | undefined {
        return this.atkBattleHero;
    }
    getPlayingDefBattleHero(): Hero | undefined {
        return this.defBattleHero;
    }
    get playingHeroes(): Hero[] {
        return [this.atkBattleHero, this.defBattleHero].filter((hero) => hero !== undefined);
    }
    /**
     * Goes by side alone: any attacker gets the current defender, even if he is not fighting
     * himself.
     */
    getRival({ fightType }: BattleHeroBase): Hero | undefined {
        return fightType === BattleFightType.atk ? this.defBattleHero : this.atkBattleHero;
    }

    getBattleHero(roleId: number, heroResId: number): Hero | undefined {
        return this.tmBattleHero.get(BattleHeroBase.getTmHeroKey(roleId, heroResId));
    }
    getBattleSoldier(roleId: number, heroResId: number, soldierIndex: number): Soldier | undefined {
        return this.tmBattleSoldier.get(BattleSoldierBase.getTmSoldierKey(roleId, heroResId, soldierIndex));
    }
    getHeroBattleSoldier({ roleId, heroResId }: BattleHeroBase, soldierIndex: BattleSoldierIndex): Soldier | undefined {
        return this.getBattleSoldier(roleId, heroResId, soldierIndex);
    }

    /**
     * A group that is missing adds 0: with 300 left in front and no group behind, the sum is 300.
     */
    private sum(roleId: number, heroResId: number, part: 'life' | 'initLife'): number {
        return GROUPS.reduce((sum, index) => sum + (this.getBattleSoldier(roleId, heroResId, index)?.[part] ?? 0), 0);
    }
    /** The soldiers whom a hero has left, and those with whom he would be at full strength. */
    getHeroHP(roleId: number, heroResId: number): number {
        return this.sum(roleId, heroResId, 'life');
    }
    getHeroInitHP(roleId: number, heroResId: number): number {
        return this.sum(roleId, heroResId, 'initLife');
    }

    // ---- what has to be loaded

    getHeroAniRes(heroResId: number, isZM: boolean): string | undefined {
        const row = DI.Ref.RefMgrhero.getRef('resId', heroResId);
        return isZM ? row?.defAniUrl : row?.atkAniUrl;
    }

    /**
     * An unplayed hero's soldiers have columns of their own; if those are empty the result is
     * undefined, without falling back to the others.
     */
    getSoldierAniRes(resId: number, level: number, isZM: boolean, npc: boolean): string | undefined {
        const row = DI.Ref.RefMgrsoldierLevel.getRef(['resId', 'level'], resId, level);
        if (npc) return isZM ? row?.defAniUrlNpc : row?.atkAniUrlNpc;
        return isZM ? row?.defAniUrl : row?.atkAniUrl;
    }

    /** The animation packages of the two who fight, and of their soldiers. */
    getHeroAndSoldierRes(): string[] {
        const packages = this.playingHeroes.flatMap((hero) => [
            this.getHeroAniRes(hero.heroResId, hero.isZM),
            ...GROUPS.map((index) => {
                const group = this.getHeroBattleSoldier(hero, index);
                return group && this.getSoldierAniRes(group.resId, group.level, group.isZM, group.npc);
            }),
        ]);
        // Missing heroes, groups or rows leave gaps that are dropped here, and a package shared by
        // both sides is named once.
        return [...new Set(packages.filter((name) => name !== undefined))];
    }
}
