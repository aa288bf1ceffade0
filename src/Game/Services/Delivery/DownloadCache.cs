using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Serialization;
using QvEngine;
using QvEngine.Storage;

namespace Game.Services.Delivery;

/// <summary>
/// Files that were fetched from the content host once and are kept on the device for as long as the host lists the same checksum for them.
/// A checksum that is none, but only tells versions apart, is compared all the same.
/// </summary>
/// <param name="folder">Below the player's folder.</param>
/// <param name="preferenceKey">Where the checksums of what is there are remembered.</param>
/// <param name="largest">The most bytes that a file can have.</param>
/// <param name="ignoresCase">Whether addresses that differ only in capital letters mean the same file.</param>
internal sealed class DownloadCache(string folder, string preferenceKey, long largest, bool ignoresCase = false)
{
    private const int PartsOfKey = 3;
    private const int LettersOfChecksum = 32;

    /// <summary>A document of another kind is no list, not an empty one.</summary>
    private static readonly JsonSerializerOptions Strict = new() { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    private readonly Dictionary<string, Task<string>> _running = [];
    private readonly Dictionary<string, string> _listed = new(StringComparer.OrdinalIgnoreCase);
    private Dictionary<string, string>? _downloaded;

    private Dictionary<string, string> Downloaded => _downloaded ??= ReadDownloaded();

    /// <summary>Adds a list of checksums. One that cannot be had is a line in the log, and its files count as unlisted.</summary>
    public async Task ReadList(string url)
    {
        try
        {
            var list = JsonSerializer.Deserialize<ListFile>(await Downloads.GetText(url), Strict) ?? new ListFile([], []);
            foreach (var (key, value) in list.Keys.Zip(list.Values)) _listed[key] = value;
        }
        catch (Exception fault) when (Downloads.IsFailure(fault) || fault is JsonException)
        {
            Log.Error($"{fault.Message} : path = {url}");
        }
    }

    public bool IsListed(string url) => _listed.ContainsKey(KeyOf(url));

    /// <summary>Whether the file was fetched when the host listed it with this checksum.</summary>
    /// <param name="key">The last parts of its address, such as "event/bg/Summer.png".</param>
    /// <param name="checksum">As in the host's list.</param>
    public bool Has(string key, string checksum) => Downloaded.TryGetValue(key, out string? there) && there == checksum;

    /// <summary>All files count as old from now on.</summary>
    public void Forget()
    {
        Preferences.DeleteKey(preferenceKey);
        Downloaded.Clear();
    }

    /// <summary>The path of the file on the device, which is downloaded when it is not there, not current or damaged. A failure is thrown.</summary>
    public async Task<string> Get(string url)
    {
        string key = ignoresCase ? KeyOf(url).ToLowerInvariant() : KeyOf(url);
        // Two who want the same file at once get it from one download.
        if (!_running.TryGetValue(key, out var running)) _running[key] = running = Find(url, key);
        try
        {
            return await running;
        }
        finally
        {
            _running.Remove(key);
        }
    }

    /// <summary>The last parts of the address, which are also the file's path in the folder.</summary>
    /// <exception cref="InvalidDataException">They could lead to another file.</exception>
    internal static string KeyOf(string url)
    {
        string[] parts = url.Split('/');
        string[] key = parts[^Math.Min(PartsOfKey, parts.Length)..];
        bool isPath = key.Length == PartsOfKey && key.All(IsFileName);
        return isPath ? string.Join('/', key) : throw new InvalidDataException($"{url} cannot be kept as a file.");
    }

    private static bool IsFileName(string part) => part is not ("" or "." or "..") && !part.Any(static letter => letter < ' ' || @"\?*""<>|".Contains(letter));

    private static bool IsChecksum(string value) => value.Length == LettersOfChecksum && value.All(char.IsAsciiHexDigit);

    private static bool Matches(string path, string checksum)
    {
        if (new FileInfo(path) is not { Exists: true, Length: > 0 }) return false;
        if (!IsChecksum(checksum)) return true;
        using var file = File.OpenRead(path);
        return Convert.ToHexString(MD5.HashData(file)).Equals(checksum, StringComparison.OrdinalIgnoreCase);
    }

    private async Task<string> Find(string url, string key)
    {
        string path = PlayerFiles.PathOf($"{folder}/{key.Replace(':', '_')}"), checksum = _listed.GetValueOrDefault(key, "");
        if (Downloaded.TryGetValue(key, out string? there) && there == checksum && await Task.Run(() => Matches(path, checksum))) return path;
        await Downloads.GetFile(new WantedFile(url, path, IsChecksum(checksum) ? checksum : "", largest, part => Matches(part, checksum)));

        // Only now: a file that never arrived must not count as current.
        Downloaded[key] = checksum;
        Preferences.SetString(preferenceKey, JsonSerializer.Serialize(new DicInfo([.. Downloaded.Keys], [.. Downloaded.Values])));
        return path;
    }

    private Dictionary<string, string> ReadDownloaded()
    {
        var known = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        try
        {
            if (Preferences.GetString(preferenceKey) is { Length: > 0 } text && JsonSerializer.Deserialize<DicInfo>(text, Strict) is { } info)
                foreach (var (key, value) in info.Keys.Zip(info.Values)) known[key] = value;
        }
        catch (JsonException fault)
        {
            Log.Warning($"{preferenceKey} is damaged: {fault.Message}");
        }

        return known;
    }

    private sealed record ListFile(List<string> Keys, List<string> Values);

    private sealed record DicInfo([property: JsonPropertyName("m_keys")] List<string> Keys, [property: JsonPropertyName("m_values")] List<string> Values);
}
