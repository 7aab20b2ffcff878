const [SIZE, RADIUS, GOODS] = [620, 208, 92];
/** Sideways all of it is drawn smaller. */
const LARGER = 1.1;

// Eight prizes around a hand that turns.
export default (
    <com w={SIZE} h={SIZE}>
        <image src="ui://活动/转盘" at={[0, 0]} w={SIZE} h={SIZE} />
        <image
            name="指针"
            src="ui://活动/指针"
            at={[SIZE / 2 - 60, SIZE / 2 - 150]}
            w={120}
            h={300}
            pivot={[0.5, 0.5]}
        />
        {[0, 1, 2, 3, 4, 5, 6, 7].map((slot) => {
            const angle = ((slot + 0.5) * Math.PI) / 4;
            const x = Math.round(SIZE / 2 + RADIUS * Math.sin(angle));
            const y = Math.round(SIZE / 2 - RADIUS * Math.cos(angle));
            return (
                <box at={[x - 70, y - 66]} w={140} h={138}>
                    <image name={`light${slot}`} src="ui://公用皮肤/glow" at={[-10, -32]} w={160} h={160} hidden />
                    <use
                        of="ui://公用0组件/组件_公用_物品_小"
                        name={`item${slot}`}
                        at={[Math.round(70 - (LARGER * GOODS) / 2), 0]}
                        scale={LARGER}
                    />
                    <text name={`text${slot}`} size={28} align="center" outline at={[7, 101]} w={126}>
                        王者宝箱
                    </text>
                </box>
            );
        })}
    </com>
);
