namespace QvSdk.Tamo.Http;

/// <summary>A request of the base library failed.</summary>
public class TamoNetworkException(HttpRequestMessage request, long responseCode, string error, Exception? cause = null)
    : TamoException($"{responseCode}, {error}", cause)
{
    /// <summary>How far a request came.</summary>
    public enum Outcome
    {
        ConnectionError,
        ProtocolError,
    }

    public HttpRequestMessage Request { get; } = request;

    /// <summary>The HTTP status, or 0 when no answer came.</summary>
    public long ResponseCode { get; } = responseCode;

    public string Error { get; } = error;
    public Outcome Result => ResponseCode == 0 ? Outcome.ConnectionError : Outcome.ProtocolError;
}
