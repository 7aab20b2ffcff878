const Step = ({ button, title, list }: { button: string; title: string; list: string }) => (
    <column w={316} bg="inset" pad={[12, 10, 12, 10]} gap={8} align="center">
        <list name={list} item="ui://英雄新/组件_英雄_消耗" dir="row" gap={8} w={280} h={126} />
        <use of="ui://公用0组件/按钮_公用_黄" name={button} title={title} w={240} h={88} />
    </column>
);

// The tactics that a hero can bring into battle: he uses one of them at a time.
export default (
    <com w={702} bg="dialog" pages={{ 手机: ['竖', '横'], 属性激活: ['否', '是'] }} on={[['手机=横', { w: 1370 }]]}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="英雄战术" self="stretch" />
        <column pad={[18, 28, 28, 28]} gap={16} align="center" on={[['手机=横', { pad: [18, 696, 28, 28] }]]}>
            <row gap={5}>
                {[1, 2, 3].map((slot) => (
                    <use of="ui://战术/组件_战术_槽" name={`战术${slot}`} />
                ))}
            </row>
            <use of="ui://战术/组件_战术_属性" name="com_tactics" />
            <column gap={16} align="center" on={[['手机=横', { right: 28, top: 18, w: 646 }]]}>
                <row gap={14}>
                    <Step button="按钮_被动升级" title="升级" list="list_level" />
                    <Step button="按钮_激活属性" title="进阶" list="list_grade" />
                </row>
                <row gap={20}>
                    <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_说明" title="战术克制" w={200} />
                    <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_详情" title="进阶详情" w={200} />
                    <use of="ui://公用0组件/按钮_公用_灰" name="按钮_重置" title="重置" w={200} />
                </row>
            </column>
        </column>
    </com>
);
