// A talent, or what a legend brings to everybody.
export default (
    <com w={702} opaque={false}>
        <text name="title" size={24} rich wrap self="stretch">
            没人换班：前军防御+6.5%，格挡+6.5%
        </text>
    </com>
);
