/*
 * Answers the requests for rankings. Each handler gets a whole list in order, lets `pageOf` cut
 * out the page asked for, and sends the rows under the field name of its own reply, with the
 * page's other figures beside them. Lists made here are numbered from 1 before they are cut, so a
 * row keeps its place on whatever page it appears. Names, ranks and the like are looked up in
 * `turn.before`, by role id, where a ranking doesn't carry them.
 */
import { cityIncome } from '#app/game/model/mainCity/buildingRules';
import type { CmdRankHero, CmdRankRoleProduce } from '#protobuf/messages';
import type { Family } from '.';
import { everybody, membersOf } from '../force/members';
import { inPower, ranked, rankedBy } from '../force/rankings';
import { cityOf } from '../player/city';
import { invasionRanking } from '../modes/invasion';
import { recordsOf } from '../modes/relic';
import { pageOf } from '../pages';
import { ownPoints, richRanking, richRewards } from '../trade/fabulouslyRich';
import { needRun } from '../trade/runs';
import { statesOf } from '../trade/tracks';
import type { Turn } from '../Turn';

export const rank: Family = {
    RankRole(turn, asked) {
        const { rows, ...rest } = pageOf(turn, rankedBy(turn, 'power'), asked);
        // Ranking rows carry no military rank, so it is looked up by id, and just for the rows of
        // this page. The `!` relies on each ranked player having a role in `turn.before`.
        const rankOf = (roleId: number): number => turn.before.roles[roleId]!.CmdRole.militaryRank;
        return {
            tlCmdRankRole: rows.map((row) => ({ ...inPower(row), force: row.force, militaryRank: rankOf(row.roleId) })),
            ...rest,
        };
    },

    /** The strongest heroes of all players; one's own place is that of one's strongest. */
    RankHero(turn, asked) {
        const { rows, ...rest } = pageOf(turn, heroesOf(turn), asked);
        return { tlCmdRankHero: rows, ...rest };
    },

    RankPve(turn, asked) {
        const { rows, ...rest } = pageOf(turn, rankedBy(turn, 'line'), asked);
        return { tlCmdRankPve: rows, ...rest };
    },

    RankKill(turn, asked) {
        const { rows, ...rest } = pageOf(turn, rankedBy(turn, 'kills'), asked);
        return { tlCmdRankKill: rows, ...rest };
    },

    RankBuildValue(turn, asked) {
        const { rows, ...rest } = pageOf(turn, rankedBy(turn, 'built'), asked);
        return { tlCmdRankBuildValue: rows, ...rest };
    },

    /** By the level of the season pass. */
    RankBountyLevel(turn, asked) {
        const { rows, ...rest } = pageOf(turn, rankedBy(turn, 'pass'), asked);
        // The general `value` is taken out of the row and sent as `bountyLevel`, so it doesn't go
        // out twice.
        const cmdRankBountyLevel = rows.map(({ value: bountyLevel, ...row }) => ({
            ...row,
            bountyLevel,
            levelUpTime: turn.before.roles[row.roleId]!.pass.since,
        }));
        return { cmdRankBountyLevel, ...rest };
    },

    RankCorpseInvasion(turn, asked) {
        // Keeps the order that `invasionRanking` gives; the place is simply the position in it, so
        // players with equal waves still get different places.
        const all = invasionRanking(turn).map(({ role: { CmdRole }, waves }, i) => {
            const { id: roleId, name, avatar, force } = CmdRole;
            return { index: i + 1, roleId, name, avatar, force, value: waves };
        });
        const { rows, ...rest } = pageOf(turn, all, asked);
        return { tlCmdRankCorpseInvasion: rows, ...rest };
    },

    RankRoleProduce(turn, asked) {
        const { rows, ...rest } = pageOf(turn, earners(turn), asked);
        return { tlCmdRankRoleProduce: rows, ...rest };
    },

    /** Who has paid and spent the most diamonds today. */
    FabulouslyRich(turn, asked) {
        needRun(turn, 'fabulouslyRich');
        const { rows, ...rest } = pageOf(turn, richRanking(turn), asked);
        const tlCmdFabulouslyRichState = statesOf(turn, richRewards);
        // The player's own points are sent apart from the rows, so they are known even when the
        // player isn't on this page.
        return { tlCmdRankFabulouslyRich: rows, ...rest, integral: ownPoints(turn), tlCmdFabulouslyRichState };
    },

    /** The strongest of a force, or of all. */
    RankRolePower(turn, { force, ...asked }) {
        // A force of 0, or none, means everybody. `force` is split from the request first, so
        // `pageOf` gets only what is about paging.
        const all = force ? membersOf(turn, force) : everybody(turn);
        const { rows, ...rest } = pageOf(turn, ranked(turn, all, 'power'), asked);
        return { tlCmdRankPower: rows.map(inPower), ...rest };
    },

    /** Who has beaten the most soldiers in a stage of the hero relics. */
    RankDuplicateChapter(turn, { chapter, ...asked }) {
        const all = recordsOf(turn, chapter).map(({ roleId, kill, at }, i) => {
            const { name, avatar, force } = turn.before.roles[roleId]!.CmdRole;
            return { index: i + 1, roleId, name, avatar, force, kill, lastUpdateTime: at };
        });
        const { rows, ...rest } = pageOf(turn, all, asked);
        // `myIndex` counts from 1 and the array from 0. An index of 0 reads `all[-1]`, which is
        // undefined, and both figures then fall back to 0.
        const { kill = 0, lastUpdateTime: time = 0 } = all[rest.myIndex - 1] ?? {};
        return { tlCmdRankDuplicateChapter: rows, ...rest, kill, time };
    },
};

