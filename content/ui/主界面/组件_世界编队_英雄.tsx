import type { Element } from '#tools/ui/markup';
import { TEAM } from './_team';

/** What the hero is doing, across his portrait. */
const State = ({ of, children }: { of: string; children: Element }) => (
    <box bg="fade" at={[-14, 48]} w={120} h={28} when={`英雄状态=${of}`}>
        {children}
    </box>
);

/** A march team: who leads it, his soldiers, and what he is doing. */
export default (
    <com {...TEAM} pages={{ 英雄状态: ['正常', '战斗', '死亡', '行军'], 排序: ['无', '有'] }} opaque>
        <use of="ui://主界面/组件_世界编队_头像" name="组件_英雄" at={[0, 0]} />
        <State of="战斗">
            <text size={24} color="red" outline align="center" left={0} right={0} top={-1}>
                战斗中
            </text>
        </State>
        <State of="行军">
            <text name="text_march" size={24} color="amber" outline align="center" left={0} right={0} top={-1}>
                09:59
            </text>
        </State>
        <State of="死亡">
            <text size={24} color="red" outline align="center" left={0} right={0} top={-1}>
                无兵力
            </text>
        </State>
        <box bg="tag-gold" at={[2, 0]} w={32} h={28} when="排序=有">
            <text name="文本_排序" size={24} align="center" left={0} right={0} top={1}>
                2
            </text>
        </box>
    </com>
);
