// A place where such goods are to be had.
export default (
    <com w={564} h={72} bg="inset" dir="row" pad={[0, 12, 0, 20]} align="center" pages={{ 按钮: ['有', '无'] }}>
        <text name="text_name" size={24} grow={1}>
            资源商店
        </text>
        <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_go" title="前往" when="按钮=有" />
    </com>
);
