// What has become of a battle or of a team, and the way there.
export default (
    <com w={430} h={88} bg="panel" dir="row" pad={[0, 4, 0, 14]} gap={8} align="center" pages={{ 消息: ['好', '坏'] }}>
        <image src="icon:trophy-cup" w={34} h={34} tint="gold" when="消息=好" />
        <image src="icon:broken-shield" w={34} h={34} tint="red" when="消息=坏" />
        <text name="text" size={24} wrap grow={1}>
            攻打白石镇失败，英雄已回城
        </text>
        <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_goto" title="前往" />
    </com>
);
