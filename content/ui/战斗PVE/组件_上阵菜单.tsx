/** What can be done with a hero who stands in the team. */
export default (
    <com w={138} h={176} bg="tip" pad={8} gap={16}>
        <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_编队" title="更换" w={122} />
        <use of="ui://公用0组件/按钮_公用_灰" name="按钮_解散" title="下阵" w={122} />
    </com>
);
