import type { Element } from '#tools/ui/markup';
import { Tab } from '../公用0组件/_sideways';

const SIDEWAYS = '手机=横';
/** Sideways the pieces to choose from stand above the left half of an operation. */
const PIECES = 258;
const HALF = 702;
const GAP = 24;

type Children = Element | (Children | false | undefined)[];

/** A piece as it is, or as it will be, in its light. */
export const Side = ({ at }: { at: 1 | 2 }) => (
    <box w={220} h={170}>
        <image src="ui://公用皮肤/glow" at={[-45, -70]} w={310} h={290} alpha={0.5} />
        <use of="ui://公用0组件/组件_公用_装备" name={`com_equip${at}`} at={[41, 0]} scale={1.15} />
        <use of="ui://英雄新/组件_装备_星级" name={`com_star${at}`} at={[52, 147]} scale={1.15} />
    </box>
);

interface HalvesOptions {
    pages: Record<string, string[]>;
    /** The piece, in whatever room there is: sideways on the left. */
    piece: Children;
    /** What is done with it. */
    children: Children;
}

/** An operation of the forge: above or on the left the piece in its light, below or on the right what is done with it. */
export const Halves = ({ pages, piece, children }: HalvesOptions) => (
    <Tab h={880} gap={0} below={PIECES} pages={pages} on={[[SIDEWAYS, { w: 2 * HALF + GAP }]]}>
        <box bg="panel" left={0} right={0} top={0} bottom={16} on={[[SIDEWAYS, { left: HALF + GAP, bottom: 0 }]]} />
        <column pad={[22, 22, 0, 22]} gap={16} grow={1} self="stretch" on={[[SIDEWAYS, { pad: 0, gap: 8 }]]}>
            {piece}
        </column>
        <column
            pad={[16, 22, 40, 22]}
            gap={16}
            self="stretch"
            on={[[SIDEWAYS, { right: 0, top: 0, bottom: 0, w: HALF, pad: [22, 22, 22, 22], justify: 'center' }]]}
        >
            {children}
        </column>
    </Tab>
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

/** Most operations show the same: what I have, what it becomes, what can go wrong, and what it costs. */
export const Operation = ({ pages, top, hasProgress, children }: OperationOptions) => {
    const canRise = `c_状态=${pages['c_状态']!.filter((page) => page !== top).join('|')}` as const;
    return (
        <Halves
            pages={{ c_状态: pages['c_状态']!, ...pages }}
            piece={[
                <text name="text_name" size={28} rich outline align="center" self="stretch">
                    消防斧
                </text>,
                <row justify="center" align="center" gap={20} grow={1} self="stretch">
                    <Side at={1} />
                    <image src="ui://公用0组件/符号_右" w={56} h={56} tint="gold" when={canRise} />
                    <column when={canRise}>
                        <Side at={2} />
                    </column>
                </row>,
                <row justify="between" align="center" self="stretch" when={canRise}>
                    <text name="text_chance" size={24} color="gold">
                        {'成功率 {chance}%'}
                    </text>
                    <text name="text_risk" fixed size={24} color="dim">
                        失败返还一半材料，下次更易成功
                    </text>
                </row>,
            ]}
        >
            {hasProgress && (
                <use of="ui://公用0组件/进度条_公用_黄" name="bar_progress" self="stretch" when={canRise} keep />
            )}
            <list
                name="list_change"
                item="ui://装备/组件_装备_变化"
                gap={6}
                h={hasProgress ? 210 : 264}
                self="stretch"
            />
            <text size={28} color="gold" self="center" when={`c_状态=${top}`}>
                已经达到最高等级
            </text>
            {children}
        </Halves>
    );
};
