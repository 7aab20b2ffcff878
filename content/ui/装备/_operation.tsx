import type { Element } from '#tools/ui/markup';

type Children = Element | Element[] | (Element | Element[])[];

/** A piece as it is, or as it will be. */
const Side = ({ at }: { at: 1 | 2 }) => (
    <column w={220} gap={8} align="center">
        <use of="ui://公用0组件/组件_公用_装备" name={`com_equip${at}`} />
        <use of="ui://英雄新/组件_装备_星级" name={`com_star${at}`} />
    </column>
);

interface OperationOptions {
    pages: Record<string, string[]>;
    /** The pages on which there is nothing above. */
    top: string;
    /** Failures fill a bar; when it is full, the next try is sure. */
    hasProgress?: boolean;
    /** What is done with the piece. */
    children: Children;
}

/** Every operation at the forge shows the same: what I have, what it becomes, what can go wrong, and what it costs. */
export const Operation = ({ pages, top, hasProgress, children }: OperationOptions) => (
    <com w={702} h={880} pages={{ c_状态: pages['c_状态']!, ...pages }}>
        <column bg="panel" pad={[22, 22, 24, 22]} gap={16} grow={1}>
            <text name="text_name" size={28} rich outline align="center" self="stretch">
                消防斧
            </text>
            <row justify="center" align="center" gap={20}>
                <Side at={1} />
                <image src="ui://公用0组件/符号_右" w={56} h={56} tint="gold" when={`c_状态=${without(pages, top)}`} />
                <column when={`c_状态=${without(pages, top)}`}>
                    <Side at={2} />
                </column>
            </row>
            <list name="list_change" item="ui://装备/组件_装备_变化" gap={6} grow={1} />
            <text size={28} color="gold" self="center" when={`c_状态=${top}`}>
                已经达到最高等级
            </text>
            <column gap={10} when={`c_状态=${without(pages, top)}`}>
                <row justify="between" align="center">
                    <text name="text_chance" size={24} color="gold">
                        {'成功率 {chance}%'}
                    </text>
                    <text name="text_risk" fixed size={24} color="dim">
                        失败返还一半材料，下次更易成功
                    </text>
                </row>
                {hasProgress && <use of="ui://公用0组件/进度条_公用_黄" name="bar_progress" self="stretch" />}
            </column>
            {children}
        </column>
        <box h={20} />
    </com>
);

const without = (pages: Record<string, string[]>, page: string): string =>
    pages['c_状态']!.filter((one) => one !== page).join('|');
