// A piece has become stronger by a level.
export default (
    <com w={750} h={1334} opaque={false} justify="center" align="center" gap={28}>
        {/* Also over what a wide window shows beside the screen. */}
        <image src="ui://公用皮肤/shade" at={[-1500, -500]} w={3750} h={2334} touchable={false} />
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <use of="ui://公用0组件/组件_特效_标题" name="eff_show" touchable={false} />
        <use of="ui://公用0组件/组件_公用_装备" name="com_equip" touchable={false} />
        <text name="text_name" size={32} rich outline align="center" w={600}>
            消防斧+4
        </text>
        <list name="list" item="ui://装备/组件_装备_变化" gap={8} h={160} w={658} touchable={false} />
        <text size={24} color="dim">
            点击继续
        </text>
    </com>
);
