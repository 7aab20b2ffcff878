const Bonus = ({ name, title, icon }: { name: string; title: string; icon: `icon:${string}` }) => (
    <row bg="inset" h={112} pad={[0, 24, 0, 20]} gap={18} align="center" self="stretch">
        <box w={72} h={72} bg="btn-round" align="center" justify="center">
            <image src={icon} w={44} h={44} tint="amber" />
        </box>
        <text size={24} grow={1}>
            {title}
        </text>
        <text name={name} size={32} color="green" outline align="right" w={140}>
            +20%
        </text>
    </row>
);

/** What the force that holds the capital does faster, and how long that lasts. */
export default (
    <com w={604} h={470} gap={14} pages={{ 状态: ['生效中', '未生效', '争夺中'] }}>
        <use of="ui://公用0组件/组件_小标题" title="占领阵营的特权" self="stretch" />
        <Bonus name="text_train" title="士兵训练速度" icon="icon:barracks-tent" />
        <Bonus name="text_tech" title="科技研究速度" icon="icon:microscope" />
        <row bg="title" h={56} pad={[0, 20, 0, 20]} align="center" self="stretch">
            <text size={24} color="green" grow={1} when="状态=生效中">
                本阵营正在享受特权
            </text>
            <text size={24} color="dim" grow={1} when="状态=未生效">
                攻下首府后，本阵营即可享受
            </text>
            <text size={24} color="red" grow={1} when="状态=争夺中">
                首府争夺中，特权暂停
            </text>
        </row>
        <text name="text_time" size={24} rich align="center" self="stretch">
            {'距离下次首府争夺战：[color=#f5b64a]{time}[/color]'}
        </text>
    </com>
);
