export default (
    <com w={336} h={34}>
        <text name="text" size={24} rich left={12} right={4} top={4}>
            {'[color=#ffd76e]{index}.[/color] {detail}'}
        </text>
    </com>
);
