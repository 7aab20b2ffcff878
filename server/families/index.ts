import type { CmdCacheOperaterList, Requests } from '#protobuf/messages';
import type { Turn } from '../Turn';
import { auctionTimers } from '../player/auction';
import { cityTimers } from '../player/city';
import { titleTimers } from '../player/titles';
import { wandererTimers } from '../people/wanderers';
import { warTimers } from '../world/warEvenings';
import { beastTimers } from '../world/beasts';
import { zombieTimers } from '../world/zombieSieges';
import { battleTimers } from '../battle/liveBattles';
import { invasionTimers } from '../modes/invasion';
import { ladderTimers } from '../modes/ladder';
import { lineTimers } from '../modes/line';
import { marchTimers } from '../world/marches';
import { ringTimers } from '../modes/rings';
import { siegeTimers } from '../world/sieges';
import { tournamentTimers } from '../modes/tournament';
import { activity } from './activity';
import { arena } from './arena';
import { battle } from './battle';
import { building, buildingTimers } from './building';
import { centerCity } from './center_city';
import { city } from './city';
import { compete } from './compete';
import { cityWorkTimers } from './cityWorks';
import { corpseInvasion } from './corpse_invasion';
import { drawcard } from './drawcard';
import { duplicate } from './duplicate';
import { equip } from './equip';
import { force } from './force';
import { guide } from './guide';
import { hero } from './hero';
import { heroAuction } from './heroAuction';
import { item } from './item';
import { pveBattle } from './pve_battle';
import { rank } from './rank';
import { recharge } from './recharge';
import { role } from './role';
import { soldier, soldierTimers } from './soldier';
import { system } from './system';
import { task } from './task';
import { tech, techTimers } from './tech';
import { tournament } from './tournament';
import { world } from './world';

interface CacheSync {
    cmdCacheOperaterList: CmdCacheOperaterList;
}

type CacheField<T> = {
    [K in keyof T]-?: NonNullable<T[K]> extends CacheSync | CacheSync[] ? K : never;
}[keyof T];

/** A response without its cached records: what a turn changes travels in front of the response by itself. */
type Reply<T> = Omit<T, CacheField<T>> & Partial<Pick<T, CacheField<T>>>;

/** Answers to the requests of one schema file, by the part of their names between "Cmd" and "ReqMsg". */
export type Family = {
    [N in keyof Requests]?: (
        turn: Turn,
        ask: Requests[N][0],
    ) => Reply<Requests[N][1]> | (object extends Reply<Requests[N][1]> ? void : never);
};

/** What runs later, by the name that `turn.later` gives. */
export type Timers = Record<string, (turn: Turn, id: number) => void>;

export const families: Family = {
    ...activity,
    ...arena,
    ...battle,
    ...building,
    ...centerCity,
    ...city,
    ...compete,
    ...corpseInvasion,
    ...drawcard,
    ...duplicate,
    ...equip,
    ...force,
    ...guide,
    ...hero,
    ...heroAuction,
    ...item,
    ...pveBattle,
    ...rank,
    ...recharge,
    ...role,
    ...soldier,
    ...system,
    ...task,
    ...tech,
    ...tournament,
    ...world,
};
export const timers: Timers = {
    ...auctionTimers,
    ...battleTimers,
    ...invasionTimers,
    ...ladderTimers,
    ...lineTimers,
    ...marchTimers,
    ...ringTimers,
    ...siegeTimers,
    ...buildingTimers,
    ...cityTimers,
    ...cityWorkTimers,
    ...soldierTimers,
    ...techTimers,
    ...titleTimers,
    ...tournamentTimers,
    ...wandererTimers,
    ...warTimers,
    ...beastTimers,
    ...zombieTimers,
};
