export default (
    <com w={702} bg="panel" pad={[18, 24, 24, 24]} gap={14}>
        <text name="text_title" size={28} color="gold" align="center" self="stretch">
            进城须知
        </text>
        <text name="text_content" size={24} w={654} wrap rich color="text" lineGap={8}>
            欢迎来到长夜之城。
        </text>
    </com>
);
