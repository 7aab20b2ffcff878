// What happens on the whole server, from right to left beside the march teams.
export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'], 场景: ['主城', '世界'] }}>
        <use
            of="ui://公用节点/节点"
            name="组件_容器"
            right={4}
            top={222}
            on={[
                ['手机=横', { top: 12 }],
                ['场景=世界', { right: 108 }],
            ]}
        />
    </com>
);
