export default (
    <com w={612} h={60} bg="inset" dir="row" pad={[0, 18, 0, 18]} align="center">
        <text name="text" size={24} rich grow={1}>
            {'[color=#8d949c]{date}[/color]  [color=#ffd76e]{good}[/color]×{num}'}
        </text>
    </com>
);
