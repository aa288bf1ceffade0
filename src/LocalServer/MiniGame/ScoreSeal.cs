using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using QvApiModels.ErrorCodes;

namespace LocalServer.MiniGame;

/// <summary>
/// The key under which scores travel. It is made when the first play begins and lives only in memory: making one takes too long
/// to do it for every play, and a stored one could be read. A play therefore does not outlast the server.
/// </summary>
internal sealed class ScoreSeal
{
    private const int KeyBits = 2048;

    private RSA? _key;

    public string PublicKey => (_key ??= RSA.Create(KeyBits)).ToXmlString(includePrivateParameters: false);

    /// <summary>Every fault has the same answer, so that nothing can be learnt about the padding.</summary>
    public long Open(string? sealedScore, long highest)
    {
        Refusal.If(_key == null, QvErrorCode.ECM_MISSION_MINIGAME_RSA_KEY_NULL);

        // The client keeps its score as a float, and writes a large one with an exponent.
        bool isNumber = double.TryParse(Decrypt(_key, sealedScore ?? ""), NumberStyles.Float, CultureInfo.InvariantCulture, out double score);
        Refusal.Unless(isNumber && double.IsInteger(score) && score >= 0 && score <= highest, QvErrorCode.ECM_MISSION_MINIGAME_RSA_VALUE_INVALID);
        return (long)score;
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
