/*
 * Trains soldiers, buys and closes in the training screen, then hurries the training, all in one
 * step.
 */
import { act, finger, finish, press, steps } from './_steps';

/**
 * Shared, so that training and hurrying look at the same four lots.
 */
const BARRACKS = { tlLot: [10, 11, 12, 13], ...finger };

export default steps(10013, [
    [
        act('trainSoldiers', BARRACKS),
        press('MainCityBuildingTrain', 'btn_buy_train'),
        press('MainCityBuildingTrain', 'com_pub_layer', 'btn_close'),
        act('hurryTraining', BARRACKS),
        finish,
    ],
]);
