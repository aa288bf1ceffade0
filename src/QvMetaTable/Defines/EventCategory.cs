namespace QvMetaTable.Defines;

/// <summary>The tab of the event popup under which an event is listed.</summary>
public enum EventCategory
{
    None = 0,
    Special = 1,
    Season = 2,
    Normal = 3,
    Achievement = 4,
}
