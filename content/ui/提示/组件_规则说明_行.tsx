export default (
    <com w={564} dir="row" pad={[6, 0, 6, 0]} gap={14} opaque={false}>
        <box pad={[13, 0, 0, 0]}>
            <shape w={8} h={8} fill="amber" />
        </box>
        <text name="text_desc" size={24} w={542} wrap rich color="text">
            规则
        </text>
    </com>
);
