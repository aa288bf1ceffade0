namespace QvApiModels.Common;

public enum TransactionItemType
{
    Undefined = 0,
    None = 1,
    Item = 2,
    Currency = 3,
    Ap = 4,
    UserExp = 5,
    Hero = 6,
    HeroCostume = 7,
    Helper = 8,
}
