/** One row of a hero's army: who they are, and how strong. */
export const SoldierRow = ({ at, children }: { at: 1 | 2; children: string }) => (
    <row bg="inset" h={100} pad={[8, 14, 8, 12]} gap={12} align="center" self="stretch">
        <use of="ui://公用0组件/组件_公用_兵种头像框_小" name={`soldier${at}`} />
        <column grow={1} gap={4}>
            <text name={`text_soldier${at}`} size={22} color="gold">
                {children}
            </text>
            <row gap={4}>
                {(['attack', 'defence', 'army'] as const).map((key, i) => (
                    <row gap={4} align="center" w={84}>
                        <image
                            src={(['icon:broadsword', 'icon:shield', 'icon:backup'] as const)[i]!}
                            w={22}
                            h={22}
                            tint="dim"
                        />
                        <text name={`text_${key}${at}`} size={20} w={56}>
                            1234
                        </text>
                    </row>
                ))}
            </row>
        </column>
    </row>
);
