import { NetSocket } from '#framework/net/NetSocket';
import type { Sounds } from '#framework/FW';
import type { Messages } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { CtrlAudio } from './CtrlAudio';

type Heard = keyof Sounds | 'none' | undefined;

/**
 * What is heard when the server has done what the player has asked for, or tells him something: here, so that no screen
 * has to think of it. Rewards sound with their window, and refusals with their tip.
 */
const SOUNDS: { [Name in keyof Messages]?: Heard | ((message: Messages[Name]) => Heard) } = {
    CmdBuildingLevelUpRspMsg: 'level',
    CmdDrawcardActionRspMsg: 'recruit',
    CmdDrawcardGuideActionRspMsg: 'recruit',
    /** Whoever empties his whole bag hears nothing of it. */
    CmdItemUseAllRspMsg: 'none',
    CmdMailBroMsg: 'mail',
    /** The first city has a moment of its own. */
    CmdNewScoutInfoBroMsg: ({ isFirstCity, cmdForceMailBattle: { type, isAtk, isWin } }) =>
        !isFirstCity && !type && isAtk && isWin ? 'taken' : undefined,
    /** What is paid for is ready before anybody could follow it. */
    CmdTechLevelUpCompleteRspMsg: 'research',

    CmdActivityCastTreasureBuyRspMsg: 'buy',
    CmdActivityCastTreasureExchangeRspMsg: 'buy',
    CmdActivityWorldEndsTreasureBuyRspMsg: 'buy',
    CmdActivityWorldEndsTreasureExchangeRspMsg: 'buy',
    CmdBuyNumberRspMsg: 'buy',
    CmdCompeteBuyRspMsg: 'buy',
    CmdCompeteShopBuyRspMsg: 'buy',
    CmdCorpseInvasionPurchaseRspMsg: 'buy',
    CmdHeroAuctionBuyRspMsg: 'buy',
    CmdPayResultBroMsg: 'buy',
    CmdPveBuyItemRspMsg: 'buy',
    CmdRechargeFundBuyRspMsg: 'buy',
    CmdShopBountyBuyRspMsg: 'buy',
    CmdShopChooseBuyRspMsg: 'buy',
    CmdShopChooseExchangeRspMsg: 'buy',
    CmdShopDiscountBuyRspMsg: 'buy',
    CmdShopFreeBuyRspMsg: 'buy',
    CmdShopFreeBuyExtraBuyTimesRspMsg: 'buy',
    CmdShopHeroFragmentBuyRspMsg: 'buy',
    CmdShopMoneyBuyRspMsg: 'buy',
    CmdShopResourceBuyRspMsg: 'buy',
    CmdShopSkillBuyRspMsg: 'buy',
    CmdTaskSevenDaGiftBuyRspMsg: 'buy',
};

/** Lets the player hear of them from now on, and of what gets ready by itself. */
export function followNews(audio: CtrlAudio): void {
    for (const [name, heard] of Object.entries(SOUNDS)) {
        NetSocket.msgEventProxy.addListener(name, audio, (message) => {
            audio.tell(typeof heard === 'function' ? heard(message as never) : heard);
        });
    }
    DI.CacheMgr.setEventUpdate('CmdTech', audio, ({ level }, _, before) => {
        if (before.level !== undefined && level > before.level) audio.tell('research');
    });
    // Barracks that train by themselves begin the next batch at once.
    DI.CacheMgr.setEventUpdate('CmdBuilding', audio, (_, __, before) => {
        if (before.soldierProduceStartTime) audio.tell('train');
    });
}
