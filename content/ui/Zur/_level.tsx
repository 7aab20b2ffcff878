/*
 * Draws one level as a row with two lists of rewards, and the heading that names those lists.
 * Level declares the page groups and hands the name of one to each Track, which builds its own
 * conditions from it. The group 提示 swaps the button for a text and lights the background. Level
 * and TrackNames share no measures, so a change to the columns of one has to be carried over to
 * the other by hand.
 */
import type { Condition } from '#tools/ui/markup';

/**
 * Both tracks use these three; 状态_高级 adds 未激活 at the end. Track tests only for 已领取, which both
 * groups have, so these words have to stay the same as in its conditions.
 */
const STATES = ['不可领取', '可领取', '已领取'];

/** A level with what it has for everybody, and what for those who have paid. As a preview it says when. */
export const Level = ({ h }: { h: number }) => (
    <com
        w={702}
        h={h}
        bg="panel"
        dir="row"
        pad={[0, 10, 0, 0]}
        gap={8}
        align="center"
        pages={{ 提示: ['否', '是'], 状态_初级: STATES, 状态_高级: [...STATES, '未激活'] }}
        on={[['提示=是', { bg: 'inset-lit' }]]}
    >
        <column w={84} gap={2} align="center">
            <text size={24} color="dim" align="center" self="stretch">
                等级
            </text>
            <text name="文本_等级" size={32} color="gold" align="center" outline self="stretch">
                10
            </text>
        </column>
        <Track name="list1" state="状态_初级" item="ui://公用0组件/组件_公用_物品_小" w={196} />
        <image src="ui://公用皮肤/fill-gold" w={3} h={84} alpha={0.5} />
        <Track name="list2" state="状态_高级" item="ui://Zur/组件_Zur_高级物品" w={232} />
        <box grow={1} h={88}>
            <use of="ui://Zur/按钮_Zur_领取" name="按钮_领取" at={[0, 0]} when="提示=否" />
            <text name="文本_解锁提示" size={24} color="gold" align="center" wrap at={[0, 26]} w={132} when="提示=是">
                10级解锁
            </text>
        </box>
    </com>
);

/**
 * The state has to be the name of a page group of the surrounding com that has a page 已领取: "状态_初级"
 * becomes the condition "状态_初级=已领取". The name goes to the list alone, not to the box around it.
 */
function Track({ name, state, item, w }: { name: string; state: string; item: `ui://${string}/${string}`; w: number }) {
    // Once taken, the list fades to 0.4 and the mark shows over it. The mark takes no touches, so
    // the items below it can still be tapped. It is centred in height, (92 - 56) / 2 = 18, but
    // stays near the left edge however wide the track is.
    return (
        <box w={w} h={92}>
            <list
                name={name}
                item={item}
                dir="row"
                gap={6}
                at={[0, 0]}
                w={w}
                h={92}
                on={[[`${state}=已领取`, { alpha: 0.4 }]]}
            />
            <image
                src="icon:check-mark"
                w={56}
                h={56}
                at={[20, 18]}
                tint="green"
                touchable={false}
                when={`${state}=已领取`}
            />
        </box>
    );
}

/** Stands above the levels: for whom what is. */
export const TrackNames = ({ when }: { when?: Condition }) => (
    <row w={702} bg="title" h={44} align="center" pad={[0, 0, 0, 98]} gap={12} when={when}>
        <text size={24} color="gold" w={190}>
            普通
        </text>
        <text size={24} color="gold" w={230}>
            高级战令
        </text>
    </row>
);
