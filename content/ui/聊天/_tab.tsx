/*
 * Holds what the chat's tabs and messages have in common. ChatTab puts a list of messages under a
 * notice for the empty state, and Message draws one message in either of two mirrored forms.
 */
import { WideTab } from '../公用0组件/_sideways';

/**
 * Height of the input bar and also the bottom offset of the emoji panel, so the panel ends where
 * the bar begins.
 */
export const INPUT_HEIGHT = 112;

/** What is said in one channel. In a wide window it has the whole width. */
export const ChatTab = ({ none }: { none: string }) => (
    <WideTab pages={{ 列表: ['有', '无'] }}>
        <list name="list" item="ui://聊天/组件_聊天_行" gap={16} left={0} right={0} top={14} bottom={8} />
        <box left={0} right={0} top={0} bottom={0} justify="center" align="center" when="列表=无">
            <use of="ui://公用0组件/组件_空状态" title={none} />
        </box>
    </WideTab>
);

/** A message on its side of the screen: who, when, and below what. */
export function Message({ isOwn }: { isOwn?: boolean }) {
    // Own messages gather at the right end, others at the left; the row and the bubble's column
    // both follow this.
    const edge = isOwn ? 'end' : 'start';
    const head = <use of="ui://公用0组件/组件_玩家头像_小" name="com_item_player" when="消息类型=玩家" />;
    // Takes the portrait's place when the game itself speaks: 消息类型 shows one or the other.
    const sign = (
        <box w={76} h={76} bg="inset" justify="center" align="center" when="消息类型=系统">
            <image src="icon:megaphone" w={52} h={52} tint="amber" />
        </box>
    );
    // Own messages reverse this header, so the name stays at the outer edge.
    const posts = <list name="列表_官职" item="ui://聊天/组件_聊天_官职" dir="row" gap={4} w={120} h={28} push />;
    const name = <text name="文本_名字" size={24} color={isOwn ? 'gold' : 'cyan'} />;
    const time = <text name="文本_时间" size={24} color="dim" />;
    return (
        <com w={702} dir="row" gap={12} opaque={false} justify={edge} pages={{ 消息类型: ['玩家', '系统'] }}>
            {!isOwn && head}
            {!isOwn && sign}
            <column gap={6} align={edge} grow={1}>
                <row gap={10} h={28} align="center">
                    {isOwn ? [posts, time, name] : [name, time, posts]}
                </row>
                <box bg={isOwn ? 'inset-lit' : 'panel'} pad={[12, 18, 14, 18]}>
                    <text name="文本_内容" size={24} maxW={486} wrap rich lineGap={4} />
                </box>
            </column>
            {isOwn && head}
        </com>
    );
}
