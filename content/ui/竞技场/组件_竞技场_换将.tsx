// Who shall fight on one place of the line-up.
export default (
    <com w={660} h={1000} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub" title="更换英雄" self="stretch" />
        <column grow={1} pad={[18, 20, 10, 20]}>
            <list
                name="list"
                item="ui://公用0组件/组件_候选英雄"
                dir="wrap"
                columns={4}
                gap={14}
                columnGap={22}
                grow={1}
            />
        </column>
        <row pad={[8, 26, 26, 26]} justify="center">
            <use of="ui://公用0组件/按钮_公用_黄" name="按钮_确定" title="确定" w={260} />
        </row>
    </com>
);
