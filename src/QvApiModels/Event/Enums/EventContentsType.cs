namespace QvApiModels.Event.Enums;

public enum EventContentsType
{
    Event = 0,
    MiniGame = 1,
}
