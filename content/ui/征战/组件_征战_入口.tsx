// The way into one mode: what it is, what is left of it today, or why it is closed. They share the height of the screen.
export default (
    <com
        w={702}
        h={176}
        pages={{
            开启: ['是', '否'],
            第二行: ['无', '次数', '倒计时', '进行中'],
            红点: ['无', '有'],
            特效: ['无', '有'],
        }}
        opaque
    >
        <loader
            name="icon_bg"
            fit="cover"
            focus={[1, 0.5]}
            left={0}
            right={0}
            top={0}
            bottom={0}
            on={[['开启=否', { alpha: 0.45 }]]}
        />
        <image src="ui://公用皮肤/select" left={0} right={0} top={0} bottom={0} when="特效=有" />
        <use of="ui://征战/组件_征战_敌人" name="img_enemy" left={380} bottom={14} />
        <text name="文本_名字" size={44} outline at={[30, 18]} w={420}>
            竞技场
        </text>
        <text name="文本_看点" size={24} outline at={[32, 82]} w={370} when="开启=是">
            击败对手，取代他的排名
        </text>
        <text name="文本_次数" size={24} rich outline at={[32, 126]} w={460} when="开启=是 & 第二行=次数">
            今日剩余次数：2/2
        </text>
        <text name="文本_倒计时" size={24} rich outline at={[32, 126]} w={460} when="开启=是 & 第二行=倒计时">
            {'开赛倒计时：[color=#f5b64a]{time}[/color]'}
        </text>
        <text size={24} color="amber" outline at={[32, 126]} when="开启=是 & 第二行=进行中">
            进行中
        </text>
        <row at={[32, 106]} w={560} h={36} gap={10} align="center" when="开启=否">
            <image src="icon:padlock" w={30} h={30} tint="dim" />
            <text name="文本_开启提示" size={24} color="dim" outline grow={1}>
                篇章第7篇开启竞技场
            </text>
        </row>
        <use of="ui://公用0组件/组件_红点" name="组件_红点" right={10} top={10} when="红点=有" />
    </com>
);
