using System.Text;

namespace QvSdk.Push;

/// <summary>One whole message from the server. Pings are answered below this level and never show.</summary>
public sealed class MessageEvent(byte[] rawData, bool isText)
{
    public byte[] RawData { get; } = rawData;
    public bool IsText { get; } = isText;
    public bool IsBinary => !IsText;
    public string Data => Encoding.UTF8.GetString(RawData);
}
