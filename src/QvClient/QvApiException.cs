namespace QvSdk;

/// <summary>The server answered, and refused.</summary>
public sealed class QvApiException(int code, string? errMsg, string? traceId) : QvSdkException(code, errMsg, 200, "")
{
    /// <summary>One of <see cref="QvApiModels.ErrorCodes.QvErrorCode"/>, never 0.</summary>
    public int ResultCode { get; } = code;

    public string? ErrorMessage { get; } = errMsg;
    public string? TraceId { get; } = traceId;
}
