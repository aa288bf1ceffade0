namespace QvApiModels.Chat.Enums;

/// <summary>How crowded a local channel is.</summary>
public enum Congestion
{
    IDLE = 0,
    BUSY = 1,
    FULL = 2,
}
