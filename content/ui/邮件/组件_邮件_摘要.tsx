export default (
    <com w={380} h={28} opaque={false} justify="center">
        <text name="lb_content" size={24} self="stretch" color="dim">
            今晚结算时，你排在竞技场第12名。
        </text>
    </com>
);
