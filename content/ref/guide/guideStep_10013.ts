import { act, finger, finish, press, steps } from './_steps';

export default steps(10013, [
    [
        act('trainSoldiers', { tlLot: [10, 11, 12, 13], ...finger }),
        press('MainCityBuildingTrain', 'btn_buy_train'),
        finish,
    ],
]);
