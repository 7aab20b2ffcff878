/** Who stands in one place of the defence line's team. */
export default (
    <com w={660} h={960} bg="dialog" pages={{ 英雄: ['有', '无'], 候选: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub" self="stretch" />
        <row pad={[18, 26, 14, 26]} gap={22} align="center">
            <box w={138} h={138} bg="inset">
                <use of="ui://公用0组件/组件_公用_英雄头像框" name="com_item_hero" at={[9, 9]} when="英雄=有" />
                <image src="ui://公用0组件/符号_加" w={46} h={46} at={[46, 46]} tint="dim" when="英雄=无" />
            </box>
            <column gap={10} grow={1}>
                <text name="text_name" size={28} outline>
                    石守桥
                </text>
                <row gap={8} align="center" when="英雄=有">
                    <image src="icon:swords-emblem" w={26} h={26} tint="amber" />
                    <text name="text_power" size={24} color="gold" grow={1}>
                        12.8K
                    </text>
                </row>
                <text size={20} color="dim">
                    守线的英雄也能出征
                </text>
            </column>
            <use of="ui://公用0组件/组件_战术" name="组件_战术" />
        </row>
        <box h={2} bg="divider" self="stretch" />
        <column grow={1} pad={[14, 20, 10, 20]}>
            <list
                name="list"
                item="ui://公用0组件/组件_编队_英雄"
                dir="wrap"
                columns={4}
                gap={20}
                grow={1}
                when="候选=有"
            />
            <use
                of="ui://公用0组件/组件_空状态"
                name="组件_空状态"
                title="没有其他英雄了"
                self="center"
                when="候选=无"
            />
        </column>
        <row pad={[8, 26, 26, 26]} gap={24} justify="center">
            <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_一键编队" title="最强上阵" w={240} />
            <use of="ui://公用0组件/按钮_公用_黄" name="按钮_保存编队" title="保存编队" w={240} />
        </row>
    </com>
);
