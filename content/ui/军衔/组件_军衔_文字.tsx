// One line of what privileges do.
export default (
    <com w={540} h={40} opaque={false}>
        <text name="text" size={24} align="center" left={0} right={0} top={4}>
            英雄等级上限+20
        </text>
    </com>
);
