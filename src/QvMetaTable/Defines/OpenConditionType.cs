namespace QvMetaTable.Defines;

/// <summary>Whether a sky island opens by the calendar or with an event.</summary>
public enum OpenConditionType
{
    Normal = 0,
    Event = 1,
}
