import { Dot } from './_round';

export default (
    <button w={158} h={78} sound="dianji1" pages={{ 红点: ['无', '有'] }}>
        <image src="icon:pie-chart" tint="text" at={[6, 3]} w={40} h={40} />
        <text size={24} color="white" at={[54, 8]} w={104} outline>
            世界格局
        </text>
        <Dot right={108} top={-4} />
    </button>
);
