// The chances of one way to recruit.
export default (
    <com w={654} h={756} bg="inset" pad={16} gap={12}>
        <text name="text_sure" size={24} color="amber" rich wrap self="stretch">
            连续10次没有遇到橙色，下一次必得。
        </text>
        <list name="list" item="ui://英雄招募/组件_英雄_招募_概率" gap={8} grow={1} />
    </com>
);
