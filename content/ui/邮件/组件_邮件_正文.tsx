export default (
    <com w={654} opaque={false}>
        <text name="title" size={24} w={654} wrap color="text" lineGap={8}>
            你的名字已经写进名册了。
        </text>
    </com>
);
