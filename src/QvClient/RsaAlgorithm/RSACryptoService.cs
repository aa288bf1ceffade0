using System.Security.Cryptography;
using System.Text;

namespace QvSdk.RsaAlgorithm;

/// <summary>Seals the mini-game's score with a key that the server makes for one play. Keys are "RSAKeyValue" XML; the padding is part of the protocol.</summary>
public static class RSACryptoService
{
    public static string RSAEncrypt(string value, string publicKey)
    {
        using RSA rsa = Load(publicKey);
        return Convert.ToBase64String(rsa.Encrypt(Encoding.UTF8.GetBytes(value), RSAEncryptionPadding.Pkcs1));
    }

    /// <exception cref="CryptographicException">The text is not Base64, or was not sealed with this key.</exception>
    public static string RSADecrypt(string encryptObject, string privateKey)
    {
        byte[] sealedBytes = new byte[encryptObject.Length];
        if (!Convert.TryFromBase64String(encryptObject, sealedBytes, out int length))
        {
            throw new CryptographicException("The encrypted value is not Base64.");
        }

        using RSA rsa = Load(privateKey);
        return Encoding.UTF8.GetString(rsa.Decrypt(sealedBytes[..length], RSAEncryptionPadding.Pkcs1));
    }

    public static (string PublicKey, string PrivateKey) GenerateKey()
    {
        using var rsa = RSA.Create();
        return (rsa.ToXmlString(includePrivateParameters: false), rsa.ToXmlString(includePrivateParameters: true));
    }

    private static RSA Load(string key)
    {
        var rsa = RSA.Create();
        rsa.FromXmlString(key);
        return rsa;
    }
}
