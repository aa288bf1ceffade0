using System.Text;

namespace QvSdk.Tamo.Extensions;

/// <summary>Base64 of a text's UTF-8 bytes.</summary>
public static class TamoBase64Extension
{
    public static string ToBase64String(this string text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(text));

    public static string FromBase64String(this string text) => Encoding.UTF8.GetString(Convert.FromBase64String(text));
}
