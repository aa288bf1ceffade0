using System.Globalization;
using System.Text.RegularExpressions;

namespace QvSdk.Tamo.Http;

/// <summary>Puts addresses together and takes them apart.</summary>
public static partial class TamoHttpUtil
{
    private const string FallbackLocale = "en-US";

    /// <summary>The program runs in the invariant culture, which has no name; then the system's "ko_KR.UTF-8" gives one.</summary>
    public static string Locale { get; } = CultureInfo.CurrentCulture.Name is { Length: > 0 } name ? name : SystemLocale();

    /// <summary>Fills each "{name}" that the form has an entry for, and removes that entry. Values are escaped, so that none adds a step to the path.</summary>
    public static string ConvertFormatForPath(string url, IDictionary<string, object?>? formData)
    {
        if (formData == null)
        {
            return url;
        }

        foreach (Match placeholder in Placeholder().Matches(url))
        {
            if (formData.Remove(placeholder.Groups[1].Value, out object? value))
            {
                url = url.Replace(placeholder.Value, Uri.EscapeDataString(value.ToParamValue()), StringComparison.Ordinal);
            }
        }

        return url;
    }

    /// <exception cref="ArgumentException">A name occurs twice.</exception>
    public static Dictionary<string, string> ParseUrlParams(string url)
    {
        string query = url.Split('?', 2) is [_, var afterMark] ? afterMark : "";
        return query.Split('&')
            .Select(pair => pair.Split('=', 2))
            .Where(pair => pair.Length == 2)
            .ToDictionary(pair => Uri.UnescapeDataString(pair[0]), pair => Uri.UnescapeDataString(pair[1]));
    }

    private static string SystemLocale()
    {
        Match locale = LanguageAndCountry().Match(Environment.GetEnvironmentVariable("LANG") ?? "");
        return locale.Success ? locale.Value.Replace('_', '-') : FallbackLocale;
    }

    [GeneratedRegex(@"\{(.+?)\}")]
    private static partial Regex Placeholder();

    [GeneratedRegex("^[a-z]{2,3}_[A-Z]{2}")]
    private static partial Regex LanguageAndCountry();
}
