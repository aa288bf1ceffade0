using System.Text.RegularExpressions;

namespace QvSdk.Util;

/// <summary>Takes out of a text for the log what would let its reader act as the player.</summary>
public static partial class Secrets
{
    private const string Hidden = "***";

    /// <summary>Hides session ids, tokens and receipts in JSON, the id in a personal topic, and the given session id wherever it stands.</summary>
    public static string Mask(string text, string? sessionId = null)
    {
        text = Labelled().Replace(text, "$1" + Hidden);
        return string.IsNullOrEmpty(sessionId) ? text : text.Replace(sessionId, Hidden, StringComparison.Ordinal);
    }

    [GeneratedRegex("""((?:SessionId|Access_?Token|Receipt|transaction_id|purchase_token|app_key|app_secret)"\s*:\s*"|qv-system\.user\.session\.)(?:\\.|[^"\\])*""", RegexOptions.IgnoreCase)]
    private static partial Regex Labelled();
}
