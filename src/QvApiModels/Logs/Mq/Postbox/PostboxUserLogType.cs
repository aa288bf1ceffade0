namespace QvApiModels.Logs.Mq.Postbox;

/// <summary>Codes in the inbox service's log messages.</summary>
public enum PostboxUserLogType
{
    FORWARD = 0,
    READ = 1,
    RECEIVE = 2,
    DELETE = 3,
    RETRIEVE = 4,
}
