// Where players arrive until the city's map is there.
export default (
    <com w={750} h={1334} opaque align="center">
        <loader name="bg" fit="cover" left={0} right={0} top={0} bottom={0} />
        <column grow={1} justify="center" align="center" gap={12}>
            <text name="text_name" size={44} color="gold" outline>
                守夜人
            </text>
            <text size={28} outline>
                城里正在砌墙，先在屋顶上看看夜景。
            </text>
        </column>
    </com>
);
