/*
 * Offers two lists of emoji, those used lately and all of the table, and hands the tapped one to
 * the chat window. Both lists hold bare ids; the picture's address is looked up when a cell is
 * drawn.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** All emoji: a tap on one says it. */
export class LayerLayerChatEmoji extends GameLayer.of('ui://聊天/组件_聊天_表情') {
    static override readonly __cname = 'LayerLayerChatEmoji';

    /** What was said stays readable above them. */
    override getHasBackground(): boolean {
        return false;
    }

    override init(): void {
        const { com } = this;
        const used = DI.ModelMgr.ModelChat.getTlUsedEmoji();
        com.setSelectedPage('最近', used.length ? '有' : '无');
        for (const name of ['list', 'list_use'] as const) {
            com.tm(name).initVirtualList(this, this.renderListItem, (_, _item, id: number) => this.choose(id));
        }
        com.tm('list_use').update(used);
        com.tm('list').update(DI.Ref.RefMgremoji.getRefAll().map(({ id }) => id));
        com.tm('按钮_空').setClick(this.unload, this);
    }

    private renderListItem(_: number, item: Com<'ui://聊天/组件_聊天_表情_格'>, id: number): void {
        item.tm('icon').url = DI.ModelMgr.ModelChat.getEmojiUrl(id);
    }

    /**
     * Sending and remembering the emoji are left to `refreshUI` of the chat window. The lists here
     * are filled once in `init`, which is enough because this layer closes with each choice.
     */
    private choose(emojiId: number): void {
        this.unload();
        DI.CtrlMgr.CtrlChat.chatMain.refreshUI(emojiId);
    }
}

export const ProxyLayerChatEmoji = GameLayerProxy.of('ProxyLayerChatEmoji', LayerLayerChatEmoji);
