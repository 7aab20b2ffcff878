// The column of offers at the left edge, from the top; it ends above what can be done at the moment.
export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'] }}>
        <use
            of="ui://公用节点/节点"
            name="组件_容器"
            left={6}
            top={136}
            bottom={350}
            on={[['手机=横', { top: 96, bottom: 244 }]]}
        />
    </com>
);
