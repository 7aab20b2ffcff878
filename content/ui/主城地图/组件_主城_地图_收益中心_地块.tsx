import { HEIGHT, profitCentres, WIDTH } from '#content/map/mainCity';
import { spot, standing } from './_place';

/** The boards for the income of the whole city. */
export default (
    <com w={WIDTH} h={HEIGHT}>
        {(['profit_income', 'profit_rank'] as const).map((piece, i) => (
            <image src={`ui://主城地图/${piece}`} at={standing(piece, spot(profitCentres[i]!), true)} />
        ))}
    </com>
);
