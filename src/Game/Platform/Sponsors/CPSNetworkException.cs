using System.Globalization;

namespace Game.Platform.Sponsors;

/// <summary>The service gave no answer that can be used.</summary>
public class CPSNetworkException(int type, string errorText, long responseCode, string downloadHandlerText) : Exception(errorText)
{
    /// <summary>A <see cref="NetworkErrorType"/>; for a refusal its code.</summary>
    public int Type { get; } = type;

    /// <summary>The HTTP status, or 0 when none came.</summary>
    public long ResponseCode { get; } = responseCode;

    /// <summary>What came instead.</summary>
    public string DownloadHandlerText { get; } = downloadHandlerText;

    /// <summary>All that is known of it, for whoever reads the reports.</summary>
    public virtual string ToLogString() =>
        string.Create(CultureInfo.InvariantCulture, $"Type : {Type}, ResponseCode : {ResponseCode}, ErrorText : {Message}, DownloadHandlerText : {DownloadHandlerText}");
}
