using System.Diagnostics.CodeAnalysis;

namespace LocalServer;

/// <summary>Ends a call with a result code that the client knows. Whatever the call had changed is forgotten.</summary>
internal sealed class Refusal(int code, string? reason = null) : Exception(reason ?? $"Refused with code {code}.")
{
    public int Code => code;

    public static void If([DoesNotReturnIf(true)] bool wrong, int code, string? reason = null)
    {
        if (wrong) throw new Refusal(code, reason);
    }

    public static void Unless([DoesNotReturnIf(false)] bool right, int code, string? reason = null)
    {
        if (!right) throw new Refusal(code, reason);
    }
}
