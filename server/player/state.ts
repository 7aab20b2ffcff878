import type { PodState } from '#app/game/model/hero/podRules';
import type { CmdHeroExploreInfo, CmdTask } from '#protobuf/messages';
import type { Table } from '../state';
import type { Auction } from './auction';
import { type Chat, newChat } from './chat';
import type { Mail } from './mail';
import type { News } from './news';
import { type ListName, type ListState, newList } from './taskLists';

/** What is kept of a player's own progress, beside the records that his client has. */
export interface PlayerState {
    lots: number[];
    /** He was led through his first days. Others count as having seen all of the tutorial, whatever is added to it. */
    isGuided: boolean;
    /** The privileges of military ranks that were unlocked. Everyone has the first. */
    privileges: number[];
    /** The chapter that the player is in, and its tasks. */
    pieceId: number;
    tasks: Table<CmdTask>;
    /** What tasks ask for and nothing else keeps, by kind and what it was done with. */
    counts: Record<string, number>;
    /** Tasks that count as done whatever was counted: only the client could see it. */
    doneTasks: number[];
    /** The tasks of the day, the week, the season and the first seven days. */
    lists: Record<ListName, ListState>;
    /** The last day of the server on which he was in the game. */
    lastDay: number;
    /** Who has helped with the research that runs. */
    helpers: number[];
    /** How often a hero of his was reborn. */
    rebirths: number;
    /** Fragments of heroes that are never to be taken apart. */
    lockedFragments: number[];
    /** Heroes out in the wilderness, and how often that was so today. */
    exploration: CmdHeroExploreInfo;
    /** Points for boxes that no reward has used up, and the rewards taken for them. */
    boxPoints: number;
    boxRewards: number;
    /** How barracks train without being asked, as `autoTrainRules` write it. */
    autoProduce: number;
    /** By the way of recruiting: draws of today and in all, and those since one of the best came himself. */
    draws: Record<number, { today: number; total: number; without: number }>;
    /** What has become of each sleep pod. */
    pods: PodState[];
    /** Days of the auction whose fragments the player has bought. */
    auctionShop: number[];
    /** Rewards taken, by list and id. */
    claimed: Record<string, number>;
    /** The oldest first, and the id of the last one. */
    mails: Mail[];
    lastMail: number;
    /** What he was told once, as long as he may not have heard it. */
    news: News[];
}

export const newPlayer = (): PlayerState => ({
    lots: [],
    isGuided: false,
    privileges: [1],
    pieceId: 1,
    tasks: {},
    counts: {},
    doneTasks: [],
    lists: { daily: newList(), week: newList(), season: newList(), sevenDays: newList() },
    lastDay: 0,
    helpers: [],
    rebirths: 0,
    lockedFragments: [],
    exploration: { tlCompleteResId: [], times: 0, tlCmdHeroExplore: [], endTime: 0, eventId: 0 },
    boxPoints: 0,
    boxRewards: 0,
    autoProduce: 0,
    draws: {},
    pods: [],
    auctionShop: [],
    claimed: {},
    mails: [],
    lastMail: 0,
    news: [],
});

/** What players share without meeting in the world. */
export interface PlayersWorld {
    /** The highest bid for the hero of the day. */
    auction?: Auction;
    chat: Chat;
}

export const newPlayersWorld = (): PlayersWorld => ({ chat: newChat() });
