namespace QvMetaTable.Defines;

/// <summary>Whether an event is a mini-game.</summary>
public enum EventContentsType
{
    Event = 0,
    MiniGame = 1,
}
