// The line on which announcements run, below the bars at the top of the screen.
export default (
    <com w={750} h={1334} opaque={false}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <box h={170} />
        <box self="stretch" h={44} bg="title-dark">
            <list name="list" dir="row" touchable={false} left={0} right={0} top={0} bottom={0}>
                <use of="ui://提示/组件_滚动公告_文字" />
            </list>
        </box>
    </com>
);
