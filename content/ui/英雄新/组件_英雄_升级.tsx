// Books make a hero rise, while he is still to be seen above.
export default (
    <com w={750} h={1334} opaque={false} pages={{ 手机: ['竖', '横'] }} on={[['手机=横', { w: 1330 }]]}>
        <box grow={1} />
        <column bg="dialog" w={750} self="end">
            <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="英雄升级" self="stretch" />
            <use of="ui://英雄新/组件_英雄_升级_内容" name="upgrade" self="stretch" />
            <row gap={24} justify="center" pad={[4, 24, 36, 24]}>
                <use of="ui://公用0组件/按钮_公用_蓝_大" name="btn_max" title="升至上限" w={280} />
                <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_upgrade" title="升1级" w={280} />
            </row>
        </column>
    </com>
);
