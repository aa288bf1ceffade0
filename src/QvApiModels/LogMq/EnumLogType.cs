namespace QvApiModels.LogMq;

/// <summary>The moment of a battle that a log entry is about.</summary>
public enum EnumLogType
{
    Init = 0,
    Update = 1,
    Success = 2,
    Failure = 3,
    Wave = 4,
}
