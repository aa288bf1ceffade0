namespace QvSdk.Push;

/// <summary>How a connection ended.</summary>
/// <param name="WasClean">Whether it was closed in due form, rather than lost.</param>
public sealed record CloseEvent(ushort Code, string Reason, bool WasClean)
{
    private const ushort NormalCode = 1000;
    private const ushort LostCode = 1006;

    internal static CloseEvent Normal { get; } = new(NormalCode, "", WasClean: true);

    internal static CloseEvent Lost(Exception cause) => new(LostCode, cause.Message, WasClean: false);
}
