// What the player has got. A tap anywhere beside the goods goes on.
export default (
    <com w={750} h={1334} opaque={false} justify="center" pages={{ 最后一页: ['是', '否'] }}>
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <use of="ui://公用0组件/组件_特效_标题" name="eff_show" self="center" />
        <box h={20} />
        <list
            name="list"
            item="ui://公用1/组件_通用_恭喜获得_物品"
            dir="wrap"
            columns={5}
            gap={14}
            w={726}
            h={350}
            self="center"
        />
        <box h={24} />
        <text size={22} color="dim" self="center" on={[['最后一页=否', { text: '点击空白处，后面还有' }]]}>
            点击空白处关闭
        </text>
        <box h={60} />
        <image name="endPos" src="icon:backpack" w={88} h={88} tint="amber" self="center" />
    </com>
);
