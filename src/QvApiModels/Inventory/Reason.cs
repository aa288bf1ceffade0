namespace QvApiModels.Inventory;

/// <summary>Why one entry is part of a transaction.</summary>
public enum Reason
{
    Undefined = 0,
    Requested = 1,
    LevelUp = 2,
    HeroDuplicated = 3,
    HelperDuplicated = 4,
    ItemDuplicated = 5,
}
