namespace QvSdk.Tamo.Http;

/// <summary>The host answered with an error status.</summary>
public sealed class TamoHttpException(HttpRequestMessage request, long responseCode, string error, string text, byte[]? body)
    : TamoNetworkException(request, responseCode, error)
{
    public string Text { get; } = text;
    public byte[]? Body { get; } = body;
}
