/** Boxes at equal distances over the bar that fills up to them. */
export const BoxBar = ({ of, number }: { of: `ui://${string}/${string}`; number: number }) => (
    <box grow={1} h={140}>
        <use of="ui://Zur/进度条_Zur" name="bar" left={0} right={0} bottom={32} h={18} />
        <row left={0} right={0} top={0} h={140}>
            {Array.from({ length: number }, (_, i) => (
                <column grow={1} align="end">
                    <use of={of} name={`box_${i + 1}`} icon={`ui://Zur/宝箱_${Math.min(i + 1, 4)}` as const} />
                </column>
            ))}
        </row>
    </box>
);
