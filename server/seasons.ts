import { CAPITAL, NOBODY } from '#app/game/model/world/cityRules';
import { DAY, SEASON } from '#app/utils/dayRules';
import { dateOf } from './calendar';
import { settleAnew } from './people/population';
import { proclaim } from './player/chat';
import { sendMail } from './player/mail';
import type { Turn } from './Turn';
import { beginAnew, endBattles } from './world/newWorld';
import { cityOf } from './world/worldCities';

/* After so many days the next season of the world begins, at midnight. Cities and goals begin anew, players keep what they have. */

/** So many days before they read that it will come. */
const NOTICE = 7;

/** To be called for each player at midnight. */
export function announceSeason(turn: Turn): void {
    if (turn.seasonDay !== SEASON - NOTICE + 1) return;
    const next = turn.season + 1;
    const date = dateOf(turn.state, turn.now + NOTICE * DAY);
    sendMail(
        turn,
        `赛季${next}将至`,
        `赛季${next}在${date}零点开始。\n那时各座城池重新来过，在外的英雄都会回家，你没领的奖励随信送到。\n英雄、装备、城建和钱，都还是你的。`,
    );
}

/** What each season brings that none before had. */
const NEWS: Record<number, string> = {
    2: '从今天起可以派副将、学第六个技能，标着“赛季二激活”的天赋也生效了。\n城池的守军比以前硬。',
};

export function turnSeason(turn: Turn, season: number, settle: (player: Turn) => void): void {
    const { state, before, now, ref } = turn;
    if (season === state.season) return;
    endBattles(turn);
    const { force } = cityOf(turn, CAPITAL);
    const players = Object.values(before.roles).flatMap(({ script, CmdRole }) => (script ? [] : turn.as(CmdRole.id)));
    for (const player of players) settle(player);
    state.pastSeasons.push({ season: state.season, endTime: now });
    state.season = season;
    beginAnew(turn);
    settleAnew(turn);

    const holder =
        force === NOBODY
            ? '上个赛季结束时，首府还在丧尸手里。'
            : `上个赛季，${ref.RefMgrforce.getRef('id', force)!.name}守住了首府。`;
    const news = NEWS[season] ?? '';
    proclaim(turn, `赛季${season}开始了。地图重新打开，战令从第一级算起。`);
    for (const player of players) {
        sendMail(
            player,
            `赛季${season}开始`,
            [holder, news, '地图重新打开，战令从第一级算起。'].filter(Boolean).join('\n'),
        );
    }
}
