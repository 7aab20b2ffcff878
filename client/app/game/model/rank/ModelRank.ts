/*
 * Asks the server for one page of a ranking and returns its rows with the player's own rank and
 * the number of pages. Callers choose `page` and `size`, and `how` goes unchanged to the inherited
 * `ask`. A reply passes through `pageOf`, which puts the differently named row lists under one
 * field name; the defence line's ranking keeps its own. No page is kept here, so each call sends a
 * new request.
 */
import type {
    CmdAchievementRank,
    CmdRankBuildValue,
    CmdRankCorpseInvasion,
    CmdRankHero,
    CmdRankKill,
    CmdRankPve,
    CmdRankRole,
} from '#protobuf/messages';
import { RequestAchievementRank } from '#app/generated/requestMsg/RequestAchievementMsg';
import {
    RequestRankBuildValue,
    RequestRankCorpseInvasion,
    RequestRankHero,
    RequestRankKill,
    RequestRankPve,
    RequestRankRole,
} from '#app/generated/requestMsg/RequestRankMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';

interface Place {
    /** The player's own; 0 for none. */
    myRank: number;
    totalPage: number;
}

/** A page of a ranking; null when it didn't arrive. */
type Page<Row> = Promise<(Place & { tlCmdRankData: Row[] }) | null>;

/** Fetches the pages of rankings. */
export class ModelRank extends ModelBehavior {
    static override readonly __cname = 'ModelRank';

    async requestRankRoleInfo(page: number, size: number, how?: 'quietly'): Page<CmdRankRole> {
        const reply = await this.ask(RequestRankRole, { page, size }, how);
        return reply && pageOf(reply, reply.tlCmdRankRole);
    }
    async requestRankHeroInfo(page: number, size: number, how?: 'quietly'): Page<CmdRankHero> {
        const reply = await this.ask(RequestRankHero, { page, size }, how);
        return reply && pageOf(reply, reply.tlCmdRankHero);
    }
    /** By the merit of the year. */
    async requestRankAchievementInfo(page: number, size: number, how?: 'quietly'): Page<CmdAchievementRank> {
        const reply = await this.ask(RequestAchievementRank, { page, size }, how);
        return reply && pageOf(reply, reply.tlCmdAchievementRank);
    }
    /**
     * Differs from the others in its result: the rows stay under `tlCmdRankPve`, so `Page` doesn't
     * fit and callers can't read `tlCmdRankData` here.
     */
    async requestRankPveInfo(
        page: number,
        size: number,
        how?: 'quietly',
    ): Promise<(Place & { tlCmdRankPve: CmdRankPve[] }) | null> {
        const reply = await this.ask(RequestRankPve, { page, size }, how);
        // Must come before the destructuring, which would throw on null.
        if (!reply) return null;
        const { tlCmdRankPve, myIndex: myRank, totalPage } = reply;
        return { tlCmdRankPve, myRank, totalPage };
    }
    async requestRankKillInfo(page: number, size: number, how?: 'quietly'): Page<CmdRankKill> {
        const reply = await this.ask(RequestRankKill, { page, size }, how);
        return reply && pageOf(reply, reply.tlCmdRankKill);
    }
    async requestRankBuildInfo(page: number, size: number, how?: 'quietly'): Page<CmdRankBuildValue> {
        const reply = await this.ask(RequestRankBuildValue, { page, size }, how);
        return reply && pageOf(reply, reply.tlCmdRankBuildValue);
    }
    async requestRankCorpseInvasionInfo(page: number, size: number, how?: 'quietly'): Page<CmdRankCorpseInvasion> {
        const reply = await this.ask(RequestRankCorpseInvasion, { page, size }, how);
        return reply && pageOf(reply, reply.tlCmdRankCorpseInvasion);
    }
}

/**
 * Renames `myIndex` to `myRank` without changing the number: `myIndex` 12 of 3 pages becomes
 * `myRank` 12, `totalPage` 3. Being a const below the class, it can be used because the methods
 * run only after the module has loaded.
 */
const pageOf = <Row>(
    { myIndex: myRank, totalPage }: { myIndex: number; totalPage: number },
    tlCmdRankData: Row[],
): Place & { tlCmdRankData: Row[] } => ({ myRank, tlCmdRankData, totalPage });
