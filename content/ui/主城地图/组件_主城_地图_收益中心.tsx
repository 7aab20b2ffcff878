import { HEIGHT, profitCentres, WIDTH } from '#content/map/mainCity';
import { spot } from './_place';

/** What the boards for the income of the whole city say, clear of the buildings before them. */
export default (
    <com w={WIDTH} h={HEIGHT}>
        <use of="ui://主城地图/组件_收益中心_总收益" name="com_profit1" at={spot(profitCentres[0]!)} />
        <use of="ui://主城地图/组件_收益中心_排行" name="com_profit2" at={spot(profitCentres[1]!)} />
    </com>
);
