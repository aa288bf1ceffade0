namespace QvApiModels.LogMq.ServerLog;

/// <summary>How far an advertisement came.</summary>
public enum AdvertisementType
{
    Init = 0,
    Success = 1,
    Failed = 2,
}
