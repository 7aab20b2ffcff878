/*
 * Starts the game's own code with settings made up here and puts begin() in the place of its
 * startup, so neither server nor login is needed. begin() fills the page's form with goods and
 * action buttons, then calls show(), which runs again on each input. show() puts either one piece
 * of goods in many widgets or a list of all goods on the stage, and fill() hands the form's values
 * to each widget. The variable "sheet" holds what is on the stage, also for the actions that need
 * an object there.
 */
import { DI } from '#app/controller/DI';
import { effectHeadType } from '#app/generated/refGen/RefEnum';
import { ProxyGameRule } from '#app/game/ctrl/tip/PanelGameRule';
import { ViewScrollNotice } from '#app/game/ctrl/tip/ViewScrollNotice';
import { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import { ViewHeroItem } from '#app/game/fguiExtend/heroes/ViewHeroItem';
import { ViewHeroKapai } from '#app/game/fguiExtend/heroes/ViewHeroKapai';
import { ViewHeroView } from '#app/game/fguiExtend/heroes/ViewHeroView';
import { ViewItemBase } from '#app/game/fguiExtend/ViewItemBase';
import { ViewPlayerHeadItem } from '#app/game/fguiExtend/players/ViewPlayerHeadItem';
import { ServerBackstageData, type ServerGameConfig } from '#app/game/model/public/ServerBackstageData';
import { goodsKinds, goodsType, GoodsType } from '#app/ref/goodsRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';
import { Stage } from '#platform/stage/Stage';
import type { Com } from '#platform/ui/Com';
import { List } from '#platform/ui/list/List';
import type { CmdCityBuild, CmdGoods } from '#protobuf/messages';
import { sheetOf } from './sheet';

/* The game without a player: goods in all widgets, and everything that can pop up. */

const FOLDER = 'ui://公用0组件/组件_';
const PLACES = ['物品', '物品_小', '物品_名称', '物品_名称_小'].map((name) => `公用_${name}`);
/**
 * Added for goods of the hero kind only, which makes eleven widgets instead of four.
 */
const OF_HEROES = [
    '公用_英雄头像框',
    '公用_英雄头像框_中',
    '公用_英雄头像框_小',
    '玩家头像',
    '玩家头像_小',
    '英雄卡牌',
    '英雄展示',
];

const form = document.querySelector('form')!;
const field = (name: string): HTMLInputElement => form.elements.namedItem(name) as HTMLInputElement;
/**
 * An empty field, a 0 and what isn't a number all give undefined, so 0 can't be told from "not
 * given".
 */
const numberIn = (name: string): number | undefined => Number(field(name).value) || undefined;

// Imported here and not at the top, so that the two run in this order and the lines below can
// change DI after both have loaded.
await import('#main/start');
await import('#app/game/index');
// No server stands behind this page: there are no settings to ask for, and no login.
const settings = new ServerBackstageData();
// Only centerUrl is filled in; the cast hides from the compiler that the other settings are
// absent.
settings.serverGameConfig = { centerUrl: '' } as ServerGameConfig;
DI.ModelMgr.ModelPublicData.serverBackstageData = settings;
// Nothing below awaits at the top level, so "sheet" and "actions" have their values before a later
// call of startup gets to begin().
DI.GameStateMgr.startup = () => void begin();

let sheet: Com | undefined;

async function begin(): Promise<void> {
    await DI.CtrlMgr.CtrlGoto.enter();
    globalThis.removeFirstLoading?.();
    for (const id of goodsIds()) {
        const option = document.createElement('option');
        option.value = String(id);
        option.label = DI.Ref.getRefNameById(id);
        document.querySelector('#goods')!.append(option);
    }
    document.querySelector('#actions')!.replaceChildren(...actions.map(([label, act]) => button(label, act)));
    // Input events bubble, so one listener on the form hears all its fields.
    form.addEventListener('input', show);
    show();
    document.body.dataset.ready = 'yes';
}

/** The goods of all tables, fragments and awakenings too. */
function* goodsIds(): Iterable<number> {
    // Kinds with an offset have no ids of their own: the formula of that config row is added to
    // the table's ids. With a formula of 1000, row 12 becomes 1012. A table that isn't found
    // yields nothing.
    for (const { table, offset } of Object.values(goodsKinds)) {
        const above = offset ? DI.Ref.RefMgridConfig.getRef('key', offset).fragmentFormula : 0;
        for (const { resId, id } of DI.Ref.find(table)?.getRefAll() ?? []) yield (resId ?? id) + above;
    }
}

/** One piece of goods in all its widgets; without an id, all goods that there are. */
function show(): void {
    const id = numberIn('id');
    // The widgets are made anew on each input, so none carries over what an earlier id or level
    // left in it.
    sheet?.destroy();
    const { root, screenWidth, height } = Stage.current;
    if (!id) {
        const list = new List().setup({
            t: 'list',
            x: 0,
            y: 0,
            w: 0,
            h: 0,
            item: `${FOLDER}${PLACES[3]}`,
            dir: 'wrap',
            gap: 16,
            columnGap: 48,
        });
        sheet = root
            .addChildAt(list)
            .setPosition(34, 20)
            .setSize(screenWidth - 40, height - 40);
        // The list asks for its rows through this callback, which gets the widget and its id; the
        // ids themselves follow with update(). So the form's level, count and checks apply to the
        // rows as well.
        list.initVirtualList(window, (_: number, item: ViewGoods, one: number) => fill(item, one));
        list.update([...goodsIds()]);
        return;
    }
    // An id without a name, such as one half typed, leaves the stage empty.
    if (!DI.Ref.getRefNameById(id)) return;
    const names = goodsType(id) === GoodsType.hero ? [...PLACES, ...OF_HEROES] : PLACES;
    sheet = root.addChildAt(
        sheetOf(
            names.map((name) => FOLDER + name),
            screenWidth,
        ),
    );
    // The captions are among the children, too; fill() passes over what is none of its classes.
    for (let i = 0; i < sheet.numChildren; i++) fill(sheet.getChildAt(i)!, id);
}

function fill(widget: object, id: number): void {
    // The count goes on as the text that was typed, level and grade as numbers or undefined.
    const [count, level, grade] = [field('count').value, numberIn('level'), numberIn('grade')];
    const [crit, evolute] = [field('crit').checked, field('evolute').checked];
    // Each family of widgets takes its arguments in another form: goods want count and crit, hero
    // items a grade as well as the count, cards and views no count, and player heads a message
    // with the id as text.
    if (widget instanceof ViewGoods) {
        widget.showTips = true;
        widget.updateByRefId(id, count, level, crit, evolute);
    } else if (widget instanceof ViewHeroItem) widget.updateByRefId(id, count, level, grade, evolute);
    else if (widget instanceof ViewHeroKapai || widget instanceof ViewHeroView)
        widget.updateByRefId(id, level, grade, evolute);
    else if (widget instanceof ViewPlayerHeadItem) widget.updateByCmdX({ avatar: String(id), force: 1 });
    // Stands outside the chain, because a widget handled above may be a ViewItemBase as well.
    if (widget instanceof ViewItemBase) widget.showTips = true;
}

const goods = (id: number, number: number): CmdGoods => ({ id, number: String(number) });
/**
 * Takes the goods at 0, 97, 194 and so on, a mixture from all tables, and gives them the counts 1,
 * 2, 3. The same tables thus give the same rewards each time.
 */
const rewards = (): CmdGoods[] => [...goodsIds()].filter((_, i) => i % 97 === 0).map((id, i) => goods(id, i + 1));

/** Everything that can be fired. */
const actions: [label: string, act: () => void][] = [
    ['fly into the bag', () => DI.CtrlMgr.CtrlTip.playFlyShopGoodItem(300, 300, 330, 1200, numberIn('id')!, 1, sheet!)],
    ['tip', () => DI.showTip('物资不足，先去废品站看看')],
    ['task done', () => DI.showTaskFinishTip('第一篇 末日求生')],
    ['something to do', () => DI.showTaskFinishTip('您的机枪已达升级条件', false)],
    ['what a fight has brought', () => DI.CtrlMgr.CtrlTip.showPopReward(rewards().slice(0, 4))],
    ['announcement', () => void announce('城防广播：今晚东墙有雾，值夜的请多带一只手电。')],
    ['finger', () => DI.CtrlMgr.CtrlGoto.addCustomGuideCom(sheet!.getChildAt(0)!)],
    ['power up', () => DI.CtrlMgr.CtrlTip.showHeroPowerAddTips('1280')],
    ['power down', () => DI.CtrlMgr.CtrlTip.showHeroPowerAddTips('-300')],
    ['notice', () => DI.CtrlMgr.CtrlTip.showPanelTip({ tip: '今晚零点停机维护，预计两个小时。' })],
    [
        'question',
        () =>
            DI.CtrlMgr.CtrlTip.showPanelTip({
                tip: '是否花费[color=#FFEF3A]100[/color]钻石购买1次挑战次数？',
                isRich: true,
                isDouble: true,
                showCheckBox: true,
            }),
    ],
    ['connection lost', () => DI.CtrlMgr.CtrlTip.showConnectFail(() => {}, DI)],
    ['reward', () => DI.CtrlMgr.CtrlTip.showRewardGet(rewards().slice(0, 3))],
    ['many rewards', () => DI.CtrlMgr.CtrlTip.showRewardGet(rewards(), effectHeadType.goumai)],
    ['what there is to win', () => DI.CtrlMgr.CtrlTip.showRewardSee({ rewards: rewards() })],
    ['new building', () => DI.CtrlMgr.CtrlTip.showGetBuliding(DI.Ref.RefMgrbuilding.getRefAll()[0]!.resId)],
    ['new heroes', () => DI.CtrlMgr.CtrlTip.showRewardGet([600001, 600006].map((id) => goods(id, 1)))],
    ['spend diamonds', () => DI.CtrlMgr.CtrlCommon.showUseDiamondTips(100, () => DI.showTip('已花费'))],
    ['speed up', () => DI.CtrlMgr.CtrlCommon.cityBuildSpeed.load({ cityId: 1, cmdCityBuild: anHourOfWork() })],
    ['rules', showRules],
    ['dash', () => DI.CtrlMgr.CtrlDashTips.openLayerDashTips()],
    ['retreat', () => DI.CtrlMgr.CtrlDashTips.openLayerRetreatTips()],
    ['GM', () => DI.CtrlMgr.CtrlTip.showGM()],
    [
        'wait 3 seconds',
        () => {
            // Taken away by the timer, since no answer from a server would end it.
            DI.CtrlMgr.CtrlLoading.showLoading();
            DI.scheduleOnce(3, () => DI.CtrlMgr.CtrlLoading.removeLoading());
        },
    ],
];

async function announce(text: string): Promise<void> {
    const line = await FW.FairyMgr.createComAsync('ui://提示/组件_滚动公告');
    new ViewScrollNotice(line!).startScrollNotice(text);
}

/**
 * A function and not a value, so that the hour, 3,600,000 milliseconds, counts from the click.
 */
const anHourOfWork = (): CmdCityBuild => ({ resId: 1, endTime: TimeUtil.now() + 3_600_000 }) as CmdCityBuild;

function showRules(): void {
    const { LayerTip } = DI.CtrlMgr.CtrlTip;
    // The layer is loaded with its tip first; the panel with the rules is then added to it.
    LayerTip.load({ tip: '规则在上面' });
    LayerTip.addPanel(ProxyGameRule, { key: 'drawCards' });
}

function button(label: string, act: () => void): HTMLElement {
    const made = document.createElement('button');
    made.textContent = label;
    made.addEventListener('click', act);
    return made;
}
