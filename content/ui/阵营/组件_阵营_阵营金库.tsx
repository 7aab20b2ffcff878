import { Body, onLeft, Page, RightHalf } from '../公用0组件/_sideways';

/** The treasury of the force: what its cities bring, the player's share of it, and the red packets that others have left there. */
export default (
    <Page pages={{ 可领取: ['否', '是'], 红点: ['否', '是'], 红包: ['有', '无'] }}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" order={5} title="阵营金库" self="stretch" />
        <box grow={1} self="stretch" on={onLeft(0)}>
            <loader src="file:阵营_金库" left={0} right={0} top={0} bottom={-40} fit="cover" />
            <image src="ui://公用皮肤/fade-bottom" left={0} right={0} bottom={-40} h={160} />
            <use of="ui://公用0组件/按钮_说明" name="按钮_说明" right={24} top={18} />
            <row left={24} right={24} bottom={0} h={84} gap={12} align="center" justify="between">
                <Sum name="文本_累计" title="金库累计" value="{income}" />
                <Sum name="文本_今日" title="今日收入" value="+{income}" />
                <Sum name="文本_占领" title="占领大城" value="{city}座" />
            </row>
        </box>
        <Body low>
            <RightHalf low gap={12}>
                <row bg="inset-lit" w={702} h={176} pad={[0, 20, 0, 20]} gap={20} align="center">
                    <use of="ui://公用0组件/组件_公用_物品" name="com_item" />
                    <column grow={1} gap={8}>
                        <text
                            size={24}
                            color="gold"
                            outline
                            self="stretch"
                            on={[['可领取=是', { text: '年度分红已到账' }]]}
                        >
                            预计年度分红
                        </text>
                        <text name="文本_当前分红" size={24} rich self="stretch">
                            {'分红等级 {level}'}
                        </text>
                        <use of="ui://阵营/进度条_分红" name="bar" />
                        <text size={24} color="dim" self="stretch">
                            累计战功越多，分红等级越高
                        </text>
                    </column>
                    <box w={132} h={140}>
                        <use of="ui://阵营/按钮_阵营_分红" name="btn_noreward" at={[0, 0]} when="可领取=否" />
                        <use of="ui://阵营/按钮_阵营_分红_可领取" name="icon_box" at={[0, 0]} when="可领取=是" />
                    </box>
                </row>
                <use of="ui://公用0组件/组件_小标题" title="成员留下的红包" self="stretch" />
                <box w={702} h={344} on={[['手机=横', { h: undefined, grow: 1 }]]}>
                    <list name="list" item="ui://阵营/组件_阵营_红包" gap={6} left={0} right={0} top={0} bottom={0} />
                    <box left={0} right={0} top={0} bottom={0} justify="center" align="center" when="红包=无">
                        <use of="ui://公用0组件/组件_空状态" title="金库里还没有红包" />
                    </box>
                </box>
                <row gap={20} align="center" self="stretch">
                    <text name="text_red_packet" size={24} grow={1}>
                        {'可领取 {num} 个红包'}
                    </text>
                    <box w={240} h={72}>
                        <use of="ui://阵营/按钮_阵营_领红包" name="btn_receive" at={[0, 0]} />
                        <use of="ui://公用0组件/组件_红点" right={-8} top={-8} touchable={false} when="红点=是" />
                    </box>
                </row>
            </RightHalf>
        </Body>
    </Page>
);

function Sum({ name, title, value }: { name: string; title: string; value: string }) {
    return (
        <column bg="field" w={224} h={84} gap={4} align="center" justify="center" on={[['手机=横', { w: 184 }]]}>
            <text size={24} color="dim" align="center" self="stretch">
                {title}
            </text>
            <text name={name} size={28} color="gold" align="center" outline self="stretch">
                {value}
            </text>
        </column>
    );
}
