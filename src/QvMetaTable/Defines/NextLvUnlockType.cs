namespace QvMetaTable.Defines;

/// <summary>What buys the next level of an event season pass.</summary>
public enum NextLvUnlockType
{
    Currency = 0,
    Item = 1,
}
