import { DI } from '#app/controller/DI';
import { effectHeadType } from '#app/generated/refGen/RefEnum';
import { LayerBuildGetTip } from '#app/game/ctrl/tip/LayerBuildGetTip';
import { ViewGoods } from '#app/game/fguiExtend/ViewGoods';
import { ViewHeroItem } from '#app/game/fguiExtend/ViewHeroItem';
import { ViewHeroKapai } from '#app/game/fguiExtend/ViewHeroKapai';
import { ViewHeroView } from '#app/game/fguiExtend/ViewHeroView';
import { ViewItemBase } from '#app/game/fguiExtend/ViewItemBase';
import { ViewPlayerHeadItem } from '#app/game/fguiExtend/ViewPlayerHeadItem';
import { ServerBackstageData, type ServerGameConfig } from '#app/game/model/public/ServerBackstageData';
import { goodsKinds, goodsType, GoodsType } from '#app/ref/goodsRules';
import { Stage } from '#platform/stage/Stage';
import type { Com } from '#platform/ui/Com';
import { List } from '#platform/ui/list/List';
import type { CmdGoods } from '#protobuf/messages';
import { sheetOf } from './sheet';

/* The game without a player: goods in all widgets, and everything that can pop up. */

const FOLDER = 'ui://公用0组件/组件_';
const PLACES = ['物品', '物品_小', '物品_名称', '物品_名称_小'].map((name) => `公用_${name}`);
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
const numberIn = (name: string): number | undefined => Number(field(name).value) || undefined;

await import('#main/start');
await import('#app/index');
// No server stands behind this page: there are no settings to ask for, and no login.
const settings = new ServerBackstageData();
settings.serverGameConfig = { centerUrl: '' } as ServerGameConfig;
DI.ModelMgr.ModelPublicData.serverBackstageData = settings;
DI.GameStateMgr.startup = begin;

let sheet: Com | undefined;

function begin(): void {
    globalThis.removeFirstLoading?.();
    for (const id of goodsIds()) {
        const option = document.createElement('option');
        option.value = String(id);
        option.label = DI.Ref.getRefNameById(id);
        document.querySelector('#goods')!.append(option);
    }
    document.querySelector('#actions')!.replaceChildren(...actions.map(([label, act]) => button(label, act)));
    form.addEventListener('input', show);
    show();
    document.body.dataset.ready = 'yes';
}

/** The goods of all tables, fragments and awakenings too. */
function* goodsIds(): Iterable<number> {
    for (const { table, offset } of Object.values(goodsKinds)) {
        const above = offset ? DI.Ref.RefMgridConfig.getRef('key', offset).fragmentFormula : 0;
        for (const { resId, id } of DI.Ref.find(table)?.getRefAll() ?? []) yield (resId ?? id) + above;
    }
}

/** One piece of goods in all its widgets; without an id, all goods that there are. */
function show(): void {
    const id = numberIn('id');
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
        list.initVirtualList(window, (_: number, item: ViewGoods, one: number) => fill(item, one));
        list.update([...goodsIds()]);
        return;
    }
    if (!DI.Ref.getRefNameById(id)) return;
    const names = goodsType(id) === GoodsType.hero ? [...PLACES, ...OF_HEROES] : PLACES;
    sheet = root.addChildAt(
        sheetOf(
            names.map((name) => FOLDER + name),
            screenWidth,
        ),
    );
    for (let i = 0; i < sheet.numChildren; i++) fill(sheet.getChildAt(i)!, id);
}

function fill(widget: object, id: number): void {
    const [count, level, grade] = [field('count').value, numberIn('level'), numberIn('grade')];
    const [crit, evolute] = [field('crit').checked, field('evolute').checked];
    if (widget instanceof ViewGoods) {
        widget.showTips = true;
        widget.updateByRefId(id, count, level, crit, evolute);
    } else if (widget instanceof ViewHeroItem) widget.updateByRefId(id, count, level, grade, evolute);
    else if (widget instanceof ViewHeroKapai || widget instanceof ViewHeroView)
        widget.updateByRefId(id, level, grade, evolute);
    else if (widget instanceof ViewPlayerHeadItem) widget.updateByCmdX({ avatar: String(id), force: 1 });
    if (widget instanceof ViewItemBase) widget.showTips = true;
}

const goods = (id: number, number: number): CmdGoods => ({ id, number: String(number) });
const rewards = (): CmdGoods[] => [...goodsIds()].filter((_, i) => i % 97 === 0).map((id, i) => goods(id, i + 1));

/** Everything that can be fired. */
const actions: [label: string, act: () => void][] = [
    ['fly into the bag', () => DI.CtrlMgr.CtrlTip.playFlyShopGoodItem(300, 300, 330, 1200, numberIn('id')!, 1, sheet!)],
    ['tip', () => DI.showTip('物资不足，先去废品站看看')],
    ['task done', () => DI.showTaskFinishTip('第一篇 末日求生')],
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
    [
        'new building',
        () => {
            LayerBuildGetTip.OPEN_LIST.push(DI.Ref.RefMgrbuilding.getRefAll()[0]!.resId);
            DI.CtrlMgr.CtrlTip.showBuildGet();
        },
    ],
    ['spend diamonds', () => DI.CtrlMgr.CtrlCommon.showUseDiamondTips(100, () => DI.showTip('已花费'))],
    ['GM', () => DI.CtrlMgr.CtrlTip.showGM()],
    [
        'wait 3 seconds',
        () => {
            DI.CtrlMgr.CtrlLoading.showLoading();
            DI.scheduleOnce(3, () => DI.CtrlMgr.CtrlLoading.removeLoading());
        },
    ],
];

function button(label: string, act: () => void): HTMLElement {
    const made = document.createElement('button');
    made.textContent = label;
    made.addEventListener('click', act);
    return made;
}
