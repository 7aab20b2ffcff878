// The line on which announcements run: below the bars at the top, beside the orders of the force, above the small map.
export default (
    <com w={750} h={1334} opaque={false}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <box h={158} />
        <row self="stretch" h={48} pad={[0, 12, 0, 170]}>
            <row grow={1} h={48} bg="pill" pad={[0, 16, 0, 14]} gap={10} align="center">
                <image src="icon:megaphone" w={32} h={32} tint="gold" />
                <list name="list" dir="row" touchable={false} w={496} h={48}>
                    <use of="ui://提示/组件_滚动公告_文字" />
                </list>
            </row>
        </row>
    </com>
);
