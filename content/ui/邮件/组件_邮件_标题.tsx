export default (
    <com w={380} h={34} opaque={false} justify="center">
        <text name="lb_title" size={24} self="stretch" color="white">
            竞技场每日奖励
        </text>
    </com>
);
