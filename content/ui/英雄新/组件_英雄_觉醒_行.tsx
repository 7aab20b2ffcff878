// One thing that an awakening brings.
export default (
    <com w={644} bg="inset" pad={[14, 18, 14, 18]}>
        <text name="title" size={24} wrap lineGap={6} self="stretch">
            没人换班：前军防御+6.5%，格挡+6.5%
        </text>
    </com>
);
