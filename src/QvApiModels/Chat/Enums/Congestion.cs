namespace QvApiModels.Chat.Enums;

public enum Congestion
{
    IDLE = 0,
    BUSY = 1,
    FULL = 2,
}
