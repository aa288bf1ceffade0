namespace QvApiModels;

/// <summary>The envelope of an answer that has no value: a plain "done", or a refusal.</summary>
public class QvResponse
{
    /// <summary>0 for success, else one of <see cref="ErrorCodes.QvErrorCode"/>.</summary>
    public int ResultCode { get; set; }

    public string? ErrorMessage { get; set; }

    /// <summary>The server's handle of the call, for error reports.</summary>
    public string? TraceId { get; set; }
}
