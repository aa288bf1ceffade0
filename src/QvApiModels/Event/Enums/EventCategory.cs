namespace QvApiModels.Event.Enums;

/// <summary>The tab on which an event stands.</summary>
public enum EventCategory
{
    None = 0,
    Special = 1,
    Season = 2,
    Normal = 3,
    Achievement = 4,
}
