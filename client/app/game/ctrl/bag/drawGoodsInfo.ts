/*
 * Fills the panel that PanelItemInfo and PanelItemInfoUse share. The plain texts come first, then
 * what is special to fragments of a hero or to material for equipment, then the chances of a box
 * and the ways to get more. The last two have lists of their own and turn to '无' when there is
 * nothing to show.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { UI } from '#framework/layer/UI';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { chancesOf } from '#app/game/model/bag/bagRules';
import { inColor } from '#app/game/uiBase/inColor';
import { getWays, heroOfFragment } from './getWays';

type Info = UI<any, 'ui://公用1/组件_物品信息'>;

/** By the quality of a hero. */
const RANKS = ['普通', '普通', '知名', '稀有', '史诗', '传奇', '黑金'];

/** Draws what some goods are and are good for, what may lie in them, and where there is more of them. */
export function drawGoodsInfo(view: Info, resId: number, numStr: string): void {
    const { com } = view;
    com.tm('com_pub_item').updateByRefId(resId);
    com.tm('text_name').text = DI.Ref.getRefNameById(resId);
    com.tm('text_desc').text = DI.Ref.getRefDescById(resId);
    com.tm('text_num').text = numStr;
    com.setSelectedPage('数量', numStr ? '有' : '无');
    const hero = heroOfFragment(resId);
    const equipId = DI.Ref.RefMgritem.getRef('resId', resId)?.showEquipId;
    // A hero goes before equipment. For other goods the type page is left alone, as with the tin
    // in the test, which stays on '默认'.
    if (hero) showHero(view, hero);
    else if (equipId) showEquipId(view, equipId, resId);
    updateChances(view, resId);
    updateViewList(view, resId);
}

/** What his fragments are good for. */
function showHero(view: Info, { resId: heroId, quality, name, decompose }: RefRows['hero']): void {
    const { com } = view;
    const color = DI.Ref.RefMgrresheroquality.getRef('quality', quality)?.color;
    const parts = decompose.map(({ resId }) => DI.Ref.getRefNameById(resId)).join('、');
    com.setSelectedPage('类型', '英雄');
    // Quality 4 gives '史诗', and 0 and 1 both give '普通'. Above 6 there is no word for it.
    com.tm('text_quility').text = inColor(color, FW.G_W(RANKS[quality] ?? ''));
    // Replaces the description that drawGoodsInfo has already written, so this must run after it.
    com.tm('text_desc').text = StringUtil.format(
        FW.G_W('可用于提升{0}的星级,或在市政厅分解产出:{1}'),
        inColor(color, name),
        parts,
    );
    onClickInstead(view, 'btn_see', () => DI.CtrlMgr.CtrlHero.openLayerHeroInfo({ heroId }));
}

/** The equipment that such material is for. */
function showEquipId(view: Info, equipId: number, itemId: number): void {
    view.com.setSelectedPage('类型', '装备材料');
    onClickInstead(view, 'btn_showequip', () => DI.CtrlMgr.CtrlEquip.openLayerEquipInfo(equipId, itemId));
}

function onClickInstead(view: Info, button: 'btn_see' | 'btn_showequip', open: () => void): void {
    view.com.tm(button).setClick(() => {
        // The panel closes before the next one opens; `open` already holds the ids it needs.
        view.unload();
        open();
    }, view);
}

const LINES = 6;

function updateChances(view: Info, boxId: number): void {
    const chances = chancesOf(boxId, DI.Ref);
    const list = view.com.tm('list_chance');
    view.com.setSelectedPage('概率', chances.length ? '有' : '无');
    // The renderer is set before the rows are handed over by update.
    list.initVirtualList(view, (_index, row, { resId, amount, percent }: (typeof chances)[number]) => {
        row.tm('text_name').text = `${DI.Ref.getRefNameById(resId)} ×${amount}`;
        // Rounds to two places and drops zeros at the end: 33.333 becomes '33.33%' and 12.50
        // becomes '12.5%'.
        row.tm('text_chance').text = `${Number(percent.toFixed(2))}%`;
    });
    // The list gets all the chances, but the count beside them stops at LINES: for 9 contents it
    // is 6. The list of ways below passes its full length.
    list.update(chances, Math.min(chances.length, LINES));
}

function updateViewList(view: Info, resId: number): void {
    const ways = getWays(resId);
    view.com.setSelectedPage('途径', ways.length ? '有' : '无');
    const list = view.com.tm('list_getway');
    list.init(view, renderListItem);
    list.update(ways, ways.length);
}

/**
 * Also draws the ways in LayerSkillInfo, so a change here shows in both panels.
 */
export function renderListItem(_: number, row: Com, { key, gotoDesc, hideBtn }: RefRows['goto']): void {
    row.tm('text_name').text = gotoDesc ?? '';
    row.setSelectedPage('按钮', hideBtn ? '无' : '有');
    // The key is caught when the row is drawn, so each button leads to the way its own row names.
    row.tm('btn_go').setClick(() => DI.CtrlMgr.CtrlGoto.gotoFunction(key), row);
}
