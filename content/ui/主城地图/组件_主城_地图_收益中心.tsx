import { HEIGHT, profitCentres, WIDTH } from '#content/map/mainCity';
import { spot, standing } from './_place';

/** The boards for the income of the whole city. */
export default (
    <com w={WIDTH} h={HEIGHT}>
        {(['profit_income', 'profit_rank'] as const).map((piece, i) => (
            <image src={`ui://主城地图/${piece}`} at={standing(piece, spot(profitCentres[i]!), true)} />
        ))}
        <use of="ui://主城地图/组件_收益中心_总收益" name="com_profit1" at={spot(profitCentres[0]!)} />
        <use of="ui://主城地图/组件_收益中心_排行" name="com_profit2" at={spot(profitCentres[1]!)} />
    </com>
);
