import type { CmdHero, CmdMarch } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestWorldMarchList } from '#app/generated/requestMsg/RequestWorldMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { TimeUtil } from '#app/utils/TimeUtil';
import { canGoBack, MarchType } from './marchRules';

type March = Pick<CmdMarch, 'heroResId' | 'roleId'>;

const isOne =
    ({ heroResId, roleId }: March) =>
    (other: March): boolean =>
        other.heroResId === heroResId && other.roleId === roleId;

/** Who is on the march. */
export class ModelMarch extends ModelBehavior {
    static override readonly __cname = 'ModelMarch';

    /** Marches of the tutorial, of which the server knows nothing. */
    tlGuideCmdMarch: CmdMarch[] = [];
    /** The tutorial has added some: the world shows them with its next frame. */
    isUpdateMarch = false;

    override exit(): void {
        this.resetGuideMarch();
    }

    override async askServer(): Promise<void> {
        await this.requestWorldMarchlist();
    }

    /** What is told anew takes the place of all that was known. */
    async requestWorldMarchlist(): Promise<void> {
        await this.ask(RequestWorldMarchList);
    }

    // ---- the player's own

    /** The march of one of the player's heroes. */
    getHeroCmdMarch({ resId }: Pick<CmdHero, 'resId'>): CmdMarch | null {
        return DI.CacheMgr.getCmdMarch(resId, DI.CacheMgr.getCmdRole()!.id) ?? null;
    }

    checkIsSelfHeroInMarch(hero: Pick<CmdHero, 'resId'>): boolean {
        return !!this.getHeroCmdMarch(hero);
    }

    getSelfTlCmdMarch(): CmdMarch[] {
        const { id } = DI.CacheMgr.getCmdRole()!;
        return DI.CacheMgr.getTlCmdMarch().filter(({ roleId }) => roleId === id);
    }

    /** A march of the player's to a city that still has zombies: whoever arrives clears it. One that turned back doesn't. */
    check2RemoveZombiesCmdMarch(cityId: number): CmdMarch | undefined {
        if (!DI.ModelMgr.ModelZombie.checkHasZombies(cityId)) return undefined;
        return this.getSelfTlCmdMarch().find(
            ({ tlCityId, marchType }) => tlCityId.at(-1) === cityId && marchType !== MarchType.recall,
        );
    }

    /** Only for a moment, a march can be called back. */
    checkCanGoBack(march: Pick<CmdMarch, 'startTime'>): boolean {
        const { value } = DI.Ref.RefMgrgameConfig.getRef('key', 'marchBackTime');
        return canGoBack(march, value, TimeUtil.now());
    }

    // ---- the tutorial's

    addGuideMarch(march: CmdMarch): void {
        this.tlGuideCmdMarch.push(march);
    }
    getGuideMarch(heroResId: number, roleId: number): CmdMarch | undefined {
        return this.tlGuideCmdMarch.find(isOne({ heroResId, roleId }));
    }
    checkIsGuideMarch(march: March): boolean {
        return this.tlGuideCmdMarch.some(isOne(march));
    }
    /** It has arrived, or was hurried there. */
    removeMarch(march: March): void {
        this.tlGuideCmdMarch = this.tlGuideCmdMarch.filter((one) => !isOne(march)(one));
    }
    resetGuideMarch(): void {
        this.tlGuideCmdMarch = [];
        this.isUpdateMarch = false;
    }
}
