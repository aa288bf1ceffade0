namespace QvMetaTable.Defines;

/// <summary>What a player must have reached before a stall can be bought.</summary>
public enum BuyUnlockConditionType
{
    None = 0,
    StageReach = 1,
    UserLevelReach = 2,
    UnlockExpedition = 3,
}
