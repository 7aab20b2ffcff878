import { LINE_PLACES } from '#app/game/model/pve/lineRules';
import type { CmdTournamentRoleInfo } from '#protobuf/messages';
import type { Invasion, KeptRun } from './invasion';
import type { Ladder } from './ladder';
import type { LineFight } from './line';
import type { Relic, RelicRecord } from './relic';
import type { Rings } from './rings';
import type { Contender, Tournament } from './tournament';

/** How far a player is in each mode. */
export interface CompetitorState {
    /** The gun of the defence line, and what fires it by itself until when. */
    gun: { level: number; itemResId: number; endTime: number };
    /** The defence line: the section reached, who stands there, and when its income was collected. */
    line: {
        sectionId: number;
        team: number[];
        takenAt: number;
        lastBatch: number;
        fight?: LineFight;
        /** When the gun is ready for the next tap. */
        loadedAt: number;
    };
    /** The compete ranking, as far as it is the player's own. */
    ladder: Ladder;
    invasion: Invasion;
    relic: Relic;
    tournament: Contender;
}

export const newCompetitor = (now: number): CompetitorState => ({
    gun: { level: 1, itemResId: 0, endTime: 0 },
    line: { sectionId: 1, team: Array.from({ length: LINE_PLACES }, () => 0), takenAt: now, lastBatch: 0, loadedAt: 0 },
    ladder: { best: 0, lineUp: [], rivals: {}, fought: 0, bought: 0, swept: [], reports: [] },
    invasion: { used: 0, bought: 0, maxKill: 0, totalKill: 0 },
    relic: { stars: {}, lineUp: [] },
    tournament: { edition: 0, heroes: [], worshipTime: 0 },
});

/** Where the players stand against each other. */
export interface ContestsState {
    /** Who stands in the compete ranking, by place; neutral ones hold the others. */
    ladder: Record<number, number>;
    /** The last run of each player in the corpse invasion. */
    invasions: Record<number, KeptRun>;
    /** Each player's best fight in the hero relics, by stage; the best ones first. */
    relicRecords: Record<number, RelicRecord[]>;
    tournament?: Tournament;
    /** The first three of the last one that was fought to its end. */
    champions: CmdTournamentRoleInfo[];
    /** The last evening of the ring challenge. */
    rings?: Rings;
}

export const newContests = (): ContestsState => ({ ladder: {}, invasions: {}, relicRecords: {}, champions: [] });
