using System.Globalization;

namespace Game.Platform.Sponsors;

/// <summary>The service refused.</summary>
public sealed class CPSApiException(int code) : CPSNetworkException(code, string.Create(CultureInfo.InvariantCulture, $"{code} {(CPSResultCode)code}"), 200, "")
{
    public int ResultCode => Type;

    public override string ToLogString() => $"{base.ToLogString()}\n, ResultCode : {(CPSResultCode)ResultCode}, ErrorMessage : {Message}";
}
