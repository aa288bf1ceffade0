namespace QvApiModels.Common;

/// <summary>The kinds of thing that a player can gain or lose. Ap is action points.</summary>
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
