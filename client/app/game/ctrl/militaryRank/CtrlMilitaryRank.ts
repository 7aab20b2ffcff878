/*
 * Keeps what the server tells of the player's privileges and finished tasks, and turns it into the
 * limits and rights that the rest of the game asks for. Replies arrive through
 * `requestMilitaryInfo`, which stores the ids and has `updatePrivileges` add them up into
 * `MilitaryInfos`; the getters at the end just read that sum. Questions about single privileges go
 * through `stateOf`, which weighs ids, rank and season afresh at each call. `enter` has to run
 * before replies can be heard, and `exit` puts everything back to the state of a player without
 * privileges.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { CmdTask } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    addPrivileges,
    effectOf,
    isInSeason,
    isUnlocked,
    NO_PRIVILEGES,
    rankAllowing,
    tasksAfter,
    type MilitaryInfos,
} from '#app/game/model/militaryRank/rankRules';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { MilitaryRankActivationInfo, type PrivilegeState } from './LayerMilitaryRankActivationInfo';
import { MilitaryRankCumulative } from './LayerMilitaryRankCumulative';
import { MilitaryRankMain } from './LayerMilitaryRankMain';

/** What the player's military rank and his privileges allow. There from the entering of the game on. */
export class CtrlMilitaryRank extends CtrlBehavior {
    static override readonly __cname = 'CtrlMilitaryRank';

    private readonly _militaryRankMain = this.createUI(MilitaryRankMain);
    private readonly _militaryRankActivationInfo = this.createUI(MilitaryRankActivationInfo);
    private readonly _militaryRankCumulative = this.createUI(MilitaryRankCumulative);

    /** The privileges that the player has unlocked. */
    tlPrivilege: readonly number[] = [];
    /**
     * The sum of the unlocked privileges, replaced as a whole by `updatePrivileges`. It doesn't
     * follow a new rank by itself.
     */
    MilitaryInfos: MilitaryInfos = NO_PRIVILEGES;
    /**
     * Ids that could be unlocked when the player last looked. `hasNewUnlockable` compares against
     * them.
     */
    private seen: readonly number[] = [];
    /** Tasks that are done, as far as the server has told. */
    private readonly done = new Set<number>();

    override enter(): void {
        // Both replies carry the full list of privileges, so one handler serves them. `exit` must
        // name the same event, owner and method to take it off again.
        DI.Net.addEvent('CmdTaskMilitaryInfoRspMsg', this, this.requestMilitaryInfo);
        DI.Net.addEvent('CmdRoleActiveMilitaryPrivilegeRspMsg', this, this.requestMilitaryInfo);
    }

    override async askServer(): Promise<void> {
        // The result isn't used here; the handler bound in `enter` takes in what the reply says.
        await DI.ModelMgr.ModelBounty.requestMilitaryTaskInfo(DI.CacheMgr.getCmdRole()!.militaryRank, 'quietly');
    }

    override exit(): void {
        // Both fields may share one empty array, because they are readonly and get replaced, not
        // changed in place.
        this.seen = this.tlPrivilege = [];
        this.done.clear();
        this.MilitaryInfos = NO_PRIVILEGES;
        DI.Net.removeEvent('CmdTaskMilitaryInfoRspMsg', this, this.requestMilitaryInfo);
        DI.Net.removeEvent('CmdRoleActiveMilitaryPrivilegeRspMsg', this, this.requestMilitaryInfo);
    }

    requestMilitaryInfo({ tlPrivilege, tlCmdTask = [] }: { tlPrivilege: number[]; tlCmdTask?: CmdTask[] }): void {
        this.tlPrivilege = tlPrivilege;
        // Privileges are replaced, but finished tasks pile up: a reply has the tasks of one rank,
        // and those of ranks asked about earlier must not be forgotten. A reply without tasks adds
        // none.
        for (const { id, cmdTaskStatusEnum } of tlCmdTask) if (cmdTaskStatusEnum) this.done.add(id);
        this.updatePrivileges();
    }

