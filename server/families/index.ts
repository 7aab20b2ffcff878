import type { CmdCacheOperaterList, Requests } from '#protobuf/messages';
import type { Turn } from '../Turn';
import { achievement } from './achievement';
import { activity } from './activity';
import { arena } from './arena';
import { bandit } from './bandit';
import { battle } from './battle';
import { building } from './building';
import { chat } from './chat';
import { centerCity } from './center_city';
import { city } from './city';
import { compete } from './compete';
import { corpseInvasion } from './corpse_invasion';
import { drawcard } from './drawcard';
import { duplicate } from './duplicate';
import { equip } from './equip';
import { force } from './force';
import { guide } from './guide';
import { hero } from './hero';
import { heroAuction } from './heroAuction';
import { item } from './item';
import { mail } from './mail';
import { pveBattle } from './pve_battle';
import { rank } from './rank';
import { recharge } from './recharge';
import { role } from './role';
import { shop } from './shop';
import { soldier } from './soldier';
import { system } from './system';
import { task } from './task';
import { tech } from './tech';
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

/** A handler must have ended when its turn does: a promise is no answer, not even where there is nothing to answer. */
type AtOnce = { then?: never };

/** Answers to the requests of one schema file, by the part of their names between "Cmd" and "ReqMsg". */
export type Family = {
    [N in keyof Requests]?: (
        turn: Turn,
        ask: Requests[N][0],
    ) => (Reply<Requests[N][1]> & AtOnce) | (object extends Reply<Requests[N][1]> ? void : never);
};

export const families: Family = {
    ...achievement,
    ...activity,
    ...arena,
    ...bandit,
    ...battle,
    ...building,
    ...centerCity,
    ...chat,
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
    ...mail,
    ...pveBattle,
    ...rank,
    ...recharge,
    ...role,
    ...shop,
    ...soldier,
    ...system,
    ...task,
    ...tech,
    ...tournament,
    ...world,
};
