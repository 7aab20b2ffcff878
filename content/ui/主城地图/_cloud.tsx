/** Dust that an effect raises and drives away, by its name. */
export const Cloud = ({ name, x, y }: { name: string; x: number; y: number }) => (
    <image name={name} src="ui://主城地图/尘土" at={[x - 60, y - 45]} w={120} h={90} pivot={[0.5, 0.5]} alpha={0} />
);
