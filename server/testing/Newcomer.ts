import { enumCondition } from '#app/generated/refGen/RefEnum';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import type { CmdTask } from '#protobuf/messages';
import { Hands, MINUTE } from './Hands';
import type { TestWorld } from './TestWorld';

export const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

interface Wish {
    type: enumCondition;
    subType: number;
    number: number;
}

/** What gold can buy. */
interface Offer {
    price: number;
    buy(): Promise<unknown>;
    /** The buildings for which it makes room. */
    lotType?: number;
}

/** Somebody who begins at the beginning and is given nothing. He comes at some hours of the day, and does what his tasks ask for. */
export class Newcomer extends Hands {
    /** Milliseconds that each chapter took. */
    readonly chapters: number[] = [];
    /** What he has done, and how many minutes after his chapter's beginning. */
    readonly diary: string[] = [];
    private lots: number[] = [];
    private privileges: number[] = [];
    private pieceId = 1;
    private since = this.world.game.now;
    /** The hours at which he comes, and how long he stays. */
    private hours: readonly number[] = [];
    private stay = 0;

    static async arrive(world: TestWorld, name: string, hours: readonly number[], stay: number): Promise<Newcomer> {
        const player = world.join();
        await player.ask('RoleRegister', { ...(await world.account()), name, force: 1, sex: 1 });
        const one = new Newcomer(world, player);
        const { tlLot } = await player.ask('RoleEnter');
        return Object.assign(one, { lots: tlLot, hours, stay });
    }

    /** Plays until that chapter begins, unless one takes longer than his patience. */
    async playUntil(chapter: number, patience: number): Promise<void> {
        for (;;) {
            const end = this.world.game.now + this.stay;
            while (this.pieceId < chapter && this.world.game.now < end) await this.lookAround(end);
            if (this.pieceId >= chapter) return;
            await this.sleep();
            if (this.world.game.now - this.since <= patience) continue;
            const open = (await this.openTasks()).map(({ detail }) => detail).join(', ');
            throw new Error(`chapter ${this.pieceId} doesn't end: ${open}; until then:\n${this.diary.join('\n')}`);
        }
    }

    private async sleep(): Promise<void> {
        const { now, state } = this.world.game;
        const local = now + state.timeZone * MINUTE;
        const midnight = Math.floor(local / DAY) * DAY;
        const times = [...this.hours, this.hours[0]! + 24].map((hour) => midnight + hour * HOUR);
        await this.world.pass(times.find((time) => time > local)! - local);
    }

    private async lookAround(end: number): Promise<void> {
        await this.collect();
        await this.try('PveProduceCollect');
        await this.unpack();
        await this.train();
        const wishes = await this.wishes();
        for (const { type, subType, number } of wishes) {
            if (this.world.game.now < end) await this.ways[type]?.(number, subType);
        }
        await this.invest(wishes.find(({ type }) => type === enumCondition.built)?.subType);
        await this.takeRewards();
    }

    /** What his chapter asks for, and then what his next rank does. */
    private async wishes(): Promise<Wish[]> {
        const { militaryRank: military } = this.player.records.CmdRole;
        const { tlCmdTask } = await this.player.ask('TaskMilitaryInfo', { military });
        const open = tlCmdTask.filter(({ cmdTaskStatusEnum }) => !cmdTaskStatusEnum);
        const rank = open.map(({ id }) => this.ref.RefMgrmilitaryTask.getRef('id', id)!);
        return [...(await this.openTasks()), ...rank].map(({ completeCondition: [wish] }) => ({ number: 1, ...wish! }));
    }

    private async takeRewards(): Promise<void> {
        if (await this.try('RoleActiveMilitary')) this.note(`军衔${this.player.records.CmdRole.militaryRank}`);
        const { tlCmdTask } = await this.player.ask('TaskPieceInfo');
        const isDone = (one: CmdTask): boolean => one.cmdTaskStatusEnum === CmdTaskStatusEnum.TaskStatus_complete;
        for (const { id } of tlCmdTask.filter(isDone)) {
            await this.player.ask('TaskTakeReward', { id });
            this.note(this.ref.RefMgrpieceTask.getRef('id', id)!.detail);
        }
        const end = await this.try('TaskTakePieceReward', { id: this.pieceId });
        if (!end) return;
        const { now } = this.world.game;
        this.chapters.push(now - this.since);
        this.pieceId = end.pieceId;
        this.since = now;
    }

    private note(what: string): void {
        this.diary.push(`${this.pieceId}: ${Math.round((this.world.game.now - this.since) / MINUTE)} ${what}`);
    }

    // ---- gold

    /** He saves for a lot that a task asks for. Otherwise the cheapest comes first. */
    private async invest(wanted?: number): Promise<void> {
        for (let isBuying = true; isBuying;) {
            isBuying = false;
            const offers = [...this.levels(), ...this.freeLots(), ...this.offeredPrivileges()];
            const first = offers.filter(({ lotType }) => wanted && lotType === wanted);
            for (const { price, buy } of (first.length ? first : offers).toSorted((a, b) => a.price - b.price)) {
                if (price > Number(this.player.records.CmdRole.gold)) break;
                if ((isBuying = !!(await buy()))) break;
            }
        }
    }

    /** The lowest building on a lot. */
    private levels(): Offer[] {
        const [lowest] = Object.values(this.player.records.CmdBuilding)
            .filter(({ resId, lot }) => lot && this.ref.RefMgrbuilding.getRef('resId', resId)!.time)
            .toSorted((a, b) => a.level - b.level);
        const next = lowest && this.ref.RefMgrbuildingLevel.getRef('level', lowest.level + 1);
        if (!next) return [];
        return [{ price: Number(next.consume), buy: () => this.try('BuildingLevelUp', { buildingId: lowest.resId }) }];
    }

    /** Lots without a building for which he has one. */
    private freeLots(): Offer[] {
        const buildings = Object.values(this.player.records.CmdBuilding);
        return this.ref.RefMgrbuildingLot.getRefAll().flatMap(({ id, type, resId, consume }) => {
            const isOpen = this.lots.includes(id);
            const [best] = buildings
                .filter((one) => !one.lot && this.ref.RefMgrbuilding.getRef('resId', one.resId)!.type === type)
                .toSorted((a, b) => b.resId - a.resId);
            if (buildings.some(({ lot }) => lot === id) || (resId ? isOpen : !best)) return [];
            const buy = async (): Promise<unknown> => {
                const opened = isOpen ? undefined : await this.try('BuildingUnlockLot', { lot: id });
                if (opened) this.lots = opened.tlLot;
                return resId ? opened : this.try('BuildingUpLot', { buildingId: best!.resId, lot: id });
            };
            return [{ price: isOpen ? 0 : Number(consume[0]?.number ?? 0), buy, lotType: type }];
        });
    }

    private offeredPrivileges(): Offer[] {
        const { militaryRank } = this.player.records.CmdRole;
        const rows = this.ref.RefMgrmilitaryPrivilege.getRefAll().filter(
            ({ id, military }) => military <= militaryRank && !this.privileges.includes(id),
        );
        return rows.map(({ id, consume }) => ({
            price: Number(consume),
            buy: async () => {
                const reply = await this.try('RoleActiveMilitaryPrivilege', { id });
                if (reply) this.privileges = reply.tlPrivilege;
                return reply;
            },
        }));
    }
}
