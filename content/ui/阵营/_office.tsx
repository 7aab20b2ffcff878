/**
 * Draws the plates of the posts in a force, a small one for an ordinary post and a large one for
 * the president. Both take their pages from `PAGES` and use the same child names, such as
 * `text_office`, `text_name` and `com_item_player`, so code can fill either in the same way. The
 * page 空缺 decides between the holder's head, name and power and a faint throne. Three small plates
 * with two gaps of 12 are as wide as the president's: 3 × 226 + 24 = 702.
 */
export const OFFICE = { width: 226, height: 166 };
/**
 * Holds for the shape 宽 only: on the page 形状=高 the plate becomes 400 by 522.
 */
export const PRESIDENT = { width: 702, height: 210 };

/**
 * Conditions such as 空缺=否 name these pages word for word, so a page renamed here has to be renamed
 * in each `when` and `on` below. `President` spreads them and adds 形状.
 */
const PAGES = { 空缺: ['否', '是'], 在线: ['是', '否'] };

const Power = () => (
    <row gap={6} align="center">
        <image src="icon:swords-emblem" w={24} h={24} tint="amber" />
        <text name="text_fight_power" size={24}>
            128000
        </text>
    </row>
);

/**
 * The page 在线=是 only turns the text green; the words themselves change only if code sets
 * `text_online`.
 */
const Away = () => (
    <text name="text_online" size={24} color="dim" self="stretch" on={[['在线=是', { color: 'green' }]]}>
        在线
    </text>
);

/** A post of the force, with whoever holds it. */
export const Office = () => (
    <button w={OFFICE.width} h={OFFICE.height} bg="inset" pages={PAGES} pad={[8, 8, 8, 8]} gap={4} align="center">
        <text name="text_office" size={24} color="gold" align="center" outline self="stretch">
            参谋长
        </text>
        <row gap={8} align="center" self="stretch" when="空缺=否">
            <use of="ui://公用0组件/组件_玩家头像_小" name="com_item_player" />
            <column grow={1} gap={6}>
                <Power />
                <Away />
            </column>
        </row>
        <text name="text_name" size={24} align="center" self="stretch" when="空缺=否">
            市长
        </text>
        <column grow={1} align="center" justify="center" gap={4} when="空缺=是">
            <image src="icon:throne-king" w={72} h={72} alpha={0.3} />
            <text size={24} color="dim" align="center" w={200}>
                空缺
            </text>
        </column>
    </button>
);

/** The president, above all others. */
export const President = () => (
    <button
        w={PRESIDENT.width}
        h={PRESIDENT.height}
        bg="inset-lit"
        dir="row"
        pages={{ ...PAGES, 形状: ['宽', '高'] }}
        pad={[16, 16, 16, 20]}
        gap={20}
        align="center"
        on={[['形状=高', { w: 400, h: 522, dir: 'column', pad: 28, justify: 'center' }]]}
    >
        <box w={140} h={170} align="center" justify="center">
            <image src="ui://公用皮肤/glow" at={[-60, -45]} w={260} h={260} alpha={0.7} />
            <use of="ui://公用0组件/组件_玩家头像" name="com_item_player" scale={1.3} at={[2, 17]} when="空缺=否" />
            <image src="icon:throne-king" w={130} h={130} alpha={0.45} when="空缺=是" />
        </box>
        <column w={506} gap={8} on={[['形状=高', { w: 250 }]]}>
            <row gap={10} align="center">
                <image src="icon:crown" w={40} h={40} tint="gold" />
                <text name="text_office" size={32} color="gold" outline w={200}>
                    总统
                </text>
            </row>
            <text name="text_name" size={28} self="stretch" when="空缺=否">
                市长
            </text>
            <row gap={10} align="center" when="空缺=否">
                <Power />
            </row>
            <Away />
            <text size={24} color="dim" wrap self="stretch" when="空缺=是">
                暂无，领袖争霸结束后上任
            </text>
        </column>
    </button>
);
