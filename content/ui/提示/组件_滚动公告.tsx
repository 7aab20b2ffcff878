// The line on which announcements run, in place of the city's bonuses.
export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'] }} opaque={false}>
        <row left={104} top={106} h={48} gap={8} align="center" on={[['手机=横', { left: 374, top: 42 }]]}>
            <image src="icon:megaphone" w={24} h={24} tint="gold" />
            <list name="list" dir="row" touchable={false} w={420} h={48}>
                <use of="ui://提示/组件_滚动公告_文字" />
            </list>
        </row>
    </com>
);
