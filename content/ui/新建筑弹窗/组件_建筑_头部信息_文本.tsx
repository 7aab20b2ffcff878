/** A building's name; over barracks also the soldiers, or the time that their training still takes. */
export default (
    <com w={0} h={0} pages={{ 显示兵种数: ['否', '是'], 训练: ['否', '是'] }}>
        <row at={[-110, -16]} w={220} h={28} justify="center" align="center">
            <text name="text_build_name" size={24} color="white" outline>
                净水厂
            </text>
            <box name="starPos" w={0} h={0} />
        </row>
        <text
            name="text_soldier_num"
            rich
            size={24}
            color="gold"
            outline
            align="center"
            at={[-90, 18]}
            w={180}
            when="显示兵种数=是"
            keep
        >
            {'{cur}/{max}'}
        </text>
        <text name="text_number" size={24} outline align="center" at={[-72, 34]} w={180} when="训练=是" keep>
            0/10000
        </text>
        <text
            name="text_time"
            size={24}
            color="green"
            outline
            align="center"
            at={[-72, 54]}
            w={180}
            when="训练=是"
            keep
        >
            00:00:00
        </text>
    </com>
);
