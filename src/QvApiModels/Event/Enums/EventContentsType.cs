namespace QvApiModels.Event.Enums;

/// <summary>Whether an event is a page of missions or a game of its own.</summary>
public enum EventContentsType
{
    Event = 0,
    MiniGame = 1,
}
