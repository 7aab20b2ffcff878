/** None of the player's heroes stands where a beast is. */
export default (
    <com w={560} bg="dialog" pages={{ 城池: ['己方', '他方'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="提示" self="stretch" />
        <column pad={[36, 32, 32, 32]} gap={28} align="center">
            <text
                name="text_desc"
                size={24}
                wrap
                rich
                self="stretch"
                align="center"
                on={[['城池=他方', { text: '[color=#ffd76e]{city}[/color]不属于本阵营，拿下它才能讨伐城中的异兽。' }]]}
            >
                {'你在[color=#ffd76e]{city}[/color]没有英雄，先派一个过去。'}
            </text>
            <use
                of="ui://公用0组件/按钮_公用_黄"
                name="btn_ok"
                title="派遣英雄"
                w={220}
                on={[['城池=他方', { title: '知道了' }]]}
            />
        </column>
    </com>
);
