using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using QvApiModels.Auth;

namespace QvApiModels.Store;

/// <summary>
/// What the store signs when somebody has paid: the text that <see cref="CashPackagePurchaseRequest.Receipt"/> carries. The game's server delivers
/// for nothing else.
/// </summary>
/// <param name="PayId">Names the payment. It is delivered once, however often its receipt is reported.</param>
/// <param name="ProductId">The store's name for what was bought.</param>
/// <param name="PaidAt">Unix milliseconds.</param>
/// <param name="Payer">The member who gets it, see <see cref="MemberKey.PayerOf"/>. Older receipts name nobody.</param>
public sealed record StoreReceipt(string PayId, string ProductId, long PaidAt, string? Payer = null)
{
    public string Sign(ECDsa storeKey)
    {
        byte[] content = JsonSerializer.SerializeToUtf8Bytes(this);
        return $"{Base64Url.EncodeToString(content)}.{Base64Url.EncodeToString(storeKey.SignData(content, HashAlgorithmName.SHA256))}";
    }

    /// <summary>What a store is known by: the same for its key and for the public half of it.</summary>
    public static string NameOf(ECDsa storeKey) => Convert.ToHexStringLower(SHA256.HashData(storeKey.ExportSubjectPublicKeyInfo()));

    /// <summary>The receipt, or null when the text is none or somebody else has signed it.</summary>
    public static StoreReceipt? Read(string? text, ECDsa storeKey)
    {
        try
        {
            if (text?.Split('.') is not [var content, var signature]) return null;
            byte[] signed = Base64Url.DecodeFromUtf8(Encoding.UTF8.GetBytes(content));
            bool isGenuine = storeKey.VerifyData(signed, Base64Url.DecodeFromUtf8(Encoding.UTF8.GetBytes(signature)), HashAlgorithmName.SHA256);
            return isGenuine ? JsonSerializer.Deserialize<StoreReceipt>(signed) : null;
        }
        catch (FormatException)
        {
            return null;
        }
    }
}
