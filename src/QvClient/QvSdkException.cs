namespace QvSdk;

/// <summary>A call failed. Test for <see cref="QvApiException"/> first: a refusal is one of these too.</summary>
public class QvSdkException(int type, string? errorMessage, long responseCode, string downloadHandlerText) : Exception(errorMessage ?? "")
{
    /// <summary>One of <see cref="Constants.SdkErrorType"/>, or the result code of a refusal.</summary>
    public int Type { get; } = type;

    /// <summary>The HTTP status; 0 when no answer came, -1 when nothing was sent, 200 for a refusal.</summary>
    public long ResponseCode { get; } = responseCode;

    public string ErrorText => Message;

    /// <summary>The body that came with the failure, without its secrets.</summary>
    public string DownloadHandlerText { get; } = downloadHandlerText;
}
