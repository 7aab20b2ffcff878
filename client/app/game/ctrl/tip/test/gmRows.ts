/*
 * Builds the rows of the developers' console: commands to pick from, and facts about device, build
 * and update paths. Both kinds end up as pairs of strings, so one list can show them together. The
 * values are read anew on each call.
 */
import { EngineMain } from '#engine/EngineMain';
import { host } from '#platform/host/host';
import { DI } from '#app/controller/DI';
import { HotUpdateUtil } from '#app/game/model/hotUpdate/HotUpdateUtil';

/** A command with what it does, or a fact with its value. */
export interface GmRow {
    /**
     * LayerGM copies this text into its input field when the row is tapped, so for a command it
     * must be the line as it is to be sent.
     */
    gm: string;
    desc: string;
}

const row = ([gm, desc]: [string, string]): GmRow => ({ gm, desc });

/**
 * Words such as resId or cityId in a line are placeholders that have to be replaced by hand before
 * sending.
 */
export function commands(): GmRow[] {
    // The value is read without a check, so the table must contain this key; otherwise the whole
    // list fails.
    const drum = DI.Ref.RefMgrgameConfig.getRef('key', 'beatDrumItemId').value;
    // Without a role the id is left blank in the battleplayer line and has to be typed in.
    const roleId = DI.CacheMgr.getCmdRole()?.id ?? '';
    // In the battle line, attacker and defender take turns: hero 600005 with skill 800801, level
    // 60 and grade 60 meets hero 610001 with skill 800801, level 50 and grade 50.
    const list: [string, string][] = [
        ['add resId number', '发道具(有些Id要+100000)'],
        ['set resId number', '设置资源多少(玩家属性、道具、各种碎片)'],
        ['add 6 10000', '钻石'],
        ['add 7 10000', '美元'],
        ['add 10 10000', '粮食'],
        ['add 11 10000', '电力'],
        [`add ${drum} 1`, `擂鼓道具: ${drum}`],
        ['add 600001 100', '添加英雄 600001-640005'],
        ['add 500001 10000', '添加士兵 步兵,骑兵,远程兵,战车 500001-500004'],
        ['recharge goods_648', '充值，不花钱'],
        ['gift section 50', '触发限时礼包 section关卡 rank军衔 defeats'],
        ['superRole', '超级账号所有道具发100000'],
        ['refreshCache', '刷新城池、行军缓存'],
        ['openDormancy', '打开休眠仓'],
        ['openDrawCard', '打开抽卡'],
        ['heroEvolute resId', '武将变成神将'],
        ['completeTask 0', '0每日1七日2每周3赛季4军衔5篇章'],
        ['piece 1', '完成某个篇章任务'],
        ['jumpPiece 2', '跳到某个篇章'],
        ['pve 100', 'pve副本跳到某关'],
        ['refreshForceBuff', '刷新阵营增益（需重启）'],
        ['centerCityReset', '中央城重置'],
        ['CmdBattleReportInfoReqMsg 1', '通用--战报信息'],
        ['battleFinish cityId ', '结束城池战斗'],
        ['battle 600005 610001 800801 800801 60 50 60 50', '英雄*2 技能*2 等级*2 星级*2'],
        ['battlecity 城池id [场次]', '城池战斗'],
        [`battleplayer ${roleId} 防守方id`, '玩家战斗'],
        ['heroLevel resId lv', '设置武将多少级'],
        ['heroGrade resId star', '设置武将多少星'],
        ['heroSuper', '武将满级'],
        ['techComplete', '科技满级'],
        ['becomeLeader', '成为国王'],
        ['serverDay 2', '时间前进到本赛季第几天'],
        ['guidePass', '单个玩家新手指导过滤'],
        ['guidePassAll 1', '全服新手指引过滤掉(1:过滤，0:不)'],
        ['bountyActive', '激活高级赏金计划'],
        ['testPve 1', '测试战场'],
        ['tournamentSignUp', '王者争霸一键报名'],
        ['skip 3600', '时间前进多少秒'],
        ['hour 19:29', '时间前进到几点'],
        ['season 2', '时间前进到下一个零点，开始第几赛季'],
        ['seed 7', '固定接下来的随机数'],
    ];
    return list.map(row);
}

