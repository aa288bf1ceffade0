using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using QvApiModels.ErrorCodes;

namespace LocalServer.MiniGame;

/// <summary>
/// The key under which scores travel. It is made once and lives only in memory: making one takes too long
/// to do it for every play, and a stored one could be read. A play therefore does not outlast the server.
/// </summary>
internal sealed class ScoreSeal
{
    private const int KeyBits = 2048;

    private readonly Lazy<RSA> _key = new(MakeKey);

    public string PublicKey => _key.Value.ToXmlString(includePrivateParameters: false);

    public static ScoreSeal Of(Call call) => call.Derived(static _ => new ScoreSeal());

    /// <summary>Makes the key aside while the player looks at the mini-game's page, so that no call waits for it.</summary>
    public void WarmUp()
    {
        if (!_key.IsValueCreated) _ = Task.Run(() => _key.Value);
    }

    /// <summary>Every fault has the same answer, so that nothing can be learnt about the padding.</summary>
    public long Open(string? sealedScore, long highest)
    {
        Refusal.Unless(_key.IsValueCreated, QvErrorCode.ECM_MISSION_MINIGAME_RSA_KEY_NULL);

        // The client keeps its score as a float, and writes a large one with an exponent.
        bool isNumber = double.TryParse(Decrypt(_key.Value, sealedScore ?? ""), NumberStyles.Float, CultureInfo.InvariantCulture, out double score);
        Refusal.Unless(isNumber && double.IsInteger(score) && score >= 0 && score <= highest, QvErrorCode.ECM_MISSION_MINIGAME_RSA_VALUE_INVALID);
        return (long)score;
    }

    private static RSA MakeKey()
    {
        // The numbers are not drawn before they are first asked for.
        var key = RSA.Create(KeyBits);
        key.ExportParameters(includePrivateParameters: false);
        return key;
    }

    private static string? Decrypt(RSA key, string base64)
    {
        try
        {
            return Encoding.UTF8.GetString(key.Decrypt(Convert.FromBase64String(base64), RSAEncryptionPadding.Pkcs1));
        }
        catch (Exception e) when (e is FormatException or CryptographicException)
        {
            return null;
        }
    }
}
