namespace QvApiModels.Logs.Mq.Mission;

/// <summary>Codes in the mission service's log messages.</summary>
public enum FailReason
{
    Undefined = 0,
    SeasonPassNotFound = 1,
    AlreadyApplied = 2,
    DbSaveFail = 3,
}
