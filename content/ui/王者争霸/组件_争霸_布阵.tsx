/** Four rows. */
const LIST = 4 * 168 + 3 * 12;

// The player's line-up for the tournament: eight places, of which each tournament opens more.
export default (
    <com w={750} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="争霸阵容" self="stretch" />
        <column pad={[18, 18, 24, 18]} gap={14} self="stretch">
            <row self="stretch" pad={[0, 12, 0, 12]} align="center">
                <text name="text_name" size={32} outline grow={1}>
                    守塔的老周
                </text>
                <text name="infactPower_imgfont" font="ui://fontNum/金" size={32} align="right">
                    281377
                </text>
            </row>
            <list
                name="list"
                item="ui://公用0组件/组件_上阵英雄"
                dir="wrap"
                columns={2}
                gap={12}
                columnGap={14}
                h={LIST}
                push
                self="stretch"
            />
            <text size={24} color="dim" self="stretch" align="center">
                点击更换英雄，拖动调整出战顺序；胜者留在场上继续迎战
            </text>
        </column>
    </com>
);
