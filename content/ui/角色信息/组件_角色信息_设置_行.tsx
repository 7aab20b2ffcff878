// Music or sounds: on or off, and how loud.
export default (
    <com w={604} h={88} bg="inset">
        <row pad={[0, 20, 0, 20]} gap={16} align="center" h={88}>
            <text name="title" size={24} w={90}>
                音乐
            </text>
            <use of="ui://公用0组件/滑动条_公用" name="slider" w={340} />
            <use of="ui://公用0组件/按钮_开关" name="btn_switch" />
        </row>
    </com>
);
