// All ways to fight others, one below the other, and two side by side in a wide window.
export default (
    <com w={750} h={1334} bg="page" pages={{ 手机: ['竖', '横'] }} on={[['手机=横', { w: 1468, h: 690 }]]}>
        <box left={0} right={0} bottom={0} h={760} touchable={false} when="手机=竖">
            <loader src="file:首府_战场" left={0} right={0} top={0} bottom={0} fit="cover" />
            <image
                src="ui://公用皮肤/fade-bottom"
                left={0}
                right={0}
                top={0}
                h={240}
                rotation={180}
                pivot={[0.5, 0.5]}
            />
        </box>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="征战" self="stretch" />
        <column grow={1} self="stretch" pad={[18, 24, 18, 24]}>
            <list
                name="list_enter"
                item="ui://征战/组件_征战_入口"
                dir="wrap"
                gap={14}
                columnGap={16}
                grow={1}
                self="stretch"
            />
        </column>
    </com>
);
