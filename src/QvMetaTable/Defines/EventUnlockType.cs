namespace QvMetaTable.Defines;

/// <summary>What opens a choice of an event.</summary>
public enum EventUnlockType
{
    None = 0,
    CollectCurrency = 1,
    StageClear = 2,
}