    updatePrivileges(): void {
        // Before the role is known the rank counts as 0.
        const rank = DI.CacheMgr.getCmdRole()?.militaryRank ?? 0;
        this.MilitaryInfos = addPrivileges(rank, this.tlPrivilege, DI.Ref);
    }

    militaryRankMain(): MilitaryRankMain {
        return this._militaryRankMain;
    }
    showMilitaryRankActivationInfo(id: number, state: PrivilegeState): void {
        this._militaryRankActivationInfo.load({ id, state });
    }
    openMilitaryRankCumulative(): void {
        this._militaryRankCumulative.load();
    }

    // ---- privileges

    stateOf(row: RefRows['militaryPrivilege']): PrivilegeState {
        // Asked first, so that a privilege once unlocked counts as such whatever rank and season
        // say.
        if (this.hasActivate(row.id)) return '已解锁';
        const rank = DI.CacheMgr.getCmdRole()?.militaryRank ?? 0;
        // The rank itself is included: at rank 5 a privilege of rank 5 is open if its season has
        // come, one of rank 6 isn't.
        const isOpen = row.military <= rank && isInSeason(row, DI.ModelMgr.ModelServer.serverSeasons, DI.Ref);
        return isOpen ? '可解锁' : '未开放';
    }

    hasActivate(id: number): boolean {
        return isUnlocked(id, this.tlPrivilege);
    }
    /** Privileges of the player's ranks that wait only for his gold, and he has it. Those of later seasons don't count. */
    getTlUnlockable(): RefRows['militaryPrivilege'][] {
        // The rows are those of the table, not copies, in the table's order. The page of ranks
        // looks for its own row in this list by identity.
        return DI.Ref.RefMgrmilitaryPrivilege.getRefAll().filter(
            (row) =>
                this.stateOf(row) === '可解锁' &&
                DI.ModelMgr.ModelRole.isPropertyOKById(row.consume, roleProperty.gold),
        );
    }

    /** The first that he can have now, or else the first for which he has to save. */
    get nextPrivilege(): RefRows['militaryPrivilege'] | undefined {
        // Gold is left out of this test, so the fallback finds a privilege that is still too dear.
        // Without any open one the result is undefined.
        const isOpen = (row: RefRows['militaryPrivilege']): boolean => this.stateOf(row) === '可解锁';
        return this.getTlUnlockable()[0] ?? DI.Ref.RefMgrmilitaryPrivilege.getRefAll().find(isOpen);
    }

    /** Of those that he can have, the one that raises a limit. */
    privilegeFor(field: keyof MilitaryInfos): RefRows['militaryPrivilege'] | undefined {
        // Privileges name their effects by type, so the field is translated first. Gold isn't
        // asked for here either.
        const type = effectOf(field);
        return DI.Ref.RefMgrmilitaryPrivilege.getRefAll().find(
            (row) => this.stateOf(row) === '可解锁' && row.effect.some((effect) => effect.type === type),
        );
    }
    /** What is left to do for the next rank. */
    get openTasks(): RefRows['militaryTask'][] {
        const { militaryRank } = DI.ModelMgr.ModelRole.CmdRole;
        // A task that no reply has mentioned as finished counts as open.
        return tasksAfter(militaryRank, DI.Ref).filter(({ id }) => !this.done.has(id));
    }

    /** Whether he could unlock less when he looked last. */
    hasNewUnlockable(): boolean {
        // Having seen 3 and 4, the player gets a hint when 4 and 7 are there, but not when 4 alone
        // is left.
        return this.getTlUnlockable().some(({ id }) => !this.seen.includes(id));
    }
    /** The player looks at his ranks. */
    hasSee(): void {
        // The list is replaced, not added to: a privilege that was too dear at the last look
        // counts as new once he can pay for it again.
        this.seen = this.getTlUnlockable().map(({ id }) => id);
    }

