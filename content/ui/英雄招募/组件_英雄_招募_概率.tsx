// One colour, and how likely it is.
export default (
    <com w={622} h={56} bg="panel" dir="row" pad={[0, 20, 0, 20]} align="center">
        <text name="text_name" size={24} rich grow={1}>
            紫色英雄碎片
        </text>
        <text name="text_chance" size={24} color="text" align="right">
            {'{percent}%'}
        </text>
    </com>
);