/**
 * Gives one row for each hero, so a player appears as many times as they have heroes. Skills are
 * flattened from all skill types into one list of ids, and a skill whose `commonId` is 0 or
 * missing is dropped, since `flatMap` adds nothing for an empty array.
 */
function heroesOf(turn: Turn): (CmdRankHero & { index: number })[] {
    // Powers are compared as numbers, because as text 900 would stand above 1000. Equal powers go
    // by the lower role id, so the order is the same on each request and rows don't jump between
    // pages.
    return everybody(turn)
        .flatMap(({ CmdRole, CmdHero }) => Object.values(CmdHero).map((hero) => ({ hero, owner: CmdRole })))
        .toSorted((a, b) => Number(b.hero.infactPower) - Number(a.hero.infactPower) || a.owner.id - b.owner.id)
        .map(({ hero, owner }, i) => ({
            index: i + 1,
            heroId: hero.resId,
            roleId: owner.id,
            name: owner.name,
            value: hero.infactPower,
            tlSkill: hero.tlCmdHeroSkillType.flatMap(({ tlCmdHeroSkillInfo }) =>
                tlCmdHeroSkillInfo.flatMap(({ commonId }) => commonId || []),
            ),
            evolute: hero.evolute,
        }));
}

/** The players whose cities earn, those that earn most first. */
function earners({ before, ref, now }: Turn): CmdRankRoleProduce[] {
    // Rounding comes before the filter, so a city that earns 0.9 counts as 0 and is left out. Each
    // city is worked out for its own role at the same `now`, whoever asks. The sort is stable, so
    // equal earners stay in the order of their role ids, which is how integer keys are listed.
    return Object.values(before.roles)
        .map((role) => ({
            role,
            value: Math.floor(cityIncome(cityOf({ roleNow: role, state: before, ref, now }), ref)),
        }))
        .filter(({ value }) => value)
        .toSorted((a, b) => b.value - a.value)
        .map(({ role: { CmdRole }, value }, i) => ({
            index: i + 1,
            roleId: CmdRole.id,
            avatar: CmdRole.avatar,
            name: CmdRole.name,
            value,
        }));
}