    /** The rank whose privileges allow so much. */
    rankFor(field: keyof MilitaryInfos, amount: number): number {
        // If no rank allows the amount, the player's own rank stands in, so that callers get a
        // rank in any case.
        return rankAllowing(field, amount, DI.Ref) ?? DI.ModelMgr.ModelRole.CmdRole.militaryRank;
    }
    /** What the player has to do for it. */
    wayTo(field: keyof MilitaryInfos, amount: number): string {
        const rank = this.rankFor(field, amount);
        // When rank 6 is needed, a player of rank 4 is told to reach it. At rank 6 the rank is no
        // longer what is missing, so he is told to unlock its privilege.
        const isReached = rank <= DI.ModelMgr.ModelRole.CmdRole.militaryRank;
        const { name } = DI.Ref.RefMgrmilitaryRank.getRef('id', rank)!;
        return StringUtil.format(FW.G_W(isReached ? '解锁{0}特权' : '军衔达到{0}'), name);
    }
    /** Says that buildings may not get so high yet, and what would change that. */
    tellLimit(level: number): void {
        DI.showTip(StringUtil.format(FW.G_W('建筑已到等级上限，{0}后再升'), this.wayTo('maxBuildingLevel', level)));
    }
    showRankFor(field: keyof MilitaryInfos, amount: number): void {
        this._militaryRankMain.load({ rank: this.rankFor(field, amount) });
    }

    // ---- limits

    get maxBuildingLevel(): number {
        return this.MilitaryInfos.maxBuildingLevel;
    }
    get maxBuildingStar(): number {
        return this.MilitaryInfos.maxBuildingStar;
    }
    get maxHeroStars(): number {
        return this.MilitaryInfos.maxHeroStars;
    }
    get maxHeroLevel(): number {
        return this.MilitaryInfos.maxHeroLevel;
    }
    get maxSkillLevel(): number {
        return this.MilitaryInfos.maxSkillLevel;
    }
    get maxSoldierNumAdd(): number {
        return this.MilitaryInfos.maxSoldierNumAdd;
    }
    /**
     * In thousandths: 1500 is shown to the player as 1.5 times.
     */
    get magnificationOfSoldierDeath(): number {
        return this.MilitaryInfos.magnificationOfSoldierDeath;
    }
    get soldierProduceAdd(): number {
        return this.MilitaryInfos.soldierProduceAdd;
    }
    get maxBarrackAmount(): number {
        return this.MilitaryInfos.maxBarrackAmount;
    }
    get maxPveWeaponLevel(): number {
        return this.MilitaryInfos.maxPveWeaponLevel;
    }
    /**
     * In tenths of a percent: 150 is shown as 15%.
     */
    get bankMoneyUp(): number {
        return this.MilitaryInfos.bankMoneyUp;
    }
    get military_rank_level_limit(): number {
        return this.MilitaryInfos.military_rank_level_limit;
    }
    get heroExplore(): number {
        return this.MilitaryInfos.heroExplore;
    }

    // ---- rights

    get canBeAppointedMayor(): boolean {
        return this.MilitaryInfos.canBeAppointedMayor;
    }
    get canRetreat(): boolean {
        return this.MilitaryInfos.canRetreat;
    }
    get canDash(): boolean {
        return this.MilitaryInfos.canDash;
    }
    get autoTrain(): boolean {
        return this.MilitaryInfos.autoTrain;
    }
    get resetSkill(): boolean {
        return this.MilitaryInfos.resetSkill;
    }
    /** 1: heroes may use tactics. */
    get strategy(): number {
        return this.MilitaryInfos.strategy;
    }
    get isSoldierTechActivity(): boolean {
        return this.MilitaryInfos.soldierTech;
    }
    get drawCard(): boolean {
        return this.MilitaryInfos.drawcard;
    }
    get strength(): boolean {
        return this.MilitaryInfos.equip_strengthen;
    }
    get heroScecond(): boolean {
        return this.MilitaryInfos.heroScecond;
    }
    get hasSixthSkill(): boolean {
        return this.MilitaryInfos.sixthSkill;
    }
}
