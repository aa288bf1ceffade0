namespace QvMetaTable.Defines;

/// <summary>From when a mission counts: since the account began or since the event started.</summary>
public enum QuestObjectType
{
    AcountAttribution = 0,
    EventStart = 1,
}