/** What this device, this build and its channel's settings are. */
export function facts(): GmRow[] {
    const { ModelPublicData } = DI.ModelMgr;
    const { version, appVersionName, appVersionCode, manufacturer, barHeight, osVersion } =
        ModelPublicData.versionData ?? {};
    // The empty object lets the destructuring succeed before the data has come; the names are then
    // undefined.
    const { verCode, verName } = ModelPublicData.serverBackstageData?.serverGameConfig ?? {};
    const versions = { v: version, bgV: verCode, bgVn: verName, vn: appVersionName, vc: appVersionCode };
    const device = { fc: manufacturer, bh: barHeight, osv: osVersion };
    // Each pair becomes a blank, the name, a colon and the value: version 3 gives ' v:3', a
    // missing one ' v:'. The pieces are joined into the fps row.
    const inWords = Object.entries({ ...versions, ...device }).map(([name, value]) => ` ${name}:${value ?? ''}`);
    // The labels pkg and hot each occur twice: first with the address from ModelPublicData, then
    // with the one from HotUpdateUtil, so the two can be compared.
    const list: [string, string | number | null | undefined][] = [
        ['qudao', ModelPublicData.getChannelCode()],
        ...Object.entries(DI.appCustomInfo),
        ['liuhai', EngineMain.liuhaiHeight],
        ['wx_info', wxInfo()],
        ['versionStr', `${version ?? ''} ${import.meta.env.VITE_RESOURCES ?? 'development'}`],
        ['device', EngineMain.sDeviceInfo],
        ['pkg', ModelPublicData.getPkgUpdateUrl()],
        ['hot', ModelPublicData.getHotUpdateUrl()],
        ['pkg', HotUpdateUtil.appUrl],
        ['hot', HotUpdateUtil.hotUrl],
        ['localPackageUrl', HotUpdateUtil.localPackageUrl],
        ['localRemoteManifestUrl', HotUpdateUtil.localRemoteManifestUrl],
        ['localRemoteVersionUrl', HotUpdateUtil.localRemoteVersionUrl],
        ['localVersion', HotUpdateUtil.localVersion],
        ['nowPackageUrl', HotUpdateUtil.nowPackageUrl],
        ['nowRemoteManifestUrl', HotUpdateUtil.nowRemoteManifestUrl],
        ['nowRemoteVersionUrl', HotUpdateUtil.nowRemoteVersionUrl],
        ['nowVersion', HotUpdateUtil.nowVersion],
        ['writablePath', HotUpdateUtil.inst.getWritablePath()],
        ['storagePath', HotUpdateUtil.inst.getStoragePath()],
        ['isStoragePathExist', String(HotUpdateUtil.inst.isStoragePathExist())],
        ['fps', `fps显示:${EngineMain.getFPSFrameRate()}${inWords.join('')}`],
    ];
    // Null, undefined and 0 all become blank here, so a liuhai height of 0 shows nothing. The
    // storage flag was made a string beforehand, which is why false still shows as 'false'.
    return list.map(([gm, value]) => row([gm, String(value || '')]));
}

/** Where a mini-game's window has room. */
function wxInfo(): string {
    const { menuButton, window } = host.miniGame ?? {};
    // Both objects are needed below; if either is absent the row stays, with an empty value.
    if (!menuButton || !window) return '';
    const { pixelRatio, statusBarHeight, screenTop, safeArea } = window;
    const { top, bottom } = safeArea;
    return `bt:${menuButton.bottom} r:${pixelRatio} bh:${statusBarHeight} st:${screenTop} top:${top} b:${bottom}`;
}
