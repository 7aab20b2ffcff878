// The head of dialogs, on their skin "dialog". A tap beside the dialog closes it where this is called "com_pub_layer".
export default (
    <com w={660} h={72} bg="dialog-head" dir="row" pad={[0, 12, 4, 28]} gap={12} align="center">
        <box name="组件_通用_浮动界面标识" w={0} h={0} at={[0, 0]} />
        <text name="title" size={32} color="white" grow={1} outline>
            标题
        </text>
        <use of="ui://公用0组件/按钮_关闭" name="btn_close" />
    </com>
);
