export default (
    <com w={564} pad={[12, 0, 12, 0]} opaque={false}>
        <text name="text_desc" size={24} w={564} wrap rich lineGap={10} color="text">
            规则
        </text>
    </com>
);
