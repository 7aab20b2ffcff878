const WIDTH = 146;
const AMOUNTS = { gold: ['美元', '128.5M'], supplies: ['粮食', '96.2K'], power: ['电力', '3400'] } as const;

interface AmountOptions {
    name: string;
    icon: string;
    children: string;
}

const amount = ({ name, icon, children }: AmountOptions) => [
    <image name={`icon_${name}`} src={`ui://公用0/图标_${icon}`} at={[0, 3]} w={34} h={34} />,
    <text name={`text_${name}_imgfont`} size={24} color="white" outline at={[40, 5]} w={106}>
        {children}
    </text>,
];

// The same amounts in one line, straight on the picture of the main screen. Diamonds and the plus are one button.
export default (
    <com w={648} h={40} dir="row" gap={6} opaque={false}>
        {Object.entries(AMOUNTS).map(([name, [icon, sample]]) => (
            <box w={WIDTH} h={40}>
                {amount({ name, icon, children: sample })}
            </box>
        ))}
        <box w={192} h={40}>
            <use of="ui://公用0组件/按钮_加钻石" name="btn_add" at={[0, 0]} />
            {amount({ name: 'diamond', icon: '钻石', children: '12880' })}
        </box>
    </com>
);
