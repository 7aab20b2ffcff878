// How forging or a breakthrough has ended.
export default (
    <com
        w={750}
        h={1334}
        opaque={false}
        justify="center"
        align="center"
        gap={28}
        pages={{ 结果: ['锻造成功', '突破成功', '突破失败'] }}
    >
        {/* Also over what a wide window shows beside the screen. */}
        <image src="ui://公用皮肤/shade" at={[-1500, -500]} w={3750} h={2334} touchable={false} />
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <use of="ui://公用0组件/组件_特效_标题" name="eff_show" touchable={false} when="结果=锻造成功|突破成功" />
        <box bg="banner-lose" w={700} h={104} when="结果=突破失败" touchable={false}>
            <text size={44} color="text" outline align="center" at={[0, 24]} w={700}>
                突破失败
            </text>
        </box>
        <column gap={14} align="center" touchable={false}>
            <use of="ui://公用0组件/组件_公用_装备" name="com_equip" />
            <use of="ui://英雄新/组件_装备_星级" name="com_star" />
            <text name="text_name" size={32} rich outline align="center" w={600}>
                消防斧
            </text>
            <text name="text_attr" size={24} rich align="center" w={600}>
                前军攻击+2%
            </text>
        </column>
        <column gap={14} align="center" touchable={false} when="结果=突破失败">
            <text name="text_progress" size={24} color="gold">
                {'下次成功率提升至{chance}%'}
            </text>
            <text size={24} color="dim">
                返还的材料
            </text>
            <list name="list" item="ui://公用0组件/组件_公用_物品" dir="row" gap={20} h={120} w={400} />
        </column>
        <text size={24} color="dim" touchable={false}>
            点击继续
        </text>
    </com>
);
