namespace QvMetaTable.Defines;

/// <summary>What opens an episode of an event.</summary>
public enum EpisodeUnlockType
{
    None = 0,
    CollectCurrency = 1,
    StageClear = 2,
}
