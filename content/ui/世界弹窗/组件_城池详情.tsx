const WIDE = '手机=横';
/** So wide is what stands in one half of a wide window. */
const HALF = 652;
/** Of those who guard it, up to three stand on a page. */
const [ROW, GAP] = [104, 8];

/** A city of the world: who holds it, what it brings, and who guards it. */
export default (
    <com
        w={700}
        bg="dialog"
        pages={{
            手机: ['竖', '横'],
            城市buff: ['无', '有'],
            默认势力: ['1', '2', '3', '4'],
            攻打: ['否', '是'],
            可收入钻石: ['是', '否'],
            驻军: ['有', '无'],
            行数: ['1', '2', '3'],
            多页: ['否', '是'],
        }}
        on={[[WIDE, { w: 2 * HALF + 72 }]]}
    >
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" self="stretch" />
        <column pad={[16, 24, 20, 24]} gap={12} self="stretch" on={[[WIDE, { pad: [16, HALF + 48, 20, 24] }]]}>
            <row gap={18} align="center">
                <box w={250} h={206} bg="inset">
                    <loader name="icon_city" at={[7, 8]} w={236} h={190} fit="inside" />
                </box>
                <column grow={1} gap={8}>
                    <row gap={10} align="center">
                        <use of="ui://公用0组件/组件_阵营标志_小" name="com_force_tag" />
                        <text name="text_city_level" size={28} color="gold" grow={1}>
                            {'{level}'}
                        </text>
                    </row>
                    <text name="text_city_palyer" size={24} self="stretch">
                        {'执政官：{name}'}
                    </text>
                    <text name="text_Army_level" size={24} self="stretch">
                        {'守军等级：{level}'}
                    </text>
                    <text name="text_attack_time" size={24} self="stretch" when="攻打=是">
                        {'可攻打：{time}'}
                    </text>
                    <text name="text_always" size={24} color="dim" self="stretch" when="攻打=否">
                        随时可以攻打
                    </text>
                </column>
            </row>
            <box h={64} bg="inset-lit" self="stretch">
                <text name="文本_buff" size={24} rich at={[18, 18]} w={616} when="城市buff=有">
                    全军攻击+3%
                </text>
                <text size={24} color="dim" at={[18, 18]} w={616} when="城市buff=无">
                    当前没有额外加成
                </text>
            </box>
            <row gap={12}>
                <use of="ui://世界弹窗/组件_城池详情_收益" name="infoItem_1" />
                <use of="ui://世界弹窗/组件_城池详情_收益" name="infoItem_2" />
            </row>
            <row gap={12}>
                <use of="ui://世界弹窗/组件_城池详情_收益" name="infoItem_3" />
                <use of="ui://世界弹窗/组件_城池详情_收益" name="infoItem_4" />
            </row>
            <column gap={12} self="stretch" on={[[WIDE, { right: 24, top: 16, bottom: 20, w: HALF }]]}>
                <row bg="title" h={44} pad={[0, 16, 0, 20]} align="center" self="stretch">
                    <text size={24} color="gold" grow={1}>
                        驻军
                    </text>
                    <text name="text_city_army_num" size={24} align="right" w={360}>
                        {'守军{npc}队，玩家{player}队'}
                    </text>
                </row>
                <box
                    h={ROW}
                    self="stretch"
                    on={[2, 3].map((rows) => [`行数=${rows}`, { h: rows * ROW + (rows - 1) * GAP }])}
                >
                    <list
                        name="list"
                        item="ui://世界弹窗/组件_城池详情_驻军"
                        dir="wrap"
                        columns={1}
                        rows={3}
                        paged
                        gap={GAP}
                        left={0}
                        right={0}
                        top={0}
                        bottom={0}
                    />
                    <text size={24} color="dim" at={[126, 36]} w={400} align="center" when="驻军=无">
                        城门开着，里面没有人
                    </text>
                </box>
                <row gap={24} align="center" justify="center" h={64} self="stretch" when="多页=是">
                    <use of="ui://公用0组件/按钮_左" name="btn_left" />
                    <text name="text_page" size={24} w={100} align="center">
                        1/3
                    </text>
                    <use of="ui://公用0组件/按钮_右" name="btm_right" />
                </row>
            </column>
        </column>
    </com>
);
