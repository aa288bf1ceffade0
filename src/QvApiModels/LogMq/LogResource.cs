namespace QvApiModels.LogMq;

/// <summary>Who reported a log entry.</summary>
public enum LogResource
{
    Client = 0,
    Server = 1,
}
