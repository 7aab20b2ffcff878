export default (
    <com w={564} opaque={false}>
        <text name="desc" size={24} w={564} wrap rich color="text" lineGap={6}>
            欢迎来到长夜之城。
        </text>
    </com>
);
