namespace Game.Services.Delivery;

/// <summary>A bundle as a list names it.</summary>
/// <param name="Name">The name of its file, and its key everywhere.</param>
/// <param name="CRC">The checksum of its file.</param>
/// <param name="URL">The folder on the host, below that of all bundles.</param>
/// <param name="Size">Of its file, in bytes.</param>
public sealed record AssetBundleInfo(string Name, uint CRC, string URL, long Size)
{
    public AssetBundleLoadLocation LoadLocation { get; set; } = AssetBundleLoadLocation.None;

    /// <summary>Null while it is closed.</summary>
    public AssetBundle? AssetBundle { get; set; }

    /// <summary>Whether it names a file of its own in any folder. The build writes all names in small letters.</summary>
    public static bool IsName(string name) =>
        name.Length > 0 && name[0] != '.' && name.All(static letter => char.IsAsciiLetterLower(letter) || char.IsAsciiDigit(letter) || letter is '_' or '-' or '.');
}
